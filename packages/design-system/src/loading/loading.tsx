import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getTranslation } from '../texts/translations';
import { theme } from '../theme/theme';

export interface LoadingProps {
  /** `small` fits into a button. */
  size?: 'small' | 'large';
  color?: string;
  /** The box around the spinner. */
  style?: StyleProp<ViewStyle>;
  animating?: boolean;
}

export function Loading({ size = 'large', color = theme.palette.icon.hex, style, animating = true }: LoadingProps) {
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={getTranslation('ds.loading.title')}
      accessibilityState={{ busy: animating }}
      style={[styles.box, size === 'large' && styles.place, style]}
    >
      <ActivityIndicator {...{ size, color, animating }} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  // Fills a screen that waits, and keeps some room where a block waits.
  place: {
    flexGrow: 1,
    padding: theme.dimension.spacing.spacingNext.l.value,
    backgroundColor: theme.palette.backgroundPage.hex,
  },
});
