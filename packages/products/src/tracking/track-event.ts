/*
 * Brings both ways of calling, a name with loose arguments or a ready event, into one event for
 * trackUserEvent.
 */
import { trackUserEvent } from '@qv/core';

type Gtin = number | string | null;
interface ProductEvent {
  trackingID: string;
  gtin?: Gtin;
  payload?: unknown;
  useForPersonalization?: boolean;
}

/** Tells the host's analytics what somebody did with a product. */
export function trackEvent(event: ProductEvent): void;
export function trackEvent(name: string, payload?: unknown, gtin?: Gtin): void;
export function trackEvent(event: string | ProductEvent, payload?: unknown, gtin?: Gtin) {
  const action = typeof event === 'string' ? { trackingID: event, payload, gtin } : event;
  // A falsy payload such as 0 goes out as undefined in second place.
  trackUserEvent(action.trackingID, action.payload || undefined, action);
}
