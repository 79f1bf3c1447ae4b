/*
 * Draws a checkbox with its caption and, below it, an error. It holds no state: a press reports
 * the opposite of `checked`, and the mark changes once the caller passes the new value back.
 */
import { View } from 'react-native';
import { type CheckboxProps, CheckMark } from './checkbox';
import { ChoiceRow } from './choice-row';
import { FieldError } from './field-error';

export interface CheckboxFieldProps extends CheckboxProps {
  label: string;
  disabled?: boolean;
  invalid?: boolean;
  /** Shown while the field is `invalid`. */
  error?: string;
}

export function CheckboxField({
  checked = false,
  onChange,
  disabled = false,
  invalid = false,
  error,
  ...row
}: CheckboxFieldProps) {
  // `checked` and `disabled` come after `row`, so the row and the mark show the same state.
  return (
    <View>
      <ChoiceRow role="checkbox" onPress={() => onChange?.(!checked)} {...row} {...{ checked, disabled }}>
        <CheckMark {...{ checked, disabled, invalid }} />
      </ChoiceRow>
      {invalid && error && <FieldError>{error}</FieldError>}
    </View>
  );
}
