/*
 * Provides the Slovenian texts for the heart button and the shopping list page, reached through
 * the sl-SI entries in sources.ts. Sentences are fixed strings, including the limit in tooBig: its
 * 40 is typed into the text, not filled in, so another limit means editing this sentence here and
 * in the other languages. Texts that vary with the number of products are made by header and
 * products.
 */
import { header, products } from './counted';
import type { ShoppingListTexts } from './de-DE';

/**
 * Slovenian has a dual, hence the extra form two. The last two digits decide: 01 takes one, 02
 * takes two, 03 and 04 take few, and the rest take other. So 2 and 102 give izdelka, 4 gives
 * izdelki, 5 and 11 give izdelkov. The one form in header holds {{count}} instead of a written-out
 * word, because 101 falls under it too.
 */
export const slSI: ShoppingListTexts = {
  button: {
    shoppinglistHeart: {
      tooltips: { addToShoppingList: 'Dodaj na seznam želja', removeFromShoppingList: 'Odstrani s seznama želja' },
      notifications: {
        addToShoppingList: 'Izdelek je dodan na seznam želja.',
        addToShoppingListError: 'Izdelka ni bilo mogoče dodati na seznam želja.',
        addToShoppingListConflict: 'Izdelek je že na seznamu želja.',
        removeFromShoppingList: 'Izdelek je odstranjen s seznama želja.',
        removeFromShoppingListError: 'Prišlo je do napake.',
        error: 'Prišlo je do napake. Poskusite znova pozneje.',
      },
    },
  },
  page: {
    shoppinglist: {
      hintView: {
        loginShoppingList: {
          title: 'Shranite najljubše izdelke',
          benefit1: 'Preprosto pripravite naslednji nakup',
          benefit2: 'Shranite najljubše izdelke za poznejši nakup',
          benefit3: 'Vsi najljubši in že kupljeni izdelki na enem mestu',
          buttonTitle: 'Prijava',
        },
      },
      tabs: { shopping: 'Shranjeno', supplyreco: 'Že kupljeno' },
      error: {
        notAvailableError: 'Seznam želja trenutno ni na voljo',
        text: 'Poskusite znova pozneje.',
        noItems: {
          header: 'Še niste dodali nobenega izdelka',
          text: 'Pobrskajte po naši ponudbi in s srčkom shranite izdelke za poznejši nakup.',
        },
        myProductsNotAvailableError: 'Vaši izdelki trenutno niso na voljo',
        checkableListNotAvailableError: 'Nakupovalni seznam trenutno ni na voljo',
      },
      shared: {
        title: 'Moj seznam želja za naslednji nakup pri qv',
        tooBig: 'Deliti je mogoče največ 40 izdelkov.',
        footer: 'Ustvarjeno z aplikacijo qv',
        accessibilityLabel: 'Deli moj seznam želja',
      },
      ...header({
        one: '{{count}} izdelek na vašem seznamu želja',
        two: '{{count}} izdelka na vašem seznamu želja',
        few: '{{count}} izdelki na vašem seznamu želja',
        other: '{{count}} izdelkov na vašem seznamu želja',
      }),
      ...products({ one: 'En izdelek', two: 'izdelka', few: 'izdelki', other: 'izdelkov' }),
      nextPageButton: 'Naloži več',
      modified: 'Osveži',
      meta: { title: 'Moj seznam želja', widget: 'Moj seznam želja in moji izdelki' },
    },
    myproducts: { meta: { title: 'Moji izdelki' } },
  },
};
