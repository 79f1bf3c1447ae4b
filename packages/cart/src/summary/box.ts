import { theme } from '@qv/design-system';
import { StyleSheet } from 'react-native';

const { s, xs } = theme.dimension.spacing.spacingNext;

/** The frame and the rows that the summary and the loyalty card share. */
export const box = StyleSheet.create({
  frame: {
    marginHorizontal: s.value,
    marginTop: s.value,
    borderWidth: 1,
    borderColor: theme.palette.border.hex,
    borderRadius: theme.radius.m.value,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: s.value, paddingVertical: xs.value },
  label: { flex: 1 },
});
