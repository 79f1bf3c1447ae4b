/*
 * Runs the tracking functions against a simulated host and compares what arrived there with what
 * was expected. The first table covers events that are sent, with their conversions; the second
 * covers incomplete ones, which must leave a log entry and nothing else. The last tests cover a
 * customer without a group and failures on the way to the host. The host is started before
 * anything is tracked, so that it can record the calls.
 */
import { startHost } from '@qv/host-simulator/testing';
import { NativeModules } from 'react-native';
import { EventTracker } from './event-tracker';
import { trackSystemEvent, trackUserEvent } from './track-event';
import { TrackingApi } from './tracking-api';

/**
 * Expected in the attributes of each logged entry, next to those of the event itself.
 */
const owner = { team: 'brissel', 'qv-costcenter': '1023313307' };
/**
 * The two empty texts are manufacturer and sku: empty is not missing, so this event is complete.
 */
const cartEvent = ['add', '1', 'Tee', 1, 2.5, '', '', 'cart', 'shopping cart', 'cartview'] as const;

// A payload arrives as JSON, so an empty text becomes two quote characters, while no payload at
// all stays undefined.
test.each<[string, () => void, unknown[]]>([
  [
    'trackPageMetaInfo',
    () => EventTracker.trackPageMetaInfo('category', '', 7, undefined),
    ['category', '', '7', undefined],
  ],
  [
    'trackUserAction',
    () => trackUserEvent('share', { via: 'mail' }, { gtin: 4, useForPersonalization: true }),
    ['share', null, '4', '{"via":"mail"}', true],
  ],
  ['trackUserAction', () => trackUserEvent('reset', ''), ['reset', null, null, '""', false]],
  ['trackSystemAction', () => trackSystemEvent('loaded'), ['loaded', null, undefined, false]],
  ['trackCartEvent', () => EventTracker.trackCartEvent(...cartEvent), [...cartEvent]],
  [
    'trackUserAction',
    () => TrackingApi.trackUserAction({ type: 'tap', optionEnabled: true, useForPersonalization: 'yes' }),
    ['tap', 'true', undefined, undefined, false],
  ],
  [
    'trackSystemAction',
    () => EventTracker.trackSystemActionWith({ gtin: '4', useForPersonalization: true }),
    [undefined, '4', undefined, true],
  ],
])('%s sends a complete event', (name, track, sent) => {
  const host = startHost();
  track();
  expect(host.calls('EventTracker', name as never)).toEqual([sent]);
});

test.each<[string, () => void, 'warn' | 'error', object]>([
  [
    'Missing arguments for tracking page meta info category',
    () => EventTracker.trackPageMetaInfo('category', null),
    'warn',
    { missingArgs: ['gtin'], gtin: 'unknown' },
  ],
  [
    'Missing arguments for tracking alert view unknown',
    () => EventTracker.trackAlertView(undefined, null),
    'warn',
    { missingArgs: ['group', 'cause'] },
  ],
  [
    'Missing arguments for tracking cart event add',
    () => EventTracker.trackCartEvent('add', '1', null, 1, 2.5, '', '', 'cart', 'shopping cart', 'cartview'),
    'error',
    { missingArgs: ['productName'], productId: '1' },
  ],
  [
    'Not tracking user action due to unknown or missing type',
    () => TrackingApi.trackUserAction({ type: '' }),
    'warn',
    {},
  ],
])('an incomplete event is logged, not sent: %s', (message, track, level, attributes) => {
  const host = startHost();
  track();
  // Compared with everything the host received, so an event sent in spite of the log entry would
  // fail the test.
  expect(host.received).toEqual([
    { module: 'Logger', name: level, args: [message, 'tracking', { ...owner, ...attributes }] },
  ]);
});

test('a customer without a group takes part in no test', () => {
  const host = startHost();
  TrackingApi.trackAbTestParticipation('test', '');
  expect(host.received).toEqual([]);
});

test('an event that cannot be written or sent does not reach its caller as a failure', () => {
  startHost();
  // The mock throws for one call only; the second failure comes from JSON.stringify, which can't
  // write the bigint 1n and throws.
  jest.spyOn(NativeModules.EventTracker, 'trackSystemAction').mockImplementationOnce(() => {
    throw new Error('no tracker');
  });
  expect(() => trackSystemEvent('loaded')).not.toThrow();
  expect(() => trackUserEvent('share', { size: 1n })).not.toThrow();
});
