/*
 * One row of a filter list: the value's name with the searched text highlighted, its count and a
 * checkbox. The row holds no state; it reports a press with the state it was drawn in, and changes
 * when the caller passes a new isSelected.
 */
import { Checkbox, HighlightedText, Pressable, Text, theme } from '@qv/design-system';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '../../texts/results/translations';
import type { FacetValue } from '../facet';
import { GROUP_INSET } from '../filter-headline';

interface FilterListItemProps extends FacetValue {
  isSelected: boolean;
  highlightText?: string;
  onToggle: (value: FacetValue, wasSelected: boolean) => void;
}

/**
 * An unselected value yields false as its third part, which the filter drops, so the label has two
 * parts joined by ". " instead of three.
 */
const getLabel = ({ name, count }: FacetValue, isSelected: boolean) =>
  [t('ruvo.filter.value', { name }), t('ruvo.filter.count', { count }), isSelected && t('ruvo.filter.selected')]
    .filter(Boolean)
    .join('. ');

/**
 * memo compares the props one by one, so a row is skipped only if onToggle stays the same function
 * between renders. The value is put together anew from the remaining props, so whoever receives it
 * must compare by name and not by identity.
 */
export const FilterListItem = memo(function FilterListItem({
  isSelected,
  highlightText,
  onToggle,
  ...value
}: FilterListItemProps) {
  // Shared by the row and its checkbox, so a press on either has the same effect.
  const toggle = () => onToggle(value, isSelected);
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isSelected }}
      accessibilityLabel={getLabel(value, isSelected)}
      onPress={toggle}
      style={styles.row}
    >
      <HighlightedText
        text={value.name}
        highlight={highlightText}
        color="color2"
        useGlobalHighlighting
        invertedHighlighting
        style={styles.name}
      />
      <Text color="color10">{value.count}</Text>
      <Checkbox checked={isSelected} accessibilityLabel={value.name} onChange={toggle} />
    </Pressable>
  );
});

const { s } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: s.value,
    paddingHorizontal: GROUP_INSET,
    paddingVertical: s.value,
  },
  name: { flex: 1 },
});
