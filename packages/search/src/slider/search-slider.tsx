/*
 * Turns a search described in page data into a horizontal row of product tiles. SearchSliderModule
 * derives the query key and wraps the slider in a boundary; SearchSlider lets useOwnStore run
 * openSlider, which builds the query, creates the store and starts the search. The result comes
 * back as data or error and decides between tiles, an error hint with retry, and nothing at all.
 * Each tile has a boundary of its own within the one around the slider.
 */
import { Heading, Slider, theme } from '@qv/design-system';
import { type ComposingModuleProps, getSearchTile, getUserTokenSync, SearchType } from '@qv/integration';
import { StyleSheet, View } from 'react-native';
import { getHintHeight } from '../hint-height';
import { mapFiltersAttributeToFilterData } from '../query/filter-expression';
import { initInitialQuery } from '../query/initial-query';
import { getSliderQueryKey } from '../query/query-key';
import { addTags, TAG_PRESENTATION_SLIDER, TAG_SEARCH_TYPE_EDITORIAL } from '../query/search-tags';
import { SearchErrorHint } from '../results/search-error-hint';
import { createProductSearchStore } from '../results/search-stores';
import { type OpenStore, useOwnStore } from '../results/use-own-store';
import { SearchBoundary } from '../search-boundary';

interface SliderQuery {
  filters?: string;
  queryTerms?: string;
  sort?: string;
  numberOfProducts?: { mobile?: number };
}

interface SearchSliderProps extends SliderQuery {
  queryKey: string;
  headline?: string;
}

/**
 * Taken when the page names no number for mobile, and for 0 as well, since the fallback uses ||
 * and not ??.
 */
const DEFAULT_NUMBER_OF_PRODUCTS = 10;

/**
 * Works in two steps: the props are bound first, and the returned function opens the store when
 * the hook calls it with show. What that function returns is the way to close the store again.
 */
const openSlider =
  ({ queryKey, filters, queryTerms, sort, numberOfProducts }: SearchSliderProps): OpenStore =>
  show => {
    const initial = initInitialQuery({
      query: queryTerms?.trim(),
      queryParams: { ...mapFiltersAttributeToFilterData(filters?.trim()), sort },
      maxNumberOfProducts: numberOfProducts?.mobile || DEFAULT_NUMBER_OF_PRODUCTS,
      searchType: SearchType.editorial,
      userToken: getUserTokenSync() ?? undefined,
    });
    const { queryData } = initial;
    // Store and first search get the same query and the same headers, so the tags for slider and
    // editorial search go out with the request.
    const headerConfig = addTags({ ...initial, tags: [TAG_PRESENTATION_SLIDER, TAG_SEARCH_TYPE_EDITORIAL] });
    const store = createProductSearchStore({ queryKey, queryData, headerConfig });
    store.getState().search({ queryData, headerConfig });
    show(store);
    return store.close;
  };

function SearchSlider(slider: SearchSliderProps) {
  const { data, error, retry } = useOwnStore(openSlider(slider));
  const SearchTile = getSearchTile();
  // The error comes before the check for products, as a failed first load has none and would
  // otherwise show nothing, not even the retry.
  if (error) {
    return (
      <View style={{ height: getHintHeight() }}>
        <SearchErrorHint error={error} onPress={retry} />
      </View>
    );
  }
  // Covers loading, an empty answer and a tile that nobody has registered; the headline is left
  // out too.
  if (!data?.products.length || !SearchTile) return null;
  // One or two products get 2 slides per view, so two fill the row; from three on it is 2.2, and a
  // fifth of the third tile shows that there is more to scroll to.
  return (
    <View style={styles.slider}>
      {Boolean(slider.headline) && (
        <View style={styles.inset}>
          <Heading kind="primary">{slider.headline}</Heading>
        </View>
      )}
      <Slider
        items={data.products}
        keyExtractor={({ wob }) => String(wob)}
        renderItem={product => (
          <SearchBoundary>
            <SearchTile product={product} hasShadow />
          </SearchBoundary>
        )}
        slidesPerView={data.products.length < 3 ? 2 : 2.2}
        styles={{ innerContainerStyle: [styles.inset, styles.tiles] }}
      />
    </View>
  );
}

/** The first products of a search that editors have put on a page; without products it leaves no trace. */
export function SearchSliderModule({
  moduleData: { query, data },
}: ComposingModuleProps<{ headline?: string }, SliderQuery>) {
  const queryKey = getSliderQueryKey(query?.filters, query?.queryTerms);
  // Used as React key, so a changed query key mounts a new slider instead of reusing the one with
  // the old search.
  return (
    <SearchBoundary key={queryKey}>
      <SearchSlider {...query} queryKey={queryKey} headline={data?.headline} />
    </SearchBoundary>
  );
}

const { screenHorizontal, bottomH1, spacingNext } = theme.dimension.spacing;
const styles = StyleSheet.create({
  // The tiles bring room for their shadow.
  slider: { gap: bottomH1.value - 4 },
  inset: { paddingHorizontal: screenHorizontal.value },
  tiles: { gap: spacingNext.xs.value },
});
