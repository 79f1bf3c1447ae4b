import { StyleSheet } from 'react-native';
import { Pressable } from '../pressable/pressable';
import { InputLabel } from '../text/input-label';
import { theme } from '../theme/theme';
import { RadioButton, type RadioButtonProps } from './radio-button';

export interface RadioButtonFieldProps extends Omit<RadioButtonProps, 'style'> {
  label: string;
  onChange?: (value: string) => void;
  accessibilityLabel?: string;
}

export function RadioButtonField({ label, onChange, accessibilityLabel = label, ...mark }: RadioButtonFieldProps) {
  const { value, selectedValue, disabled = false } = mark;
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityState={{ checked: value === selectedValue, disabled }}
      onPress={() => onChange?.(value)}
      style={styles.row}
      {...{ accessibilityLabel, disabled }}
    >
      <RadioButton {...mark} />
      <InputLabel disabled={disabled} flexShrink={1}>{label}</InputLabel>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.dimension.spacing.spacingNext.xs.value, minHeight: 44 },
});
