/*
 * Joins a RadioButton with its caption in a ChoiceRow, so that a press on either reports the
 * value. Pressing the selected one reports it again.
 */
import { ChoiceRow } from './choice-row';
import { RadioButton, type RadioButtonProps } from './radio-button';

export interface RadioButtonFieldProps extends Omit<RadioButtonProps, 'style'> {
  label: string;
  onChange?: (value: string) => void;
  accessibilityLabel?: string;
}

export function RadioButtonField({ label, onChange, accessibilityLabel, ...mark }: RadioButtonFieldProps) {
  // They stay in `mark` too, since RadioButton needs them for its colour and dot.
  const { value, selectedValue, disabled = false } = mark;
  return (
    <ChoiceRow
      role="radio"
      checked={value === selectedValue}
      onPress={() => onChange?.(value)}
      {...{ label, accessibilityLabel, disabled }}
    >
      <RadioButton {...mark} />
    </ChoiceRow>
  );
}
