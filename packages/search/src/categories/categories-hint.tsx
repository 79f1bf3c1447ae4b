import { theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getHintHeight } from '../hint-height';

/** The place of a hint among the entries of the categories screen. */
export function CategoriesHint({ children }: { children: ReactNode }) {
  return <View style={[styles.hint, { height: getHintHeight() }]}>{children}</View>;
}

const styles = StyleSheet.create({
  hint: {
    marginHorizontal: theme.dimension.spacing.screenHorizontal.value,
    borderRadius: theme.radius.l.value,
    overflow: 'hidden',
  },
});
