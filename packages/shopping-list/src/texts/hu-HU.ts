/*
 * Holds the Hungarian wording of the shopping list as one constant object. Its two top branches
 * are read separately in sources.ts: button for the heart on a product, page for the list screens.
 * A text moved from one branch to the other would therefore land in the other namespace. Apart
 * from the calls to header and products, which run once when the module loads and are spread in
 * among the page texts, it is plain data.
 */
import { header, products } from './counted';
import type { ShoppingListTexts } from './de-DE';

/**
 * Count texts come in two plural forms, one for exactly 1 and other for the rest, 0 included. The
 * noun stays termék in both, because Hungarian keeps the singular after a number. {{count}} is
 * ordinary text inside the string here and gets no value in this file.
 */
export const huHU: ShoppingListTexts = {
  button: {
    shoppinglistHeart: {
      tooltips: {
        addToShoppingList: 'Hozzáadás a kívánságlistához',
        removeFromShoppingList: 'Eltávolítás a kívánságlistáról',
      },
      notifications: {
        addToShoppingList: 'A termék felkerült a kívánságlistára.',
        addToShoppingListError: 'A terméket nem sikerült a kívánságlistára tenni.',
        addToShoppingListConflict: 'A termék már szerepel a kívánságlistán.',
        removeFromShoppingList: 'A termék lekerült a kívánságlistáról.',
        removeFromShoppingListError: 'Hiba történt.',
        error: 'Hiba történt. Kérjük, próbálja újra később.',
      },
    },
  },
  page: {
    shoppinglist: {
      hintView: {
        loginShoppingList: {
          title: 'Mentse el kedvenc termékeit',
          benefit1: 'Készüljön fel kényelmesen a következő vásárlásra',
          benefit2: 'Tegye félre kedvenceit egy későbbi vásárláshoz',
          benefit3: 'Kedvenc és korábban vásárolt termékei egy helyen',
          buttonTitle: 'Bejelentkezés',
        },
      },
      tabs: { shopping: 'Elmentett', supplyreco: 'Már megvásárolt' },
      error: {
        notAvailableError: 'A kívánságlista jelenleg nem érhető el',
        text: 'Kérjük, próbálja újra később.',
        noItems: {
          header: 'Még nem adott hozzá terméket',
          text: 'Böngésszen kínálatunkban, és a szív ikonnal mentse el a termékeket egy későbbi vásárláshoz.',
        },
        myProductsNotAvailableError: 'Az Ön termékei jelenleg nem érhetők el',
        checkableListNotAvailableError: 'A bevásárlólista jelenleg nem érhető el',
      },
      shared: {
        title: 'Kívánságlistám a következő qv vásárláshoz',
        tooBig: 'Legfeljebb 40 termék osztható meg.',
        footer: 'A qv alkalmazással készült',
        accessibilityLabel: 'Kívánságlistám megosztása',
      },
      ...header({ one: 'Egy termék az Ön kívánságlistáján', other: '{{count}} termék az Ön kívánságlistáján' }),
      ...products({ one: 'Egy termék', other: 'termék' }),
      nextPageButton: 'Továbbiak betöltése',
      modified: 'Frissítés',
      meta: { title: 'Kívánságlistám', widget: 'Kívánságlistám és termékeim' },
    },
    myproducts: { meta: { title: 'Termékeim' } },
  },
};
