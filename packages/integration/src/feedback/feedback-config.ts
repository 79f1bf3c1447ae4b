/** The texts and choices of the feedback question, as the editors write them. Texts are shown as they come. */
export interface FeedbackBannerConfig {
  headline?: string;
  emojis?: readonly FeedbackEmoji[];
  /** "horizontal" puts the question beside the emojis, anything else above them. */
  emojiDisplayMode?: string;
  /** After the emoji, all further questions show at once. */
  isShortForm?: boolean;
  showFeedbackBanner?: boolean;
  accessibilityLabelFeedbackbannerClose?: string;
  /** For the text field as long as no response option is chosen. */
  feedbackTextAreaConfigShortForm?: FeedbackTextAreaConfig;
}

export type FeedbackBannerTileConfig = Pick<FeedbackBannerConfig, 'headline' | 'emojis' | 'showFeedbackBanner'>;

export interface FeedbackEmoji {
  /** One of `FeedbackEmojiTypes`. */
  id: string;
  feedbackThankYouText?: string;
  /** Asked by the banner. */
  feedbackResponseOptionsScreen?: {
    headline?: string;
    description?: string;
    tagBubbles?: readonly FeedbackTagBubble[];
  };
  /** Asked by the tile. */
  textInputHeadline?: string;
  inputFieldLabel?: string;
  inputFieldPlaceholder?: string;
  inputFieldSubmitButtonText?: string;
}

export interface FeedbackTagBubble {
  buttonText: string;
  /** With it the option asks for a text; without it the option completes the feedback. */
  textInputFeedbackConfig?: FeedbackTextAreaConfig;
}

export interface FeedbackTextAreaConfig {
  description?: string;
  placeholder?: string;
  submitButtonText?: string;
}

/** What the screen around the question wants to have tracked with every answer. */
export type FeedbackEventData = Record<string, unknown>;
