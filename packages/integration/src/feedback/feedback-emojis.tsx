import type { ComponentType } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { FeedbackEmoji } from './feedback-config';
import { AngryEmoji, HappyEmoji, NiceEmoji, SadEmoji } from './feedback-pictures';

export const FeedbackEmojiTypes = Object.freeze({ HAPPY: 'happy', NICE: 'nice', SAD: 'sad', ANGRY: 'angry' } as const);

// The question is asked in Germany only, in the editors' words: these labels need no other language.
const faces: Record<string, { label: string; Face: ComponentType<{ fillColor: string }> }> = {
  [FeedbackEmojiTypes.HAPPY]: { label: 'Glücklicher Smiley', Face: HappyEmoji },
  [FeedbackEmojiTypes.NICE]: { label: 'Netter Smiley', Face: NiceEmoji },
  [FeedbackEmojiTypes.SAD]: { label: 'Trauriger Smiley', Face: SadEmoji },
  [FeedbackEmojiTypes.ANGRY]: { label: 'Wütender Smiley', Face: AngryEmoji },
};

interface FeedbackEmojisProps {
  id: string;
  handleEmojiClick: (id: string) => void;
  selectedEmojiId?: string;
  disabled?: boolean;
}

/** One face to choose; it turns grey while another is chosen. */
export function FeedbackEmojis({ id, handleEmojiClick, selectedEmojiId, disabled = false }: FeedbackEmojisProps) {
  const { label = '', Face } = faces[id] ?? {};
  const isChosen = selectedEmojiId === id;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ selected: isChosen, disabled }}
      testID="feedback-emoji-touchable-opacity"
      data-qvid="feedback-emoji-touchable-opacity"
      disabled={disabled}
      onPress={() => handleEmojiClick(id)}
      style={styles.emoji}
    >
      {Face && <Face fillColor={isChosen || !selectedEmojiId ? '#002878' : '#A8A8AF'} />}
    </Pressable>
  );
}

interface EmojiRowProps extends Omit<FeedbackEmojisProps, 'id'> {
  emojis?: readonly FeedbackEmoji[];
}

export function EmojiRow({ emojis = [], ...choice }: EmojiRowProps) {
  return (
    <View style={styles.row} data-qvid="feedback-emoji-container">
      {emojis.map(({ id }) => (
        <FeedbackEmojis key={id} id={id} {...choice} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // As wide as a finger needs, so that the faces stand about 8 apart; narrow cells push them together.
  emoji: { flexShrink: 1, minWidth: 35, width: 43, height: 44, alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', justifyContent: 'center', flexShrink: 1, maxWidth: '100%' },
});
