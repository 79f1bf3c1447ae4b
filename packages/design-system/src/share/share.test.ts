/*
 * Runs `share` against a mocked share sheet. The tests cover which callback hears of an outcome
 * and which texts reach the sheet.
 */
import { Share } from 'react-native';
import { share } from './share';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['onSuccess', async () => ({ action: Share.sharedAction, activityType: 'mail' }), ['mail']],
  ['onDismiss', async () => ({ action: Share.dismissedAction }), []],
  [
    'onError',
    async () => {
      throw new Error('No sheet');
    },
    [],
  ],
] as const)('reports the outcome to %s alone', async (outcome, sheet, details) => {
  jest.spyOn(Share, 'share').mockImplementation(sheet as typeof Share.share);
  const callbacks = { onSuccess: jest.fn(), onDismiss: jest.fn(), onError: jest.fn() };
  await share({ message: 'Seife', ...callbacks });
  // Puts the calls of all three mocks into one list, each as name and arguments, such as
  // `['onSuccess', 'mail']`. A second callback or an extra argument then fails the test too.
  const called = Object.entries(callbacks).flatMap(([name, { mock }]) => mock.calls.map(call => [name, ...call]));
  expect(called).toEqual([[outcome, ...details]]);
});

test('names what is shared, in the dialog as well', async () => {
  const sheet = jest.spyOn(Share, 'share').mockResolvedValue({ action: Share.dismissedAction });
  // An empty `dialogTitle` counts as missing, so the translated one with the title in it is
  // expected.
  await share({ message: () => 'Seife & Tee', title: 'Meine <Liste>', dialogTitle: '' });
  expect(sheet).toHaveBeenCalledWith(
    { title: 'Meine <Liste>', message: 'Seife & Tee' },
    { dialogTitle: 'Teile "Meine <Liste>"...', subject: 'Meine <Liste>' },
  );
});
