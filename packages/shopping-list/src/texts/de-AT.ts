/*
 * Provides the Austrian German texts, partly by reuse: the button texts are the German bundle's
 * own object, while the page texts are written out here because they address the customer as 'Sie'
 * and not as 'Du'. The German bundle is therefore imported as a value and must be loaded before
 * this object is built.
 */
import { header, products } from './counted';
import { deDE, type ShoppingListTexts } from './de-DE';

/**
 * `button` is shared by reference, so an edit to the German button texts shows up here too. An
 * edit to the German page texts doesn't, even where both wordings are the same today, such as
 * `tabs` or `hintView`, and has to be repeated.
 */
export const deAT: ShoppingListTexts = {
  button: deDE.button,
  page: {
    shoppinglist: {
      hintView: {
        loginShoppingList: {
          title: 'Lieblingsprodukte merken',
          benefit1: 'Bequem den nächsten Einkauf vorbereiten',
          benefit2: 'Lieblingsprodukte für einen späteren Einkauf merken',
          benefit3: 'Alle Lieblingsprodukte und bereits gekaufte Produkte in einer Übersicht',
          buttonTitle: 'Jetzt anmelden',
        },
      },
      tabs: { shopping: 'Gemerkt', supplyreco: 'Bereits gekauft' },
      error: {
        notAvailableError: 'Die Merkliste steht gerade nicht zur Verfügung',
        text: 'Bitte versuchen Sie es später erneut.',
        noItems: {
          header: 'Bisher haben Sie noch keine Produkte hinzugefügt',
          text: 'Stöbern Sie durch unser Sortiment und verwenden Sie das Herz-Symbol, um Produkte für einen späteren Einkauf zu merken.',
        },
        myProductsNotAvailableError: 'Ihre Produkte stehen gerade nicht zur Verfügung',
        checkableListNotAvailableError: 'Die Einkaufsliste steht gerade nicht zur Verfügung',
      },
      shared: {
        title: 'Meine Merkliste für den nächsten Einkauf bei qv',
        tooBig: 'Es können nur 40 Produkte geteilt werden.',
        footer: 'Erstellt mit der Mein qv-App',
        accessibilityLabel: 'Meine Merkliste teilen',
      },
      ...header({ one: 'Ein Produkt auf Ihrer Merkliste', other: '{{count}} Produkte auf Ihrer Merkliste' }),
      ...products({ one: 'Ein Produkt', other: 'Produkte' }),
      nextPageButton: 'Mehr laden',
      modified: 'Aktualisieren',
      meta: { title: 'Meine Merkliste', widget: 'Meine Merkliste & Meine Produkte' },
    },
    myproducts: { meta: { title: 'Meine Produkte' } },
  },
};
