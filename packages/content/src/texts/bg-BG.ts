/*
 * Bulgarian wording in the shape that deDE sets; it addresses the customer formally, with a
 * capital letter in Ви and Вашето.
 */
import type { ContentTexts } from './de-DE';

export const bgBG: ContentTexts = {
  modules: {
    videoTeaser: {
      noConsent:
        'Не можем да Ви покажем това видео, защото липсва Вашето съгласие за видеоклипове от YouTube. Можете да го дадете тук:',
      changeConsent: 'qv профил > Правна информация > Декларация за съгласие',
      teaserType: 'Видео',
    },
  },
  footnotes: {
    description: 'Бележка под линия със съдържание:',
  },
};
