/*
 * Lets the customer edit a copy of a grid's query, which reaches the store as its query only
 * through `apply`. The copy starts as the store's `queryData` at the first drawing. Each facet or
 * price choice goes through a rule that builds a new query, which replaces the copy; facet
 * choices, finished price choices and the reset also load filter data for it.
 */
import type { RangePair } from '@qv/design-system';
import { useState } from 'react';
import type { QueryData } from '../query/query-data';
import { useQueryKey } from '../query/query-key';
import type { SortOption } from '../results/search-result';
import { getProductSearchStore } from '../results/search-stores';
import { trackProductFilterResetAll, trackProductFilterSelect } from '../tracking/filter-events';
import type { Facet, FacetValue, RangeFacet } from './facet';
import { withoutFilters, withoutValue, withPrice, withValue } from './working-query';

/** The customer's copy of the grid's query. The grid knows nothing of it until it is applied. */
export function useWorkingQuery() {
  const store = getProductSearchStore(useQueryKey());
  const [working, setWorking] = useState(store.queryData);
  const [resets, setResets] = useState(0);
  const queries = { working, initial: store.initialQueryData };

  function changeAndCount(queryData: QueryData) {
    setWorking(queryData);
    // Gets the new query directly, because `working` still holds the old one until the next
    // drawing.
    store.loadFilterData({ queryData });
  }

  const choose = (rule: typeof withValue) => (facet: Facet, value: FacetValue) => {
    changeAndCount(rule(queries, facet.key, value.name));
    trackProductFilterSelect(facet.translation, value.name);
  };

  return {
    ...queries,
    resets,
    countAgain: () => store.loadFilterData({ queryData: working }),
    countQuietly: () => store.loadFilterData({ queryData: working, isQuiet: true }),
    selectFilter: choose(withValue),
    removeFilter: choose(withoutValue),
    // Changes the copy but loads no filter data, unlike `selectPriceFacets`, which applies the
    // same rule.
    updateQueryConfigWithPriceInput: (facet: RangeFacet, values: RangePair) =>
      setWorking(withPrice(working, values, facet)),
    selectPriceFacets: (facet: RangeFacet, values: RangePair) => changeAndCount(withPrice(working, values, facet)),
    // Another order finds the same products, so there is nothing to count again.
    selectSort: ({ key }: SortOption) => setWorking({ ...working, sort: key }),
    resetAllFilter() {
      changeAndCount(withoutFilters(queries));
      // This number changes even when the reset yields a query equal to the one before.
      setResets(resets + 1);
      trackProductFilterResetAll();
    },
    apply: () => store.applyQueryData({ updatedQueryData: working }),
  };
}

export type WorkingQuery = ReturnType<typeof useWorkingQuery>;
