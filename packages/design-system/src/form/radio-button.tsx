/*
 * Draws a ring, with a dot inside when its value is the selected one. It takes no presses and
 * keeps no state.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { theme } from '../theme/theme';

export interface RadioButtonProps {
  value: string;
  selectedValue?: string;
  disabled?: boolean;
  invalid?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Only the mark: the pressable around it and its caption selects the value. */
export function RadioButton({ value, selectedValue, disabled = false, invalid = false, style }: RadioButtonProps) {
  const isSelected = value === selectedValue;
  // An error wins over the rest; a selected but disabled button keeps its dot, in the `inactive`
  // colour.
  const color = (invalid ? palette.error : isSelected && !disabled ? palette.cta : palette.inactive).hex;
  return (
    <View style={[styles.ring, { borderColor: color }, style]}>
      {isSelected && <View style={[styles.dot, { backgroundColor: color }]} />}
    </View>
  );
}

const { palette } = theme;

/**
 * Radii of half the size, 12 and 6, make ring and dot round. Inside the border of 2 there are 20
 * left, so the dot has 4 around it.
 */
const styles = StyleSheet.create({
  ring: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 12,
    backgroundColor: palette.background.hex,
  },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
