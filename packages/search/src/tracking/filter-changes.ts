/*
 * Reports a grid's selected filters after a render that changed its facets, query or count. The
 * hook keeps the hash of the last set it handed on and compares each new one with it; the
 * component runs the hook and draws nothing.
 */
import { useEffect, useRef } from 'react';
import type { Facet } from '../filters/facet';
import { getQueryConfigCombinedAndValuesHash } from '../filters/selection';
import type { QueryData } from '../query/query-data';
import { trackProductFilterChange } from './filter-events';

interface ShownSearch {
  facets?: readonly Facet[];
  queryData: QueryData;
  /** The total of the answer on screen. */
  count?: number;
}

/**
 * A typed query wins over the category. With neither there is no context, and nothing is reported.
 */
function getContext({ query, 'allCategories.id': categoryId }: QueryData) {
  if (query) return { searchQuery: query };
  return categoryId ? { queryKey: categoryId } : undefined;
}

/** Reports the selected filters of a grid whenever they differ from those it reported last. */
export function useTrackProductFilterChange({ facets, queryData, count }: ShownSearch) {
  const reported = useRef('');
  useEffect(() => {
    const { activeFacets, activeFacetsValuesHash } = getQueryConfigCombinedAndValuesHash({ queryData, facets });
    const context = getContext(queryData);
    // An empty selection leaves the remembered hash alone, so dropping a filter and picking it
    // again makes no second report.
    if (!context || activeFacets.length === 0 || activeFacetsValuesHash === reported.current) return;
    trackProductFilterChange(activeFacets, count, context);
    // Remembered even if `trackProductFilterChange` held the event back for want of results.
    reported.current = activeFacetsValuesHash;
  }, [facets, queryData, count]);
}

export function TrackProductFilterChange(search: ShownSearch) {
  useTrackProductFilterChange(search);
  return null;
}
