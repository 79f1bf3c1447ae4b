/*
 * Holds the Bulgarian texts of the start page, as plain data in the shape that the German file
 * sets.
 */
import type { StartPageTexts } from './de-DE';

/**
 * The type makes the compiler report a missing or misspelt key, so a new text has to be added here
 * as soon as StartPageTexts requires it.
 */
export const bgBG: StartPageTexts = {
  startpage: {
    welcomeModule: {
      welcome: { headline: 'Радваме се, че сте тук', loginButtonText: 'Вход' },
      advantages: {
        shopping: { text: 'Поръчайте онлайн или вземете от qv магазин' },
        coupons: { text: 'Активирайте купони и спестете веднага' },
        bookmark: { text: 'Запазвайте лесно любимите си продукти' },
      },
    },
    programMessaging: { headline: 'Вашите предимства' },
    myQVMarketModule: {
      selectMarket: { buttonTitle: 'Моят qv магазин', buttonAction: 'Избери магазин' },
      terminLink: {
        buttonTitle: 'Фризьорски и козметичен салон',
        buttonAction: 'Запази час',
        alertTitle: 'Продължавате към запазване на час?',
        alertMessage: 'Ще запазите своя час на уеб страница.',
      },
    },
    fab: { title: 'Клиентска карта' },
  },
};
