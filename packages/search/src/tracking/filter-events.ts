/*
 * Names the user events of the product filter. The single steps send a string, and a changed
 * selection sends an object with the filters, the total and where they were used.
 */
import { trackUserEvent } from '@qv/core';
import type { QueryValue } from '../query/query-data';

export const trackProductFilterOpen = (title: string) => trackUserEvent('productFilterOpen', title);

/** For picking a value and for dropping it. */
export const trackProductFilterSelect = (title: string, valueName: string) =>
  trackUserEvent('productFilterSelect', `${title}:${valueName}`);

export const trackProductFilterResetAll = () => trackUserEvent('productFilterResetAll', '');

export const trackProductFilterFormUsed = (title: string) => trackUserEvent('productFilterFormUsed', title);

export function trackProductFilterChange(
  activeFilters: readonly { filterName: string; filterValues?: QueryValue }[],
  totalResults: number | undefined,
  context: { searchQuery: string } | { queryKey: QueryValue },
) {
  // A total of 0 or an unknown one holds the event back. Spreading `context` puts `searchQuery` or
  // `queryKey` right beside the total.
  if (totalResults && activeFilters.length > 0)
    trackUserEvent('productFilterChange', { activeFilters, totalResults, ...context });
}
