/*
 * Puts a label above a Dropdown. A text label also names the dropdown for screen readers; an
 * element is drawn but gives no name, so the caller should then pass `accessibilityLabel`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { InputLabel } from '../text/input-label';
import { Dropdown, type DropdownProps } from './dropdown';

export interface DropdownFieldProps extends DropdownProps {
  /** A text, or an element that is drawn as it is. */
  label?: ReactNode;
}

/**
 * `additionalContainerStyle` is taken out here, so it styles label and dropdown together and not
 * the dropdown alone.
 */
export function DropdownField({ label, additionalContainerStyle, ...dropdownProps }: DropdownFieldProps) {
  const caption = typeof label === 'string' ? label : undefined;
  return (
    <View style={additionalContainerStyle}>
      {caption ? (
        <InputLabel paddingBottom={6} disabled={dropdownProps.disabled}>
          {caption}
        </InputLabel>
      ) : (
        label
      )}
      <Dropdown accessibilityLabel={caption} {...dropdownProps} />
    </View>
  );
}
