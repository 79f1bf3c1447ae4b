/*
 * Draws one environment as a row with a radio button. The row keeps no selection of its own: it
 * compares its slug with the selected one and reports a press through `onChange`, so the mark
 * moves only when the parent passes another `selectedReviewSlug`.
 */
import { Pressable, RadioButton, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import type { ReviewEnvironment } from './environments';

interface EnvironmentRadioRowProps extends ReviewEnvironment {
  /**
   * Left out, no row is marked.
   */
  selectedReviewSlug?: string;
  onChange: (reviewSlug: string) => void;
}

/**
 * The mark is given twice, in `accessibilityState` for screen readers and through `RadioButton`
 * for the eye; both must rest on the same two slugs.
 */
export function EnvironmentRadioRow({
  onChange,
  selectedReviewSlug,
  reviewSlug,
  orgName,
  title,
}: EnvironmentRadioRowProps) {
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityState={{ checked: reviewSlug === selectedReviewSlug }}
      borderRadius={theme.radius.m.value}
      onPress={() => onChange(reviewSlug)}
      style={styles.row}
    >
      <RadioButton value={reviewSlug} selectedValue={selectedReviewSlug} />
      <View style={styles.names}>
        <Text weight="medium">{orgName}</Text>
        {title ? <Text>{title}</Text> : null}
      </View>
    </Pressable>
  );
}

const { s, xs } = theme.dimension.spacing.spacingNext;

/**
 * `names` takes the width left beside the button, so a long title wraps inside the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: s.value,
    marginBottom: xs.value,
    padding: 10,
    backgroundColor: theme.palette.backgroundAlternative.hex,
  },
  names: { flex: 1 },
});
