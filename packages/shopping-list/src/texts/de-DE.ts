/*
 * Holds the German texts and, through them, sets the shape for the other languages: the type
 * exported at the end is derived from this object, and the other bundles are declared with it. A
 * key is therefore added or renamed here first. The plural keys come from the helpers, and become
 * part of that shape because their results are spread into the object.
 */
import type { Texts } from '@qv/core';
import { header, products } from './counted';

/**
 * This object has no type annotation, as its own type would then refer back to itself. German
 * needs just `one` and `other`: 1 reads as 'Ein Produkt auf Deiner Merkliste' and 7 as '7 Produkte
 * auf Deiner Merkliste'. The Austrian bundle takes over `button` as it is, so a change there
 * reaches both.
 */
export const deDE = {
  button: {
    shoppinglistHeart: {
      tooltips: { addToShoppingList: 'Produkt merken', removeFromShoppingList: 'Produkt nicht merken' },
      notifications: {
        addToShoppingList: 'Produkt wurde gemerkt.',
        addToShoppingListError: 'Das Produkt konnte nicht gemerkt werden.',
        addToShoppingListConflict: 'Produkt wird bereits gemerkt.',
        removeFromShoppingList: 'Das Produkt wird nicht mehr gemerkt.',
        removeFromShoppingListError: 'Es ist ein Fehler aufgetreten.',
        error: 'Es ist ein Fehler aufgetreten. Bitte versuche es später erneut.',
      },
    },
  },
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
        text: 'Bitte versuche es später erneut.',
        noItems: {
          header: 'Bisher hast Du noch keine Produkte hinzugefügt',
          text: 'Stöbere durch unser Sortiment und verwende das Herz-Symbol, um Produkte für einen späteren Einkauf zu merken.',
        },
        myProductsNotAvailableError: 'Deine Produkte stehen gerade nicht zur Verfügung',
        checkableListNotAvailableError: 'Die Einkaufsliste steht gerade nicht zur Verfügung',
      },
      shared: {
        title: 'Meine Merkliste für den nächsten qv-Einkauf',
        tooBig: 'Es können nur 40 Produkte geteilt werden.',
        footer: 'Erstellt mit der qv-App',
        accessibilityLabel: 'Meine Merkliste teilen',
      },
      ...header({ one: 'Ein Produkt auf Deiner Merkliste', other: '{{count}} Produkte auf Deiner Merkliste' }),
      ...products({ one: 'Ein Produkt', other: 'Produkte' }),
      nextPageButton: 'Mehr laden',
      modified: 'Aktualisieren',
      meta: { title: 'Meine Merkliste', widget: 'Meine Merkliste & Meine Produkte' },
    },
    myproducts: { meta: { title: 'Meine Produkte' } },
  },
};

/**
 * Because this follows the object above, keys that `header` or `products` begin to return enter
 * the type without an edit here.
 */
export type ShoppingListTexts = Texts<typeof deDE>;
