/*
 * Supplies the Croatian wording of the start page as one constant, grouped by the part that shows
 * it.
 */
import type { StartPageTexts } from './de-DE';

/**
 * The nesting forms the lookup path, as in startpage.welcomeModule.welcome.headline, so moving or
 * renaming a level here breaks both the type check and the lookup.
 */
export const hrHR: StartPageTexts = {
  startpage: {
    welcomeModule: {
      welcome: { headline: 'Lijepo Vas je vidjeti', loginButtonText: 'Prijava' },
      advantages: {
        shopping: { text: 'Naručite online ili preuzmite u qv prodavaonici' },
        coupons: { text: 'Aktivirajte kupone i odmah uštedite' },
        bookmark: { text: 'Jednostavno spremite omiljene proizvode' },
      },
    },
    programMessaging: { headline: 'Vaše pogodnosti' },
    myQVMarketModule: {
      selectMarket: { buttonTitle: 'Moja qv prodavaonica', buttonAction: 'Odaberi prodavaonicu' },
      terminLink: {
        buttonTitle: 'Frizerski i kozmetički salon',
        buttonAction: 'Rezerviraj termin',
        alertTitle: 'Želite li nastaviti s rezervacijom?',
        alertMessage: 'Termin rezervirate na web-stranici.',
      },
    },
    fab: { title: 'Kartica vjernosti' },
  },
};
