/*
 * German wording with the informal Du, and the model from which the type of the other languages is
 * derived.
 */
import type { Texts } from '@qv/core';

export const deDE = {
  modules: {
    videoTeaser: {
      noConsent:
        'Dieses Video können wir Dir nicht zeigen, weil Deine Einwilligung für YouTube-Videos fehlt. Du kannst sie hier erteilen:',
      changeConsent: 'qv-Konto > Rechtliche Hinweise > Einwilligungserklärung',
      teaserType: 'Video',
    },
  },
  footnotes: {
    description: 'Fußnote mit dem Inhalt:',
  },
};
/**
 * A key added to deDE changes this type too.
 */
export type ContentTexts = Texts<typeof deDE>;
