/*
 * Slovak wording in the shape of deDE, with the formal Vám; changeConsent names the menu steps
 * that noConsent leads up to.
 */
import type { ContentTexts } from './de-DE';

export const skSK: ContentTexts = {
  modules: {
    videoTeaser: {
      noConsent: 'Toto video Vám nemôžeme ukázať, pretože chýba Váš súhlas s videami z YouTube. Udeliť ho môžete tu:',
      changeConsent: 'Zákaznícky účet qv > Právne informácie > Vyhlásenie o súhlase',
      teaserType: 'Video',
    },
  },
  footnotes: {
    description: 'Poznámka pod čiarou s obsahom:',
  },
};
