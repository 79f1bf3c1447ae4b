/*
 * Fires sample tracking events with made-up arguments. `sendCustomEvents` sends six in one press,
 * while `TrackingDemo` turns each entry of `events` into a button of its own, so a new entry is
 * enough for a new button.
 */
import { EventTracker, TrackingApi } from '@qv/core';
import { Button } from '@qv/design-system';

/**
 * Every argument is filled on purpose of the test: the tracker drops an event that lacks one, and
 * then fewer than six would reach the host.
 */
export function sendCustomEvents() {
  EventTracker.trackUserAction('type', true, 'gtin', 'keyword');
  EventTracker.trackAlertView('group', 'cause');
  EventTracker.trackPageMetaInfo('type', 'gtin', 123);
  EventTracker.trackCartEvent(
    'action',
    'productId',
    'productName',
    2,
    1.95,
    'productManufacturer',
    'sku',
    'cartId',
    'cartName',
    'cartType',
  );
  EventTracker.trackSystemAction('system_explodes', 'gtin', 'keyword');
  EventTracker.trackSeenEvent('seen_type', ['gtin_1', 'gtin_2'], 'keyword');
}

/**
 * The cart event below has 2 of this product at 2 each and states the value 4 itself; nothing
 * computes it, so a new price needs a new value there.
 */
const product = {
  productId: 'productId',
  sku: 'sku',
  name: 'name',
  brand: 'brand',
  unitPrice: 2,
  currency: 'currency',
};

/**
 * A key is the button's label and its React key at once, so it has to be unique. The buttons
 * appear in the order written here.
 */
const events = {
  'Track User Event': () =>
    EventTracker.trackUserActionWith({ type: 'Demo-User-Event', optionEnabled: true, useForPersonalization: true }),
  'Track System Event': () =>
    EventTracker.trackSystemActionWith({ type: 'Demo-System-Event', useForPersonalization: true }),
  'Track Filter Select': () => TrackingApi.trackFilterSelect([{ filter1: 'value1' }, { filter2: 'value2' }]),
  'Track Cart View': () =>
    TrackingApi.trackCartView({ items: [{ product, quantity: 2 }], currency: 'currency', value: 4 }),
  'Track Add To List': () => TrackingApi.trackAddToList('whishlist', 'productId'),
  'Track Search': () => TrackingApi.trackSearch(JSON.stringify({ query: 'query' }), 'Original Hartmann Watte'),
};

export const TrackingDemo = () =>
  Object.entries(events).map(([label, track]) => (
    <Button key={label} onPress={track}>
      {label}
    </Button>
  ));
