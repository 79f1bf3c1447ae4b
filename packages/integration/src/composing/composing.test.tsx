/*
 * Drives the loading of composed pages with modules whose fetchers the tests answer, hold back or
 * let fail: first a single load without a view, then the fetcher that shares requests, then the
 * hook. The tests of the page share the registered modules and the kept resolvers, and register an
 * id again to replace its fetcher. Those that fake the time turn the real timers back on at their
 * end.
 */
import { HttpError, startCore } from '@qv/core';
import { expectConsoleError, passTime, startHost } from '@qv/host-simulator/testing';
import { act, render, renderHook, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { createCachingFetcher } from './caching-fetcher';
import { loadRenderConfigAndFetchData } from './load-modules';
import { type CustomerContext, registerComposingModule, reloadComposingModule } from './modules';
import { useRenderConfigWithFetchedData } from './use-render-config';

startCore();

test('a fetcher that fails costs its own entry only', async () => {
  expectConsoleError('Error: down');
  registerComposingModule({ id: 'Teaser', renderComponent: () => null, fetcher: async () => ({ title: 'fetched' }) });
  registerComposingModule({
    id: 'Broken',
    renderComponent: () => null,
    fetcher: () => {
      // Thrown before any promise exists; the async function around the call turns it into a
      // rejection, so it ends in this module's place alone.
      throw new Error('down');
    },
  });
  const data = { title: 'static', picture: 'a.png' };
  const loaded = await loadRenderConfigAndFetchData(
    [
      { type: 'Broken', data },
      { type: 'Unknown', data },
      { type: 'Teaser', data },
    ],
    {},
  );
  // Broken keeps its static data, Unknown is left out for want of a module, and Teaser's fetched
  // title overrides the static one while the picture stays.
  expect(loaded.map(({ config }) => config)).toEqual([
    { type: 'Broken', data },
    { type: 'Teaser', data: { title: 'fetched', picture: 'a.png' } },
  ]);
});

test('calls with the same key share one request, also its failure, and the next one asks anew', async () => {
  jest.useFakeTimers();
  const fetcher = jest.fn(async () => {
    throw new Error('down');
  });
  const fetchOnce = createCachingFetcher(fetcher);
  const ask = (customerId: string) => fetchOnce({ id: 1 }, { customerId }).catch(error => error.message);
  // Customer A's two calls get one promise and B's key differs, which makes two requests. The
  // failures stay shared until a timer of 0 ms removes them, and under fake timers that waits for
  // runAllTimers.
  expect(await Promise.all([ask('A'), ask('A'), ask('B')])).toEqual(['down', 'down', 'down']);
  expect(fetcher).toHaveBeenCalledTimes(2);
  jest.runAllTimers();
  await ask('A');
  expect(fetcher).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});

test('nobody waits for ever for a request that the service has forgotten', () => {
  jest.useFakeTimers();
  // Since this promise never settles, only the limit of 60,000 ms can remove the entry: the second
  // call of each pass joins the first, and the next pass asks anew.
  const fetcher = jest.fn(() => new Promise<object>(() => {}));
  const fetchOnce = createCachingFetcher(fetcher);
  for (const times of [1, 2]) {
    void fetchOnce({}, {});
    void fetchOnce({}, {});
    expect(fetcher).toHaveBeenCalledTimes(times);
    jest.advanceTimersByTime(60_000);
  }
  jest.useRealTimers();
});

test('nobody joins a request of the former customer or country', async () => {
  const host = startHost();
  const fetcher = jest.fn(async () => ({}));
  const fetchOnce = createCachingFetcher(fetcher, 60_000);
  for (const change of [
    () => {},
    () => host.logIn({ id: 'B', name: 'Béla', hasLumeno: false }),
    () => host.setLocale('cs-CZ'),
  ]) {
    change();
    // The context is the same in each pass and results are kept for 60,000 ms, so only the session
    // key can tell the requests apart. The first pass changes nothing and fills the cache.
    await fetchOnce({}, { isLoggedIn: true });
  }
  expect(fetcher).toHaveBeenCalledTimes(3);
});

/**
 * The resolver of the newest request by customer, or by 'nobody' when the context has no id. A
 * further request of the same customer overwrites it, so a test that needs the older one keeps it
 * beforehand.
 */
const answers: Record<string, (orders: string) => void> = {};
const config = [{ type: 'Orders' }];
const both = [...config, { type: 'Cancelled' }];

function Page({ loginState }: { loginState: CustomerContext }) {
  const [entries, isLoading] = useRenderConfigWithFetchedData<{ type: string; data?: { orders?: string } }>({
    config,
    loginState,
  });
  return (
    <Text>
      {entries.map(entry => entry.config.data?.orders).join() || 'empty'}
      {isLoading && ' …'}
    </Text>
  );
}

describe('a composed page', () => {
  beforeAll(() =>
    registerComposingModule({
      id: 'Orders',
      renderComponent: () => null,
      fetcher: (_, { customerId = 'nobody' }) =>
        new Promise(resolve => {
          answers[customerId] = orders => resolve({ orders });
        }),
    }),
  );

  const answer = (customerId: string, orders: string) => act(async () => answers[customerId]?.(orders));
  const shown = () => screen.getByText(/./).props.children.filter(Boolean).join('');
  const a = { isLoggedIn: true, customerId: 'A' };
  const b = { isLoggedIn: true, customerId: 'B' };

  test("shows the next customer neither the former one's page nor their late answer", async () => {
    render(<Page loginState={a} />);
    await answer('A', 'orders of A');
    expect(shown()).toBe('orders of A');
    // The same customer with another detail: the page loads again but keeps what it shows, unlike
    // the change to B below.
    screen.rerender(<Page loginState={{ ...a, hasLumeno: true }} />);
    expect(shown()).toBe('orders of A …');
    const lateAnswerForA = answers.A;
    screen.rerender(<Page loginState={b} />);
    expect(shown()).toBe('empty …');
    await answer('B', 'orders of B');
    await act(async () => lateAnswerForA?.('late orders of A'));
    expect(shown()).toBe('orders of B');
  });

  test('asks for one module alone when there is news of it, and keeps what it shows if that fails', async () => {
    let news: () => Promise<object> = async () => ({ orders: 'on its way' });
    registerComposingModule({ id: 'Cancelled', renderComponent: () => null, fetcher: () => news() });
    const { result } = renderHook(() =>
      useRenderConfigWithFetchedData<{ type: string; data?: { orders?: string } }>({ config: both, loginState: a }),
    );
    const orders = () => result.current[0].map(entry => entry.config.data?.orders);
    await answer('A', 'orders of A');
    expect(orders()).toEqual(['orders of A', 'on its way']);
    expectConsoleError('Error: down');
    for (const answerNext of [async () => ({ orders: 'cancelled' }), () => Promise.reject(new Error('down'))]) {
      news = answerNext;
      await act(async () => reloadComposingModule('Cancelled'));
      // Both passes expect the same: the failed question leaves the 'cancelled' of the pass before
      // in its place, and a reload doesn't count as loading.
      expect([orders(), result.current[1]]).toEqual([['orders of A', 'cancelled'], false]);
    }
  });

  test('asks again for what failed alone, and says and shows nothing of it until the answer is there', async () => {
    jest.useFakeTimers();
    const services: Record<string, () => object> = {
      Healthy: () => ({ orders: 'healthy' }),
      Down: () => {
        throw new HttpError(500);
      },
      Refused: () => {
        throw new HttpError(403);
      },
    };
    const asked: string[] = [];
    const list = Object.keys(services).map(id => {
      const fetcher = async () => {
        asked.push(id);
        return services[id]?.() ?? null;
      };
      registerComposingModule({ id, renderComponent: () => null, fetcher });
      return { type: id, data: {} as { orders?: string } };
    });
    // Collects the distinct looks of the page, so a repeated question that showed a loading state
    // would add one to the three expected.
    const looks = new Set<string>();
    const log = jest.spyOn(console, 'error').mockImplementation(() => {});
    startHost();
    renderHook(() => {
      const [entries, isLoading] = useRenderConfigWithFetchedData({ config: list });
      looks.add(`${entries.map(({ config }) => config.data.orders)} ${isLoading}`);
    });
    await passTime(0);
    await passTime(20_000);
    // A 500 is asked for again and a 403 isn't; Healthy has its answer already.
    expect(asked).toEqual(['Healthy', 'Down', 'Refused', 'Down', 'Down']);
    services.Down = () => ({ orders: 'mended' });
    await passTime(60_000);
    // The sixth question brings the mended answer; after it nothing is left that may heal, so the
    // rest of the minute stays quiet.
    expect(asked).toHaveLength(6);
    expect([...looks]).toEqual([' true', 'healthy,, false', 'healthy,mended, false']);
    // One line each for Down and Refused from the first load; the repeated questions log nothing.
    expect(log).toHaveBeenCalledTimes(2);
    jest.useRealTimers();
  });

  test("keeps a module's news when the answer of a slower one comes", async () => {
    jest.useFakeTimers();
    let news = 'on its way';
    registerComposingModule({ id: 'Cancelled', renderComponent: () => null, fetcher: async () => ({ orders: news }) });
    const { result } = renderHook(() =>
      useRenderConfigWithFetchedData<{ type: string; data?: { orders?: string } }>({
        config: both,
        loginState: a,
        patience: 5000,
      }),
    );
    const orders = () => result.current[0].map(entry => entry.config.data?.orders);
    await act(() => jest.advanceTimersByTimeAsync(5000));
    expect(orders()).toEqual([undefined, 'on its way']);
    news = 'cancelled';
    await act(async () => reloadComposingModule('Cancelled'));
    // The late answer replaces its own place in the newest list, not in the list as it was when
    // the load ended, so 'cancelled' survives.
    await answer('A', 'orders of A');
    expect(orders()).toEqual(['orders of A', 'cancelled']);
    jest.useRealTimers();
  });

  test('stays while somebody logs in', async () => {
    render(<Page loginState={{ isLoggedIn: false }} />);
    await answer('nobody', 'offers');
    // The page so far belonged to nobody, so it isn't taken away as customer A's is when B comes.
    screen.rerender(<Page loginState={a} />);
    expect(shown()).toBe('offers …');
  });

  test('that only knows that somebody is logged in loads again for the next customer', async () => {
    const host = startHost();
    // Without an id the properties are equal for A and B, so the change of session has to start
    // the new load.
    render(<Page loginState={{ isLoggedIn: true }} />);
    await answer('nobody', 'orders of A');
    host.logOut();
    host.logIn({ id: 'B', name: 'Béla', hasLumeno: false });
    expect(shown()).toBe('empty …');
    await answer('nobody', 'orders of B');
    expect(shown()).toBe('orders of B');
  });

  test('ends its loading when a login comes after the properties that tell of it', async () => {
    const host = startHost();
    render(<Page loginState={a} />);
    // The login makes the page ask again, which overwrites this resolver; answering the old one
    // must not end the loading.
    const outdated = answers.A;
    host.logIn({ id: 'A', name: 'Anna', hasLumeno: false });
    await act(async () => outdated?.('early'));
    expect(shown()).toBe('empty …');
    await answer('A', 'orders of A');
    expect(shown()).toBe('orders of A');
  });
});
