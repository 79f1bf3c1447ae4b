/*
 * Shows a group of values under a pressable header, as one sideways row or, once unfolded, wrapped
 * over several lines. The parent owns the selection: a press on a value only calls selectItem or
 * removeItem, and the result comes back through selectedValues. Local state holds just whether the
 * group is unfolded and whether its row fills the window, which decides on the arrow and the
 * header's spoken label.
 */
import { AngleDownIcon, AngleUpIcon, Pressable, theme } from '@qv/design-system';
import { type ComponentType, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { t } from '../../texts/results/translations';
import { trackProductFilterOpen } from '../../tracking/filter-events';
import { FilterHeadline, GROUP_INSET, groupHeaderStyle } from '../filter-headline';
import { DefaultItemComponent, type ItemProps, type SliderItem, splitName } from './items';
import { TAG_HEIGHT, TAG_HIT_SLOP } from './tag-view';

interface SelectSliderProps<Item extends SliderItem> {
  title: string;
  data: readonly Item[];
  /**
   * Holds the key of each chosen item, or its name where it has no key.
   */
  selectedValues: readonly string[];
  selectItem: (item: Item) => void;
  removeItem: (item: Item) => void;
  displayBadge?: boolean;
  ItemComponent?: ComponentType<ItemProps>;
}

function getValueLabel({ item: { name, count }, selected }: ItemProps) {
  // The filter below drops a missing count, a count of 0 and the state of an unselected value, so
  // no stray comma is read out: 'Rot, Ausgewählt, 1 Ergebnis' or 'Rot, 1 Ergebnis'.
  const parts = [
    splitName(name).label,
    selected && t('ruvo.filter.selected'),
    count && t('ruvo.filter.select-slider-value-accessibility-label', { count }),
  ];
  return `${parts.filter(Boolean).join(', ')} `;
}

function getHeaderLabel(title: string, overflows: boolean, isExpanded: boolean) {
  if (!overflows) return t('ruvo.filter.select-slider-accessibility-label', { title });
  return t(`ruvo.filter.${isExpanded ? 'close' : 'open'}-select-slider-accessibility-label`, { title });
}

/** A row of values that scrolls sideways, and unfolds to show them all. */
export function SelectSlider<Item extends SliderItem>({
  title,
  data,
  selectedValues,
  selectItem,
  removeItem,
  displayBadge = selectedValues.length > 0,
  ItemComponent = DefaultItemComponent,
}: SelectSliderProps<Item>) {
  const { width: windowWidth } = useWindowDimensions();
  const [isExpanded, setIsExpanded] = useState(false);
  // Starts as true, so the arrow is there until the row has been measured.
  const [overflows, setOverflows] = useState(true);
  const Arrow = isExpanded ? AngleUpIcon : AngleDownIcon;

  function toggle() {
    // Only unfolding is tracked, so this has to look at the state before it flips.
    if (!isExpanded) trackProductFilterOpen(title);
    setIsExpanded(!isExpanded);
  }

  // The same elements fill both layouts. Names serve as React keys, so they must be unique within
  // data.
  const values = data.map(item => {
    const selected = selectedValues.includes(item.key ?? item.name);
    return (
      <Pressable
        key={item.name}
        accessibilityRole="button"
        accessibilityLabel={getValueLabel({ item, selected })}
        disableRipple
        hitSlop={TAG_HIT_SLOP}
        onPress={() => (selected ? removeItem : selectItem)(item)}
        style={isExpanded && styles.withinLine}
      >
        <ItemComponent item={item} selected={selected} />
      </Pressable>
    );
  });

  // Only the folded row reports its content width. While the group is unfolded, overflows keeps
  // its last value, and the arrow for folding it up again stays.
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={getHeaderLabel(title, overflows, isExpanded)}
        onPress={toggle}
        style={groupHeaderStyle}
      >
        <FilterHeadline title={title} displayBadge={displayBadge} />
        {overflows && <Arrow size={18} />}
      </Pressable>
      {isExpanded ? (
        <View style={[styles.values, styles.wrapped]}>{values}</View>
      ) : (
        <ScrollView
          horizontal
          scrollsToTop={false}
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          onContentSizeChange={width => setOverflows(width >= windowWidth)}
          contentContainerStyle={styles.values}
        >
          {values}
        </ScrollView>
      )}
    </>
  );
}

const { s, xs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  values: {
    flexDirection: 'row',
    gap: xs.value,
    paddingHorizontal: GROUP_INSET,
    paddingBottom: s.value,
    // Values that come late must not push the filters below from under the customer's finger.
    minHeight: TAG_HEIGHT + s.value,
  },
  wrapped: { flexWrap: 'wrap' },
  withinLine: { maxWidth: '100%' },
});
