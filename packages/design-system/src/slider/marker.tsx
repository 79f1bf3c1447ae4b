/*
 * Draws the round handle in the middle of a larger square that takes the touch. It moves nothing
 * itself; being disabled changes its colour.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { theme } from '../theme/theme';

/**
 * The slider is wider than its track by this much, half at each end, so that the middle of a
 * handle can reach both ends of the track.
 */
export const MARKER_SIZE = 50;

/** A handle of a `MultiSlider` inside its touch area. */
export function Marker({ enabled }: { enabled: boolean }) {
  return (
    <Pressable accessible={false} focusable={false}>
      <View style={styles.touchArea}>
        <View style={[styles.handle, !enabled && styles.disabled]} />
      </View>
    </Pressable>
  );
}

const { palette } = theme;

const styles = StyleSheet.create({
  touchArea: { width: MARKER_SIZE, height: MARKER_SIZE, alignItems: 'center', justifyContent: 'center' },
  handle: {
    width: 30,
    height: 30,
    borderRadius: 30,
    borderWidth: 2,
    borderColor: palette.color2.hex,
    backgroundColor: palette.color5.hex,
    shadowColor: palette.color2.hex,
    shadowOffset: { width: 0, height: 3 },
    shadowRadius: 1,
    shadowOpacity: 0.2,
  },
  disabled: { backgroundColor: palette.color4.hex },
});
