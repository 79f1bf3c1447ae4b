/*
 * Holds the place of a hint while it loads: a round placeholder for the icon beside lines of
 * placeholder text. The default icon size and font size match those of AvailabilityItem, so the
 * row should move little when the real hint arrives.
 */
import { type SizeName, Skeleton, TextSkeleton, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';

interface LoadingAvailabilityHintProps {
  height?: number;
  iconSize?: number;
  numberOfLines?: number;
  fontSize?: SizeName;
  withIcon?: boolean;
}

export function LoadingAvailabilityHint({
  height,
  iconSize = 18,
  numberOfLines = 1,
  fontSize = 's',
  withIcon = true,
}: LoadingAvailabilityHintProps) {
  return (
    <View style={styles.row} testID="availability-loading">
      {withIcon && <Skeleton width={iconSize} height={iconSize} styles={{ borderRadius: iconSize }} />}
      <View style={styles.lines}>
        <TextSkeleton width="100%" height={height} fontSize={fontSize} numberOfLines={numberOfLines} />
      </View>
    </View>
  );
}

/**
 * The lines need flex here, because their width of 100% is measured against this box.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.dimension.spacing.spacingNext.xxs.value },
  lines: { flex: 1 },
});
