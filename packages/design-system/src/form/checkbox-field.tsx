import { StyleSheet, View } from 'react-native';
import { Pressable } from '../pressable/pressable';
import { InputLabel } from '../text/input-label';
import { theme } from '../theme/theme';
import { CheckMark, type CheckboxProps } from './checkbox';
import { FieldError } from './field-error';

export interface CheckboxFieldProps extends CheckboxProps {
  label: string;
  disabled?: boolean;
  invalid?: boolean;
  /** Shown while the field is `invalid`. */
  error?: string;
}

export function CheckboxField({ label, checked = false, onChange, disabled = false, invalid = false, error, accessibilityLabel = label, id }: CheckboxFieldProps) {
  return (
    <View>
      <Pressable
        accessibilityRole="checkbox"
        accessibilityState={{ checked, disabled }}
        onPress={() => onChange?.(!checked)}
        style={styles.row}
        {...{ accessibilityLabel, disabled, id }}
      >
        <CheckMark {...{ checked, disabled, invalid }} />
        <InputLabel disabled={disabled} flexShrink={1}>{label}</InputLabel>
      </Pressable>
      {invalid && error && <FieldError>{error}</FieldError>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.dimension.spacing.spacingNext.xs.value, minHeight: 44 },
});
