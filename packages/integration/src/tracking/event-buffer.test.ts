/*
 * Sends bursts of seen products through the tracking API and `trackSeen` under fake timers, then
 * compares what the partners and the simulated host received. Both routes share one queue and one
 * timer, yet each event name is handed over separately. A table then checks the exact text that
 * replaces personal words.
 */
import { startHost } from '@qv/host-simulator/testing';
import type { TrackingProduct } from '../product-layer/tracking-product';
import { trackSeen } from './event-buffer';
import { removePiiData } from './personal-data';
import { RNTrackingAPI } from './tracking-api';
import { TrackingPartner } from './tracking-partner';

class Listener extends TrackingPartner {
  readonly heard: unknown[] = [];
  constructor(
    public name: string,
    readonly enabled = true,
  ) {
    super();
  }
  isEnabled() {
    return this.enabled;
  }
  trackProductsSeen(products: readonly TrackingProduct[]) {
    this.heard.push(products.map(({ sku }) => sku));
  }
}
class Broken extends Listener {
  trackProductsSeen(): never {
    throw new Error('broken');
  }
  /**
   * Rejects instead of throwing, so the two methods cover both an immediate and a late failure.
   */
  async trackAddToCart() {
    throw new Error('no consent');
  }
}

test('products seen in one burst reach every partner and the host once, 50 ms after the last', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  const host = startHost();
  const [partner, namesake, disabled] = [
    new Listener('partner'),
    new Listener('partner'),
    new Listener('disabled', false),
  ];
  // The broken partner comes first, so its failure would silence the others if it were not
  // contained. The namesake and the disabled one are refused here and hear nothing.
  for (const next of [new Broken('broken'), partner, namesake, disabled]) RNTrackingAPI.addTrackingProvider(next);
  // Every push restarts the 50 ms wait: the last one comes at 60 ms, so the queue is emptied at
  // 110 ms, not at 70.
  for (const sku of ['1', '2', '3']) {
    jest.advanceTimersByTime(20);
    RNTrackingAPI.trackProductSeen({ sku });
    trackSeen('productSeen', [`gtin ${sku}`]);
  }
  jest.advanceTimersByTime(49);
  expect(partner.heard).toEqual([]);
  jest.advanceTimersByTime(1);
  expect([partner.heard, namesake.heard, disabled.heard]).toEqual([[['1', '2', '3']], [], []]);
  expect(host.calls('EventTracker', 'trackUserAction')).toEqual([
    ['productSeen', null, null, '{"items":["gtin 1","gtin 2","gtin 3"]}', false],
  ]);

  jest.advanceTimersByTime(40);
  RNTrackingAPI.trackProductSeen({ sku: '4' });
  jest.advanceTimersByTime(50);
  expect(partner.heard).toEqual([['1', '2', '3'], ['4']]);
  expect(() => RNTrackingAPI.trackAddToCart({ sku: '1' })).not.toThrow();
  jest.useRealTimers();
});

test.each([
  ['', ''],
  ['Alles gut', 'Alles gut'],
  ['meine Email ist a@b.de', 'String got filtered because it includes information about: Email'],
  [
    'Passwort, passend, Hausnummer 3',
    'String got filtered because it includes information about: Passwort,pass,Hausnummer',
  ],
])('of "%s" is tracked: "%s"', (text, tracked) => expect(removePiiData(text)).toBe(tracked));
