/*
 * Supplies the Bulgarian wording for the hearts and the list page as one plain object, checked
 * against the shape that the German bundle gives. The counted texts aren't written out as keys:
 * `header` and `products` turn the plural forms into sets of keys, which are spread in beside the
 * fixed texts. No number is filled in here, so the placeholders stay in the strings.
 */
import { header, products } from './counted';
import type { ShoppingListTexts } from './de-DE';

/**
 * Only `one` and `other` are given, so the keys for two, few and many take the `other` wording.
 * The header's `one` says the number in words, while `other` carries the placeholder: 5 reads as
 * '5 продукта във Вашия списък с желания'. `products` wants the bare noun for `other` and makes
 * '<0>{{count}}</0> продукта' of it; a placeholder inside that noun would show the number twice.
 * The 40 in `tooBig` is plain text and follows no value.
 */
export const bgBG: ShoppingListTexts = {
  button: {
    shoppinglistHeart: {
      tooltips: {
        addToShoppingList: 'Добави в списъка с желания',
        removeFromShoppingList: 'Премахни от списъка с желания',
      },
      notifications: {
        addToShoppingList: 'Продуктът е добавен в списъка с желания.',
        addToShoppingListError: 'Продуктът не можа да бъде добавен в списъка с желания.',
        addToShoppingListConflict: 'Продуктът вече е в списъка с желания.',
        removeFromShoppingList: 'Продуктът е премахнат от списъка с желания.',
        removeFromShoppingListError: 'Възникна грешка.',
        error: 'Възникна грешка. Моля, опитайте отново по-късно.',
      },
    },
  },
  page: {
    shoppinglist: {
      hintView: {
        loginShoppingList: {
          title: 'Запазете любимите си продукти',
          benefit1: 'Подгответе удобно следващото си пазаруване',
          benefit2: 'Запазете любими продукти за по-късно',
          benefit3: 'Всички любими и вече купени продукти на едно място',
          buttonTitle: 'Вход',
        },
      },
      tabs: { shopping: 'Запазени', supplyreco: 'Вече купени' },
      error: {
        notAvailableError: 'Списъкът с желания не е достъпен в момента',
        text: 'Моля, опитайте отново по-късно.',
        noItems: {
          header: 'Все още не сте добавили продукти',
          text: 'Разгледайте асортимента ни и докоснете сърцето, за да запазите продукти за следващо пазаруване.',
        },
        myProductsNotAvailableError: 'Вашите продукти не са достъпни в момента',
        checkableListNotAvailableError: 'Списъкът за пазаруване не е достъпен в момента',
      },
      shared: {
        title: 'Моят списък с желания за следващото пазаруване в qv',
        tooBig: 'Могат да се споделят най-много 40 продукта.',
        footer: 'Създадено с приложението на qv',
        accessibilityLabel: 'Сподели моя списък с желания',
      },
      ...header({
        one: 'Един продукт във Вашия списък с желания',
        other: '{{count}} продукта във Вашия списък с желания',
      }),
      ...products({ one: 'Един продукт', other: 'продукта' }),
      nextPageButton: 'Зареди още',
      modified: 'Обнови',
      meta: { title: 'Моят списък с желания', widget: 'Моят списък с желания и моите продукти' },
    },
    myproducts: { meta: { title: 'Моите продукти' } },
  },
};
