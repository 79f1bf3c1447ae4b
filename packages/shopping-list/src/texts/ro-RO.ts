/*
 * Gives the heart button and the shopping list page their Romanian wording, addressing the
 * customer formally. The shared branch is the exception: its title and accessibility label speak
 * in the first person, as the list is presented as the customer's own. The object is built once at
 * load, with the plural texts from header and products merged between the fixed ones; a fixed key
 * that follows the spreads would win over a merged key of the same name.
 */
import { header, products } from './counted';
import type { ShoppingListTexts } from './de-DE';

/**
 * What separates few from other is the word de. By the usual plural rules few takes 0, 2 to 19 and
 * larger numbers ending in 01 to 19, so 19 and 119 read produse; other takes the rest, so 20 and
 * 120 read de produse. In products the de belongs to the string itself, although no number stands
 * in it. The 40 de produse in tooBig follows the same rule.
 */
export const roRO: ShoppingListTexts = {
  button: {
    shoppinglistHeart: {
      tooltips: {
        addToShoppingList: 'Adaugă în lista de dorințe',
        removeFromShoppingList: 'Elimină din lista de dorințe',
      },
      notifications: {
        addToShoppingList: 'Produsul a fost adăugat în lista de dorințe.',
        addToShoppingListError: 'Produsul nu a putut fi adăugat în lista de dorințe.',
        addToShoppingListConflict: 'Produsul se află deja în lista de dorințe.',
        removeFromShoppingList: 'Produsul a fost eliminat din lista de dorințe.',
        removeFromShoppingListError: 'A apărut o eroare.',
        error: 'A apărut o eroare. Vă rugăm să încercați din nou mai târziu.',
      },
    },
  },
  page: {
    shoppinglist: {
      hintView: {
        loginShoppingList: {
          title: 'Salvați produsele preferate',
          benefit1: 'Pregătiți comod următoarele cumpărături',
          benefit2: 'Păstrați produsele preferate pentru mai târziu',
          benefit3: 'Toate produsele preferate și cele deja cumpărate, într-un singur loc',
          buttonTitle: 'Autentificare',
        },
      },
      tabs: { shopping: 'Salvate', supplyreco: 'Deja cumpărate' },
      error: {
        notAvailableError: 'Lista de dorințe nu este disponibilă momentan',
        text: 'Vă rugăm să încercați din nou mai târziu.',
        noItems: {
          header: 'Nu ați adăugat încă niciun produs',
          text: 'Răsfoiți sortimentul nostru și atingeți inimioara pentru a salva produsele pe care doriți să le cumpărați mai târziu.',
        },
        myProductsNotAvailableError: 'Produsele dumneavoastră nu sunt disponibile momentan',
        checkableListNotAvailableError: 'Lista de cumpărături nu este disponibilă momentan',
      },
      shared: {
        title: 'Lista mea de dorințe pentru următoarele cumpărături la qv',
        tooBig: 'Pot fi distribuite cel mult 40 de produse.',
        footer: 'Creată cu aplicația qv',
        accessibilityLabel: 'Distribuie lista mea de dorințe',
      },
      ...header({
        one: 'Un produs în lista dumneavoastră de dorințe',
        few: '{{count}} produse în lista dumneavoastră de dorințe',
        other: '{{count}} de produse în lista dumneavoastră de dorințe',
      }),
      ...products({ one: 'Un produs', few: 'produse', other: 'de produse' }),
      nextPageButton: 'Încarcă mai multe',
      modified: 'Actualizează',
      meta: { title: 'Lista mea de dorințe', widget: 'Lista mea de dorințe și produsele mele' },
    },
    myproducts: { meta: { title: 'Produsele mele' } },
  },
};
