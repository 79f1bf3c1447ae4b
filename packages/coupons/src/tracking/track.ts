/*
 * Passes the coupon module's tracking events on to the core, with user actions and system actions
 * kept apart. Calls made directly on `EventTracker` go through `runQuietly`, while the general
 * events do not.
 */
import { EventTracker, type TrackEventOptions, trackSystemEvent, trackUserEvent } from '@qv/core';
import { runQuietly } from '@qv/integration';
import type { Coupon } from '../coupon/coupon';

type Gtin = TrackEventOptions['gtin'];

export const trackUserAction = (type: string, record: unknown, gtin?: Gtin) => trackUserEvent(type, record, { gtin });

export const trackSystemAction = (type: string, record: unknown, gtin?: Gtin) =>
  trackSystemEvent(type, record, { gtin });

/**
 * The arrow function looks the method up at each call and calls it on `EventTracker`, so `this`
 * stays bound to the tracker.
 */
export const trackPageMetaInfo: typeof EventTracker.trackPageMetaInfo = (...page) =>
  runQuietly(() => EventTracker.trackPageMetaInfo(...page));

/** A press on a coupon or on its button, with the state in which it found the coupon. */
export const trackCouponPress = (type: string, { couponCode, activation }: Coupon, origin: string) =>
  trackUserAction(type, { couponCode, activated: activation.activated, origin });

/**
 * Sends two events for one sighting: a general one with both numbers, then the tracker's own,
 * which takes the code as a string, 123 as "123". It doesn't check for repeats, so the caller
 * must.
 */
export function trackCouponSeen(type: string, couponCode: number, couponId: number) {
  trackUserAction(type, { couponCode, couponId });
  runQuietly(() => EventTracker.trackCouponSeenEvent(type, String(couponCode)));
}
