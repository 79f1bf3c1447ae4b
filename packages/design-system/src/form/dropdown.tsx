/*
 * Shows the chosen option in a field that opens an OptionPicker when pressed. The choice comes
 * from the caller's `value` or, without one, from state that starts with `initialValue`. A pick
 * goes through `onPick` into that state and to `onChange`; the picker then calls `onClose`, which
 * takes it off the screen.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AngleDownIcon } from '../icons/glyphs';
import { Pressable } from '../pressable/pressable';
import { Text } from '../text/text';
import { theme } from '../theme/theme';
import { OptionPicker } from './option-picker';
import type { SelectOption } from './select-option';

export interface DropdownProps {
  options: readonly SelectOption[];
  /** The choice at first, for a caller that doesn't hold it. */
  initialValue?: string;
  /** The choice, held by the caller. */
  value?: string;
  onChange?: (value: string) => void;
  onOpen?: () => void;
  disabled?: boolean;
  accessibilityLabel?: string;
  additionalContainerStyle?: StyleProp<ViewStyle>;
}

export function Dropdown({
  options,
  initialValue,
  value,
  onChange,
  onOpen,
  disabled = false,
  accessibilityLabel,
  additionalContainerStyle,
}: DropdownProps) {
  // `initialValue` counts at the first render; a later change to it has no effect.
  const [ownValue, setOwnValue] = useState(initialValue);
  const [isOpen, setIsOpen] = useState(false);
  // `??` lets an empty text from the caller count as held. With `value` '1' and a pick of '2',
  // `ownValue` becomes '2' but the field stays at '1' until the caller passes '2'.
  const chosenValue = value ?? ownValue;
  // Undefined when nothing is chosen or the value is not among the options; the field is then
  // blank.
  const chosen = options.find(option => option.value === chosenValue);
  const color = disabled ? 'inactive' : 'text';

  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityState={{ disabled, expanded: isOpen }}
        accessibilityValue={{ text: chosen?.accessibilityLabel ?? chosen?.label }}
        borderRadius={theme.radius.m.value}
        containerStyle={additionalContainerStyle}
        onPress={() => {
          setIsOpen(true);
          onOpen?.();
        }}
        style={[styles.field, disabled && styles.disabled]}
        {...{ accessibilityLabel, disabled }}
      >
        <Text color={color} flexShrink={1}>
          {chosen?.label}
        </Text>
        <AngleDownIcon width={20} height={20} color={theme.palette[disabled ? 'inactive' : 'icon'].hex} />
      </Pressable>
      {isOpen && (
        <OptionPicker
          title={accessibilityLabel}
          options={options}
          value={chosenValue}
          onPick={option => {
            // Stored even while the caller holds the choice, where it has no effect as long as
            // `value` is set.
            setOwnValue(option.value);
            onChange?.(option.value);
          }}
          onClose={() => setIsOpen(false)}
        />
      )}
    </>
  );
}

const {
  palette,
  dimension: {
    spacing: { spacingNext },
  },
} = theme;

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacingNext.xxs.value,
    minHeight: 44,
    padding: spacingNext.xs.value,
    paddingLeft: spacingNext.s.value,
    borderWidth: 1,
    borderColor: palette.inactive.hex,
    backgroundColor: palette.background.hex,
  },
  disabled: { backgroundColor: palette.backgroundPage.hex },
});
