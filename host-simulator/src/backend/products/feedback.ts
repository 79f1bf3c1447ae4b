/*
 * Holds the fixed German texts of two feedback banners, one for the product page and one for
 * tiles. Both share the same four moods, so a change to a mood shows in both.
 */
import type { FeedbackBannerConfig } from '@qv/integration';

/**
 * Serves the free answer in every question, the text area of the page banner and, through its
 * description, the headline in the tile texts.
 */
const field = {
  description: 'Was können wir besser machen?',
  placeholder: 'Dein Feedback',
  submitButtonText: 'Absenden',
};
/**
 * Appends "Etwas anderes" as the last answer, the only one with a text field. Two given answers
 * thus make three bubbles.
 */
const ask = (headline: string, ...answers: string[]) => ({
  headline,
  description: 'Wähle aus, was am besten passt.',
  tagBubbles: [
    ...answers.map(buttonText => ({ buttonText })),
    { buttonText: 'Etwas anderes', textInputFeedbackConfig: field },
  ],
});
/**
 * Spread into every mood, so it reaches the page banner too.
 */
const tile = {
  textInputHeadline: field.description,
  inputFieldLabel: 'Dein Feedback',
  inputFieldPlaceholder: 'Schreib uns',
  inputFieldSubmitButtonText: 'Absenden',
};

const emojis: FeedbackBannerConfig['emojis'] = [
  {
    id: 'happy',
    feedbackThankYouText: 'Das freut uns!',
    feedbackResponseOptionsScreen: ask('Was gefällt Dir?', 'Gute Bilder', 'Klare Angaben'),
    ...tile,
  },
  {
    id: 'nice',
    feedbackThankYouText: 'Danke für Dein Feedback.',
    feedbackResponseOptionsScreen: ask('Was gefällt Dir?', 'Gute Bilder', 'Klare Angaben'),
    ...tile,
  },
  {
    id: 'sad',
    feedbackThankYouText: 'Danke, wir arbeiten daran.',
    feedbackResponseOptionsScreen: ask('Was fehlt Dir?', 'Mehr Bilder', 'Mehr Angaben'),
    ...tile,
  },
  {
    id: 'angry',
    feedbackThankYouText: 'Danke, wir arbeiten daran.',
    feedbackResponseOptionsScreen: ask('Was stört Dich?', 'Falsche Angaben', 'Zu wenig Auswahl'),
    ...tile,
  },
];

export const feedbackBox: FeedbackBannerConfig = {
  headline: 'Wie findest Du diese Produktseite?',
  emojis,
  emojiDisplayMode: 'vertical',
  isShortForm: false,
  showFeedbackBanner: true,
  accessibilityLabelFeedbackbannerClose: 'Feedback schließen',
  feedbackTextAreaConfigShortForm: field,
};
/**
 * Sets no display mode or form length, unlike the box above.
 */
export const tileFeedbackBox: FeedbackBannerConfig = {
  headline: 'Findest Du hier, was Du suchst?',
  emojis,
  showFeedbackBanner: true,
};
