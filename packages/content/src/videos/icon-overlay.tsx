import { PlayIcon, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';

/** The play mark in the middle of a picture. */
export function IconOverlay() {
  return (
    <View style={styles.overlay}>
      <PlayIcon size={100} color={theme.palette.color5.hex} />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
