/*
 * Supplies the Serbian wording of the start page as one constant, written in Latin script
 * throughout.
 */
import type { StartPageTexts } from './de-DE';

/**
 * The keys stay English and identical to those in deDE, because they are lookup paths; only the
 * string values may be changed for the language.
 */
export const srRS: StartPageTexts = {
  startpage: {
    welcomeModule: {
      welcome: { headline: 'Lepo je što ste tu', loginButtonText: 'Prijava' },
      advantages: {
        shopping: { text: 'Poručite online ili preuzmite u qv prodavnici' },
        coupons: { text: 'Aktivirajte kupone i odmah uštedite' },
        bookmark: { text: 'Jednostavno sačuvajte omiljene proizvode' },
      },
    },
    programMessaging: { headline: 'Vaše pogodnosti' },
    myQVMarketModule: {
      selectMarket: { buttonTitle: 'Moja qv prodavnica', buttonAction: 'Izaberi prodavnicu' },
      terminLink: {
        buttonTitle: 'Frizerski i kozmetički salon',
        buttonAction: 'Zakaži termin',
        alertTitle: 'Želite li da pređete na zakazivanje?',
        alertMessage: 'Termin zakazujete na veb-stranici.',
      },
    },
    fab: { title: 'Kartica lojalnosti' },
  },
};
