/*
 * Gives the Czech texts for the heart and the list page, in the shape derived from the German
 * bundle. Czech nouns change with the number in more ways than German ones, so both helper calls
 * pass four plural forms, and the helpers spread the finished keys among the fixed texts. A form
 * left out would raise no error but fall back to `other`.
 */
import { header, products } from './counted';
import type { ShoppingListTexts } from './de-DE';

/**
 * Czech plural rules use `one` for 1, `few` for 2 to 4, `many` for fractions and `other` for 0 and
 * from 5 up. So 3 takes '3 produkty ve Vašem seznamu přání', 5 takes '5 produktů' and 1.5 takes
 * 'produktu'. Both calls need the same split, or the header and the product count would disagree
 * on the noun for one number. `two` is left out because Czech has no such form; its keys read as
 * `other`.
 */
export const csCZ: ShoppingListTexts = {
  button: {
    shoppinglistHeart: {
      tooltips: { addToShoppingList: 'Přidat do seznamu přání', removeFromShoppingList: 'Odebrat ze seznamu přání' },
      notifications: {
        addToShoppingList: 'Produkt byl přidán do seznamu přání.',
        addToShoppingListError: 'Produkt se nepodařilo přidat do seznamu přání.',
        addToShoppingListConflict: 'Produkt už v seznamu přání máte.',
        removeFromShoppingList: 'Produkt byl odebrán ze seznamu přání.',
        removeFromShoppingListError: 'Došlo k chybě.',
        error: 'Došlo k chybě. Zkuste to prosím později.',
      },
    },
  },
  page: {
    shoppinglist: {
      hintView: {
        loginShoppingList: {
          title: 'Uložte si oblíbené produkty',
          benefit1: 'Pohodlně si připravte další nákup',
          benefit2: 'Uložte si oblíbené produkty na později',
          benefit3: 'Všechny oblíbené i dříve zakoupené produkty na jednom místě',
          buttonTitle: 'Přihlásit se',
        },
      },
      tabs: { shopping: 'Uložené', supplyreco: 'Již zakoupené' },
      error: {
        notAvailableError: 'Seznam přání teď není k dispozici',
        text: 'Zkuste to prosím později.',
        noItems: {
          header: 'Zatím jste nepřidali žádné produkty',
          text: 'Projděte si náš sortiment a pomocí srdíčka si uložte produkty na příští nákup.',
        },
        myProductsNotAvailableError: 'Vaše produkty teď nejsou k dispozici',
        checkableListNotAvailableError: 'Nákupní seznam teď není k dispozici',
      },
      shared: {
        title: 'Můj seznam přání na příští nákup v qv',
        tooBig: 'Sdílet lze nejvýše 40 produktů.',
        footer: 'Vytvořeno v aplikaci qv',
        accessibilityLabel: 'Sdílet můj seznam přání',
      },
      ...header({
        one: 'Jeden produkt ve Vašem seznamu přání',
        few: '{{count}} produkty ve Vašem seznamu přání',
        many: '{{count}} produktu ve Vašem seznamu přání',
        other: '{{count}} produktů ve Vašem seznamu přání',
      }),
      ...products({ one: 'Jeden produkt', few: 'produkty', many: 'produktu', other: 'produktů' }),
      nextPageButton: 'Načíst další',
      modified: 'Aktualizovat',
      meta: { title: 'Můj seznam přání', widget: 'Můj seznam přání a moje produkty' },
    },
    myproducts: { meta: { title: 'Moje produkty' } },
  },
};
