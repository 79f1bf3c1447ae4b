/*
 * Croatian wording in the shape of deDE; close to the Bosnian one, but it calls consent "privola"
 * and not "saglasnost".
 */
import type { ContentTexts } from './de-DE';

export const hrHR: ContentTexts = {
  modules: {
    videoTeaser: {
      noConsent:
        'Ovaj video ne možemo prikazati jer nedostaje Vaša privola za videozapise s YouTubea. Možete je dati ovdje:',
      changeConsent: 'qv korisnički račun > Pravne napomene > Izjava o privoli',
      teaserType: 'Video',
    },
  },
  footnotes: {
    description: 'Fusnota sa sadržajem:',
  },
};
