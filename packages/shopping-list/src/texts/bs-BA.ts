/*
 * Holds the Bosnian texts for the heart button, its notifications and the list page. The object is
 * built once, when the module loads: the two helper calls run then and spread their plural keys
 * into `shoppinglist`, next to the fixed strings. Its type comes from the German bundle, so the
 * nesting and key names have to follow that one.
 */
import { header, products } from './counted';
import type { ShoppingListTexts } from './de-DE';

/**
 * The header's `one` keeps the placeholder because Bosnian plural rules put 21 and 31 in that form
 * as well as 1: 21 gives '21 proizvod na Vašoj listi želja'. No `few` is needed, since the noun is
 * the same after 2 and after 5: '2 proizvoda', '5 proizvoda'. The helpers fill the missing forms
 * from `other`, so a change to that one string also changes what 2, 3 and 4 show.
 */
export const bsBA: ShoppingListTexts = {
  button: {
    shoppinglistHeart: {
      tooltips: { addToShoppingList: 'Dodaj na listu želja', removeFromShoppingList: 'Ukloni s liste želja' },
      notifications: {
        addToShoppingList: 'Proizvod je dodan na listu želja.',
        addToShoppingListError: 'Proizvod nije moguće dodati na listu želja.',
        addToShoppingListConflict: 'Proizvod je već na listi želja.',
        removeFromShoppingList: 'Proizvod je uklonjen s liste želja.',
        removeFromShoppingListError: 'Došlo je do greške.',
        error: 'Došlo je do greške. Pokušajte ponovo kasnije.',
      },
    },
  },
  page: {
    shoppinglist: {
      hintView: {
        loginShoppingList: {
          title: 'Sačuvajte omiljene proizvode',
          benefit1: 'Jednostavno pripremite sljedeću kupovinu',
          benefit2: 'Sačuvajte omiljene proizvode za kasniju kupovinu',
          benefit3: 'Svi omiljeni i već kupljeni proizvodi na jednom mjestu',
          buttonTitle: 'Prijava',
        },
      },
      tabs: { shopping: 'Sačuvano', supplyreco: 'Već kupljeno' },
      error: {
        notAvailableError: 'Lista želja trenutno nije dostupna',
        text: 'Pokušajte ponovo kasnije.',
        noItems: {
          header: 'Još niste dodali nijedan proizvod',
          text: 'Pregledajte naš asortiman i dodirnite srce kako biste sačuvali proizvode za kasniju kupovinu.',
        },
        myProductsNotAvailableError: 'Vaši proizvodi trenutno nisu dostupni',
        checkableListNotAvailableError: 'Lista za kupovinu trenutno nije dostupna',
      },
      shared: {
        title: 'Moja lista želja za sljedeću kupovinu u qv-u',
        tooBig: 'Moguće je podijeliti najviše 40 proizvoda.',
        footer: 'Kreirano u aplikaciji Moj qv',
        accessibilityLabel: 'Podijeli moju listu želja',
      },
      ...header({ one: '{{count}} proizvod na Vašoj listi želja', other: '{{count}} proizvoda na Vašoj listi želja' }),
      ...products({ one: 'Jedan proizvod', other: 'proizvoda' }),
      nextPageButton: 'Učitaj više',
      modified: 'Osvježi',
      meta: { title: 'Moja lista želja', widget: 'Moja lista želja i moji proizvodi' },
    },
    myproducts: { meta: { title: 'Moji proizvodi' } },
  },
};
