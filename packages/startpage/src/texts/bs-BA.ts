/*
 * Holds the Bosnian texts of the start page, as plain data with the same nesting as the other
 * languages.
 */
import type { StartPageTexts } from './de-DE';

/**
 * Keys must stay as StartPageTexts names them and only the values are translated; the compiler
 * rejects a key that is missing or unknown to that type.
 */
export const bsBA: StartPageTexts = {
  startpage: {
    welcomeModule: {
      welcome: { headline: 'Lijepo Vas je vidjeti', loginButtonText: 'Prijava' },
      advantages: {
        shopping: { text: 'Naručite online ili preuzmite u qv prodavnici' },
        coupons: { text: 'Aktivirajte kupone i odmah uštedite' },
        bookmark: { text: 'Jednostavno sačuvajte omiljene proizvode' },
      },
    },
    programMessaging: { headline: 'Vaše pogodnosti' },
    myQVMarketModule: {
      selectMarket: { buttonTitle: 'Moja qv prodavnica', buttonAction: 'Odaberi prodavnicu' },
      terminLink: {
        buttonTitle: 'Frizerski i kozmetički salon',
        buttonAction: 'Rezerviši termin',
        alertTitle: 'Želite li nastaviti s rezervacijom?',
        alertMessage: 'Termin rezervišete na web-stranici.',
      },
    },
    fab: { title: 'aurelle kartica' },
  },
};
