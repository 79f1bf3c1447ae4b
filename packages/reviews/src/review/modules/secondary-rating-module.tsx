/*
 * Draws a review's secondary ratings, each as a row of bars, as a slider or as both. An entry with
 * both shows the bars first, and one with neither draws nothing. `getMarkerPosition` turns a
 * slider's value into the marker's place; the bars need no such sum, as each compares its own
 * number with the value.
 */
import { Text, theme } from '@qv/design-system';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RatingScale, SecondaryRating } from '../review';

export function SecondaryRatingModule({ secondaryRatings }: { secondaryRatings: readonly SecondaryRating[] }) {
  return secondaryRatings.map(({ bar, slider }, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the ratings have no ids, and never change places
    <Fragment key={position}>
      {bar && <BarModule {...bar} />}
      {slider && <SliderModule {...slider} />}
    </Fragment>
  ));
}

function BarModule({ title, value, maxValue }: RatingScale) {
  // A `maxValue` of 5 gives 1 to 5. With a value of 3.6 the bars 1 to 3 are filled, as 4 is more
  // than 3.6, and the text beside them still says 3.6.
  const numbers = Array.from({ length: maxValue }, (_, index) => index + 1);
  return (
    <View>
      <Text weight="bold">{title}</Text>
      <View style={styles.row}>
        <View style={styles.bars}>
          {numbers.map(number => (
            <View key={number} style={[styles.bar, number <= value && styles.filled]} />
          ))}
        </View>
        <Text style={styles.value}>{value.toFixed(1)}</Text>
      </View>
    </View>
  );
}

/** Where the marker's left edge stands, in per cent of the track. */
export const getMarkerPosition = (value: number, maxValue: number) =>
  value <= 1 || maxValue <= 1 ? 0 : ((value - 1) / (maxValue - 1)) * 90 + 2;

/**
 * On a scale of 5, a value of 1 puts the marker at 0, 3 at 2 / 4 * 90 + 2 = 47 and 5 at 92 per
 * cent. The 8 per cent left hold the marker's width of 18 once the track is at least 225 wide.
 */
function SliderModule({ title, value, maxValue, minLabel, maxLabel, accessibilityLabel }: Slider) {
  return (
    <View>
      <Text weight="bold">{title}</Text>
      <View accessible accessibilityLabel={accessibilityLabel} style={styles.slider}>
        <View style={styles.track} />
        <View style={[styles.marker, styles.filled, { left: `${getMarkerPosition(value, maxValue)}%` }]} />
      </View>
      <View style={styles.row}>
        <Text size="s">{minLabel}</Text>
        <Text size="s">{maxLabel}</Text>
      </View>
    </View>
  );
}
type Slider = NonNullable<SecondaryRating['slider']>;

const { xs, xxs } = theme.dimension.spacing.spacingNext;
/**
 * The marker is placed absolutely and so gives its parent no height; the slider has to take this
 * height itself.
 */
const MARKER = 18;
const line = { height: 8, borderRadius: theme.radius.s.value, backgroundColor: theme.palette.color4.hex };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  bars: { flexDirection: 'row', width: '90%', flexShrink: 1, gap: xxs.value },
  bar: { ...line, flex: 1 },
  filled: { backgroundColor: theme.palette.color7.hex },
  value: { minWidth: '10%', paddingLeft: xxs.value, textAlign: 'right' },
  slider: { height: MARKER, justifyContent: 'center', marginTop: xs.value, marginBottom: xxs.value },
  track: line,
  marker: { position: 'absolute', width: MARKER, height: MARKER, borderRadius: MARKER / 2 },
});
