/*
 * Joins two number fields and a slider into one choice of a range. Typed text is kept in `typing`
 * and goes before the caller's pair until the field is left, while the slider follows the caller's
 * pair. A finished drag throws the typing away, so the fields show its result when the caller
 * hands it back in `selectedValues`.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '../theme/theme';
import { MultiSlider } from './multi-slider';
import {
  INDEX_MAX,
  INDEX_MIN,
  inOrder,
  type RangePair,
  type RangeValue,
  readTypedNumber,
  setValueIndex,
} from './range';
import { RangeSliderInputField } from './range-slider-input-field';
import type { PositionToValue, SliderStop, StopValue, ValueToPosition } from './track';

export interface RangeSliderWithFieldsProps {
  /** In ascending order; the first and the last bound the range. */
  optionsArray: readonly SliderStop[];
  /**
   * May come in either order; it is shown in order, and the array itself stays as it is.
   */
  selectedValues: Readonly<RangePair>;
  sliderLength: number;
  positionToValue: PositionToValue;
  valueToPosition: ValueToPosition;
  /** Told the pair as typed at every keystroke. */
  onInputChange?: (values: RangePair) => void;
  onValuesChangeStart?: () => void;
  /**
   * Told the corrected pair when a field is done, or the chosen stops when a handle is let go.
   */
  onValuesChangeFinish?: (values: RangePair) => void;
  unitForValues: string;
  labelTextFrom: string;
  labelTextTo: string;
  accessibleLabelFrom: string;
  accessibleLabelTo: string;
}

/** What the customer typed since the caller handed in `given`. */
interface Typing {
  /**
   * Compared by identity with the current `selectedValues`, to tell whether the caller has
   * answered since.
   */
  given: Readonly<RangePair>;
  values: RangePair;
  index: number;
  /** Gone once the field is left. */
  text?: string;
}

export function RangeSliderWithFields({
  optionsArray,
  selectedValues,
  onInputChange,
  onValuesChangeStart,
  onValuesChangeFinish,
  labelTextFrom,
  labelTextTo,
  accessibleLabelFrom,
  accessibleLabelTo,
  unitForValues,
  ...track
}: RangeSliderWithFieldsProps) {
  const [typing, setTyping] = useState<Typing>();
  // Stays the same array while `selectedValues` does. `MultiSlider` compares by identity and would
  // drop the customer's choice if each render made a new one.
  const ordered = useMemo(() => inOrder(selectedValues), [selectedValues]);
  // Callers hand back a corrected pair at every keystroke; until the field is left, it must not replace what is being typed.
  const values = typing && (typing.text !== undefined || typing.given === selectedValues) ? typing.values : ordered;

  // The props that both fields share. The typed text goes to the field it was typed in, and the
  // other one shows its number.
  const fieldAt = (index: typeof INDEX_MIN | typeof INDEX_MAX) => ({
    selectedValues: values,
    index,
    typedText: typing?.index === index ? typing.text : undefined,
    min: Number(optionsArray[0]?.value),
    max: Number(optionsArray.at(-1)?.value),
    unitForValues,
    sliderLength: track.sliderLength,
    onInputChange(text: string) {
      // Puts the typed number into the pair without correcting it: `12,5` in the left field of 0
      // and 100 gives 12.5 and 100, and 60 and 40 stay reversed.
      const next = setValueIndex({ values, newValue: readTypedNumber(text), index });
      setTyping({ given: selectedValues, values: next, index, text });
      onInputChange?.(next);
    },
    onChange(corrected: RangePair) {
      // Without the text the field shows its number again, and a new pair from the caller can take
      // over. If nothing was typed, there is nothing to change.
      setTyping(typing && { ...typing, text: undefined });
      onValuesChangeFinish?.(corrected);
    },
  });

  return (
    <View style={styles.column}>
      <View style={styles.fields}>
        <RangeSliderInputField
          {...fieldAt(INDEX_MIN)}
          labelText={labelTextFrom}
          accessibleLabel={accessibleLabelFrom}
        />
        <RangeSliderInputField {...fieldAt(INDEX_MAX)} labelText={labelTextTo} accessibleLabel={accessibleLabelTo} />
      </View>
      <MultiSlider
        {...track}
        optionsArray={optionsArray}
        selectedValues={ordered}
        onValuesChangeStart={onValuesChangeStart}
        onValuesChangeFinish={([from, to]) => {
          // Typing that is still kept would otherwise hide the values just dragged.
          setTyping(undefined);
          onValuesChangeFinish?.([readStop(from), readStop(to)]);
        }}
        enabledLabel={false}
      />
    </View>
  );
}

/**
 * Stops may be strings, so `'50'` becomes 50. An empty one stays empty, as `Number('')` would make
 * it 0.
 */
const readStop = (value: StopValue): RangeValue => (value === '' ? '' : Number(value));

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  fields: {
    flexDirection: 'row',
    justifyContent: 'center',
    paddingVertical: theme.dimension.spacing.spacingNext.xs.value,
  },
});
