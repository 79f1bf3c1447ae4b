/*
 * Draws the step after an emoji is chosen: its headline, its description and one pressable bubble
 * for each of its options. Neither component keeps state. A press hands the whole option to the
 * caller's handler, and the choice comes back as a prop that the container reduces to its text,
 * from which each bubble works out its colour and whether it can be pressed.
 */
import { View as PaddedView, Text, theme } from '@qv/design-system';
import { Pressable, StyleSheet, View } from 'react-native';
import type { FeedbackEmoji, FeedbackTagBubble } from './feedback-config';

const {
  palette,
  dimension: { spacing },
} = theme;

interface TagBubbleProps {
  feedbackResponse: FeedbackTagBubble;
  onPress: (option: FeedbackTagBubble) => void;
  /** The text of the chosen option. */
  selectedResponseOption?: string;
}

function TagBubble({ feedbackResponse, onPress, selectedResponseOption }: TagBubbleProps) {
  const { buttonText } = feedbackResponse;
  // The text alone identifies an option, so two options with the same text are both shown as
  // chosen. The chosen bubble is disabled, so pressing it again neither reports it twice nor takes
  // the choice back.
  const isChosen = selectedResponseOption === buttonText;
  // Before a choice every bubble has the call-to-action colour. With options A and B and "A"
  // chosen, A keeps that colour and B turns inactive in colour only: it can still be pressed to
  // change the choice.
  const color = (selectedResponseOption === undefined || isChosen ? palette.cta : palette.inactive).hex;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={buttonText}
      accessibilityState={{ selected: isChosen, disabled: isChosen }}
      testID="tag-bubble-button"
      disabled={isChosen}
      onPress={() => onPress(feedbackResponse)}
      hitSlop={spacing.spacingNext.xxs.value}
      style={({ pressed }) => [styles.bubble, { borderColor: color }, pressed && styles.pressed]}
    >
      <Text weight="medium" size="s" textAlign="center" style={{ color }}>
        {buttonText}
      </Text>
    </Pressable>
  );
}

interface FeedbackTagContainerProps {
  selectedEmoji?: FeedbackEmoji;
  selectedTagBubbles?: FeedbackTagBubble;
  handleResponseOptionClick: (option: FeedbackTagBubble) => void;
}

/** Asks what the chosen emoji stands for. */
export function FeedbackTagContainer({
  selectedEmoji,
  selectedTagBubbles,
  handleResponseOptionClick,
}: FeedbackTagContainerProps) {
  // Without an emoji, or for one without an options screen, the texts are undefined and the list
  // is empty, so only the empty block is drawn.
  const { headline, description, tagBubbles = [] } = selectedEmoji?.feedbackResponseOptionsScreen ?? {};
  return (
    <View style={styles.block} data-qvid="feedback-tag-conatiner">
      <PaddedView>
        {headline && (
          <Text weight="bold" color="color2" textAlign="center">
            {headline}
          </Text>
        )}
        {description && (
          <Text color="color2" textAlign="center">
            {description}
          </Text>
        )}
        <View style={styles.bubbles} testID="tag-bubbles-screen">
          {tagBubbles.map((option, index) => (
            <TagBubble
              // biome-ignore lint/suspicious/noArrayIndexKey: two options may have the same text
              key={index}
              feedbackResponse={option}
              onPress={handleResponseOptionClick}
              selectedResponseOption={selectedTagBubbles?.buttonText}
            />
          ))}
        </View>
      </PaddedView>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignSelf: 'stretch', marginVertical: spacing.s.value },
  bubbles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: spacing.spacingNext.xs.value,
    marginTop: spacing.spacingNext.xs.value,
  },
  bubble: {
    minHeight: 44,
    borderRadius: 44,
    borderWidth: 2,
    paddingHorizontal: spacing.s.value,
    paddingVertical: spacing.spacingNext.xxs.value,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.background.hex,
  },
  pressed: { backgroundColor: palette.color4.hex },
});
