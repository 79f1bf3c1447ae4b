/*
 * Hungarian wording in the shape of deDE; it is formal through the verb "adhatja" and needs no
 * pronoun for the customer.
 */
import type { ContentTexts } from './de-DE';

export const huHU: ContentTexts = {
  modules: {
    videoTeaser: {
      noConsent:
        'A videót nem tudjuk megjeleníteni, mert hiányzik a YouTube-videókhoz szükséges hozzájárulás. Itt adhatja meg:',
      changeConsent: 'qv fiók > Jogi tudnivalók > Hozzájárulási nyilatkozat',
      teaserType: 'Videó',
    },
  },
  footnotes: {
    description: 'Lábjegyzet, tartalma:',
  },
};
