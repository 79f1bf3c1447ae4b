/*
 * Wraps a TextInput in a bordered field with room for an icon at its end. The caller holds the
 * text; the component itself keeps just whether the field has the focus and whether its text is
 * hidden for now. Focus, blur and typing update this state and are then passed on to the caller's
 * handlers.
 */
import { cloneElement, type ReactElement, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { theme } from '../theme/theme';

/**
 * The list has no `editable` or `style`: these are worked out below from `disabled`, `invalid` and
 * the focus.
 */
type PassedOn = Pick<
  TextInputProps,
  | 'accessibilityHint'
  | 'accessibilityLabel'
  | 'autoCapitalize'
  | 'autoCorrect'
  | 'autoFocus'
  | 'clearButtonMode'
  | 'keyboardType'
  | 'maxLength'
  | 'onBlur'
  | 'onChangeText'
  | 'onFocus'
  | 'onSubmitEditing'
  | 'placeholder'
  | 'placeholderTextColor'
  | 'returnKeyType'
  | 'secureTextEntry'
  | 'testID'
  | 'underlineColorAndroid'
  | 'value'
>;

export interface InputWithIconProps extends PassedOn {
  /** Drawn at the end of the field. */
  Icon?: ReactElement<{ accessibilityLabel?: string }> | false | null;
  /** What a screen reader calls that element. */
  iconButtonTitle?: string;
  /** Shows the field empty when it gets the keyboard; the value stays until the customer types. */
  clearTextOnFocus?: boolean;
  disabled?: boolean;
  invalid?: boolean;
}

export function InputWithIcon({
  Icon,
  iconButtonTitle,
  clearTextOnFocus = false,
  disabled = false,
  invalid = false,
  value,
  onFocus,
  onBlur,
  onChangeText,
  ...inputProps
}: InputWithIconProps) {
  const [isFocused, setIsFocused] = useState(false);
  // While true, the input gets an empty text instead of `value`. With `value` '5' and
  // `clearTextOnFocus`, focus shows a blank field; leaving it brings back the 5, while typing 3
  // reports '3'.
  const [isCleared, setIsCleared] = useState(false);

  // Later styles win, so an invalid field keeps its error border while focused.
  return (
    <View style={[styles.field, isFocused && styles.focused, invalid && styles.invalid, disabled && styles.disabled]}>
      <TextInput
        placeholderTextColor={theme.palette.inactive.hex}
        {...inputProps}
        value={isCleared ? '' : value}
        editable={!disabled}
        accessibilityState={{ disabled }}
        onFocus={event => {
          setIsFocused(true);
          setIsCleared(clearTextOnFocus);
          onFocus?.(event);
        }}
        onBlur={event => {
          setIsFocused(false);
          // Without this a field left untouched would stay blank although its value is still
          // there.
          setIsCleared(false);
          onBlur?.(event);
        }}
        onChangeText={text => {
          // Ends the blank state, so that the field shows what the caller makes of the new text.
          setIsCleared(false);
          onChangeText?.(text);
        }}
        style={[styles.input, disabled && styles.inactiveText]}
      />
      {Icon && (
        <View style={styles.end}>
          {cloneElement(Icon, { accessibilityLabel: Icon.props.accessibilityLabel ?? iconButtonTitle })}
        </View>
      )}
    </View>
  );
}

const {
  palette,
  typography,
  radius,
  dimension: {
    spacing: { spacingNext },
  },
} = theme;
/** The thicker line takes its room from the padding, so that nothing moves. */
const line = (width: number, color: string) => ({ borderWidth: width, borderColor: color, padding: 2 - width });

/**
 * Border and padding add up to 2 on each side, as 1 + 1 or 2 + 0. With the input's 40 that gives
 * 40 + 2 * 2 = 44, the minimum height of the field.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    borderRadius: radius.m.value,
    backgroundColor: palette.background.hex,
    ...line(1, palette.inactive.hex),
  },
  focused: line(2, palette.cta.hex),
  invalid: line(2, palette.error.hex),
  disabled: { backgroundColor: palette.backgroundPage.hex },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 40,
    paddingVertical: 0,
    paddingHorizontal: spacingNext.s.value,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontFamily: typography.fontFamily.normal,
    fontSize: typography.fontSize.m.value,
    color: palette.text.hex,
  },
  inactiveText: { color: palette.inactive.hex },
  end: { justifyContent: 'center', paddingRight: spacingNext.s.value },
});
