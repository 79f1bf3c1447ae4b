/*
 * A layer that lists a facet's values, narrows them by a typed text and lets the customer tick
 * them. Only the typed text is state here; the selection belongs to the caller. A tick runs from
 * the row through toggle to selectItem or removeItem, and the row changes once new selectedValues
 * arrive. The header's back button, the footer and the layer's own closing all call closeLayer.
 */
import {
  AngleLeftIcon,
  Layer,
  LayerContent,
  LayerHeader,
  Pressable,
  SearchForm,
  theme,
  useLatest,
} from '@qv/design-system';
import { useCallback, useEffect, useState } from 'react';
import { FlatList, Keyboard, StyleSheet, View } from 'react-native';
import { t } from '../../texts/results/translations';
import { trackProductFilterFormUsed } from '../../tracking/filter-events';
import type { FacetValue } from '../facet';
import { GROUP_INSET } from '../filter-headline';
import { ProductFilterScreenFooter } from '../footer';
import { FilterListItem } from './filter-list-item';
import { findValues } from './value-order';

export interface ValueChoice {
  selectedValues: readonly string[];
  selectItem: (value: FacetValue) => void;
  removeItem: (value: FacetValue) => void;
}

interface FilterListLayerProps extends ValueChoice {
  title: string;
  data: readonly FacetValue[];
  focusSearch: boolean;
  closeLayer: () => void;
}

const Line = () => <View style={styles.line} />;
const hideKeyboard = () => Keyboard.dismiss();

/** Every tick counts at once: the buttons only lead back. */
export function FilterListLayer({
  title,
  data,
  focusSearch,
  closeLayer,
  selectedValues,
  selectItem,
  removeItem,
}: FilterListLayerProps) {
  // Absent until the customer has typed.
  const [searchText, setSearchText] = useState<string>();
  // The effect does nothing on mount but return hideKeyboard as its cleanup, so the keyboard goes
  // away with the layer, whichever way it was closed.
  useEffect(() => hideKeyboard, []);

  function search(text: string) {
    // Reported at the first change only. A text that was typed and deleted again is '' and not
    // undefined, so it doesn't count as a new start.
    if (searchText === undefined) trackProductFilterFormUsed(title);
    setSearchText(text);
  }

  const getBackButton = () => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('ruvo.filter.close-layer-accessibility-label')}
      hitSlop={11}
      onPress={closeLayer}
    >
      <AngleLeftIcon size={22} />
    </Pressable>
  );

  // A category has hundreds of brands: a tick and its count must not draw them all.
  const choice = useLatest({ selectItem, removeItem });
  // The handlers are looked up at the press and not when the callback is made. So toggle stays the
  // same function, which lets the memoized rows be skipped, and still calls the newest handlers.
  const toggle = useCallback(
    (value: FacetValue, wasSelected: boolean) => choice.current[wasSelected ? 'removeItem' : 'selectItem'](value),
    [choice],
  );
  // This function is new on each render, so the list asks for its rows again and they get the
  // current selection and search text. After one tick only the row whose isSelected changed is
  // drawn anew. Selection goes by name, which is also the row's key, so names must be unique
  // within a facet.
  const renderItem = ({ item }: { item: FacetValue }) => (
    <FilterListItem
      {...item}
      isSelected={selectedValues.includes(item.name)}
      highlightText={searchText}
      onToggle={toggle}
    />
  );

  // Taps are "handled" while the keyboard is up, so the first tap on a row ticks it instead of
  // only hiding the keyboard.
  return (
    <Layer open avoidKeyboard onClose={closeLayer}>
      <LayerHeader headline={title} getHeaderElement={getBackButton} />
      <View style={styles.search}>
        <SearchForm query={searchText ?? ''} autoFocus={focusSearch} onChange={search} onSubmit={hideKeyboard} />
      </View>
      <LayerContent noPadding>
        <FlatList
          data={findValues(data, searchText ?? '')}
          keyExtractor={({ name }) => name}
          renderItem={renderItem}
          initialNumToRender={16}
          ItemSeparatorComponent={Line}
          keyboardShouldPersistTaps="handled"
        />
      </LayerContent>
      <ProductFilterScreenFooter text={t('ruvo.filter.submit')} onPress={closeLayer} />
    </Layer>
  );
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: GROUP_INSET - theme.dimension.spacing.spacingNext.xs.value },
  line: { height: 1, marginHorizontal: GROUP_INSET, backgroundColor: theme.palette.backgroundInfo.hex },
});
