/*
 * Holds the Bulgarian texts of the recommendations as one nested object. Its keys form the paths
 * that are given to t, such as recoApp.startpage.myProducts.headline, so renaming or moving one
 * here would break the lookup. The annotation with RecoTexts, which comes from the German texts,
 * lets the compiler compare the structure of both languages.
 */
import type { RecoTexts } from './de-DE';

/**
 * Names in double braces, such as {{query}} and {{count}}, are filled in when a text is used and
 * must stay untranslated. The endings _one to _other under summary are plural forms picked by the
 * count: 1 gives "1 препоръка" and 5 gives "5 препоръки". Bulgarian itself distinguishes only one
 * and other for such counts, which is why two, few and many repeat the text of other; a change to
 * the plural wording belongs in all four.
 */
export const bgBG: RecoTexts = {
  recoApp: {
    category: { headline: 'Моите продукти' },
    cart: {
      cartRecosSlider: { headline: 'Взех ли всичко?' },
      emptyCartRecosSlider: { headline: 'Може да Ви хареса' },
    },
    productdetailpage: {
      compositePurchase: { title: 'Често купувани заедно' },
      alternatives: { title: 'Подобни продукти' },
    },
    myProducts: {
      alternatives: { title: 'Препоръчани алтернативи', empty: 'Не намерихме алтернативи за този продукт.' },
      delete: { success: 'Продуктът е премахнат.', error: 'Възникна грешка.' },
      search: {
        placeholder: 'Търсете сред своите продукти',
        titleSearchFor: 'Търсене на {{query}}',
        emptyResults: {
          title: 'Няма резултати за „{{query}}“',
          message: 'Не намерихме нищо подходящо сред Вашите продукти.',
          buttonTitle: 'Търси в целия асортимент',
        },
      },
      hintView: {
        loginMyProducts: {
          benefit1: 'Поръчвайте отново любимите си продукти бързо и лесно',
          benefit2: 'С qv профил виждате и покупките си от qv магазин',
          benefit3: 'Открийте алтернативи на любимите си продукти',
          buttonTitle: 'Вход',
        },
        noProducts: {
          title: 'Искате ли да виждате любимите си продукти на едно място?',
          benefit1: 'Пазарувайте онлайн или във Вашия qv магазин',
          benefit2: 'Сканирайте клиентския си номер',
          benefit3: 'Открийте тук продуктите, които вече сте купували',
          paybackButtonTitle: 'Свържи PAYBACK профил',
        },
        paybackNoMarketingEwe: {
          title: 'Не виждате продукти?',
          message: 'Ако дадете съгласие за маркетинг, ще получавате персонални препоръки за продукти.',
          buttonTitle: 'Давам съгласие',
        },
      },
    },
    predictiveShopping: {
      notification: { allAdded2Cart: 'Всички продукти са добавени' },
      emptyView: {
        headline: 'Не намерихме предложения за Вас',
        text: 'За съжаление нямаме повече препоръки за Вашата покупка.',
      },
      errorView: {
        headline: 'Възникна грешка',
        text: 'За съжаление възникна грешка. Моля, опитайте отново по-късно.',
        buttonText: 'Зареди отново',
      },
      inspireSlider: { title: 'Подходящи допълнения' },
      summary: {
        products_one: '{{count}} препоръка',
        products_two: '{{count}} препоръки',
        products_few: '{{count}} препоръки',
        products_many: '{{count}} препоръки',
        products_other: '{{count}} препоръки',
      },
    },
    startpage: {
      neuheitenSlider: { personalized: 'Нови продукти за Вас', unpersonalized: 'Ново в асортимента' },
      myProducts: {
        headline: 'Моите продукти',
        subtitle: 'Купете отново бързо и лесно',
        displayMoreOverlay: 'Покажи още',
      },
      almostEmpty: { headline: 'Нещо Ви свършва?', subtitle: 'Следващата Ви покупка' },
    },
  },
};
