import { type SelectedStore, trackUserEvent } from '@qv/core';

export const trackNoStoreChosen = () => trackUserEvent('fNoStoreChosen');

export const trackSelectedStoreChanged = (change: { previousStore?: SelectedStore; currentStore?: SelectedStore }) =>
  trackUserEvent('fSelectedStoreChanged', change);

export const trackOpenStoreFinder = (from: {
  origin: 'store-availability-filter-toggle' | 'store-availability-filter-toggle-link';
}) => trackUserEvent('fStoreFinderOpenMap', from);

export const trackAvailabilityFilterFallback = (shown: { fallbackStatus: string }) =>
  trackUserEvent('fStoreAvailabilityFilterFallbackDisplayed', shown);

interface Click {
  isEnabled: boolean;
  /** The store was just chosen in the store finder that the switch opened. */
  isStoreSelectedOnToggleClick?: boolean;
  selectedStore?: SelectedStore;
}

export function trackAvailabilityFilterClicked({ isEnabled, isStoreSelectedOnToggleClick, selectedStore }: Click) {
  if (!isEnabled) return trackUserEvent('fStoreAvailabilityFilterDisabled');
  trackUserEvent('fStoreAvailabilityFilterEnabled', { selectedStore });
  if (isStoreSelectedOnToggleClick) trackUserEvent('fStoreAvailabilityFilterEnabledWithStoreSelection');
}
