/*
 * Supplies the Slovenian wording of the purchase history as one nested constant. There are no
 * functions and no placeholders: whoever looks up a path gets the finished sentence.
 */
import type { PurchaseHistoryTexts } from './de-DE';

/**
 * The figure in noPurchaseHistory belongs to this language's own sentence and is not shared with
 * the other texts. Keep the two newlines there when rewording, as they separate the two
 * paragraphs.
 */
export const slSI: PurchaseHistoryTexts = {
  noPurchaseHistory: {
    title: 'Tukaj še nimate nakupov',
    descriptionText:
      'Ko opravite nakup v qv spletni trgovini ali na blagajni skenirate aplikacijo qv, boste svoje nakupe našli tukaj.\n\nOdkrijte vse svoje najljubše izdelke iz qv prodajalne in več kot 400 ekskluzivnih izdelkov v qv spletni trgovini',
    buttonText: 'Poišči navdih',
  },
  errorView: {
    title: 'Opravičujemo se ...',
    descriptionText: 'Pri nalaganju strani je prišlo do napake. Poskusite znova čez nekaj minut.',
    buttonText: 'Nazaj na moj profil',
  },
  listOverview: {
    errorText: 'Trenutno žal ne moremo prikazati vseh vaših nakupov. Seznam poskusite znova naložiti pozneje.',
  },
  hintView: {
    title: 'Prijavite se in si oglejte vse svoje nakupe',
    benefits: {
      benefit1: 'Hiter ponovni nakup najljubših izdelkov',
      benefit2: 'Pregled stanja naročila in priprava vračila',
      benefit3: 'Pregled računov, e-računov in prejetih ugodnosti',
    },
    buttonText: 'Prijava',
  },
  surveyLink: { text: 'Ocenite nakup. Osvojite darilni bon.' },
  surveyLinkScreen: {
    heading: 'Ocenite nakup pri qv',
    text: 'Kateri nakup želite oceniti?',
    inStore: 'Nakup v prodajalni',
    online: 'Spletno naročilo',
  },
};
