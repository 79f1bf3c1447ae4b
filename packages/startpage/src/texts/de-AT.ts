/*
 * Supplies the Austrian German wording of the start page as one constant in the shape that
 * de-DE.ts derives.
 */
import type { StartPageTexts } from './de-DE';

/**
 * Not a copy of deDE: it addresses customers with Sie instead of Du, says Filiale instead of
 * Markt, and carries the selectMarket pair that deDE lacks.
 */
export const deAT: StartPageTexts = {
  startpage: {
    welcomeModule: {
      welcome: { headline: 'Schön, dass Sie da sind', loginButtonText: 'Jetzt anmelden' },
      advantages: {
        shopping: { text: 'Online bestellen oder in der qv Filiale abholen' },
        coupons: { text: 'Coupons aktivieren und direkt sparen' },
        bookmark: { text: 'Lieblingsprodukte einfach merken' },
      },
    },
    programMessaging: { headline: 'Ihre Vorteile' },
    myQVMarketModule: {
      selectMarket: { buttonTitle: 'Meine qv Filiale', buttonAction: 'Filiale auswählen' },
      terminLink: {
        buttonTitle: 'Friseur- und Kosmetikstudio',
        buttonAction: 'Termin buchen',
        alertTitle: 'Weiter zur Terminbuchung?',
        alertMessage: 'Sie buchen Ihren Termin auf einer Webseite.',
      },
    },
    fab: { title: 'Kundenkarte' },
  },
};
