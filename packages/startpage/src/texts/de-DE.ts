/*
 * Supplies the German wording of the start page and derives from it the type that the translations
 * are declared with.
 */
import type { Texts } from '@qv/core';

/**
 * Left without an annotation so that typeof deDE keeps its exact keys; a key added here enters
 * StartPageTexts too.
 */
export const deDE = {
  startpage: {
    welcomeModule: {
      welcome: { headline: 'Schön, dass Du da bist', loginButtonText: 'Jetzt anmelden' },
      advantages: {
        shopping: { text: 'Online bestellen oder im qv-Markt abholen' },
        coupons: { text: 'Coupons aktivieren und direkt sparen' },
        bookmark: { text: 'Lieblingsprodukte einfach merken' },
      },
    },
    programMessaging: { headline: 'Deine Vorteile' },
    myQVMarketModule: {
      terminLink: {
        buttonTitle: 'Friseur- und Kosmetikstudio',
        buttonAction: 'Termin buchen',
        alertTitle: 'Weiter zur Terminbuchung?',
        alertMessage: 'Du buchst Deinen Termin auf einer Webseite.',
      },
    },
    fab: { title: 'Kundenkarte' },
  },
};

/** The German texts offer no choice of a store. */
interface StoreChoice {
  startpage: { myQVMarketModule: { selectMarket: { buttonTitle: string; buttonAction: string } } };
}
/**
 * The intersection adds selectMarket as a required pair, which typeof deDE alone could not ask
 * for.
 */
export type StartPageTexts = Texts<typeof deDE> & StoreChoice;
