/*
 * Gives the Hungarian wording for the purchase history, from the empty list to the choice between
 * two surveys, typed against the German texts.
 */
import type { PurchaseHistoryTexts } from './de-DE';

/**
 * Differs from deDE in content, not only in language: descriptionText gives no item count, and
 * surveyLink.text asks for a rating without promising a voucher. Carrying over a German change
 * therefore needs a decision for each sentence. The customer is addressed politely throughout the
 * longer messages.
 */
export const huHU: PurchaseHistoryTexts = {
  noPurchaseHistory: {
    title: 'Itt még nincsenek vásárlásai',
    descriptionText:
      'Amint online vásárol a qv-nél, vagy a pénztárnál beolvassa a qv alkalmazást, itt megtalálja vásárlásait.\n\nFedezze fel kedvenc termékeit a qv üzletekből, és böngésszen a csak online elérhető ajánlatok között!',
    buttonText: 'Ötletek felfedezése',
  },
  errorView: {
    title: 'Elnézést kérünk...',
    descriptionText: 'Hiba történt az oldal betöltésekor. Kérjük, próbálja újra néhány perc múlva.',
    buttonText: 'Vissza a fiókomhoz',
  },
  listOverview: {
    errorText: 'Sajnos jelenleg nem tudjuk megjeleníteni minden vásárlását. Kérjük, töltse be újra a listát később.',
  },
  hintView: {
    title: 'Jelentkezzen be, hogy minden vásárlását láthassa',
    benefits: {
      benefit1: 'Kedvenc termékeinek gyors újravásárlása',
      benefit2: 'A megrendelés állapotának követése és a visszaküldés előkészítése',
      benefit3: 'Számlák és kapott kedvezmények megtekintése',
    },
    buttonText: 'Bejelentkezés',
  },
  surveyLink: { text: 'Értékelje vásárlását!' },
  surveyLinkScreen: {
    heading: 'qv vásárlás értékelése',
    text: 'Melyik vásárlását szeretné értékelni?',
    inStore: 'Vásárlás az üzletben',
    online: 'Online megrendelés',
  },
};
