/*
 * Bosnian wording in the shape of deDE; noConsent ends in a colon because the menu path in
 * changeConsent completes it.
 */
import type { ContentTexts } from './de-DE';

export const bsBA: ContentTexts = {
  modules: {
    videoTeaser: {
      noConsent:
        'Ovaj video ne možemo prikazati jer nedostaje Vaša saglasnost za videozapise s YouTubea. Možete je dati ovdje:',
      changeConsent: 'qv korisnički račun > Pravne napomene > Izjava o saglasnosti',
      teaserType: 'Video',
    },
  },
  footnotes: {
    description: 'Fusnota sa sadržajem:',
  },
};
