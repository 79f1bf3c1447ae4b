import { Environment, EventTracker } from '@qv/core';
import { Platform } from 'react-native';
import { removePiiData } from '../tracking/personal-data';
import { runQuietly } from '../tracking/run-quietly';
import type { FeedbackEmoji, FeedbackEventData, FeedbackTagBubble } from './feedback-config';

export interface FeedbackInteraction {
  selectedEmoji?: FeedbackEmoji;
  selectedTagBubble?: FeedbackTagBubble;
  textInput?: string;
  additionalEventData?: FeedbackEventData;
}

function trackUserAction(type: string, details: object | undefined) {
  runQuietly(() => EventTracker.trackUserAction(type, undefined, undefined, JSON.stringify(details), false));
}

export function trackFeedbackInteraction({
  selectedEmoji,
  selectedTagBubble,
  textInput,
  additionalEventData,
}: FeedbackInteraction) {
  if (!selectedEmoji) return;
  trackUserAction('feedbackBannerInteraction', {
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
  trackUserAction('feedbackBannerClose', additionalEventData);
}
