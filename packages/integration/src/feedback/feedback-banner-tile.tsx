/*
 * Shows a row of emojis in a small cell and, once one is pressed, asks for a text in a layer. The
 * chosen emoji, the open layer, the text and the sent flag are separate states. A press sets the
 * emoji together with the layer, because the layer takes its headline, label and button text from
 * it. Cancelling clears the emoji but keeps the text; sending replaces cell and layer by the
 * thank-you line, from which the component has no way back.
 */
import { Button, InputField, Layer, Text, theme } from '@qv/design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FeedbackBannerTileConfig, FeedbackEmoji, FeedbackEventData } from './feedback-config';
import { EmojiRow } from './feedback-emojis';
import { FeedbackSpeechBubbleIcon, FeedbackSubmittedIcon } from './feedback-pictures';
import { trackFeedbackBannerClose, trackFeedbackInteraction } from './track-feedback';

export interface FeedbackBannerTileProps {
  feedbackBannerTileConfig: FeedbackBannerTileConfig;
  additionalEventData?: FeedbackEventData;
  /**
   * Called after an emoji is chosen and after the text is sent, but not on cancelling.
   */
  onFocus?: () => void;
  /**
   * Called when the text is sent, before `onFocus`.
   */
  onSubmitted?: () => void;
}

/** The feedback question in one cell of a product grid; the customer's words are asked for in a layer. */
export function FeedbackBannerTile({
  feedbackBannerTileConfig,
  additionalEventData,
  onFocus,
  onSubmitted,
}: FeedbackBannerTileProps) {
  const { headline, emojis = [], showFeedbackBanner } = feedbackBannerTileConfig;
  const [selectedEmoji, setSelectedEmoji] = useState<FeedbackEmoji>();
  const [isLayerOpen, setIsLayerOpen] = useState(false);
  const [text, setText] = useState('');
  const [isSent, setIsSent] = useState(false);
  // Stands below the hooks, because React needs the same hooks in the same order at every render.
  // The flag is read anew each time, so a changed config shows or hides the tile at once.
  if (!showFeedbackBanner) return null;

  const handleEmojiClick = (id: string) => {
    const emoji = emojis.find(entry => entry.id === id);
    setSelectedEmoji(emoji);
    trackFeedbackInteraction({ selectedEmoji: emoji, additionalEventData });
    onFocus?.();
    setIsLayerOpen(true);
  };
  // Without an emoji all faces take their full colour again. The text is left alone: "zu teuer",
  // typed for the sad face, is still in the field when the happy face opens the layer, and is then
  // sent with the happy one.
  const handleCancel = () => {
    trackFeedbackBannerClose({ additionalEventData });
    setSelectedEmoji(undefined);
    setIsLayerOpen(false);
  };
  // Reached from the keyboard's send key and from the button. The emoji must stay set here, since
  // the thank-you text is read from it.
  const handleSubmit = () => {
    setIsSent(true);
    trackFeedbackInteraction({ selectedEmoji, textInput: text, additionalEventData });
    onSubmitted?.();
    onFocus?.();
  };

  // Returning early takes the layer away too, so nothing has to close it after sending.
  if (isSent) {
    return (
      <View style={[styles.column, styles.thankYou]}>
        <FeedbackSubmittedIcon width={50} height={50} />
        <Text weight="bold" size="l" color="color2" textAlign="center" accessibilityLiveRegion="polite">
          {selectedEmoji?.feedbackThankYouText}
        </Text>
      </View>
    );
  }
  // The row is disabled while the layer is open; otherwise another face could change the emoji,
  // and with it the layer's texts, in the middle of typing.
  return (
    <>
      <View style={styles.column}>
        <FeedbackSpeechBubbleIcon width={40} height={40} />
        <Text weight="bold" color="color2" textAlign="center">
          {headline}
        </Text>
        <EmojiRow
          emojis={emojis}
          handleEmojiClick={handleEmojiClick}
          selectedEmojiId={selectedEmoji?.id}
          disabled={isLayerOpen}
        />
      </View>
      <Layer open={isLayerOpen} onClose={handleCancel} isDynamicHeight avoidKeyboard>
        <View style={styles.layer}>
          <Text weight="bold" size="l" color="color2">
            {selectedEmoji?.textInputHeadline}
          </Text>
          <View style={styles.field} data-qvid="feedback-textinput-container">
            <InputField
              accessibilityLabel="Eingabefeld für Ihr Feedback"
              label={selectedEmoji?.inputFieldLabel}
              data-qvid="feedback-Textinput-field"
              placeholder={selectedEmoji?.inputFieldPlaceholder}
              placeholderTextColor="rgba(0, 0, 0, 0.4)"
              value={text}
              onChangeText={setText}
              returnKeyType="send"
              autoFocus
              onSubmitEditing={handleSubmit}
            />
            <Button
              accessibilityLabel="Feedback absenden"
              onPress={handleSubmit}
              style={styles.send}
              data-qvid="feedback-Textinput-submit-btn"
            >
              {selectedEmoji?.inputFieldSubmitButtonText}
            </Button>
          </View>
        </View>
      </Layer>
    </>
  );
}

const { xl, m, xs } = theme.dimension.spacing.spacingNext;
/**
 * In `layer` the more specific `paddingTop` wins over `padding`: the top gets `xl`, the other
 * sides `m`.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: xs.value },
  thankYou: { paddingTop: xl.value },
  layer: { padding: m.value, marginTop: m.value, paddingTop: xl.value },
  field: { paddingTop: xs.value, gap: xs.value },
  send: { alignSelf: 'flex-end' },
});
