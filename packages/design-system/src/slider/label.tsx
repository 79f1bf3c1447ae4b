/*
 * Shows one value, or two with a bold dash between them, in a centred row.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../text/text';

export interface LabelProps {
  oneMarkerValue: number | string;
  /**
   * Undefined or an empty string leaves out the dash as well; 0 is shown.
   */
  twoMarkerValue?: number | string;
}

/** The values of a `MultiSlider`. */
export function Label({ oneMarkerValue, twoMarkerValue }: LabelProps) {
  return (
    <View style={styles.outer}>
      <View style={styles.inner}>
        <Text color="color2">{oneMarkerValue}</Text>
        {twoMarkerValue !== undefined && twoMarkerValue !== '' && (
          <>
            <Text color="color2" weight="bold">
              -
            </Text>
            <Text color="color2">{twoMarkerValue}</Text>
          </>
        )}
      </View>
    </View>
  );
}

/**
 * The minimum width keeps short values apart, as the row spreads them to its ends.
 */
const styles = StyleSheet.create({
  outer: { flexDirection: 'row', justifyContent: 'center' },
  inner: { flexDirection: 'row', justifyContent: 'space-between', minWidth: 90 },
});
