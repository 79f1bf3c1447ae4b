/*
 * Mounts views of shared entries against a simulated host and checks what they show after loads,
 * failures, writes, logouts and changes of country. Loads go through `ask`, which only records the
 * question and its two endings in `asked`; the test then ends load n by hand with `answer(n, …)`,
 * in whatever order it needs. Indexes count from 0 in the order the loads began, so the length of
 * `asked` tells whether a request was shared, repeated or spared.
 */
import { customers, startHost } from '@qv/host-simulator/testing';
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { startCore } from '../start';
import { clearSharedCache, dropShared, preloadShared, readShared, reloadShared, writeShared } from './entries';
import { type SharedOptions, useShared } from './use-shared';
import { useSharedPages } from './use-shared-pages';

// Fakes `Date.now()` as well, so the age of an answer grows with the advanced timers.
jest.useFakeTimers();
beforeAll(startCore);

let host: ReturnType<typeof startHost>;
/** The loads so far, which the test ends by hand. */
let asked: { question: unknown; resolve: (data: unknown) => void; reject: (error: unknown) => void }[];
beforeEach(() => {
  host = startHost({ customer: customers.anna });
  asked = [];
  // The loads and swr's cache live in modules, and would carry one test's entries into the next.
  clearSharedCache();
});

const ask = (question?: unknown) =>
  new Promise<unknown>((resolve, reject) => {
    asked.push({ question, resolve, reject });
  });
const wait = (millis = 50) => act(() => jest.advanceTimersByTimeAsync(millis));
async function answer(index: number, data: unknown) {
  // An index that no load has reached is passed over in silence; only the expectations that follow
  // can notice it.
  await act(async () => (data instanceof Error ? asked[index]?.reject(data) : asked[index]?.resolve(data)));
  await wait();
}
/**
 * Spreading reads the `isFetching` getter, without which the view would not be drawn again for it.
 * The key is the hook's prop, so `rerender` moves the same view to another entry.
 */
const show = (options?: SharedOptions) =>
  renderHook((key: string) => ({ ...useShared(key, () => ask(key), options) }), { initialProps: 'orders' });

test("the next customer sees nothing of the former's: not what was shown, kept, late or written", async () => {
  const view = show({ keepPreviousData: true });
  await answer(0, 'Anna');
  view.rerender('returns');
  expect(view.result.current).toMatchObject({ data: 'Anna', isLoading: true });
  // Bound to Anna's entry. After the logout its id is no longer current, so the call below changes
  // nothing.
  const { write } = view.result.current;
  host.logOut();
  await answer(1, 'Anna, late');
  act(() => write('Anna, written'));
  expect(view.result.current).toMatchObject({ data: undefined, isLoading: true });
  expect(readShared('orders')).toBeUndefined();
  await answer(2, 'nobody');
  expect(view.result.current).toMatchObject({ data: 'nobody', isLoading: false, isFetching: false });
});

test('what is the same for every customer outlives a logout, but not a change of country', async () => {
  const view = show({ sameForEveryCustomer: true });
  // The entry's owner is the country here, so load 0 survives the logout and no second one begins.
  host.logOut();
  await answer(0, 'euros');
  expect([view.result.current.data, asked.length]).toEqual(['euros', 1]);
  host.setLocale('hu-HU');
  expect(view.result.current.data).toBeUndefined();
  host.setLocale('de-DE');
  await wait();
  expect(view.result.current.data).toBeUndefined();
  // Takes the newest load, without fixing how many the changes of country have begun.
  await answer(asked.length - 1, 'euros again');
  expect(view.result.current.data).toBe('euros again');
});

test('a return to the country asks anew, also while its first load is still on its way', async () => {
  const view = show();
  host.setLocale('hu-HU');
  host.setLocale('de-DE');
  // Loads 0 and 2 are for the same entry, load 1 for the other country. Load 0 is no longer the
  // one in the map, so its own data is dropped.
  await answer(0, 'dropped');
  await answer(2, 'anew');
  expect(view.result.current).toMatchObject({ data: 'anew', isLoading: false });
});

test('a preload and its views share one load; a later view shows the answer and asks again', async () => {
  void preloadShared('orders', ask);
  const first = show();
  await answer(0, { ids: [1] });
  show();
  // The second view came within 2000 ms of the answer and asked nothing. Now the answer grows too
  // old, but only the next view acts on that.
  await wait(3000);
  expect(asked).toHaveLength(1);
  const { data } = first.result.current;
  const later = show();
  expect(later.result.current).toMatchObject({ data: { ids: [1] }, isLoading: false });
  await wait();
  await answer(1, { ids: [1] });
  expect(asked).toHaveLength(2);
  // Equal content keeps the former answer object, so `data` is identical and not merely equal.
  expect(later.result.current.data).toBe(data);
});

// An answer of `undefined` must end the loading, which works because the cache holds it as `{
// data: undefined }`.
test.each([
  ['nothing', 'some', undefined],
  ['another map', new Map([[1, 1]]), new Map([[1, 2]])],
])('%s is a new answer', async (_, first, second) => {
  const view = show();
  await answer(0, first);
  act(() => void view.result.current.reload());
  await answer(1, second);
  expect(view.result.current.data).toBe(second);
  expect(view.result.current.isLoading).toBe(false);
});

test.each([['old'], [new Error('old')]])('a load that was overtaken writes nothing: %s', async late => {
  const view = show();
  act(() => void view.result.current.reload());
  await answer(1, 'new');
  // Load 0 ends after the load that overtook it, and whether it succeeds or fails, it passes on
  // the outcome of load 1.
  await answer(0, late);
  expect(view.result.current).toMatchObject({ data: 'new', error: undefined, isFetching: false });
  act(() => void reloadShared('orders'));
  // The write takes the place of load 2 in the map, so that load's late end is discarded too.
  act(() => writeShared('orders', 'written'));
  await answer(2, late);
  expect(view.result.current).toMatchObject({ data: 'written', error: undefined, isFetching: false });
  act(() => void dropShared('orders'));
  expect(view.result.current).toMatchObject({ data: undefined, isLoading: true });
  await answer(3, 'anew');
  expect(view.result.current.data).toBe('anew');
});

test('a failure is asked again in silence, is not kept for the next view, and leaves the data', async () => {
  const error = new Error('down');
  const first = show();
  await answer(0, error);
  // Long enough for the entry to repeat the failed load by itself. Nobody waits for load 1, so
  // `isFetching` stays false and the error stays in view.
  await wait(7000);
  expect(asked).toHaveLength(2);
  expect(first.result.current).toMatchObject({ error, isLoading: false, isFetching: false });
  // Joins load 1, but hides the failure that was there before it appeared.
  const second = show();
  expect(second.result.current).toMatchObject({ error: undefined, isLoading: true });
  await answer(1, new Error('down'));
  expect(first.result.current.error).toBe(error);
  act(() => void first.result.current.reload());
  expect(first.result.current).toMatchObject({ error: undefined, isLoading: true });
  await answer(2, 'parcel');
  act(() => void first.result.current.reload());
  await answer(3, error);
  expect(second.result.current).toMatchObject({ data: 'parcel', error });
  expect(asked).toHaveLength(4);
});

test('a partial answer shows until the whole one comes, and never takes its place', async () => {
  const options = { isPartial: (data: unknown) => data === 'part', freshFor: 60_000 };
  const showStock = () => renderHook(() => useShared('stock', ask, options));
  const { result } = showStock();
  await answer(0, 'part');
  expect(result.current.data).toBe('part');
  // The part is fresh for 60 seconds, so a second view asks nothing. The repeat that fetches the
  // rest uses a freshness of 0 and isn't held back.
  showStock();
  await wait();
  expect(asked).toHaveLength(1);
  await wait(7000);
  await answer(1, 'whole');
  act(() => void result.current.reload());
  // A part that arrives while a whole answer is held is turned into a failure, and this failure
  // brings about the fourth load.
  await answer(2, 'part');
  expect(result.current.data).toBe('whole');
  await wait(7000);
  expect(asked).toHaveLength(4);
});

const comeToFront = () =>
  act(() => {
    // Reaches only the listener that was added last, so the view must be drawn first.
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls.slice(-1)) listener('active');
  });
function reconnect() {
  host.setOnline(false);
  host.setOnline(true);
}

// The answer is about 10 seconds old when the event comes: too young for a `reloadOnFocus` of 60
// seconds. The interval ticks once, at 30 of the 40 seconds.
test.each<[SharedOptions, () => unknown, number]>([
  [{}, reconnect, 1],
  [{ reloadOnFocus: true }, comeToFront, 2],
  [{ reloadOnFocus: 60_000 }, comeToFront, 1],
  [{ refreshInterval: 30_000 }, () => wait(30_000), 2],
])('asks again by itself only as told: %j', async (options, happen, loads) => {
  show(options);
  await answer(0, 'parcel');
  await wait(10_000);
  await happen();
  await wait();
  expect(asked).toHaveLength(loads);
});

test('what is over an hour old is asked anew when its screen comes to the front, and stays if that fails', async () => {
  const { result } = renderHook(() => useShared('prices', ask, { reloadOnReturn: true }));
  await answer(0, '4,95 €');
  const comeBackAfter = async (minutes: number) => {
    await wait(minutes * 60_000);
    const [, listener] = jest.mocked(AppState.addEventListener).mock.calls.at(-1) ?? [];
    act(() => {
      for (const state of ['background', 'active'] as const) listener?.(state);
    });
    await wait();
    return asked.length;
  };
  expect(await comeBackAfter(59)).toBe(1);
  expect(await comeBackAfter(2)).toBe(2);
  await answer(1, new Error('down'));
  expect(result.current.data).toBe('4,95 €');
  // The failed load has removed the time of the answer, which now counts as long ago, so the next
  // return asks without another hour's wait.
  expect(await comeBackAfter(0)).toBe(3);
});

test('a load that failed is repeated with the network, and one without an answer is not waited for', async () => {
  const { result } = show();
  await answer(0, new Error('offline'));
  reconnect();
  await wait(60_000);
  expect(asked).toHaveLength(2);
  // Load 1 has gone unanswered for so long that it no longer counts as running; this view starts
  // load 2 instead of joining it.
  show();
  await answer(2, 'parcel');
  expect(result.current.data).toBe('parcel');
});

test('an interval outlasts a load that fails, and one without an answer', async () => {
  const { result } = show({ refreshInterval: 30_000 });
  await answer(0, 'sent');
  await wait(30_000);
  await answer(1, new Error('down'));
  await wait(30_000);
  expect([result.current.data, asked.length]).toEqual(['sent', 3]);
  // Load 2 is left without an answer until it is no longer awaited, and a later tick starts load
  // 3.
  await wait(60_000);
  await answer(3, 'delivered');
  expect(result.current.data).toBe('delivered');
});

test('pages come one at a time, each once, up to the last', async () => {
  const { result } = renderHook(() => useSharedPages('list', ask, { isLastPage: page => page === 'end' }));
  const loadMore = () => act(() => void result.current.loadMore());
  // Does nothing, since the load of page 0 still runs; of the two calls further down, the second
  // is ignored likewise.
  loadMore();
  await answer(0, 'a');
  loadMore();
  loadMore();
  await answer(1, new Error('down'));
  expect(result.current).toMatchObject({ data: ['a'], error: new Error('down'), hasMore: true });
  // Asks for page 1 again and keeps page 0, as the failure left the list untouched.
  loadMore();
  await answer(2, 'end');
  loadMore();
  expect(result.current).toMatchObject({ data: ['a', 'end'], error: undefined, hasMore: false });

  act(() => result.current.write(['shifted', 'end']));
  // Keeps 'shifted' and asks for index 1 alone.
  act(() => void result.current.reloadLastPage());
  await answer(3, 'b');
  expect(result.current.data).toEqual(['shifted', 'b']);
  // Starts over from page 0 and would load two pages, but the first answer is already the last
  // page.
  act(() => void result.current.reload());
  await answer(4, 'end');
  expect(result.current.data).toEqual(['end']);
  expect(asked.map(({ question }) => question)).toEqual([0, 1, 1, 1, 0]);
});
