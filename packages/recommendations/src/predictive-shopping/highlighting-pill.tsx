import { type ColorName, HeartIcon, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';

type Color = ColorName | `#${string}`;

interface HighlightingPillProps {
  /** ":heart:" is drawn as a heart. */
  children: string;
  textColor?: Color;
  backgroundColor?: Color;
}

const HEART = ':heart:';

const toHex = (color: Color) => (color.startsWith('#') ? color : theme.palette[color as ColorName].hex);

export function HighlightingPill({
  children,
  textColor = 'color10',
  backgroundColor = '#f6f6f7',
}: HighlightingPillProps) {
  const color = toHex(textColor);
  const pieces = children.split(new RegExp(`(${HEART})`)).filter(Boolean);
  return (
    <View style={[styles.pill, { backgroundColor: toHex(backgroundColor) }]}>
      {pieces.map((piece, index) =>
        piece === HEART ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: a piece is nothing but its place in the text
          <HeartIcon key={index} width={10} height={10} color={color} />
        ) : (
          // biome-ignore lint/suspicious/noArrayIndexKey: a piece is nothing but its place in the text
          <Text key={index} style={[styles.text, { color }]}>
            {piece}
          </Text>
        ),
      )}
    </View>
  );
}

const { xs, xxs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingHorizontal: xs.value,
    paddingVertical: xxs.value,
    borderRadius: 999,
  },
  text: { flexShrink: 1, fontSize: 12 },
});
