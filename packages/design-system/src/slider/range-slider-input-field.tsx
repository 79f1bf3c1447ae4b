/*
 * Draws one end of a range as a number field with its unit. While the customer types, the raw text
 * goes out through `onInputChange` and comes back as `typedText`. Leaving the field or pressing
 * the done key corrects the pair and reports it through `onChange`.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { InputWithIcon } from '../form/input-with-icon';
import { InputLabel } from '../text/input-label';
import { Text } from '../text/text';
import { theme } from '../theme/theme';
import { Separator } from '../view/separator';
import { INDEX_MAX, type RangePair, validateSelectedRangeInputFieldValue } from './range';

export interface RangeSliderInputFieldProps {
  /**
   * The whole pair, as the correction of one end depends on the other.
   */
  selectedValues: Readonly<RangePair>;
  /**
   * 0 is the lower end, whose field also draws the separator towards the upper one.
   */
  index: typeof INDEX_MAX | 0;
  /** What the customer is typing into this field, shown as it is. */
  typedText?: string;
  labelText: string;
  accessibleLabel: string;
  min: number;
  max: number;
  unitForValues: string;
  /**
   * Shared by both fields and the separator: of 400, the separator takes 50, and each field gets
   * half of the remaining 350 plus half of the `m` spacing.
   */
  sliderLength: number;
  onInputChange: (text: string) => void;
  /** Told the corrected pair when the customer is done with the field. */
  onChange: (values: RangePair) => void;
}

export function RangeSliderInputField({
  selectedValues,
  index,
  typedText,
  labelText,
  accessibleLabel,
  min,
  max,
  unitForValues,
  sliderLength,
  onInputChange,
  onChange,
}: RangeSliderInputFieldProps) {
  // The done key also takes the keyboard away, which must not report the same choice again.
  const isReported = useRef(false);
  // Runs on the done key and on blur, and the first of them reports. It reads `selectedValues`
  // from the latest render, so the typed number must have come back through the props by then.
  const report = () => {
    if (isReported.current) return;
    isReported.current = true;
    onChange(validateSelectedRangeInputFieldValue({ selectedValues, min, max, index }));
  };

  // An empty `typedText` is shown as an empty field; the number from the pair appears when the
  // text is undefined.
  return (
    <View>
      <InputLabel paddingBottom={spacingNext.xxs.value}>{labelText}</InputLabel>
      <View style={styles.row}>
        <View style={{ width: (sliderLength - sliderLength / 8 + spacingNext.m.value) / 2 }}>
          <InputWithIcon
            value={typedText ?? String(selectedValues[index])}
            clearTextOnFocus
            keyboardType="numeric"
            returnKeyType="done"
            accessibilityLabel={accessibleLabel}
            Icon={<Text size="m">{unitForValues}</Text>}
            iconButtonTitle={`currency-${unitForValues}`}
            onFocus={() => {
              // Each visit to the field may report once, even if nothing was typed.
              isReported.current = false;
            }}
            onChangeText={text => {
              // Typing on after the done key makes a new choice, which has to be reported again.
              isReported.current = false;
              onInputChange(text);
            }}
            onBlur={report}
            onSubmitEditing={report}
          />
        </View>
        {index !== INDEX_MAX && (
          <View style={styles.between}>
            <Separator style={{ width: sliderLength / 8 }} />
          </View>
        )}
      </View>
    </View>
  );
}

const { spacingNext } = theme.dimension.spacing;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: spacingNext.xxs.value },
  between: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: spacingNext.xs.value },
});
