import { getSelectedStore, type SelectedStore, StoreFinder, subscribeSelectedStore } from '@qv/core';
import { useEffect, useEffectEvent, useState } from 'react';
import type { DeliveryOptionKey } from './options';
import {
  type StoreFinderOrigin,
  trackDeliveryOptionsFilterClicked,
  trackNoStoreChosen,
  trackOpenStoreFinder,
  trackSelectedStoreChanged,
} from './tracking';

/** The customer's store, as it changes. */
export function useStore(onStoreChange?: (store?: SelectedStore) => void) {
  const [store, setStore] = useState<SelectedStore>();

  const change = useEffectEvent((currentStore?: SelectedStore) => {
    trackSelectedStoreChanged({ previousStore: store, currentStore });
    setStore(currentStore);
    onStoreChange?.(currentStore);
  });

  useEffect(() => {
    void getSelectedStore().then(read => {
      if (!read) trackNoStoreChosen();
      setStore(changed => changed ?? read);
    });
    return subscribeSelectedStore(next => change(next));
  }, []);

  return store;
}

/** For an option that needs a store. Nothing happens when the customer comes back without one. */
export function askForStore(
  origin: StoreFinderOrigin,
  deliveryOption: DeliveryOptionKey,
  onPicked: (store: SelectedStore) => void,
) {
  trackOpenStoreFinder(origin);
  StoreFinder.openStoreFinder(answer => {
    const selectedStore = answer?.data;
    if (!selectedStore) return;
    onPicked(selectedStore);
    trackDeliveryOptionsFilterClicked({
      isEnabled: true,
      isStoreSelectedOnToggleClick: true,
      selectedStore,
      deliveryOption,
    });
  });
}

/** A new store comes back as an event, which `useStore` follows. */
export function openStoreFinderMap() {
  StoreFinder.openStoreFinder(() => {});
  trackOpenStoreFinder('delivery-options-filter-toggle-link');
}
