import { StyleSheet, View } from 'react-native';
import { Text } from '../text/text';
import { theme } from '../theme/theme';

/** Widths and heights of the sign before an entry. */
export const ICON_SIZE = { s: 12, m: 18 } as const;

export interface MarkerProps {
  width?: number;
  height?: number;
  color?: string;
}

export function Bulletpoint({ width = ICON_SIZE.s, color }: MarkerProps) {
  return (
    <View aria-hidden>
      <Text accessible={false} style={{ width: width * 0.75, color }}>
        •
      </Text>
    </View>
  );
}

export function Count({
  count,
  width = ICON_SIZE.m,
  color = theme.palette.color3.hex,
}: MarkerProps & { count: number }) {
  // A number of two digits or of large type takes the room that it needs, or it would break after each digit.
  return (
    <Text
      numberOfLines={1}
      style={[styles.count, { minWidth: width * 0.75, marginLeft: width / 4, color }]}
    >{`${count}.`}</Text>
  );
}

const styles = StyleSheet.create({ count: { marginTop: 1 } });
