/*
 * Steps through a list of offered numbers with minus and plus, or picks one from an OptionPicker.
 * Options hold texts while callers pass and get numbers, and the component converts between them.
 * Both buttons and the picker go through `choose`, which stores the number and reports it. An
 * effect after each render also calls `choose` when the current number is not on offer. The
 * options have to be in ascending order, since the buttons move by position.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlusIcon } from '../icons/glyphs';
import { createIcon } from '../icons/icon';
import { Pressable } from '../pressable/pressable';
import { Text } from '../text/text';
import { getTranslation } from '../texts/translations';
import { theme } from '../theme/theme';
import { OptionPicker } from './option-picker';
import type { SelectOption } from './select-option';

/**
 * The same horizontal stroke as in PlusIcon, so both signs are equally wide.
 */
const MinusIcon = createIcon({ line: 'M4 12h16' });

/**
 * The numbers should differ from each other, as the text of each becomes its React key in the
 * OptionPicker.
 */
export const toNumberStepperOptions = (numbers: readonly number[]): SelectOption[] =>
  numbers.map(number => ({ label: String(number), value: String(number) }));

export interface NumberStepperProps {
  options: readonly SelectOption[];
  /** The number at first, for a caller that doesn't hold it. */
  initialValue?: number;
  /** The number, held by the caller. */
  value?: number;
  onChange?: (value: number) => void;
  disabled?: boolean;
}

export function NumberStepper({
  options,
  initialValue,
  value: heldValue,
  onChange,
  disabled = false,
}: NumberStepperProps) {
  const [ownValue, setOwnValue] = useState(initialValue === undefined ? options[0]?.value : String(initialValue));
  // Compared with undefined, so a held 0 counts; it becomes '0' to match the option values.
  const value = heldValue === undefined ? ownValue : String(heldValue);
  const [isPicking, setIsPicking] = useState(false);
  // Without a choice, or with one that is no longer offered, the lowest number counts.
  const position = Math.max(
    0,
    options.findIndex(option => option.value === value),
  );
  const chosen = options[position];
  const choose = (option: SelectOption | undefined) => {
    // The effect below passes undefined when the list is empty.
    if (!option) return;
    setOwnValue(option.value);
    onChange?.(Number(option.value));
  };
  // The caller must not go on with a number that is no longer shown.
  useEffect(() => {
    // Say 4 is in the state and the offer shrinks to 1 and 2. `position` falls back to 0, so 1 is
    // shown, stored and reported, and the next run finds nothing to do. A caller that holds
    // `value` has to take up the reported number, or it is reported again after a later render.
    if (chosen?.value !== value) choose(chosen);
  });
  const inkFor = (isDisabled: boolean) => theme.palette[isDisabled ? 'inactive' : 'icon'].hex;
  const isLowest = disabled || position === 0;
  // With no options `position` is 0 and the limit is -1, so minus and plus are both disabled.
  const isHighest = disabled || position >= options.length - 1;

  return (
    <View style={styles.stepper}>
      <StepperButton
        label="ds.numberStepper.minusButton"
        disabled={isLowest}
        onPress={() => choose(options[position - 1])}
      >
        <MinusIcon width={20} height={20} color={inkFor(isLowest)} />
      </StepperButton>
      <StepperButton
        label="ds.numberStepper.selectButton"
        value={chosen?.label}
        disabled={disabled}
        onPress={() => setIsPicking(true)}
      >
        <Text weight="medium" color={disabled ? 'inactive' : 'cta'}>
          {chosen?.label}
        </Text>
      </StepperButton>
      <StepperButton
        label="ds.numberStepper.plusButton"
        disabled={isHighest}
        onPress={() => choose(options[position + 1])}
      >
        <PlusIcon width={20} height={20} color={inkFor(isHighest)} />
      </StepperButton>
      {isPicking && (
        <OptionPicker
          title={getTranslation('ds.numberStepper.selectButton')}
          options={options}
          value={chosen?.value}
          onPick={choose}
          onClose={() => setIsPicking(false)}
        />
      )}
    </View>
  );
}

interface StepperButtonProps {
  /**
   * A key for `getTranslation`, not the text itself.
   */
  label: `ds.${string}`;
  value?: string;
  disabled: boolean;
  onPress: () => void;
  children: ReactNode;
}

const StepperButton = ({ label, value, disabled, onPress, children }: StepperButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={getTranslation(label)}
    accessibilityState={{ disabled }}
    accessibilityValue={value === undefined ? undefined : { text: value }}
    borderRadius={22}
    style={styles.button}
    {...{ disabled, onPress }}
  >
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  stepper: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    borderWidth: 1,
    borderRadius: 22,
    borderColor: theme.palette.inactive.hex,
    backgroundColor: theme.palette.background.hex,
  },
  button: { alignItems: 'center', justifyContent: 'center', minWidth: 44, minHeight: 44 },
});
