/*
 * Lays out one radio button per option, under a common label and above a common error. The group
 * keeps no choice: `selectedValue` and `onChange` go unchanged to each button, and a press reports
 * that button's value to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { InputLabel } from '../text/input-label';
import { theme } from '../theme/theme';
import { FieldError } from './field-error';
import { RadioButtonField } from './radio-button-field';
import type { SelectOption } from './select-option';

export interface RadioButtonFieldGroupProps {
  label?: string;
  /**
   * Values have to differ, or two buttons would be checked together.
   */
  options: readonly SelectOption[];
  selectedValue?: string;
  onChange?: (value: string) => void;
  direction?: 'row' | 'column';
  required?: boolean;
  disabled?: boolean;
  /**
   * A text here is enough to mark the buttons as invalid; there is no separate `invalid` flag.
   */
  error?: string;
}

export function RadioButtonFieldGroup({
  label,
  options,
  direction = 'column',
  required,
  disabled,
  error,
  ...choice
}: RadioButtonFieldGroupProps) {
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={label}>
      {label && <InputLabel {...{ required, disabled }}>{label}</InputLabel>}
      <View style={direction === 'row' && styles.row}>
        {options.map(({ key, ...option }) => (
          <RadioButtonField
            key={key ?? option.value}
            disabled={disabled}
            invalid={Boolean(error)}
            {...option}
            {...choice}
          />
        ))}
      </View>
      {error && <FieldError>{error}</FieldError>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: theme.dimension.spacing.spacingNext.l.value },
});
