/*
 * Names the filter's tracking events and fixes their payloads, so that callers pass only what
 * happened. All of them go through one function that hands the event on to the core.
 */
import { type SelectedStore, trackUserEvent } from '@qv/core';

export const trackUserAction = (id: string, payload?: unknown, gtin?: number | string) =>
  trackUserEvent(id, payload, { gtin });

export const trackNoStoreChosen = () => trackUserAction('fNoStoreChosen');

export const trackSelectedStoreChanged = (change: { previousStore?: SelectedStore; currentStore?: SelectedStore }) =>
  trackUserAction('fSelectedStoreChanged', change);

export const trackOpenStoreFinder = (from: {
  origin: 'store-availability-filter-toggle' | 'store-availability-filter-toggle-link';
}) => trackUserAction('fStoreFinderOpenMap', from);

export const trackAvailabilityFilterFallback = (shown: { fallbackStatus: string }) =>
  trackUserAction('fStoreAvailabilityFilterFallbackDisplayed', shown);

interface Click {
  isEnabled: boolean;
  /** The store was just chosen in the store finder that the switch opened. */
  isStoreSelectedOnToggleClick?: boolean;
  selectedStore?: SelectedStore;
}

/**
 * Switching off sends one event without a store. Switching on sends one with the store, followed
 * by a second one if that store was just chosen in the finder.
 */
export function trackAvailabilityFilterClicked({ isEnabled, isStoreSelectedOnToggleClick, selectedStore }: Click) {
  if (!isEnabled) return trackUserAction('fStoreAvailabilityFilterDisabled');
  trackUserAction('fStoreAvailabilityFilterEnabled', { selectedStore });
  if (isStoreSelectedOnToggleClick) trackUserAction('fStoreAvailabilityFilterEnabledWithStoreSelection');
}
