/*
 * Shows one of two filters above the results, chosen by the customer's test group. The store
 * switch reads its state from the grid's search store and turns each change into a whole new
 * query, which it applies only if that query would find other products. The other filter is drawn
 * without any properties from here.
 */
import {
  getStoreAvailabilityFilter,
  STORE_AVAILABILITY_FILTER_KEY,
  type StoreAvailabilityFilterChange,
} from '@qv/integration';
import { useCallback, useEffect } from 'react';
import { DeliveryOptionsFilter } from '../delivery-options/delivery-options-filter';
import { findsSameProducts } from '../filters/selection';
import { withoutKeys } from '../filters/working-query';
import { useQueryKey } from '../query/query-key';
import { abTestIdKelt2579, trackParticipationOnce, useGroup } from '../results/ab-tests';
import { getProductSearchStore, useProductSearchStore } from '../results/search-stores';
import { SearchBoundary } from '../search-boundary';

function StoreSwitch({ filterFallbackStatus }: { filterFallbackStatus?: string }) {
  const queryKey = useQueryKey();
  // Reduced to a boolean, so going from one selected store to another doesn't redraw the switch
  // through this selector.
  const isSelected = useProductSearchStore(({ queryData }) => Boolean(queryData[STORE_AVAILABILITY_FILTER_KEY]));
  const onToggleFilter = useCallback(
    ({ filterKey, filterValue, isFilterSelected }: StoreAvailabilityFilterChange) => {
      // Read at the time of the change, so the callback needs only `queryKey` as a dependency and
      // still starts from the current query.
      const { queryData, applyQueryData } = getProductSearchStore(queryKey);
      const updatedQueryData =
        isFilterSelected && filterValue
          ? { ...queryData, [filterKey]: filterValue }
          : withoutKeys(queryData, [filterKey]);
      // It tells of a new store also while it is off.
      if (!findsSameProducts(updatedQueryData, queryData)) applyQueryData({ updatedQueryData });
    },
    [queryKey],
  );
  // Without a registered filter nothing is drawn.
  const Filter = getStoreAvailabilityFilter();
  return Filter && <Filter onValueChange={onToggleFilter} {...{ isSelected, filterFallbackStatus }} />;
}

/** Narrows the results to what the customer can get. */
export function AvailabilityRow({ filterFallbackStatus }: { filterFallbackStatus?: string }) {
  const group = useGroup(abTestIdKelt2579);
  // Waits for a group: as long as there is none, the store switch is shown and no participation is
  // tracked.
  useEffect(() => {
    if (group) trackParticipationOnce(abTestIdKelt2579);
  }, [group]);
  return (
    <SearchBoundary>
      {group === 'b' ? <DeliveryOptionsFilter /> : <StoreSwitch filterFallbackStatus={filterFallbackStatus} />}
    </SearchBoundary>
  );
}
