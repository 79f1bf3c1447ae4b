/*
 * Italian wording in the shape of deDE; like the German of Germany it is informal, as in
 * "mostrarti" and "tuo".
 */
import type { ContentTexts } from './de-DE';

export const itIT: ContentTexts = {
  modules: {
    videoTeaser: {
      noConsent:
        'Non possiamo mostrarti questo video perché manca il tuo consenso ai video di YouTube. Puoi darlo qui:',
      changeConsent: 'Account qv > Note legali > Dichiarazione di consenso',
      teaserType: 'Video',
    },
  },
  footnotes: {
    description: 'Nota con il seguente contenuto:',
  },
};
