import { theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export const TAG_HEIGHT = 40;
/** What a pill lacks to be as high as a finger. */
export const TAG_HIT_SLOP = 2;

interface TagViewProps {
  selected?: boolean;
  styles?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The frame of a filter value or a suggested word. */
export const TagView = ({ selected = false, styles, children }: TagViewProps) => (
  <View style={[frames.pill, selected && frames.selected, styles]}>{children}</View>
);

const { palette } = theme;
const { m, xs } = theme.dimension.spacing.spacingNext;

const frames = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: xs.value,
    minHeight: TAG_HEIGHT,
    paddingHorizontal: m.value,
    borderRadius: 30,
    borderWidth: 1,
    borderColor: palette.text.hex,
    backgroundColor: palette.background.hex,
  },
  // The thicker border takes its room from the padding, so that the neighbours stay where they are.
  selected: { borderWidth: 2, borderColor: palette.cta.hex, paddingHorizontal: m.value - 1 },
});
