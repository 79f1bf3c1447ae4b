/*
 * Slovenian wording in the shape of deDE; it is formal, but writes "vam" and "vaša" with small
 * letters.
 */
import type { ContentTexts } from './de-DE';

export const slSI: ContentTexts = {
  modules: {
    videoTeaser: {
      noConsent:
        'Tega videa vam ne moremo pokazati, ker manjka vaša privolitev za videe na YouTubu. Podate jo lahko tukaj:',
      changeConsent: 'qv profil > Pravna obvestila > Izjava o privolitvi',
      teaserType: 'Video',
    },
  },
  footnotes: {
    description: 'Opomba z vsebino:',
  },
};
