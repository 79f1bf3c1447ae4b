/*
 * Turns what happens around the delivery options into user action events. Each exported function
 * fixes the event's ID and shapes its payload, and track hands both to trackUserAction. Nothing is
 * remembered between calls, so callers decide when and how often something is reported.
 */
import type { SelectedStore } from '@qv/core';
import { trackUserAction } from '../tracking/events';
import type { DeliveryOptionKey } from './options';

const track = (trackingID: string, payload?: object) => trackUserAction({ trackingID, payload });

export type StoreFinderOrigin = `delivery-options-filter-${'toggle' | 'layer' | 'toggle-link'}`;

export const trackNoStoreChosen = () => track('fNoStoreChosen');
export const trackSelectedStoreChanged = (change: { previousStore?: SelectedStore; currentStore?: SelectedStore }) =>
  track('fSelectedStoreChanged', change);
export const trackOpenStoreFinder = (origin: StoreFinderOrigin) => track('fStoreFinderOpenMap', { origin });

export const trackDeliveryOptionsLayerOpened = () => track('deliveryOptionsLayerOpened');
export const trackDeliveryOptionsLayerClosed = () => track('deliveryOptionsLayerClosed');
export const trackDeliveryOptionsChanged = (newDeliveryOption: DeliveryOptionKey) =>
  track('deliveryOptionsChanged', { newDeliveryOption });
export const trackDeliveryOptionsApplyButtonClicked = (deliveryOption: DeliveryOptionKey) =>
  track('deliveryOptionsApplyButtonClicked', { deliveryOption });

export interface NotAvailableStatuses {
  fallbackStatus?: string;
  predictionNotAvailableStatus?: string;
}

/**
 * A missing prediction is sent as null, because JSON drops keys that are undefined but keeps those
 * that are null. A missing fallbackStatus stays undefined.
 */
export const trackDeliveryFilterNotAvailableMessage = ({
  fallbackStatus,
  predictionNotAvailableStatus,
}: NotAvailableStatuses) =>
  track('deliveryFilterNotAvailableMessage', {
    fallbackStatus,
    predictionNotAvailableStatus: predictionNotAvailableStatus ?? null,
  });

interface Click {
  isEnabled: boolean;
  /** The store was picked in the store finder that this click opened. */
  isStoreSelectedOnToggleClick?: boolean;
  selectedStore?: SelectedStore;
  deliveryOption: DeliveryOptionKey;
}

/**
 * Switching off sends one event without store or option. Switching on sends the choice, which is
 * what remains of the click without its two flags, and a second event follows if the store was
 * picked on the way. So one click from a customer without a store gives two events.
 */
export function trackDeliveryOptionsFilterClicked({ isEnabled, isStoreSelectedOnToggleClick, ...choice }: Click) {
  if (!isEnabled) return track('deliveryOptionsFilterDisabled');
  track('deliveryOptionsFilterEnabled', choice);
  if (isStoreSelectedOnToggleClick) track('deliveryOptionsFilterEnabledWithStoreSelection');
}
