/*
 * Supplies the Czech wording of the start page as one constant, nested by screen part and element.
 */
import type { StartPageTexts } from './de-DE';

/**
 * The annotation ties this object to the shape derived from the German texts and also requires
 * selectMarket, so leaving out that pair fails the type check.
 */
export const csCZ: StartPageTexts = {
  startpage: {
    welcomeModule: {
      welcome: { headline: 'Rádi Vás vidíme', loginButtonText: 'Přihlásit se' },
      advantages: {
        shopping: { text: 'Objednejte online nebo si nákup vyzvedněte v prodejně qv' },
        coupons: { text: 'Aktivujte kupony a hned ušetřete' },
        bookmark: { text: 'Uložte si oblíbené produkty' },
      },
    },
    programMessaging: { headline: 'Vaše výhody' },
    myQVMarketModule: {
      selectMarket: { buttonTitle: 'Moje prodejna qv', buttonAction: 'Vybrat prodejnu' },
      terminLink: {
        buttonTitle: 'Kadeřnictví a kosmetika',
        buttonAction: 'Objednat se',
        alertTitle: 'Přejít k objednání termínu?',
        alertMessage: 'Termín si objednáte na webové stránce.',
      },
    },
    fab: { title: 'Zákaznická karta' },
  },
};
