/*
 * Supplies the Hungarian wording of the start page as one constant of plain strings without
 * placeholders.
 */
import type { StartPageTexts } from './de-DE';

/**
 * The three advantages must stay different from one another, because the welcome module uses each
 * translated sentence as the React key of its list entry.
 */
export const huHU: StartPageTexts = {
  startpage: {
    welcomeModule: {
      welcome: { headline: 'Örülünk, hogy itt van', loginButtonText: 'Bejelentkezés' },
      advantages: {
        shopping: { text: 'Rendeljen online, vagy vegye át a qv üzletben' },
        coupons: { text: 'Aktiválja kuponjait, és spóroljon azonnal' },
        bookmark: { text: 'Mentse el egyszerűen kedvenc termékeit' },
      },
    },
    programMessaging: { headline: 'Az Ön előnyei' },
    myQVMarketModule: {
      selectMarket: { buttonTitle: 'Az én qv üzletem', buttonAction: 'Üzlet kiválasztása' },
      terminLink: {
        buttonTitle: 'Fodrászat és kozmetika',
        buttonAction: 'Időpontfoglalás',
        alertTitle: 'Továbblép az időpontfoglaláshoz?',
        alertMessage: 'Az időpontot egy weboldalon foglalhatja le.',
      },
    },
    fab: { title: 'Törzsvásárlói kártya' },
  },
};
