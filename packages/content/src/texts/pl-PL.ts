/*
 * Polish wording in the shape of deDE, informal with capitalised Ci and Twojej; a video is called
 * "Film" here.
 */
import type { ContentTexts } from './de-DE';

export const plPL: ContentTexts = {
  modules: {
    videoTeaser: {
      noConsent:
        'Nie możemy pokazać Ci tego filmu, bo brakuje Twojej zgody na filmy z YouTube. Możesz jej udzielić tutaj:',
      changeConsent: 'Konto qv > Informacje prawne > Oświadczenie o zgodzie',
      teaserType: 'Film',
    },
  },
  footnotes: {
    description: 'Przypis o treści:',
  },
};
