/*
 * Draws a checkbox without a caption, and the mark that a captioned one shares. Checkbox holds no
 * state: it passes `checked` to CheckMark and reports its opposite on a press, so the box changes
 * when the caller renders it anew.
 */
import { StyleSheet, View } from 'react-native';
import { CheckIcon } from '../icons/glyphs';
import { Pressable } from '../pressable/pressable';
import { theme } from '../theme/theme';

export interface CheckboxProps {
  checked?: boolean;
  onChange?: (checked: boolean) => void;
  id?: string;
  accessibilityLabel?: string;
}

export function Checkbox({ checked = false, onChange, id, accessibilityLabel }: CheckboxProps) {
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityState={{ checked }}
      accessibilityLabel={accessibilityLabel}
      borderRadius={22}
      id={id}
      onPress={() => onChange?.(!checked)}
      style={styles.touchArea}
    >
      <CheckMark checked={checked} />
    </Pressable>
  );
}

export interface CheckMarkProps {
  checked: boolean;
  disabled?: boolean;
  invalid?: boolean;
}

export function CheckMark({ checked, disabled = false, invalid = false }: CheckMarkProps) {
  // An error decides the colour first, then a checked, enabled box; a checked but disabled one is
  // `inactive`. When checked, the fill takes the same colour.
  const borderColor = (invalid ? palette.error : checked && !disabled ? palette.cta : palette.inactive).hex;
  return (
    <View style={[styles.box, { borderColor, backgroundColor: checked ? borderColor : palette.background.hex }]}>
      {checked && <CheckIcon width={18} height={18} color={palette.background.hex} />}
    </View>
  );
}

/**
 * Read above only during rendering, after this line has run.
 */
const { palette } = theme;

const styles = StyleSheet.create({
  // 44 to touch, 24 in the layout.
  touchArea: { padding: 10, margin: -10 },
  box: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: theme.radius.s.value,
  },
});
