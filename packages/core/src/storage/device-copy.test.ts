/*
 * Checks the customer copy on disk against the simulated host: its turns, its clearing and what it
 * hides. Login, logout and country arrive as device events, while spies make single disk calls
 * fail or hang. The tests share one copy, and with it one queue and one mark for left-over data,
 * so what a test leaves in either reaches the next.
 */
import { startHost } from '@qv/host-simulator/testing';
import { waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter, NativeModules } from 'react-native';
import { subscribeSession } from '../session/session';
import { startCore } from '../start';
import { createDeviceCopy } from './device-copy';

const copy = createDeviceCopy<number[]>('seen-orders');
startCore();
copy.clearWhenCustomerChanges();

/**
 * Takes nothing stored as an empty list: nothing becomes [2], and [1] becomes [1, 2].
 */
const add = (id: number) => (stored: unknown) => [...(Array.isArray(stored) ? stored : []), id];

test('changes that overlap all count, also after one that the device refused', async () => {
  startHost();
  // Only the write of 1 fails. The queue carries on, so 2 finds nothing stored and 3 finds [2].
  jest.spyOn(NativeModules.NativeStorage, 'storeValueOnDisk').mockRejectedValueOnce(new Error('disk full'));
  const mine = copy.open();
  const results = await Promise.allSettled([1, 2, 3].map(id => mine.update(add(id))));
  expect(results.map(({ status }) => status)).toEqual(['rejected', 'fulfilled', 'fulfilled']);
  expect(await mine.read()).toEqual([2, 3]);
});

test.each(['EventLogout', 'EventLogin'])('after %s nothing of the former customer stays or comes back', async event => {
  startHost();
  const disk = NativeModules.NativeStorage;
  const { storeValueOnDisk } = disk;
  let finishWrite: (() => void) | undefined;
  jest.spyOn(disk, 'storeValueOnDisk').mockImplementationOnce(async (...write) => {
    await new Promise<void>(resolve => {
      finishWrite = resolve;
    });
    return storeValueOnDisk(...write);
  });
  const former = copy.open();
  const slowWrite = former.write([1]);
  // A write first waits until the owner is known. Were the event sent before the disk call, the
  // write would end early and never test a change of customer halfway.
  await waitFor(() => expect(finishWrite).toBeDefined());
  DeviceEventEmitter.emit(event);
  finishWrite?.();

  // The slow write does reach the disk, but its second check finds the customer gone. The update
  // stops at the first check.
  expect([await slowWrite, await former.update(add(2))]).toEqual([false, false]);
  const next = copy.open();
  expect(await next.read()).toBeUndefined();
  await next.write([3]);
  expect(await former.read()).toBeUndefined();
});

test('a load that a login restarts finds nothing of the former customer, and what it writes stays', async () => {
  startHost();
  await copy.open().write([1]);
  let written: Promise<boolean> | undefined;
  const endSubscription = subscribeSession(() => {
    written = copy.open().update(stored => {
      // Runs inside the queued update, so a mismatch rejects `written` and fails the test where it
      // is awaited.
      expect(stored).toBeUndefined();
      return [2];
    });
  });
  DeviceEventEmitter.emit('EventLogin');
  endSubscription();
  expect(await written).toBe(true);
  expect(await copy.open().read()).toEqual([2]);
});

test("what the device refuses to clear is not the next customer's", async () => {
  startHost();
  await copy.open().write([1]);
  jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
  // With both the removal and the overwriting null refused, [1] stays on the disk, and only the
  // mark in memory hides it.
  for (const change of ['clearFromDisk', 'storeValueOnDisk'])
    jest.spyOn(NativeModules.NativeStorage, change).mockRejectedValueOnce(new Error('locked'));
  DeviceEventEmitter.emit('EventLogin');
  const next = copy.open();
  await next.update(add(2));
  expect(await next.read()).toEqual([2]);
});

test('what the device refuses to remove does not come back with the next start of the app', async () => {
  startHost();
  await copy.open().write([1]);
  jest.spyOn(NativeModules.NativeStorage, 'clearFromDisk').mockRejectedValueOnce(new Error('locked'));
  await expect(copy.clear()).rejects.toThrow('locked');
  // A second copy has a fresh mark, as after a start, so only the null on the disk can hide [1].
  expect(await createDeviceCopy('seen-orders').open().read()).toBeUndefined();
});

test('a change of country keeps the copy and the write that it overtakes', async () => {
  startHost();
  const mine = copy.open();
  await mine.write([1]);
  DeviceEventEmitter.emit('EventLocale', 'de-AT');
  expect(await mine.update(add(2))).toBe(true);
  expect(await copy.open().read()).toEqual([1, 2]);
});
