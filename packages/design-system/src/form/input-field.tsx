/*
 * Sets a label above an InputWithIcon, and an error and a hint below it. The error shows while
 * `invalid` is set and takes the hint's place for screen readers; on the screen both stay.
 */
import { View } from 'react-native';
import { InputLabel } from '../text/input-label';
import { Text } from '../text/text';
import { FieldError } from './field-error';
import { InputWithIcon, type InputWithIconProps } from './input-with-icon';

/**
 * These four are left out because the field works out the hint itself and offers no icon or
 * clearing.
 */
export interface InputFieldProps
  extends Omit<InputWithIconProps, 'accessibilityHint' | 'clearTextOnFocus' | 'Icon' | 'iconButtonTitle'> {
  label?: string;
  hint?: string;
  /** Shown while the field is `invalid`. */
  error?: string;
  required?: boolean;
}

export function InputField({
  label,
  hint,
  error,
  required,
  accessibilityLabel = label,
  ...inputProps
}: InputFieldProps) {
  // Read without taking them out of `inputProps`, as InputWithIcon needs them too.
  const { disabled, invalid } = inputProps;
  const shownError = invalid ? error : undefined;
  return (
    <View>
      {label && (
        <InputLabel paddingBottom={6} {...{ required, disabled }}>
          {label}
        </InputLabel>
      )}
      <InputWithIcon {...inputProps} accessibilityLabel={accessibilityLabel} accessibilityHint={shownError ?? hint} />
      {shownError && <FieldError>{shownError}</FieldError>}
      {hint && (
        <Text size="s" color="color10" paddingTop={6}>
          {hint}
        </Text>
      )}
    </View>
  );
}
