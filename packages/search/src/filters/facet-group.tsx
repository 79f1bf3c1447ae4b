/*
 * Picks the control for one facet and ties it to the working query. A price with a range gets the
 * price filter, facets with a search placeholder get a searchable list, and the rest get a row of
 * pills. Selections are read from the working query on each render and changes go back through its
 * methods, so no selection is kept here.
 */
import { type ProductSearchTextKey, t } from '../texts/results/translations';
import {
  FACET_CODE_BRAND,
  FACET_CODE_CATEGORIES,
  FACET_CODE_COLOR,
  FACET_CODE_PRICE,
  type Facet,
  type FacetValue,
  hasRange,
} from './facet';
import { FacetFilterList } from './lists/facet-filter-list';
import { ColorItem } from './pills/items';
import { SelectSlider } from './pills/select-slider';
import { PriceFilter } from './price/price-filter';
import { getSelectedRangeValues, getSelectedValues } from './selection';
import type { WorkingQuery } from './use-working-query';

/** The facets whose values are searched in a list. */
const SEARCH_PLACEHOLDERS = new Map<string, ProductSearchTextKey>([
  [FACET_CODE_BRAND, 'ruvo.brand.filter.form.placeholder'],
  [FACET_CODE_CATEGORIES, 'ruvo.categories.filter.form.placeholder'],
]);

interface FacetGroupProps {
  facet: Facet;
  query: WorkingQuery;
  /**
   * Switched off while a price value is being moved and on again when the move ends, so the two
   * gestures don't compete.
   */
  setScrollEnabled: (isEnabled: boolean) => void;
}

/** The control that suits a facet. */
export function FacetGroup({ facet, query, setScrollEnabled }: FacetGroupProps) {
  const { working: queryData } = query;
  // A price facet that comes without a range goes on to the pills below and offers its plain
  // values instead.
  if (facet.key === FACET_CODE_PRICE && hasRange(facet))
    return (
      <PriceFilter
        // A field that is still being typed in would bring its price back after a reset.
        key={query.resets}
        facet={facet}
        selectedValues={getSelectedRangeValues({ queryData, facet })}
        onInputChange={values => query.updateQueryConfigWithPriceInput(facet, values)}
        onValuesChangeStart={() => setScrollEnabled(false)}
        onValuesChangeFinish={values => {
          // Scrolling comes back before the prices are selected, so it doesn't depend on how the
          // query change turns out.
          setScrollEnabled(true);
          query.selectPriceFacets(facet, values);
        }}
      />
    );

  // Shared by the list and the pills. Both handlers already carry the facet, so these controls
  // only have to pass the value.
  const choice = {
    selectedValues: getSelectedValues({ queryData, key: facet.key }),
    selectItem: (value: FacetValue) => query.selectFilter(facet, value),
    removeItem: (value: FacetValue) => query.removeFilter(facet, value),
  };
  const placeholder = SEARCH_PLACEHOLDERS.get(facet.key);
  if (placeholder)
    return <FacetFilterList {...choice} facet={facet} queryData={queryData} searchPlaceholder={t(placeholder)} />;
  return (
    <SelectSlider
      {...choice}
      title={facet.translation}
      data={facet.values}
      ItemComponent={facet.key === FACET_CODE_COLOR ? ColorItem : undefined}
    />
  );
}
