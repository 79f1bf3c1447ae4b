/*
 * Carries the Polish texts for the heart button and the shopping list page. Both branches sit in
 * one object, which sources.ts registers under pl-PL, once for each branch. Fixed sentences are
 * written in place, while the texts that depend on a number of products pass through header and
 * products, whose results are spread into page.shoppinglist.
 */
import { header, products } from './counted';
import type { ShoppingListTexts } from './de-DE';

/**
 * Polish needs four plural forms. By the usual plural rules few is for numbers ending in 2 to 4
 * except 12 to 14, many for the other whole numbers but 1, and other for fractions. So 3 and 22
 * give produkty, 0, 5, 12 and 21 give produktów, and 1.5 gives produktu. Dropping many would leave
 * the most common larger counts without their proper ending.
 */
export const plPL: ShoppingListTexts = {
  button: {
    shoppinglistHeart: {
      tooltips: { addToShoppingList: 'Dodaj do listy życzeń', removeFromShoppingList: 'Usuń z listy życzeń' },
      notifications: {
        addToShoppingList: 'Produkt został dodany do listy życzeń.',
        addToShoppingListError: 'Nie udało się dodać produktu do listy życzeń.',
        addToShoppingListConflict: 'Ten produkt jest już na liście życzeń.',
        removeFromShoppingList: 'Produkt został usunięty z listy życzeń.',
        removeFromShoppingListError: 'Wystąpił błąd.',
        error: 'Wystąpił błąd. Spróbuj ponownie później.',
      },
    },
  },
  page: {
    shoppinglist: {
      hintView: {
        loginShoppingList: {
          title: 'Zapisuj ulubione produkty',
          benefit1: 'Wygodnie zaplanuj kolejne zakupy',
          benefit2: 'Zapisz ulubione produkty na później',
          benefit3: 'Wszystkie ulubione i kupione wcześniej produkty w jednym miejscu',
          buttonTitle: 'Zaloguj się',
        },
      },
      tabs: { shopping: 'Zapisane', supplyreco: 'Już kupione' },
      error: {
        notAvailableError: 'Lista życzeń jest chwilowo niedostępna',
        text: 'Spróbuj ponownie później.',
        noItems: {
          header: 'Nie masz jeszcze żadnych zapisanych produktów',
          text: 'Przeglądaj nasz asortyment i oznaczaj serduszkiem produkty, które chcesz kupić później.',
        },
        myProductsNotAvailableError: 'Twoje produkty są chwilowo niedostępne',
        checkableListNotAvailableError: 'Lista zakupów jest chwilowo niedostępna',
      },
      shared: {
        title: 'Moja lista życzeń na kolejne zakupy w qv',
        tooBig: 'Można udostępnić maksymalnie 40 produktów.',
        footer: 'Utworzono w aplikacji qv',
        accessibilityLabel: 'Udostępnij moją listę życzeń',
      },
      ...header({
        one: 'Jeden produkt na Twojej liście życzeń',
        few: '{{count}} produkty na Twojej liście życzeń',
        many: '{{count}} produktów na Twojej liście życzeń',
        other: '{{count}} produktu na Twojej liście życzeń',
      }),
      ...products({ one: 'Jeden produkt', few: 'produkty', many: 'produktów', other: 'produktu' }),
      nextPageButton: 'Pokaż więcej',
      modified: 'Odśwież',
      meta: { title: 'Moja lista życzeń', widget: 'Moja lista życzeń i moje produkty' },
    },
    myproducts: { meta: { title: 'Moje produkty' } },
  },
};
