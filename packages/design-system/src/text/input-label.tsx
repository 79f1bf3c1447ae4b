/*
 * Draws a field's label with Text; a colour passed by the caller wins over the one for `disabled`.
 */
import { Text, type TextProps } from './text';

export interface InputLabelProps extends TextProps {
  required?: boolean;
  disabled?: boolean;
}

export function InputLabel({ required, disabled, children, ...props }: InputLabelProps) {
  return (
    <Text color={disabled ? 'color10' : 'color3'} {...props}>
      {children}
      {required && '*'}
    </Text>
  );
}
