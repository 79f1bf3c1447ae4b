/*
 * Draws one row of a category and supplies the folding description that root categories use too.
 * Whether a row unfolds hangs on `isExpanded`: `undefined` means that it doesn't, so it gets
 * neither angle nor hint, whereas `false` means that it is folded.
 */
import { AngleDownIcon, AngleUpIcon, Pressable, Text, theme } from '@qv/design-system';
import { StyleSheet } from 'react-native';
import { getTranslation } from '../texts/translations';
import { useRowHeights } from './dimensions';

interface CategoryRowProps {
  name: string;
  /** Given for a row that unfolds. */
  isExpanded?: boolean;
  onPress: () => void;
}

/** What a screen reader says of a category that unfolds. */
export const describeFolding = (isExpanded?: boolean) =>
  isExpanded === undefined
    ? {}
    : { accessibilityHint: getTranslation('categories.a11y.hint'), accessibilityState: { expanded: isExpanded } };

export function CategoryRow({ name, isExpanded, onPress }: CategoryRowProps) {
  const { row } = useRowHeights();
  const Angle = isExpanded ? AngleUpIcon : AngleDownIcon;
  return (
    <Pressable
      accessibilityRole="menuitem"
      accessibilityLabel={name}
      {...describeFolding(isExpanded)}
      throttleDuration={300}
      onPress={onPress}
      style={[styles.row, { height: row }, isExpanded && { ...styles.expanded, height: row - 2 * INSET }]}
    >
      <Text numberOfLines={2} color="headline" style={styles.name}>
        {name}
      </Text>
      {isExpanded !== undefined && <Angle size={20} />}
    </Pressable>
  );
}

const { spacingNext } = theme.dimension.spacing;
/**
 * An expanded row shrinks by this on each side but takes the same room. With an inset of 4, a row
 * of 60 becomes 52 high plus two margins of 4. The horizontal padding gives up the same amount, so
 * the name stays where it was.
 */
const INSET = spacingNext.xxs.value;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacingNext.xs.value,
    paddingHorizontal: spacingNext.m.value,
    backgroundColor: theme.palette.color5.hex,
    borderBottomWidth: 1,
    borderColor: theme.palette.border.hex,
  },
  expanded: {
    margin: INSET,
    paddingHorizontal: spacingNext.m.value - INSET,
    backgroundColor: theme.palette.color9.hex,
    borderBottomWidth: 0,
    borderRadius: theme.radius.l.value,
  },
  name: { flex: 1 },
});
