/*
 * Runs the table against a simulated host that sends changed groups. One test covers letter case
 * and reporting once, the other what a change event does to failed and unnamed tests.
 */
import { startHost } from '@qv/host-simulator/testing';
import { act, renderHook } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { createAbTestTable } from './ab-test-table';

afterEach(() => jest.restoreAllMocks());

test('a view follows its group, and each assignment is reported once', async () => {
  const host = startHost();
  host.setAbTestGroups({ ads: 'a' });
  const table = createAbTestTable({ letterCase: 'upper' });
  const view = renderHook(() => table.useGroup('ads'));
  // Nothing has been loaded yet, so there is no group and this call reports nothing.
  table.trackParticipationOnce('ads');
  await act(() => table.load(['ads']));
  expect(view.result.current).toBe('A');
  // The first two are both read as A and change nothing; b becomes B, which allows a second
  // report.
  for (const ads of ['a', 'A', 'b']) {
    host.setAbTestGroups({ ads });
    table.trackParticipationOnce('ads');
  }
  expect(view.result.current).toBe('B');
  expect(host.calls('TrackingApi', 'trackAbTestParticipation')).toEqual([
    ['ads', 'A'],
    ['ads', 'B'],
  ]);
});

test.each([
  [false, [undefined, undefined]],
  [true, ['c', 'b']],
])('a change that names a failed test and leaves out another, merged: %s', async (mergesChanges, groups) => {
  const host = startHost();
  host.setAbTestGroups({ footer: 'B' });
  // Rejects just the first look-up, which is the one for seals.
  const lookUp = jest.spyOn(NativeModules.CustomerEngagement, 'getAbTestGroup').mockRejectedValueOnce(new Error());
  const table = createAbTestTable({ letterCase: 'lower', mergesChanges });
  const tests = ['seals', 'footer'];
  const loading = table.load(tests);
  tests.forEach(table.loadIfMissing);
  await loading;
  tests.forEach(table.loadIfMissing);
  // The calls of loadIfMissing add none: both tests were running at first, then seals had failed
  // and footer had its group.
  expect(lookUp).toHaveBeenCalledTimes(2);
  host.setAbTestGroups({ seals: 'C' });
  expect(tests.map(table.getGroup)).toEqual(groups);
});
