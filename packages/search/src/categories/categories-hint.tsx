import { theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';

/** The place of a hint among the entries of the categories screen. */
export function CategoriesHint({ children }: { children: ReactNode }) {
  // The host's view has no height of its own, and large type needs more of it.
  const height = 480 * Math.max(1, PixelRatio.getFontScale());
  return <View style={[styles.hint, { height }]}>{children}</View>;
}

const styles = StyleSheet.create({
  hint: {
    marginHorizontal: theme.dimension.spacing.screenHorizontal.value,
    borderRadius: theme.radius.l.value,
    overflow: 'hidden',
  },
});
