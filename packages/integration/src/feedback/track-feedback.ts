/*
 * Reports what the customer does with the feedback banner as user events: an answer, with details
 * of the device and the app, or the closing of the banner.
 */
import { Environment, trackUserEvent } from '@qv/core';
import { Platform } from 'react-native';
import { removePiiData } from '../tracking/personal-data';
import type { FeedbackEmoji, FeedbackEventData, FeedbackTagBubble } from './feedback-config';

export interface FeedbackInteraction {
  selectedEmoji?: FeedbackEmoji;
  selectedTagBubble?: FeedbackTagBubble;
  textInput?: string;
  additionalEventData?: FeedbackEventData;
}

export function trackFeedbackInteraction({
  selectedEmoji,
  selectedTagBubble,
  textInput,
  additionalEventData,
}: FeedbackInteraction) {
  // An answer counts only with an emoji; a bubble or a text alone sends nothing.
  if (!selectedEmoji) return;
  // The order of the spreads decides who wins: additional data can replace the emoji, the response
  // and the text, but not the platform and version fields after it. An empty text is left out.
  trackUserEvent('feedbackBannerInteraction', {
    emoji: selectedEmoji.id,
    ...(selectedTagBubble && { feedbackResponse: selectedTagBubble.buttonText }),
    ...(textInput && { textInput: removePiiData(textInput) }),
    ...additionalEventData,
    operatingSystems: Platform.OS === 'ios' ? 'iOS' : 'Android',
    osVersion: Platform.OS === 'android' ? Platform.constants.Release : String(Platform.Version),
    appVersion: Environment.appVersion,
  });
}

export function trackFeedbackBannerClose({ additionalEventData }: Pick<FeedbackInteraction, 'additionalEventData'>) {
  trackUserEvent('feedbackBannerClose', additionalEventData);
}
