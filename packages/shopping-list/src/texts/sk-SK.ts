/*
 * Contains the Slovak texts of the shopping list, with button for the heart and page for the list,
 * its errors, its sharing texts and the purchased products. The two branches are picked apart by
 * getSources, so their names have to match the keys of ShoppingListTexts. The plural texts are the
 * one computed part, made by header and products while the module loads.
 */
import { header, products } from './counted';
import type { ShoppingListTexts } from './de-DE';

/**
 * The forms carry the same names as in Polish but cover other numbers. Here few is for 2, 3 and 4
 * alone, many for fractions, and other for 0 and from 5 up. So 22 gives produktov, where Polish
 * would use its few form, and 1.5 gives produktu. Copying the endings by name from pl-PL would
 * swap many and other.
 */
export const skSK: ShoppingListTexts = {
  button: {
    shoppinglistHeart: {
      tooltips: { addToShoppingList: 'Pridať do zoznamu želaní', removeFromShoppingList: 'Odobrať zo zoznamu želaní' },
      notifications: {
        addToShoppingList: 'Produkt bol pridaný do zoznamu želaní.',
        addToShoppingListError: 'Produkt sa nepodarilo pridať do zoznamu želaní.',
        addToShoppingListConflict: 'Produkt už v zozname želaní máte.',
        removeFromShoppingList: 'Produkt bol odobratý zo zoznamu želaní.',
        removeFromShoppingListError: 'Vyskytla sa chyba.',
        error: 'Vyskytla sa chyba. Skúste to, prosím, neskôr.',
      },
    },
  },
  page: {
    shoppinglist: {
      hintView: {
        loginShoppingList: {
          title: 'Uložte si obľúbené produkty',
          benefit1: 'Pohodlne si pripravte ďalší nákup',
          benefit2: 'Uložte si obľúbené produkty na neskôr',
          benefit3: 'Všetky obľúbené aj už zakúpené produkty na jednom mieste',
          buttonTitle: 'Prihlásiť sa',
        },
      },
      tabs: { shopping: 'Uložené', supplyreco: 'Už zakúpené' },
      error: {
        notAvailableError: 'Zoznam želaní momentálne nie je k dispozícii',
        text: 'Skúste to, prosím, neskôr.',
        noItems: {
          header: 'Zatiaľ ste nepridali žiadne produkty',
          text: 'Prezrite si náš sortiment a pomocou srdiečka si uložte produkty na ďalší nákup.',
        },
        myProductsNotAvailableError: 'Vaše produkty momentálne nie sú k dispozícii',
        checkableListNotAvailableError: 'Nákupný zoznam momentálne nie je k dispozícii',
      },
      shared: {
        title: 'Môj zoznam želaní na ďalší nákup v qv',
        tooBig: 'Zdieľať možno najviac 40 produktov.',
        footer: 'Vytvorené v aplikácii Moja qv',
        accessibilityLabel: 'Zdieľať môj zoznam želaní',
      },
      ...header({
        one: 'Jeden produkt vo Vašom zozname želaní',
        few: '{{count}} produkty vo Vašom zozname želaní',
        many: '{{count}} produktu vo Vašom zozname želaní',
        other: '{{count}} produktov vo Vašom zozname želaní',
      }),
      ...products({ one: 'Jeden produkt', few: 'produkty', many: 'produktu', other: 'produktov' }),
      nextPageButton: 'Načítať ďalšie',
      modified: 'Aktualizovať',
      meta: { title: 'Môj zoznam želaní', widget: 'Môj zoznam želaní a moje produkty' },
    },
    myproducts: { meta: { title: 'Moje produkty' } },
  },
};
