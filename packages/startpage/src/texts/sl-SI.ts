/*
 * Supplies the Slovenian wording of the start page as one constant, in the polite plural form of
 * address.
 */
import type { StartPageTexts } from './de-DE';

/**
 * The selectMarket pair has no German counterpart to compare with; its presence is demanded by the
 * StoreChoice half of the type, not by typeof deDE.
 */
export const slSI: StartPageTexts = {
  startpage: {
    welcomeModule: {
      welcome: { headline: 'Lepo, da ste tu', loginButtonText: 'Prijava' },
      advantages: {
        shopping: { text: 'Naročite prek spleta ali prevzemite v qv prodajalni' },
        coupons: { text: 'Aktivirajte kupone in takoj prihranite' },
        bookmark: { text: 'Preprosto shranite najljubše izdelke' },
      },
    },
    programMessaging: { headline: 'Vaše ugodnosti' },
    myQVMarketModule: {
      selectMarket: { buttonTitle: 'Moja qv prodajalna', buttonAction: 'Izberi prodajalno' },
      terminLink: {
        buttonTitle: 'Frizerski in kozmetični salon',
        buttonAction: 'Rezerviraj termin',
        alertTitle: 'Želite nadaljevati z rezervacijo?',
        alertMessage: 'Termin rezervirate na spletni strani.',
      },
    },
    fab: { title: 'Kartica zvestobe' },
  },
};
