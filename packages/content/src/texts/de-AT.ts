/*
 * Austrian wording, which differs from deDE in the formal Sie instead of Du and in "qv Konto"
 * without a hyphen.
 */
import type { ContentTexts } from './de-DE';

export const deAT: ContentTexts = {
  modules: {
    videoTeaser: {
      noConsent:
        'Dieses Video können wir Ihnen nicht zeigen, weil Ihre Einwilligung für YouTube-Videos fehlt. Sie können sie hier erteilen:',
      changeConsent: 'qv Konto > Rechtliche Hinweise > Einwilligungserklärung',
      teaserType: 'Video',
    },
  },
  footnotes: {
    description: 'Fußnote mit dem Inhalt:',
  },
};
