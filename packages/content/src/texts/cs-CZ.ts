/*
 * Czech wording in the shape of deDE, with the formal Vám; changeConsent is a menu path, its steps
 * parted by ">".
 */
import type { ContentTexts } from './de-DE';

export const csCZ: ContentTexts = {
  modules: {
    videoTeaser: {
      noConsent: 'Toto video Vám nemůžeme ukázat, protože chybí Váš souhlas s videi z YouTube. Udělit ho můžete zde:',
      changeConsent: 'Zákaznický účet qv > Právní informace > Prohlášení o souhlasu',
      teaserType: 'Video',
    },
  },
  footnotes: {
    description: 'Poznámka pod čarou s obsahem:',
  },
};
