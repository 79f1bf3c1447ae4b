/*
 * Holds the state behind the store filter and tells the search about its changes. The store is
 * read once on mounting and then followed by subscription, while the switch changes by hand or
 * through the store finder. Every change after the first read is reported through one function,
 * which updates the latest values, the state and the search together. A second, smaller hook
 * serves the fallback banner.
 */
import { getSelectedStore, type SelectedStore, StoreFinder, subscribeSelectedStore } from '@qv/core';
import { useLatest } from '@qv/design-system';
import { STORE_AVAILABILITY_FILTER_KEY, type StoreAvailabilityFilterProps } from '@qv/integration';
import { useCallback, useEffect, useState } from 'react';
import { openStoreFinderMap } from '../maps/open-maps';
import {
  trackAvailabilityFilterClicked,
  trackAvailabilityFilterFallback,
  trackNoStoreChosen,
  trackOpenStoreFinder,
  trackSelectedStoreChanged,
} from './tracking';
import { useFetchExpressFeatures } from './use-fetch-express-features';
import { getStoreAddress, getSwitchKey } from './wording';

/** A store without an id can't be searched in. */
const ifSearchable = (store?: SelectedStore | null) => (store?.storeId ? store : undefined);

const changeStore = () =>
  openStoreFinderMap(() => trackOpenStoreFinder({ origin: 'store-availability-filter-toggle-link' }));

export function useStoreAvailabilityFilter({ onValueChange, isSelected: isInQuery }: StoreAvailabilityFilterProps) {
  const [isSwitchedOn, setIsSwitchedOn] = useState(false);
  const [selectedStore, setSelectedStore] = useState<SelectedStore>();
  const features = useFetchExpressFeatures().data;
  // A query that says false also wins; only undefined leaves the decision to the switch.
  const isSelected = isInQuery ?? isSwitchedOn;

  // The store finder's completion and its event come in either order, maybe with no drawing between them.
  const now = useLatest({ isSelected, selectedStore, onValueChange });

  const report = useCallback(
    (isFilterSelected: boolean, store?: SelectedStore) => {
      // Written at once, since state shows only at the next drawing. If the finder's completion
      // reports true and the store event follows directly, the event reads true here and keeps the
      // filter on.
      now.current.isSelected = isFilterSelected;
      setIsSwitchedOn(isFilterSelected);
      const filterValue = store && String(store.storeId);
      now.current.onValueChange({ filterKey: STORE_AVAILABILITY_FILTER_KEY, filterValue, isFilterSelected });
    },
    [now],
  );

  useEffect(() => {
    // This first read sets the store without a report, so mounting alone never changes the search.
    void getSelectedStore().then(store => {
      if (!store) trackNoStoreChosen();
      setSelectedStore(ifSearchable(store));
    });
    return subscribeSelectedStore(currentStore => {
      // The former store is read from the latest values, as this callback outlives the drawing
      // that made it.
      trackSelectedStoreChanged({ previousStore: now.current.selectedStore, currentStore });
      const store = ifSearchable(currentStore);
      setSelectedStore(store);
      // Stays on only while there is a store to search in; a store without an id counts as none.
      report(now.current.isSelected && Boolean(store), store);
    });
  }, [now, report]);

  function chooseStoreAndSwitchOn() {
    trackOpenStoreFinder({ origin: 'store-availability-filter-toggle' });
    // Closing the finder without a usable store changes nothing. The store that is drawn comes
    // from the subscription, and this callback only reports and tracks.
    StoreFinder.openStoreFinder(answer => {
      const store = ifSearchable(answer?.data);
      if (!store) return;
      report(true, store);
      trackAvailabilityFilterClicked({ isEnabled: true, isStoreSelectedOnToggleClick: true, selectedStore: store });
    });
  }

  function onChange(isEnabled: boolean) {
    // Only switching on needs a store; switching off goes through without one.
    if (isEnabled && !selectedStore) return chooseStoreAndSwitchOn();
    report(isEnabled, selectedStore);
    trackAvailabilityFilterClicked({ isEnabled, selectedStore });
  }

  return {
    storeAddress: getStoreAddress(selectedStore),
    selectedStore,
    storeSwitch: { isSelected, onChange },
    translation: { i18nKey: getSwitchKey(isSelected, selectedStore), handlePress: changeStore },
    storeAvailabilityFeaturesDisabled: features?.storeAvailabilityFeaturesDisabled,
  };
}

export interface FallbackProps {
  filterFallbackStatus?: string;
  selectedStore?: SelectedStore;
}

export function useStoreAvailabilityFilterFallback({ selectedStore, filterFallbackStatus }: FallbackProps) {
  // Tracks once for each new status, and not again when only the store changes.
  useEffect(() => {
    if (filterFallbackStatus) trackAvailabilityFilterFallback({ fallbackStatus: filterFallbackStatus });
  }, [filterFallbackStatus]);
  return { translation: { values: { storeAddress: getStoreAddress(selectedStore) }, handlePress: changeStore } };
}
