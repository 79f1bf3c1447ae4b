/*
 * Checks that reading the chosen store turns each failure into no store, and that the subscription
 * passes on changes but drops those that carry an error.
 */
import { startHost, stores } from '@qv/host-simulator/testing';
import { DeviceEventEmitter, NativeModules } from 'react-native';
import { getSelectedStore, subscribeSelectedStore } from './selected-store';

test('reads the chosen store; none and a failed call both give nothing', async () => {
  const host = startHost();
  host.selectStore(undefined);
  expect(await getSelectedStore()).toBeUndefined();
  host.selectStore(stores[0]);
  expect(await getSelectedStore()).toEqual(stores[0]);
  // A throw inside the promise's executor becomes a rejection, which the reader's catch turns into
  // undefined.
  jest.spyOn(NativeModules.StoreFinder, 'getSelectedStore').mockImplementationOnce(() => {
    throw new Error('no store finder');
  });
  expect(await getSelectedStore()).toBeUndefined();
});

test('tells of every change but a failed one', () => {
  const host = startHost();
  const listener = jest.fn();
  const unsubscribe = subscribeSelectedStore(listener);
  host.selectStore(stores[1]);
  // Sent between two real changes, so a listener that let it through would show three calls.
  DeviceEventEmitter.emit('EventSelectedStoreChanged', { error: 'offline' });
  host.selectStore(undefined);
  unsubscribe();
  expect(listener.mock.calls).toEqual([[stores[1]], [undefined]]);
});
