import { cardShadow, Shadow, theme } from '@qv/design-system';
import { StyleSheet, View, type ViewProps } from 'react-native';

interface CardProps extends ViewProps {
  /** Leaves the ground, the corners and the shadow away. */
  isFlat?: boolean;
}

/** A white sheet for a picture and its words, as tall as its place allows. */
export function Card({ isFlat = false, style, ...view }: CardProps) {
  const sheet = <View {...view} style={[styles.sheet, !isFlat && styles.card, style]} />;
  return isFlat ? sheet : <Shadow style={styles.shadow}>{sheet}</Shadow>;
}

const borderRadius = theme.radius.s.value;
const styles = StyleSheet.create({
  shadow: { flexGrow: 1, borderRadius, ...cardShadow },
  sheet: { flexGrow: 1, overflow: 'hidden' },
  card: { borderRadius, backgroundColor: theme.palette.color5.hex },
});
