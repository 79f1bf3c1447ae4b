/*
 * Checks the stores that pass availability from those who publish it to listeners and views, and
 * the slots through which functions are lent. All of them hold their state at module level, so it
 * outlives a test: the last state of each article is cleared before every test, while
 * registrations stay, which makes the order of steps matter.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { notifyAvailability, resetLatestState, subscribeAvailability, useAvailability } from './product-availability';
import { getExpressDeliveryStore, getFeatureFlags, registerExpressDeliveryStore, registerFeatureFlags } from './slots';
import {
  notifyStoreAvailabilities,
  resetStoreAvailabilities,
  subscribeStoreAvailabilities,
} from './store-availabilities';

const purchasable = { isPurchasable: true, quantitySelection: [1, 2] };
beforeEach(resetLatestState);

test('the search gets the features and the delivering store once they are lent', async () => {
  // Must come before the registrations below, which the slots keep. A bare string is thrown, not
  // an Error, hence toBe on the rejection.
  await expect(getFeatureFlags()).rejects.toBe("Function 'getFeatureFlags' not registered");
  await expect(getExpressDeliveryStore(true)).rejects.toBe("Function 'getExpressDeliveryStore' not registered");

  for (const [disabled, active] of [
    [undefined, undefined],
    [true, false],
    [false, true],
  ]) {
    // Undefined has to stay undefined, as a plain negation would turn an unknown answer into true.
    registerFeatureFlags(async () => ({ storeAvailabilityFeaturesDisabled: disabled }));
    expect((await getFeatureFlags()).storeAvailabilityFeaturesActive).toBe(active);
  }

  registerExpressDeliveryStore(async (isActive, count) =>
    isActive ? { storeId: '1204', status: 'OK', message: `for ${count}` } : undefined,
  );
  expect(await getExpressDeliveryStore(true)).toEqual({ storeId: '1204', status: 'OK' });
  expect(await getExpressDeliveryStore(false)).toBeUndefined();
});

test('a late listener hears the last state of its article, unless it declines', () => {
  notifyAvailability('123', purchasable);
  const [replayed, declined] = [jest.fn(), jest.fn()];
  // The replay happens inside the subscribing call, and the second pair of parentheses ends the
  // subscription at once, so the later state reaches neither listener. Keys are strings, so 123
  // finds what '123' has published.
  subscribeAvailability(123, replayed)();
  subscribeAvailability(123, declined, false)();
  notifyAvailability(123, { isPurchasable: false });
  expect(replayed.mock.calls).toEqual([[purchasable]]);
  expect(declined).not.toHaveBeenCalled();
});

test('a view never shows the availability of its former article or country', () => {
  const { result, rerender } = renderHook(useAvailability, { initialProps: 1 });
  act(() => notifyAvailability(1, purchasable));
  expect(result.current).toEqual(purchasable);
  rerender(2);
  expect(result.current).toEqual({});
  rerender(1);
  expect(result.current).toEqual(purchasable);
  act(resetLatestState);
  expect(result.current).toEqual({});
});

test('a view catches what is published before it listens, and draws again only for a change', () => {
  let drawings = 0;
  const { result } = renderHook(() => {
    drawings += 1;
    // Layout effects run before React subscribes to the store, so this state finds no listener.
    // The view still gets it, because subscribing first compares the stored state with the held
    // one.
    useLayoutEffect(() => notifyAvailability(1, purchasable), []);
    return useAvailability(1);
  });
  expect(result.current).toEqual(purchasable);
  const before = drawings;
  act(() => notifyAvailability(1, { isPurchasable: true, quantitySelection: [1, 2] }));
  expect(drawings).toBe(before);
});

test('what tiles publish is merged until it is forgotten', () => {
  const early = jest.fn();
  subscribeStoreAvailabilities(early);
  expect(early).not.toHaveBeenCalled();
  notifyStoreAvailabilities({ 123: { isPurchasable: true }, 456: { isPurchasable: true } });
  notifyStoreAvailabilities({ 123: { isPurchasable: false } });
  const late = jest.fn();
  subscribeStoreAvailabilities(late)();
  // Listeners survive the reset: early hears an empty map, then 789 alone, without 123 and 456.
  resetStoreAvailabilities();
  notifyStoreAvailabilities({ 789: { isPurchasable: true } });
  expect(late.mock.calls).toEqual([[{ 123: { isPurchasable: false }, 456: { isPurchasable: true } }]]);
  expect(early).toHaveBeenLastCalledWith({ 789: { isPurchasable: true } });
});
