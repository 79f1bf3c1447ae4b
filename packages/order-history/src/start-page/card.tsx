/*
 * Draws the pressable surface of the start page's tiles. `Tile` wraps `Card`, giving it a fixed
 * style and laying its children out in a row.
 */
import { cardShadow, NarrowColumn, Pressable, theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface TileProps {
  testID: string;
  backgroundColor: string;
  onPress: () => void;
  children: ReactNode;
}

interface CardProps extends TileProps {
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

/**
 * `testID` and `style` go to the outer view; what is left in `press`, the handler and the label,
 * goes to the `Pressable`.
 */
export const Card = ({ testID, style, backgroundColor, children, ...press }: CardProps) => (
  <View testID={testID} style={style}>
    <Pressable {...press} accessibilityRole="button" style={[styles.surface, { backgroundColor }]}>
      <View style={styles.clip}>{children}</View>
    </Pressable>
  </View>
);

export const Tile = ({ children, ...card }: TileProps) => (
  <Card {...card} style={styles.tile}>
    <View style={styles.pieces}>
      <NarrowColumn>{children}</NarrowColumn>
    </View>
  </Card>
);

const { boxPadding, spacingNext } = theme.dimension.spacing;
const borderRadius = theme.radius.s.value;
/**
 * Shadow and clipping sit on two views because `overflow: 'hidden'` on the surface itself would
 * cut off its shadow on iOS. Both need the same radius.
 */
const styles = StyleSheet.create({
  surface: { ...cardShadow, flexGrow: 1, borderRadius },
  clip: { flexGrow: 1, flexDirection: 'row', padding: boxPadding.value, borderRadius, overflow: 'hidden' },
  tile: { flexGrow: 1, marginRight: spacingNext.xs.value },
  pieces: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacingNext.m.value },
});
