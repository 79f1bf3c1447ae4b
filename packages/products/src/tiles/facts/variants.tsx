/*
 * Chooses between a row of colour circles, a plain link and nothing, depending on what the view
 * model brings and how wide the window is. Colours that don't fit are counted in a link at the
 * row's end, which has the same press as the plain link.
 */
import { Pressable, Text, theme } from '@qv/design-system';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { sanitizeHexColor } from '../../data/variant-colors';
import type { TileVariantsViewModel } from '../tile-view-model';

type Color = NonNullable<TileVariantsViewModel['tileColors']>[number];

/**
 * The slop makes 20 + 12 + 12 = 44 of the circle's height, but adds just 2 at the sides: with a
 * gap of 4, the touch areas of neighbours meet without overlapping.
 */
function ColorCircle({ hex, tooltip, isSelected, onPress }: Color) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={tooltip}
      accessibilityState={{ selected: isSelected }}
      hitSlop={{ top: 12, bottom: 12, left: 2, right: 2 }}
      disableRipple
      onPress={onPress}
      style={isSelected && styles.ring}
    >
      <View style={[styles.circle, { backgroundColor: sanitizeHexColor(hex.trim()) }]} />
    </Pressable>
  );
}

const MoreVariants = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable accessibilityRole="link" hitSlop={14} onPress={onPress}>
    <Text size="s" textDecorationLine="underline">
      {text}
    </Text>
  </Pressable>
);

/** The colours of a product, as many as a tile has room for, or the way to its other variants. */
export function TileVariantsView({ tileColors, showMore }: Partial<TileVariantsViewModel>) {
  // Read before the early returns, because a hook has to run in every render.
  const capacity = Math.floor(useWindowDimensions().width / 60);
  if (!showMore) return null;
  if (!tileColors) return <MoreVariants {...showMore} />;
  // When there are too many colours, one place is given up for the link. With 6 places, 8 colours
  // become 5 circles and "+ 3".
  const shown = tileColors.length > capacity ? tileColors.slice(0, capacity - 1) : tileColors;
  const hidden = tileColors.length - shown.length;
  return (
    <View style={styles.row}>
      {shown.map(color => (
        <ColorCircle key={color.gtin} {...color} />
      ))}
      {hidden > 0 && <MoreVariants text={`+ ${hidden}`} onPress={showMore.onPress} />}
    </View>
  );
}

const { color3, color10 } = theme.palette;
/**
 * The ring's margin of -3 lets its 27 take up 21 in the row, so choosing a colour hardly moves the
 * others.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  circle: { width: 20, height: 20, borderRadius: 10, borderWidth: 1, borderColor: color10.hex },
  ring: {
    width: 27,
    height: 27,
    margin: -3,
    borderRadius: 13.5,
    borderWidth: 2,
    borderColor: color3.hex,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
