/*
 * Draws the filter layer of a product grid: the sort row, a group for each facet that offers a
 * choice, and a footer button that names the number of results. Choices go into a working query,
 * which the groups, the reset and the footer share, and the grid takes them over only on apply.
 * Facets, total and error are read from the search store's filterState. An error with no request
 * running replaces the groups and the footer with a hint for trying again.
 */
import { useAskAgain } from '@qv/core';
import { Layer, LayerContent, LayerHeader, Pressable, Text, theme } from '@qv/design-system';
import { useState } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { getMixedCountStoreApi } from '../grid/mixed-count';
import { useQueryKey } from '../query/query-key';
import { mayHealSearch } from '../results/search-answer';
import { SearchErrorHint } from '../results/search-error-hint';
import type { SortOption } from '../results/search-result';
import { useProductSearchStore } from '../results/search-stores';
import { t } from '../texts/results/translations';
import { getCount } from './apply-count';
import { FACET_CODE_PRICE, offersChoice } from './facet';
import { FacetGroup } from './facet-group';
import { ProductFilterScreenFooter } from './footer';
import { SortSelectSlider } from './pills/sort-select-slider';
import { getSelectedValues } from './selection';
import { useKeyboardScroll } from './use-keyboard-scroll';
import { useWorkingQuery } from './use-working-query';

interface ProductFilterScreenProps {
  closeDialog: () => void;
  getSorts: () => Promise<readonly SortOption[]>;
}

const ResetButton = ({ reset }: { reset: () => void }) => (
  <Pressable accessibilityRole="button" hitSlop={11} onPress={reset}>
    <View testID="reset-filter">
      <Text size="l" color="color2" textAlign={Platform.OS === 'ios' ? 'left' : 'right'}>
        {t('ruvo.filter.deleteAllFilters')}
      </Text>
    </View>
  </Pressable>
);

/** Order and filters of a grid. It is drawn only while it is open, so each opening begins with the grid's query. */
export function ProductFilterScreen({ closeDialog, getSorts }: ProductFilterScreenProps) {
  // Without facets in the store the list shows the sort row alone.
  const { facets = [], pagination, isLoading, error } = useProductSearchStore(state => state.filterState);
  // Read at the moment of drawing, without a subscription: a change in this store does not draw
  // the screen again by itself.
  const mixed = getMixedCountStoreApi(useQueryKey())?.getState();
  const query = useWorkingQuery();
  // The setter goes to the facet groups, so that one of them can hold the list still.
  const [isScrollEnabled, setScrollEnabled] = useState(true);
  // These props are spread on the price group alone, the one with text fields in this list, so the
  // keyboard scrolls the list only for that group.
  const { list, groupWithFields } = useKeyboardScroll();
  useAskAgain(mayHealSearch(error), query.countQuietly, 'search counts');

  // Both layers below use this header, so the reset is there beside an error too, and a choice
  // that the service refuses can still be taken back.
  const header = (
    <LayerHeader
      headline={t('ruvo.filter.layerTitle')}
      getHeaderElement={() => <ResetButton reset={query.resetAllFilter} />}
    />
  );

  // The layer stays: iOS can't dismiss it together with a list's layer above it, and would take no more touches.
  if (error && !isLoading)
    return (
      <Layer open avoidKeyboard onClose={closeDialog}>
        {header}
        <SearchErrorHint error={error} onPress={query.countAgain} />
      </Layer>
    );

  function applyAndClose() {
    // The working query lives only as long as this screen is drawn, so it is applied before
    // closing takes the screen away.
    query.apply();
    closeDialog();
  }

  // The grid's own count holds only for the query that it was taken for, so getCount is given the
  // working query along with the last counted total.
  const count = getCount({ ...query, counted: pagination?.totalResults, mixed });
  return (
    <Layer open avoidKeyboard onClose={closeDialog}>
      {header}
      <LayerContent noPadding backgroundColor={theme.palette.backgroundAlternative.hex}>
        <ScrollView
          ref={list}
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          scrollEnabled={isScrollEnabled}
          scrollEventThrottle={10}
        >
          <View testID="filter-facet-sort" style={styles.group}>
            <SortSelectSlider
              getSorts={getSorts}
              selectedValues={getSelectedValues({ queryData: query.working, key: 'sort' })}
              selectSort={query.selectSort}
            />
          </View>
          {facets.filter(offersChoice).map(facet => (
            <View
              key={facet.key}
              testID={`filter-facet-${facet.key}`}
              style={styles.group}
              {...(facet.key === FACET_CODE_PRICE && groupWithFields)}
            >
              <FacetGroup {...{ facet, query, setScrollEnabled }} />
            </View>
          ))}
        </ScrollView>
      </LayerContent>
      <ProductFilterScreenFooter
        text={t('ruvo.filter.applyFilters', { count })}
        disabled={isLoading}
        onPress={applyAndClose}
      />
    </Layer>
  );
}

const { background } = theme.palette;
const { xxs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  group: { marginTop: xxs.value, paddingTop: xxs.value, backgroundColor: background.hex },
});
