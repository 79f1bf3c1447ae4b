/*
 * Supplies the Italian texts for the heart button and the list page as a nested object.
 * ShoppingListTexts is imported as a type, so this import loads nothing of the German module at
 * run time, yet the compiler still checks the keys against it. The keys speak of a shopping list
 * while the wording says lista dei desideri; lista della spesa is kept for
 * checkableListNotAvailableError.
 */
import { header, products } from './counted';
import type { ShoppingListTexts } from './de-DE';

/**
 * Texts with an apostrophe, such as benefit3 and footer, stand in double quotes, since the
 * apostrophe would end a single-quoted string. A count of 1 takes the one form, written out as Un
 * prodotto, while 0 or 7 takes other. In header that form carries the {{count}} marker; in
 * products it is the bare noun, so the number is not part of that text.
 */
export const itIT: ShoppingListTexts = {
  button: {
    shoppinglistHeart: {
      tooltips: {
        addToShoppingList: 'Aggiungi alla lista dei desideri',
        removeFromShoppingList: 'Rimuovi dalla lista dei desideri',
      },
      notifications: {
        addToShoppingList: 'Prodotto aggiunto alla lista dei desideri.',
        addToShoppingListError: 'Non è stato possibile salvare il prodotto.',
        addToShoppingListConflict: 'Il prodotto è già nella lista dei desideri.',
        removeFromShoppingList: 'Prodotto rimosso dalla lista dei desideri.',
        removeFromShoppingListError: 'Si è verificato un errore.',
        error: 'Si è verificato un errore. Riprova più tardi.',
      },
    },
  },
  page: {
    shoppinglist: {
      hintView: {
        loginShoppingList: {
          title: 'Salva i tuoi prodotti preferiti',
          benefit1: 'Prepara comodamente la prossima spesa',
          benefit2: 'Salva i prodotti preferiti per acquistarli più avanti',
          benefit3: "Tutti i preferiti e i prodotti già acquistati a colpo d'occhio",
          buttonTitle: 'Accedi',
        },
      },
      tabs: { shopping: 'Salvati', supplyreco: 'Già acquistati' },
      error: {
        notAvailableError: 'La lista dei desideri non è al momento disponibile',
        text: 'Riprova più tardi.',
        noItems: {
          header: 'Non hai ancora aggiunto nessun prodotto',
          text: 'Sfoglia il nostro assortimento e tocca il cuore per salvare i prodotti da acquistare più avanti.',
        },
        myProductsNotAvailableError: 'I tuoi prodotti non sono al momento disponibili',
        checkableListNotAvailableError: 'La lista della spesa non è al momento disponibile',
      },
      shared: {
        title: 'La mia lista dei desideri per la prossima spesa da qv',
        tooBig: 'Puoi condividere al massimo 40 prodotti.',
        footer: "Creata con l'app qv",
        accessibilityLabel: 'Condividi la mia lista dei desideri',
      },
      ...header({
        one: 'Un prodotto nella tua lista dei desideri',
        other: '{{count}} prodotti nella tua lista dei desideri',
      }),
      ...products({ one: 'Un prodotto', other: 'prodotti' }),
      nextPageButton: 'Mostra altri',
      modified: 'Aggiorna',
      meta: { title: 'La mia lista dei desideri', widget: 'La mia lista dei desideri e i miei prodotti' },
    },
    myproducts: { meta: { title: 'I miei prodotti' } },
  },
};
