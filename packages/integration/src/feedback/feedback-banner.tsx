/*
 * Leads the customer through the question by one `answer` object, which holds the step, the emoji
 * and the option together. Handlers replace that object with what `chooseEmoji` and `chooseOption`
 * return, then track the choice and tell the screen around. Rendering asks the `asksFor…`
 * functions which parts belong to the current step, so several parts can stand on the banner at
 * once. Whether the banner is visible is kept apart from the answer, and closing works at every
 * step, the thank-you line included.
 */
import { CrossIcon, Text, theme } from '@qv/design-system';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { FeedbackBannerConfig, FeedbackEventData, FeedbackTagBubble } from './feedback-config';
import { EmojiRow } from './feedback-emojis';
import { FeedbackSpeechBubbleIcon, FeedbackSubmittedIcon } from './feedback-pictures';
import {
  asksForEmoji,
  asksForOption,
  asksForText,
  chooseEmoji,
  chooseOption,
  FeedbackState,
  noAnswer,
} from './feedback-steps';
import { TextFeedbackContainer } from './feedback-text';
import { FeedbackTagContainer } from './response-options';
import { trackFeedbackBannerClose, trackFeedbackInteraction } from './track-feedback';

export interface FeedbackBannerProps {
  feedbackBannerConfig: FeedbackBannerConfig;
  additionalEventData?: FeedbackEventData;
  /** The banner has grown, or its text field has the keyboard: it should be brought into view. */
  onFocus?: () => void;
  /** The customer has sent a text. */
  onSubmitted?: () => void;
  /**
   * Called after the closing has been tracked, before the last `onFocus`.
   */
  onClose?: () => void;
}

/** Asks the customer a short question: an emoji, then a reason, then their own words. */
export function FeedbackBanner({
  feedbackBannerConfig,
  additionalEventData,
  onFocus,
  onSubmitted,
  onClose,
}: FeedbackBannerProps) {
  // A config without `showFeedbackBanner` shows nothing, and one without `emojiDisplayMode` puts
  // the question beside the emojis.
  const {
    headline = '',
    emojis = [],
    emojiDisplayMode = 'horizontal',
    isShortForm = false,
    showFeedbackBanner = false,
    accessibilityLabelFeedbackbannerClose,
    feedbackTextAreaConfigShortForm,
  } = feedbackBannerConfig;
  // The config's flag counts at the first render only, as the initial state: a config that arrives
  // later with another value neither shows nor hides a mounted banner.
  const [isVisible, setIsVisible] = useState(showFeedbackBanner);
  // Step, emoji and option change in one go, so no render sees a step that doesn't fit the
  // choices.
  const [answer, setAnswer] = useState(noAnswer);
  const { step, emoji, option } = answer;

  // Pressing the chosen emoji again takes the answer back to the start and tracks nothing;
  // pressing another one starts over with that one. Happy, happy, happy therefore gives two
  // tracked answers: the first press and the third.
  const handleEmojiClick = (id: string) => {
    if (id === emoji?.id) {
      setAnswer(noAnswer);
    } else {
      const selectedEmoji = emojis.find(entry => entry.id === id);
      // The new answer carries no option, so a reason given for the previous emoji doesn't stick
      // to this one.
      setAnswer(chooseEmoji(selectedEmoji, isShortForm));
      trackFeedbackInteraction({ selectedEmoji, additionalEventData });
    }
    onFocus?.();
  };
  // An option without a text config ends the question here. `onSubmitted` isn't called then, as it
  // stands for a text that was sent.
  const handleTagBubbleClick = (selectedTagBubble: FeedbackTagBubble) => {
    setAnswer(chooseOption(answer, selectedTagBubble, isShortForm));
    // `emoji` comes from the current render; `chooseOption` keeps it, so the tracked emoji is the
    // one in the new answer.
    trackFeedbackInteraction({ selectedEmoji: emoji, selectedTagBubble, additionalEventData });
    onFocus?.();
  };
  const handleSubmitTextInputField = (textInput: string) => {
    // Emoji and option are kept: the thank-you line still needs the emoji's text.
    setAnswer({ ...answer, step: FeedbackState.submitted });
    trackFeedbackInteraction({ selectedEmoji: emoji, selectedTagBubble: option, textInput, additionalEventData });
    onSubmitted?.();
    onFocus?.();
  };
  // Hides the banner without touching the answer. `onFocus` comes last, so that the screen can
  // adjust once more after `onClose`.
  const handleClose = () => {
    setIsVisible(false);
    trackFeedbackBannerClose({ additionalEventData });
    onClose?.();
    onFocus?.();
  };

  // The outer view stays mounted when the banner is closed, so only its content goes. In the short
  // form the text part stands at the same place before and after an option is chosen, which keeps
  // the typed words; moving it into separate branches for the two cases would mount it anew and
  // lose them.
  return (
    <View data-qvid="feedbackbanner-state-container">
      {isVisible && (
        <View style={styles.banner} data-qvid="feedbackbanner-container">
          <CloseFeedbackButton handleClose={handleClose} accessibilityLabel={accessibilityLabelFeedbackbannerClose} />
          {asksForEmoji(step) && (
            <View style={emojiDisplayMode === 'horizontal' ? styles.sideBySide : styles.stacked}>
              <View
                style={[styles.question, emojiDisplayMode === 'horizontal' ? styles.besideEmojis : styles.aboveEmojis]}
                data-qvid="feedback-banner-headline"
              >
                <FeedbackSpeechBubbleIcon width={40} height={40} style={styles.icon} />
                <Text weight="bold" color="color2" style={styles.questionText}>
                  {headline}
                </Text>
              </View>
              <EmojiRow emojis={emojis} handleEmojiClick={handleEmojiClick} selectedEmojiId={emoji?.id} />
            </View>
          )}
          {asksForOption(step) && (
            <FeedbackTagContainer
              selectedEmoji={emoji}
              selectedTagBubbles={option}
              handleResponseOptionClick={handleTagBubbleClick}
            />
          )}
          {asksForText(step) && (
            <TextFeedbackContainer
              selectedTagBubbles={option}
              feedbackTextAreaConfig={feedbackTextAreaConfigShortForm}
              handleSubmitTextInputField={handleSubmitTextInputField}
              onFocus={onFocus}
            />
          )}
          {step === FeedbackState.submitted && (
            <FeedbackThankYouScreen thankYouText={emoji?.feedbackThankYouText ?? ''} />
          )}
        </View>
      )}
    </View>
  );
}

function CloseFeedbackButton({
  handleClose,
  accessibilityLabel,
}: {
  handleClose: () => void;
  accessibilityLabel?: string;
}) {
  // The cross is 18 wide, and `hitSlop` adds 13 on each side: 18 + 2 × 13 = 44 to press on,
  // without taking up more room in the layout.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPress={handleClose}
      hitSlop={13}
      style={styles.close}
      testID="feedback-banner-close-button"
      data-qvid="feedback-banner-close-content"
    >
      <CrossIcon width={18} height={18} testID="feedback-banner-close-icon" />
    </Pressable>
  );
}

function FeedbackThankYouScreen({ thankYouText }: { thankYouText: string }) {
  // `accessible` makes icon and text one element for screen readers, and the polite live region
  // has the thanks read out without interrupting other speech.
  return (
    <View
      style={styles.thankYou}
      accessible
      accessibilityLabel={thankYouText}
      accessibilityLiveRegion="polite"
      data-qvid="feedback-thankyou-content"
    >
      <View style={styles.thankYouIcon} data-qvid="feedback-box-icon">
        <FeedbackSubmittedIcon />
      </View>
      <Text weight="bold" color="color2" style={styles.thankYouText}>
        {thankYouText}
      </Text>
    </View>
  );
}

const { xxs, xs, s } = theme.dimension.spacing;
/**
 * Icon and text of the thank-you line take 15% and 80% of the width, so the centred row leaves 5%
 * free.
 */
const styles = StyleSheet.create({
  banner: {
    backgroundColor: theme.palette.backgroundAlternative.hex,
    padding: xxs.value,
    paddingBottom: s.value,
    marginBottom: xxs.value,
    alignItems: 'center',
  },
  close: { alignSelf: 'flex-end', marginBottom: xs.value },
  sideBySide: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
  },
  stacked: { alignSelf: 'stretch', alignItems: 'center', gap: xs.value },
  question: { flexDirection: 'row', alignItems: 'center', gap: xs.value },
  // The question takes what the emojis leave, at least a third.
  besideEmojis: { width: '35%', flexGrow: 1, paddingRight: xs.value },
  aboveEmojis: { width: '75%' },
  icon: { flexShrink: 0 },
  questionText: { flexShrink: 1 },
  thankYou: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  thankYouIcon: { width: '15%', alignItems: 'center' },
  thankYouText: { width: '80%', textAlign: 'center' },
});
