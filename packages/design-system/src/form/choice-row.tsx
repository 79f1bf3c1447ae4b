import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable, type PressableProps } from '../pressable/pressable';
import { InputLabel } from '../text/input-label';
import { useFontScale } from '../text/room';
import { theme } from '../theme/theme';

export interface ChoiceRowProps extends Pick<PressableProps, 'accessibilityLabel' | 'id' | 'onPress'> {
  role: 'checkbox' | 'radio';
  /** The mark before the caption. */
  children: ReactNode;
  label: string;
  checked: boolean;
  disabled: boolean;
}

/** A mark and its caption, which select together. */
export function ChoiceRow({
  role,
  children,
  label,
  checked,
  disabled,
  accessibilityLabel = label,
  ...pressableProps
}: ChoiceRowProps) {
  const fontScale = useFontScale();
  return (
    <Pressable
      {...pressableProps}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={role}
      accessibilityState={{ checked, disabled }}
      disabled={disabled}
      style={styles.row}
    >
      {/* As high as the first line, so that the mark stands beside it however many lines follow. */}
      <View style={[styles.mark, { height: LINE * fontScale }]}>{children}</View>
      <InputLabel disabled={disabled} flexShrink={1} lineHeight={LINE}>
        {label}
      </InputLabel>
    </Pressable>
  );
}

const LINE = theme.typography.lineHeight.xl.value;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: theme.dimension.spacing.spacingNext.xs.value,
    minHeight: 44,
    paddingVertical: (44 - LINE) / 2,
  },
  mark: { justifyContent: 'center' },
});
