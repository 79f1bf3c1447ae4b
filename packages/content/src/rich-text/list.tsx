import { type ColorName, Text, theme, useFontScale } from '@qv/design-system';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** Widths for the usual text size: bullets and ticks, and the number of an item. */
export const ICON_SIZE = { s: 12, m: 18 } as const;
const DIGIT = 9;
const { lineHeight } = theme.typography;

export function List({
  style,
  testID,
  children,
}: {
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}) {
  return (
    <View accessibilityRole="list" style={style} testID={testID}>
      {children}
    </View>
  );
}

interface ListItemProps {
  /** Stands in the middle of the text's first line. */
  icon: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

export function ListItem({ icon, style, testID, children }: ListItemProps) {
  const fontScale = useFontScale();
  return (
    <View style={[styles.row, style]} testID={testID}>
      <View style={[styles.marker, { height: lineHeight.xl.value * fontScale, minWidth: ICON_SIZE.s * fontScale }]}>
        {icon}
      </View>
      <View style={styles.text}>{children}</View>
    </View>
  );
}

/** The number of an item, in a box that is wide enough for the last number of its list. */
export function Count({ count, of, color }: { count: number; of: number; color: ColorName }) {
  const fontScale = useFontScale();
  const width = (ICON_SIZE.m + DIGIT * (String(of).length - 1)) * fontScale;
  return (
    <View style={{ width }}>
      <Text color={color} lineHeight={lineHeight.xl.value} textAlign="right">{`${count}.`}</Text>
    </View>
  );
}

export function Bulletpoint({ color }: { color: ColorName }) {
  return (
    <View aria-hidden>
      <Text color={color} fontSize={ICON_SIZE.s}>
        •
      </Text>
    </View>
  );
}

const { xs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  marker: { alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1, marginLeft: xs.value },
});
