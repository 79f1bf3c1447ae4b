/*
 * Draws a line of text, followed on request by a badge with a number. Whether the badge appears
 * depends on hasNotification alone; highlightNotification merely changes its background.
 */
import { Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';

interface TeaserSubheadlineProps {
  subheadline: string;
  /**
   * Seen only inside the badge, which is drawn empty if this is missing.
   */
  numberOfProducts?: number;
  hasNotification?: boolean;
  highlightNotification?: boolean;
}

export function TeaserSubheadline({
  subheadline,
  numberOfProducts,
  hasNotification,
  highlightNotification,
}: TeaserSubheadlineProps) {
  return (
    <View style={styles.row}>
      <Text testID="teaser-subheadline-test-id" color="color2" weight="medium" size="m" flexShrink={1}>
        {subheadline}
      </Text>
      {hasNotification && (
        <View style={[styles.badge, highlightNotification && styles.highlighted]}>
          <Text size="s" weight="medium" color="color5">
            {numberOfProducts}
          </Text>
        </View>
      )}
    </View>
  );
}

const { xs, xxs } = theme.dimension.spacing.spacingNext;
/**
 * The badge's radius is half its minimum size of 24, so a single digit sits in a circle and a
 * longer number widens it to a pill.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: xs.value },
  badge: {
    minWidth: 24,
    minHeight: 24,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: xxs.value,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: '#fff',
    backgroundColor: theme.palette.headline.hex,
  },
  highlighted: { backgroundColor: theme.palette.color8.hex },
});
