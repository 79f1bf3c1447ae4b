/*
 * Draws one start page message as a card that can be pressed: a picture behind everything, the
 * texts beside a small picture on top. A press hands the whole message back to the caller. The
 * card's vertical margin and messageListStyle are built from the same number, so a list of these
 * cards needs that style.
 */
import { QvImageView } from '@qv/core';
import { cardShadow, Heading, Pressable, Text, theme } from '@qv/design-system';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { StartPageMessage } from '../service/messages';

interface ListItemMessageProps {
  messageData: StartPageMessage;
  onPress: (message: StartPageMessage) => void;
  style?: StyleProp<ViewStyle>;
}

export function ListItemMessage({ messageData, onPress, style }: ListItemMessageProps) {
  // The background comes first among the children because later ones are drawn over it. Both
  // pictures are hidden from screen readers, which leaves the texts to name the button.
  const { headline, subHeadline, imageUrl, backgroundImageUrl } = messageData.data;
  return (
    <View style={[styles.card, style]}>
      <Pressable
        accessibilityRole="button"
        borderRadius={corner}
        throttleDuration={300}
        onPress={() => onPress(messageData)}
        style={styles.surface}
      >
        <QvImageView uri={backgroundImageUrl} resizeMode="cover" accessible={false} style={StyleSheet.absoluteFill} />
        <View style={styles.texts}>
          <Heading kind="tertiary" style={styles.headline}>
            {headline}
          </Heading>
          <Text color="color2">{subHeadline}</Text>
        </View>
        <QvImageView uri={imageUrl} resizeMode="contain" accessible={false} style={styles.picture} />
      </Pressable>
    </View>
  );
}

const { m, xxs } = theme.dimension.spacing.spacingNext;
/**
 * The card and the pressable surface share this radius, so that the two outlines match.
 */
const corner = theme.radius.m.value;
/**
 * Each card adds 10 above and below, and the list takes 10 back at either end. The distance to the
 * modules around stays unchanged, while two stacked cards lie 20 apart.
 */
const shadowRoom = 10;

/** A list cuts off what is outside of it, so each card keeps room for its shadow, which the list takes back from the modules around. */
export const messageListStyle = { marginVertical: -shadowRoom };

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    marginVertical: shadowRoom,
    borderRadius: corner,
    backgroundColor: theme.palette.background.hex,
    ...cardShadow,
  },
  surface: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', padding: m.value },
  texts: { flex: 1, marginRight: xxs.value },
  headline: { marginBottom: xxs.value },
  picture: { width: 70, height: 70 },
});
