/*
 * Runs the tile loaders against a simulated host whose routes play the product service. Small
 * components read the hooks inside Suspense and error boundaries, and the tests compare the drawn
 * texts with the requests that the host has recorded. The core is started once and loaded answers
 * outlive a test, so each test takes article numbers that nobody has used before. Moving the
 * clock, the country or the connection shows when an answer is kept and when it is asked for
 * again.
 */
import { ErrorBoundary, registerComponent, startCore, unlistedScreen } from '@qv/core';
import {
  complete,
  expectConsoleError,
  passTime,
  refuse,
  type SimulatedHost,
  startHost,
} from '@qv/host-simulator/testing';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { memo, type ReactNode, Suspense } from 'react';
import { Text, View } from 'react-native';
import { initCategoryList } from '../start';
import { forgetFailedLoad } from './shared-answers';
import { preloadTilesByWobs, usePurchaseHistoryProduct, useTileByWob, useTilesByWobs } from './tile-loaders';

// Stands outside the tests, so that real timers come back even after a test that failed halfway.
afterEach(() => jest.useRealTimers());

const tiles = 'GET /products/product/:country/products/tiles/wobs/:wobs';
const purchases = 'GET /products/product/:country/products/purchasehistory/wobs/:wobs';

/**
 * The localized price carries the country, or another mark such as "neu", so a drawn text tells
 * which answer it came from.
 */
const product = (wob: number, country = 'DE') => ({
  wob,
  gtin: wob,
  title: { tileHeadline: `Artikel ${wob}` },
  price: { price: '1', priceLocalized: `1 ${country}` },
});
/**
 * Answers exactly what was asked: "7,8" for DE gives the products 7 and 8, both at "1 DE".
 */
const answer = ({ params }: { params: Record<string, string> }) => ({
  products: Object.fromEntries((params.wobs ?? '').split(',').map(wob => [wob, product(Number(wob), params.country)])),
});

/** The articles of every request for tiles. */
const getRequests = (host: SimulatedHost) =>
  host.calls('Network', 'GET').flatMap(
    ([url]) =>
      /tiles\/wobs\/(.*)/
        .exec(decodeURIComponent(String(url)))?.[1]
        ?.split(',')
        .map(Number).length ?? [],
  );

let nextWob = 1;
/** Articles that no test has asked for: answers are kept for the life of the app. */
const newWobs = (count: number) =>
  Array.from({ length: count }, () => {
    // Raised before it is handed out, so the first article is 2. Zero never comes up, which
    // useTileByWob would take for no article.
    nextWob += 1;
    return nextWob;
  });

/**
 * Memoised, so a parent that is drawn again with the same article doesn't redraw it. A new price
 * can get here only through the hook.
 */
const Tile = memo(function Tile({ wob }: { wob: number }) {
  const { tile } = useTileByWob(wob);
  return <Text>{tile ? `${tile.product.wob} zu ${tile.price.price.current}` : `${wob} unbekannt`}</Text>;
});
/**
 * Each tile has a boundary and a waiting text of its own, so one that loads or fails leaves its
 * neighbours standing. The boundary must be the outer one to catch what the hook throws.
 */
const Place = ({ wob }: { wob: number }) => (
  <ErrorBoundary fallback={<Text>{`${wob} gestört`}</Text>} onError={forgetFailedLoad}>
    <Suspense fallback={<Text>{`${wob} lädt`}</Text>}>
      <Tile wob={wob} />
    </Suspense>
  </ErrorBoundary>
);
/**
 * The index is part of the key because the same article may stand in a list twice.
 */
const Tiles = ({ wobs }: { wobs: number[] }) =>
  wobs.map((wob, index) => <Place key={`${wob}-${index.toString()}`} wob={wob} />);
/**
 * The list is looked up as a whole, then every tile asks for its article again by itself. That
 * second step would show up as further requests if the list didn't share its tiles.
 */
const List = ({ wobs }: { wobs: number[] }) => (
  <Tiles wobs={useTilesByWobs(wobs).tiles.map(tile => tile.product.wob)} />
);
/**
 * The hook's result is an object and so never falsy: what holds the other tiles back is that it
 * suspends until the first article is there.
 */
const After = ({ first, wobs }: { first: number; wobs: number[] }) =>
  useTileByWob(first) ? <Tiles wobs={wobs} /> : null;
/**
 * Missing parts are drawn as the word "undefined", which lets a test tell them apart in the text.
 */
function Purchase({ wob }: { wob: number }) {
  const { tile } = usePurchaseHistoryProduct(wob);
  return <Text>{`${wob}: ${tile?.price?.price.current}, ${tile?.partialProduct?.title.tileHeadline}`}</Text>;
}
/**
 * One waiting text for the whole view: its content appears only when nothing in it suspends any
 * more.
 */
const renderWaiting = (view: ReactNode) =>
  render(
    <View>
      <Suspense fallback={<Text>lädt</Text>}>{view}</Suspense>
    </View>,
  );
const texts = () => screen.getAllByText(/./).map(({ props }) => props.children);

beforeAll(() => {
  startCore();
  initCategoryList();
});

test('51 articles need two requests, also when their screen had to wait, and one that is shown twice is asked for once', async () => {
  const host = startHost({ routes: { [tiles]: answer } });
  const wobs = newWobs(51);
  render(<Tiles wobs={wobs} />);
  await screen.findByText(`${wobs.at(-1)} zu 1 DE`);
  // A request takes at most 50 articles, so the 51st travels alone.
  expect(getRequests(host)).toEqual([50, 1]);
  expect(texts()).toEqual(wobs.map(wob => `${wob} zu 1 DE`));

  host.forget();
  // One article goes ahead and 20 follow, each drawn twice: 40 texts, but a second request for 20
  // only.
  const [first = 0, ...others] = newWobs(21);
  renderWaiting(<After first={first} wobs={[...others, ...others]} />);
  await screen.findAllByText(`${others.at(-1)} zu 1 DE`);
  expect(getRequests(host)).toEqual([1, 20]);
  expect(texts()).toHaveLength(40);
});

test('a new country means new prices, also on tiles that nobody else draws anew', async () => {
  const host = startHost({ routes: { [tiles]: answer } });
  const [wob = 0] = newWobs(1);
  render(<Tiles wobs={[wob]} />);
  await screen.findByText(`${wob} zu 1 DE`);
  // The test renders nothing itself here. The tile follows because its hook reads the country,
  // which is also part of the answer's key.
  host.setLocale('cs-CZ');
  expect(await screen.findByText(`${wob} zu 1 CZ`)).toBeOnTheScreen();
});

test("an answer that comes after a change of country doesn't leave the other country's words behind", async () => {
  // Replaced at once, since a promise runs its executor while it is being created.
  let letAnswer = () => {};
  const late = new Promise<void>(resolve => {
    letAnswer = resolve;
  });
  const host = startHost({
    routes: { [tiles]: (request: Parameters<typeof answer>[0]) => late.then(() => answer(request)) },
  });
  const wobs = newWobs(1);
  // Asked for in Germany, but the route holds the answer back until the country has changed.
  const overtaken = preloadTilesByWobs(wobs);
  await act(async () => host.setLocale('cs-CZ'));
  letAnswer();
  await overtaken;
  await act(async () => host.setLocale('de-DE'));
  // The overtaken answer belongs to the German key, though its notes were written under the Czech
  // locale. Had it been kept, this look-up would return those notes instead of the German word.
  expect((await preloadTilesByWobs(wobs))[0]?.price.prefix).toBe('Einzelpreis');
});

test.each([
  ['tile', Place],
  ['list', ({ wob }: { wob: number }) => <List wobs={[wob]} />],
])('a %s that stayed open for over an hour asks for its price again, and keeps it if that fails', async (_, View) => {
  const host = startHost({ routes: { [tiles]: answer } });
  const [wob = 0] = newWobs(1);
  registerComponent(unlistedScreen('Tile'), () => (
    <Suspense>
      <View wob={wob} />
    </Suspense>
  ));
  host.show('Tile');
  await screen.findByText(`${wob} zu 1 DE`);
  const now = jest.spyOn(Date, 'now');
  // The first round fails and the second brings a new price. The check at the start of round two
  // therefore proves that the old price outlived the failure.
  for (const reply of [refuse(500), { products: { [wob]: product(wob, 'neu') } }]) {
    expect(screen.getByText(`${wob} zu 1 DE`)).toBeOnTheScreen();
    host.answer({ [tiles]: reply });
    host.open('Other');
    // From the second round on, Date.now() already gives the moved time, so the hours add up: one
    // after the first round, two after the second.
    now.mockReturnValue(Date.now() + 3_600_000);
    host.close();
    await waitFor(() => expect(getRequests(host).length).toBeGreaterThan(1));
    // Lets the reply be handled and drawn before the next round looks at the screen.
    await act(async () => {});
  }
  expect(await screen.findByText(`${wob} zu 1 neu`)).toBeOnTheScreen();
  now.mockRestore();
});

test.each([
  ['a refused call', refuse(500), 'gestört'],
  ['an answer with an error status', complete(500, { products: {} }), 'gestört'],
  ['a refused "not found"', refuse(404), 'unbekannt'],
  ['an answer that says "not found"', complete(404), 'unbekannt'],
  [
    'a product without a price',
    ({ params }: { params: { wobs: string } }) => ({ products: { [params.wobs]: { ...product(1), price: {} } } }),
    'unbekannt',
  ],
])('%s costs a tile its own place, and only a failure is tried again', async (_, reply, text) => {
  if (text === 'gestört') expectConsoleError(/LoadError.* 500/);
  const host = startHost({ routes: { [tiles]: answer } });
  const [fine = 0, wob = 0] = newWobs(2);
  // Loaded ahead, so this article isn't in the request that gets the bad reply.
  await preloadTilesByWobs([fine]);
  host.answer({ [tiles]: reply });
  const { unmount } = render(<Tiles wobs={[fine, wob]} />);
  expect(await screen.findByText(`${wob} ${text}`)).toBeOnTheScreen();
  expect(screen.getByText(`${fine} zu 1 DE`)).toBeOnTheScreen();
  unmount();
  host.answer({ [tiles]: answer });
  render(<Tiles wobs={[wob]} />);
  // A failure isn't kept, so the new view asks again and gets a price. "Unknown" is an answer and
  // is kept, though the service would know the article by now.
  expect(await screen.findByText(text === 'gestört' ? `${wob} zu 1 DE` : `${wob} unbekannt`)).toBeOnTheScreen();
});

test('a failure that comes when its view is gone reaches no later one', async () => {
  jest.useFakeTimers();
  const host = startHost({ routes: { [tiles]: refuse(500) } });
  const [wob = 0] = newWobs(1);
  render(<Tiles wobs={[wob]} />).unmount();
  // A request leaves 10 ms after the last look-up and one more turn, so 50 ms are enough to send
  // it with no view left.
  await passTime(50);
  host.answer({ [tiles]: answer });
  await passTime(3000);
  render(<Tiles wobs={[wob]} />);
  expect(await screen.findByText(`${wob} zu 1 DE`)).toBeOnTheScreen();
});

test('a list keeps its order, leaves out what is missing, and spares its tiles another request', async () => {
  // Falling numbers, because an object lists such keys in rising order: tiles taken in the
  // answer's order would come out the wrong way round.
  const wobs = newWobs(3).reverse();
  const host = startHost({
    routes: { [tiles]: { products: { [wobs[2] ?? 0]: product(wobs[2] ?? 0), [wobs[0] ?? 0]: product(wobs[0] ?? 0) } } },
  });
  renderWaiting(<List wobs={wobs} />);
  await screen.findByText(`${wobs[0]} zu 1 DE`);
  expect(texts()).toEqual([`${wobs[0]} zu 1 DE`, `${wobs[2]} zu 1 DE`]);
  expect(getRequests(host)).toEqual([3]);
});

test('a list shows what came, and the rest in its place once that can be looked up', async () => {
  const host = startHost({ routes: { [tiles]: answer } });
  const wobs = newWobs(3);
  // The last two are known before the service starts to refuse, so the list's own look-up fails
  // for the first article only.
  await preloadTilesByWobs(wobs.slice(1));
  host.answer({ [tiles]: refuse(500) });
  renderWaiting(<List wobs={wobs} />);
  await screen.findByText(`${wobs[2]} zu 1 DE`);
  expect(texts()).toHaveLength(2);
  host.answer({ [tiles]: answer });
  // Coming online sets off the new attempt. The first article then takes its place in front, as
  // tiles follow the order asked for.
  host.setOnline(true);
  await waitFor(() => expect(texts()).toEqual(wobs.map(wob => `${wob} zu 1 DE`)));
});

test('callers share a list while it loads and for a minute after it came whole; a failure is forgotten', async () => {
  const host = startHost({ routes: { [tiles]: refuse(904) } });
  const now = jest.spyOn(Date, 'now');
  const wobs = newWobs(51);
  // Passes a new array each time, so calls can share an answer only by the articles in it, not by
  // the array.
  const ask = () =>
    preloadTilesByWobs([...wobs]).then(
      ({ length }) => length,
      () => 'failed',
    );
  const countRequests = async (...calls: (() => unknown)[]) => {
    host.forget();
    for (const call of calls) await call();
    return getRequests(host);
  };

  expect(await ask()).toBe('failed');
  // Only a request for several articles has a comma: the 50 succeed and the single 51st fails,
  // which leaves the list incomplete.
  host.answer({
    [tiles]: (request: { params: Record<string, string> }) =>
      request.params.wobs?.includes(',') ? answer(request) : refuse(500),
  });
  expect(await Promise.all([ask(), ask()])).toEqual(['failed', 'failed']);
  // The first pair belongs to the failed call before. The second serves both callers, who asked at
  // the same time.
  expect(getRequests(host)).toEqual([50, 1, 50, 1]);
  host.answer({ [tiles]: answer });
  // The 50 tiles that came are still kept, so only the 51st is asked for; the second call finds
  // the whole list.
  expect(await countRequests(ask, ask)).toEqual([1]);
  // Just over the minute for which a complete list is shared.
  now.mockReturnValue(Date.now() + 61_000);
  expect(await countRequests(ask, ask)).toEqual([50, 1]);
  host.setLocale('de-AT');
  expect(await countRequests(ask)).toEqual([50, 1]);
  now.mockRestore();
});

// Such a failure doesn't count as one that may heal, so preloadTilesByWobs returns what it has
// instead of throwing.
test('articles that the service refuses for good are missing from a look-up, which succeeds', async () => {
  startHost({ routes: { [tiles]: refuse(403) } });
  expect(await preloadTilesByWobs(newWobs(2))).toEqual([]);
});

test('a bought article is known in full, by its title or not at all', async () => {
  const [full = 0, partial = 0, unknown = 0] = newWobs(3);
  startHost({
    routes: {
      [purchases]: {
        products: { [full]: product(full) },
        partialProducts: { [partial]: { title: { tileHeadline: 'Badeöl' } } },
      },
    },
  });
  // The answer holds the first article in full, the second by title and the third not at all; even
  // that one gets a record, with nothing in it.
  renderWaiting([full, partial, unknown].map(wob => <Purchase key={wob} wob={wob} />));
  await screen.findByText(/Badeöl/);
  expect(texts()).toEqual([
    `${full}: 1 DE, undefined`,
    `${partial}: undefined, Badeöl`,
    `${unknown}: undefined, undefined`,
  ]);
});
