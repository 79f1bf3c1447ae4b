/*
 * Contains the Croatian texts for the heart and the list page, typed by the shape of the German
 * bundle. Fixed strings stand in place, while the header and product counts pass through the
 * helpers, which return one key for each plural form. Those keys are spread straight into
 * `shoppinglist`, so a key of the same name written after the spread would replace the helper's
 * text.
 */
import { header, products } from './counted';
import type { ShoppingListTexts } from './de-DE';

/**
 * Croatian counts 1, 21 and 31 as `one`, hence the placeholder in that header text: 21 becomes '21
 * proizvod na Vašem popisu želja', where a written-out number would be wrong. The noun after 2 to
 * 4 equals the one after 5, so `few` can fall back to `other`: 3 gives '3 proizvoda'. For
 * `products`, the same fallback builds '<0>{{count}}</0> proizvoda', with the tag around the
 * number alone.
 */
export const hrHR: ShoppingListTexts = {
  button: {
    shoppinglistHeart: {
      tooltips: { addToShoppingList: 'Dodaj na popis želja', removeFromShoppingList: 'Ukloni s popisa želja' },
      notifications: {
        addToShoppingList: 'Proizvod je dodan na popis želja.',
        addToShoppingListError: 'Proizvod nije moguće dodati na popis želja.',
        addToShoppingListConflict: 'Proizvod je već na popisu želja.',
        removeFromShoppingList: 'Proizvod je uklonjen s popisa želja.',
        removeFromShoppingListError: 'Došlo je do pogreške.',
        error: 'Došlo je do pogreške. Pokušajte ponovno kasnije.',
      },
    },
  },
  page: {
    shoppinglist: {
      hintView: {
        loginShoppingList: {
          title: 'Spremite omiljene proizvode',
          benefit1: 'Jednostavno pripremite sljedeću kupnju',
          benefit2: 'Spremite omiljene proizvode za kasniju kupnju',
          benefit3: 'Svi omiljeni i već kupljeni proizvodi na jednom mjestu',
          buttonTitle: 'Prijava',
        },
      },
      tabs: { shopping: 'Spremljeno', supplyreco: 'Već kupljeno' },
      error: {
        notAvailableError: 'Popis želja trenutačno nije dostupan',
        text: 'Pokušajte ponovno kasnije.',
        noItems: {
          header: 'Još niste dodali nijedan proizvod',
          text: 'Pregledajte naš asortiman i dodirnite srce kako biste spremili proizvode za kasniju kupnju.',
        },
        myProductsNotAvailableError: 'Vaši proizvodi trenutačno nisu dostupni',
        checkableListNotAvailableError: 'Popis za kupnju trenutačno nije dostupan',
      },
      shared: {
        title: 'Moj popis želja za sljedeću kupnju u qv-u',
        tooBig: 'Moguće je podijeliti najviše 40 proizvoda.',
        footer: 'Izrađeno u qv aplikaciji',
        accessibilityLabel: 'Podijeli moj popis želja',
      },
      ...header({
        one: '{{count}} proizvod na Vašem popisu želja',
        other: '{{count}} proizvoda na Vašem popisu želja',
      }),
      ...products({ one: 'Jedan proizvod', other: 'proizvoda' }),
      nextPageButton: 'Učitaj više',
      modified: 'Osvježi',
      meta: { title: 'Moj popis želja', widget: 'Moj popis želja i moji proizvodi' },
    },
    myproducts: { meta: { title: 'Moji proizvodi' } },
  },
};
