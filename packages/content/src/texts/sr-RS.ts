/*
 * Serbian wording in the shape of deDE, written in Latin and not Cyrillic letters, with the formal
 * Vaša.
 */
import type { ContentTexts } from './de-DE';

export const srRS: ContentTexts = {
  modules: {
    videoTeaser: {
      noConsent:
        'Ovaj video ne možemo da prikažemo jer nedostaje Vaša saglasnost za video-snimke sa YouTube-a. Možete je dati ovde:',
      changeConsent: 'qv nalog > Pravne napomene > Izjava o saglasnosti',
      teaserType: 'Video',
    },
  },
  footnotes: {
    description: 'Fusnota sa sadržajem:',
  },
};
