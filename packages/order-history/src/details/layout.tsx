/*
 * Small layout helpers: a fixed gap and a conditional wrapper.
 */
import { theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export const Spacer = () => <View style={styles.spacer} />;

/**
 * `render` runs only when needed, and a falsy 0 gives null instead of being drawn.
 */
export const Conditional = ({ when, render }: { when: unknown; render: () => ReactNode }) => (when ? render() : null);

const styles = StyleSheet.create({ spacer: { marginTop: theme.dimension.spacing.spacingNext.s.value } });
