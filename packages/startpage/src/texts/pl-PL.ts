/*
 * Supplies the Polish wording of the start page as one constant, in an informal tone.
 */
import type { StartPageTexts } from './de-DE';

/**
 * The advantages carry no closing full stop, since the welcome module joins them with a full stop
 * and a space for the screen reader.
 */
export const plPL: StartPageTexts = {
  startpage: {
    welcomeModule: {
      welcome: { headline: 'Miło, że jesteś', loginButtonText: 'Zaloguj się' },
      advantages: {
        shopping: { text: 'Zamawiaj online lub odbieraj w sklepie qv' },
        coupons: { text: 'Aktywuj kupony i oszczędzaj od razu' },
        bookmark: { text: 'Zapisuj ulubione produkty' },
      },
    },
    programMessaging: { headline: 'Twoje korzyści' },
    myQVMarketModule: {
      selectMarket: { buttonTitle: 'Mój sklep qv', buttonAction: 'Wybierz sklep' },
      terminLink: {
        buttonTitle: 'Salon fryzjerski i kosmetyczny',
        buttonAction: 'Umów wizytę',
        alertTitle: 'Przejść do rezerwacji?',
        alertMessage: 'Wizytę umówisz na stronie internetowej.',
      },
    },
    fab: { title: 'Karta lojalnościowa' },
  },
};
