import { Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';

/** The title of a group, with a dot while the group holds a selection. */
export const FilterHeadline = ({ title, displayBadge = false }: { title: string; displayBadge?: boolean }) => (
  <View style={styles.row}>
    <Text size="l" color="color2" weight="medium" flexShrink={1}>
      {title}
    </Text>
    {displayBadge && <View testID="filter-selected-point" style={styles.badge} />}
  </View>
);

const { xs } = theme.dimension.spacing.spacingNext;

/** How far the content of every group stands from the sheet's edge. */
export const GROUP_INSET = theme.dimension.spacing.screenHorizontal.value;

export const { header: groupHeaderStyle } = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: xs.value,
    minHeight: 48,
    paddingHorizontal: GROUP_INSET,
  },
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: xs.value },
  badge: { width: 8, height: 8, borderRadius: 4, backgroundColor: theme.palette.error.hex },
});
