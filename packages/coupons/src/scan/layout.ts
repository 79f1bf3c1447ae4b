import { theme } from '@qv/design-system';
import { StyleSheet } from 'react-native';

const { l, s } = theme.dimension.spacing.spacingNext;

/** The skeleton and the result share their places, so that nothing jumps when the answer comes. */
export const layout = StyleSheet.create({
  coupon: { paddingHorizontal: s.value, paddingVertical: l.value },
  texts: { alignItems: 'center', paddingHorizontal: l.value, paddingBottom: l.value },
  heading: { marginBottom: s.value },
  buttonArea: { padding: s.value },
});
