/*
 * Supplies the Slovak wording of the start page as one constant, with the same nesting as the
 * German texts.
 */
import type { StartPageTexts } from './de-DE';

/**
 * Declaring the type here, rather than leaving it inferred, reports a misspelt or surplus key at
 * this object instead of somewhere it is used.
 */
export const skSK: StartPageTexts = {
  startpage: {
    welcomeModule: {
      welcome: { headline: 'Radi Vás vidíme', loginButtonText: 'Prihlásiť sa' },
      advantages: {
        shopping: { text: 'Objednajte online alebo si nákup vyzdvihnite v qv predajni' },
        coupons: { text: 'Aktivujte kupóny a hneď ušetrite' },
        bookmark: { text: 'Uložte si obľúbené produkty' },
      },
    },
    programMessaging: { headline: 'Vaše výhody' },
    myQVMarketModule: {
      selectMarket: { buttonTitle: 'Moja qv predajňa', buttonAction: 'Vybrať predajňu' },
      terminLink: {
        buttonTitle: 'Kaderníctvo a kozmetika',
        buttonAction: 'Objednať sa',
        alertTitle: 'Prejsť na objednanie termínu?',
        alertMessage: 'Termín si objednáte na webovej stránke.',
      },
    },
    fab: { title: 'Zákaznícka karta' },
  },
};
