/*
 * Supplies the Slovak wording for the same set of screens and hints. The type imported from the
 * German texts fixes the nesting, so a lookup path that works in one language finds its
 * counterpart here.
 */
import type { PurchaseHistoryTexts } from './de-DE';

/**
 * The article count stands in the sentence as plain text, not as a placeholder, so a new figure
 * has to be typed in here. A key that the type doesn't know is a compile error.
 */
export const skSK: PurchaseHistoryTexts = {
  noPurchaseHistory: {
    title: 'Zatiaľ tu nemáte žiadne nákupy',
    descriptionText:
      'Keď nakúpite v qv e-shope alebo pri pokladni naskenujete aplikáciu Moja qv, svoje nákupy nájdete tu.\n\nObjavte všetky svoje obľúbené produkty z qv predajne aj vyše 3 000 produktov dostupných iba online',
    buttonText: 'Nechať sa inšpirovať',
  },
  errorView: {
    title: 'Ospravedlňujeme sa...',
    descriptionText: 'Pri načítavaní stránky sa vyskytla chyba. Skúste to, prosím, znova o niekoľko minút.',
    buttonText: 'Späť na účet v qv e-shope',
  },
  listOverview: {
    errorText: 'Momentálne, žiaľ, nemôžeme zobraziť všetky Vaše nákupy. Skúste zoznam načítať znova neskôr. ',
  },
  hintView: {
    title: 'Prihláste sa a uvidíte všetky svoje nákupy',
    benefits: {
      benefit1: 'Rýchly opakovaný nákup obľúbených produktov',
      benefit2: 'Prehľad o stave objednávky a príprava vrátenia',
      benefit3: 'Prehľad faktúr, elektronických dokladov a získaných výhod',
    },
    buttonText: 'Prihlásiť sa',
  },
  surveyLink: { text: 'Ohodnoťte nákup. Vyhrajte poukážku.' },
  surveyLinkScreen: {
    heading: 'Ohodnotiť nákup v qv',
    text: 'Ktorý nákup chcete ohodnotiť?',
    inStore: 'Nákup v qv predajni',
    online: 'Online objednávka',
  },
};
