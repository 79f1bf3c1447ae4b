/*
 * Checks the single look-up and the hook on a fake clock, with a host whose answer comes after a
 * chosen delay.
 */
import { startHost } from '@qv/host-simulator/testing';
import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter, NativeModules } from 'react-native';
import { getAbTestGroup } from './ab-test-group';
import { useAbTest } from './use-ab-test';

jest.useFakeTimers();
const answerAfter = (millis: number, group: string | null) =>
  jest.spyOn(NativeModules.CustomerEngagement, 'getAbTestGroup').mockImplementation(
    () =>
      new Promise(resolve => {
        setTimeout(() => resolve(group), millis);
      }),
  );
afterEach(() => jest.restoreAllMocks());

test('a host that answers too late is left out, and the customer with it', async () => {
  const host = startHost();
  answerAfter(800, 'b');
  const group = getAbTestGroup('tiles', 500);
  // The expectation is attached before the clock moves; otherwise the rejection would arrive with
  // nobody handling it.
  const failure = expect(group).rejects.toThrow('Passed in timeout of 500 expired ');
  // Runs past the late answer at 800 as well, to show that it causes no second exclusion.
  await jest.advanceTimersByTimeAsync(2000);
  await failure;
  expect(host.calls('TrackingApi', 'trackAbTestExclusion')).toEqual([['tiles']]);
});

test('a view follows its group while it is open, and no longer', async () => {
  const host = startHost();
  answerAfter(100, 'b');
  const view = renderHook((testId: string) => useAbTest(testId), { initialProps: 'tiles' });
  expect(view.result.current).toMatchObject({ group: '', loading: true });
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(view.result.current).toMatchObject({ group: 'b', loading: false });
  // The event leaves out tiles, so its group falls back to the empty text.
  host.setAbTestGroups({ other: 'a' });
  expect(view.result.current.group).toBe('');

  // The view goes while the look-up for prices is still running; the answer that follows must not
  // subscribe to the host.
  view.rerender('prices');
  view.unmount();
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(DeviceEventEmitter.listenerCount('AbTestGroupsChanged')).toBe(0);
});
