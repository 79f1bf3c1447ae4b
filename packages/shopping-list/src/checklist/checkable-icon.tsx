/*
 * Draws a round checkbox and passes presses on. It has no state of its own: what it shows and what
 * it announces both follow from the caller's two flags.
 */
import { CheckCircleIcon, Pressable, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';

interface CheckableIconProps {
  isSelected: boolean;
  /** While a tick is on its way, the box shows where it is heading. */
  isLoading: boolean;
  /**
   * Called for presses during loading as well, since nothing here disables the box.
   */
  onPress: () => void;
}

export function CheckableIcon({ isSelected, isLoading, onPress }: CheckableIconProps) {
  // An unticked entry that is loading shows a tick. The caller must keep the old `isSelected`
  // until loading ends, or the box would flip back meanwhile.
  const checked = isLoading ? !isSelected : isSelected;
  return (
    <Pressable
      testID="checkable-list-radio-button"
      accessibilityRole="checkbox"
      accessibilityLabel="Erledigt"
      accessibilityState={{ checked }}
      disableRipple
      hitSlop={7}
      onPress={onPress}
      style={styles.slot}
    >
      {checked ? (
        <CheckCircleIcon testID="checkable-list-radio-button-checked" width={34} height={34} />
      ) : (
        <View testID="checkable-list-radio-button-unchecked" style={styles.circle} />
      )}
    </Pressable>
  );
}

/**
 * The slot is 30 wide, and `hitSlop` adds 7 on each side, so touches count across 44.
 */
const styles = StyleSheet.create({
  slot: { width: 30, height: 44, alignItems: 'center', justifyContent: 'center' },
  circle: { width: 30, height: 30, borderWidth: 2, borderRadius: 15, borderColor: theme.palette.color3.hex },
});
