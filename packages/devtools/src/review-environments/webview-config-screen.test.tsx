/*
 * Opens the screen on a simulated host whose route answers with chosen records, and reads the
 * result from the radio rows. `getTitles` gives the rows' titles in order, or only the marked
 * ones, and the release row counts among them. The tests cover the reduced list, the filter, the
 * moving mark and the answers that cannot be used.
 */
import { startCore } from '@qv/core';
import { complete, customers, passTime, refuse, slowly, startHost } from '@qv/host-simulator/testing';
import { screen, userEvent, within } from '@testing-library/react-native';
import { initComposing } from '../index';

jest.useFakeTimers();

beforeAll(() => {
  startCore();
  initComposing();
});

/**
 * `s1` comes three times and its first record counts, `c2` is removed and then comes anew, `c1`
 * has an empty title, and `gone` has only a removal. Three environments remain.
 */
const records = [
  { reviewSlug: 's1', orgName: 'Search', title: 'Filters' },
  { reviewSlug: 'c2', orgName: 'cart', title: 'Removed', lastOperationName: 'DELETE' },
  { reviewSlug: 'c1', orgName: 'cart', title: '' },
  { reviewSlug: 's1', orgName: 'Search', title: 'Older' },
  { reviewSlug: 'c2', orgName: 'cart', title: 'Vouchers' },
  { reviewSlug: 's1', lastOperationName: 'DELETE' },
  { reviewSlug: 'gone', orgName: 'account', lastOperationName: 'DELETE' },
];

/**
 * A given slug is set before the screen shows, so the first refresh already finds it.
 */
async function open(answer: object = records, slug?: string) {
  const host = startHost({ routes: { 'GET /composer-environments/api/environments': answer } });
  if (slug) await host.modules.Environment.setReviewSlug(slug);
  host.show('WebviewConfig');
  await passTime(10);
  return host;
}

/**
 * The last text of a row is its title, since the organisation is drawn before it.
 */
const getTitles = (state: { checked?: boolean } = {}) =>
  screen.queryAllByRole('radio', state).map(row => within(row).getAllByText(/./).at(-1)?.props.children);
const pick = (name: string | RegExp) => userEvent.press(screen.getByRole('radio', { name }));

async function filter(name: string) {
  await userEvent.press(screen.getByRole('button', { name: 'Domäne' }));
  await userEvent.press(screen.getByLabelText(name));
}

test('lists the release, then each environment that still exists once, by organisation', async () => {
  // The answer takes 1000 ms and `open` passes only 10, so the screen is still loading here.
  const host = await open(slowly(1000, records));
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  expect(getTitles()).toHaveLength(0);
  await passTime(1000);
  // A login must not load the list again; the single `GET` expected below proves it.
  host.logIn(customers.anna);
  // Both "cart" entries come before "Search", and `c1` before `c2`, because the first record of
  // `c2` is a removal and does not count.
  expect(getTitles()).toEqual(['rls release', 'c1', 'Vouchers', 'Filters']);
  expect(getTitles({ checked: true })).toEqual(['rls release']);
  expect(host.calls('Network', 'GET')).toMatchObject([[expect.any(String), { authorizationMode: 'none' }]]);
});

test('an organisation narrows the list, and the mark follows a slug that was set elsewhere', async () => {
  const host = await open(records, 'c1');
  expect(getTitles({ checked: true })).toEqual(['c1']);
  // Set past the store, so the mark can follow only once choosing a filter makes the screen ask
  // the host again.
  await host.modules.Environment.setReviewSlug('s1');
  await filter('Search');
  expect(getTitles()).toEqual(['rls release', 'Filters']);
  expect(getTitles({ checked: true })).toEqual(['Filters']);
  await filter('Nach Domäne filtern');
  expect(getTitles()).toHaveLength(4);
});

test('the mark moves only when the host has taken the slug', async () => {
  const host = await open();
  await pick(/Vouchers/);
  expect(host.calls('Environment', 'setReviewSlug')).toEqual([['c2']]);
  expect(getTitles({ checked: true })).toEqual(['Vouchers']);

  // The next call is rejected once, so the press on "Filters" has to leave the mark on "Vouchers".
  jest.spyOn(host.modules.Environment, 'setReviewSlug').mockRejectedValueOnce(new Error('refused'));
  await pick(/Filters/);
  expect(getTitles({ checked: true })).toEqual(['Vouchers']);
});

// The three answers fail at different steps: the request itself, the check for a list, and the
// check for an organisation.
test.each([
  ['a refusal', refuse(904)],
  ['an answer that is no list', complete(500, { message: 'broken' })],
  ['an environment without organisation', [{ reviewSlug: 'c1' }]],
])('%s leaves only the question about the VPN', async (_, answer) => {
  await open(answer);
  expect(screen.getByText(/^Hast du VPN aktiviert\?/)).toBeOnTheScreen();
  // The dropdown is a button too, so this shows that the error view replaces the whole page.
  expect(screen.queryByRole('button')).toBeNull();
  expect(getTitles()).toHaveLength(0);
});
