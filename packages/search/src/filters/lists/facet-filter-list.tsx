/*
 * Shows a facet as a header with its selection and a search field that is only a picture of one.
 * Pressing either stores an Opening, and while that exists FilterListLayer is shown with its
 * values. Ticks go straight to the caller's handlers, and the new selection comes back as props.
 * Closing drops the Opening, so the next one sorts the values afresh.
 */
import { AngleRightIcon, Pressable, SearchForm, Text, theme } from '@qv/design-system';
import { useCallback, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import type { QueryParams } from '../../query/query-data';
import { trackProductFilterOpen } from '../../tracking/filter-events';
import type { Facet, FacetValue } from '../facet';
import { FilterHeadline, GROUP_INSET, groupHeaderStyle } from '../filter-headline';
import { FilterListLayer, type ValueChoice } from './filter-list-layer';
import { sortFacet } from './value-order';

interface FacetFilterListProps extends ValueChoice {
  facet: Facet;
  queryData: QueryParams;
  searchPlaceholder: string;
}

/** What the layer was opened with. Its rows keep their places while the customer ticks them. */
interface Opening {
  facet: Facet;
  values: readonly FacetValue[];
  focusSearch: boolean;
}

/**
 * The sorted values from the opening stay until an "and" facet arrives as a new object. If A, B
 * and C were listed and a tick leaves only A and B, an "and" facet then lists A and B in the order
 * they came in, while another facet goes on listing all three with their old counts.
 */
const getListedValues = (facet: Facet, opening: Opening) =>
  facet.operation === 'and' && facet !== opening.facet ? facet.values : opening.values;

/** A group with too many values for a row: they are picked in a layer of their own. */
export function FacetFilterList({ facet, queryData, searchPlaceholder, ...choice }: FacetFilterListProps) {
  const { translation: title } = facet;
  const { selectedValues } = choice;
  const [opening, setOpening] = useState<Opening>();

  // Sorting happens once, here, and not during render: otherwise a ticked value could jump to
  // another place under the customer's finger.
  function open(focusSearch: boolean) {
    setOpening({ facet, values: sortFacet(facet, queryData), focusSearch });
    trackProductFilterOpen(title);
  }

  // SearchForm takes a component, and React treats a new function as a new component type. Without
  // useCallback each render would unmount this text and mount it again. It stands where the input
  // would be, so a press opens the layer instead of starting to type here.
  const Placeholder = useCallback(
    ({ style }: { style: StyleProp<TextStyle> }) => (
      <View style={style}>
        <Text color="color2" weight="medium">
          {searchPlaceholder}
        </Text>
      </View>
    ),
    [searchPlaceholder],
  );

  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        accessibilityValue={{ text: selectedValues.join(', ') }}
        onPress={() => open(false)}
        style={groupHeaderStyle}
      >
        <FilterHeadline title={title} displayBadge={selectedValues.length > 0} />
        <Text color="color10" numberOfLines={1} style={styles.selection}>
          {selectedValues.join(', ')}
        </Text>
        <AngleRightIcon size={18} />
      </Pressable>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={searchPlaceholder}
        disableRipple
        onPress={() => open(true)}
        style={styles.search}
      >
        <SearchForm TextInputComponent={Placeholder} />
      </Pressable>
      {opening && (
        <FilterListLayer
          {...choice}
          title={title}
          data={getListedValues(facet, opening)}
          focusSearch={opening.focusSearch}
          closeLayer={() => setOpening(undefined)}
        />
      )}
    </>
  );
}

const { xs, xxs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  selection: { flex: 1, textAlign: 'right' },
  // The form brings a margin of its own.
  search: { paddingHorizontal: GROUP_INSET - xs.value, paddingBottom: xxs.value, marginTop: -xs.value },
});
