/*
 * Romanian wording in the shape of deDE, formal with "dumneavoastră"; the label of a video is
 * "Videoclip", as in the consent hint.
 */
import type { ContentTexts } from './de-DE';

export const roRO: ContentTexts = {
  modules: {
    videoTeaser: {
      noConsent:
        'Nu vă putem arăta acest videoclip, deoarece lipsește acordul dumneavoastră pentru videoclipurile YouTube. Îl puteți da aici:',
      changeConsent: 'Cont qv > Informații legale > Declarație de consimțământ',
      teaserType: 'Videoclip',
    },
  },
  footnotes: {
    description: 'Notă de subsol cu textul:',
  },
};
