/*
 * Holds the order of the feedback steps as plain functions without side effects, so the banner
 * only has to store what they return. The long form goes from `smiley` over `responseOptions` and
 * `textInput` to `submitted`. The short form has one step between, `responeOptionsSubmitted`,
 * which shows options and text field together.
 */
import type { FeedbackEmoji, FeedbackTagBubble } from './feedback-config';

export const FeedbackState = Object.freeze({
  smiley: 'smiley',
  responseOptions: 'responseOptions',
  textInput: 'textInput',
  responeOptionsSubmitted: 'responseOptionsSubmitted',
  submitted: 'submitted',
} as const);
export type FeedbackState = (typeof FeedbackState)[keyof typeof FeedbackState];

/** How far the customer has come, and what they chose on the way. */
export interface FeedbackAnswer {
  step: FeedbackState;
  emoji?: FeedbackEmoji;
  option?: FeedbackTagBubble;
}

export const noAnswer: FeedbackAnswer = { step: FeedbackState.smiley };

/**
 * Leaves `option` out on purpose: going from sad with a reason to happy gives happy, no option and
 * `responseOptions`.
 */
export const chooseEmoji = (emoji: FeedbackEmoji | undefined, isShortForm: boolean): FeedbackAnswer => ({
  emoji,
  step: isShortForm ? FeedbackState.responeOptionsSubmitted : FeedbackState.responseOptions,
});

export function chooseOption(
  { emoji }: FeedbackAnswer,
  option: FeedbackTagBubble,
  isShortForm: boolean,
): FeedbackAnswer {
  // Holds for both forms: with no text to ask for, the question is finished.
  if (!option.textInputFeedbackConfig) return { emoji, option, step: FeedbackState.submitted };
  // In the short form the step stays as it was, and only the option changes.
  return { emoji, option, step: isShortForm ? FeedbackState.responeOptionsSubmitted : FeedbackState.textInput };
}

const { smiley, responseOptions, textInput, responeOptionsSubmitted } = FeedbackState;
/** What stands on the banner at each step; at the last one it is the thank-you line alone. */
export const asksForEmoji = (step: FeedbackState) =>
  ([smiley, responseOptions, textInput] as FeedbackState[]).includes(step);
/**
 * Options stay beside the text field, so the customer can still pick another one.
 */
export const asksForOption = (step: FeedbackState) =>
  ([responseOptions, textInput, responeOptionsSubmitted] as FeedbackState[]).includes(step);
export const asksForText = (step: FeedbackState) =>
  ([textInput, responeOptionsSubmitted] as FeedbackState[]).includes(step);
