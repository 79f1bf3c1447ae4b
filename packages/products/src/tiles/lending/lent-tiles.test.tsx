/*
 * Runs the tiles that other features borrow against a simulated host whose product services can
 * refuse. A test first lets loading fail, then lets the host answer as usual and checks how the
 * tile recovers: by a press, or by itself once the network is back. The last tests deal with an
 * article that is known just in part, and with a checklist press of the caller's own.
 */
import { registerComponent, unlistedScreen } from '@qv/core';
import { expectConsoleError, refuse, type SimulatedHost, startHost } from '@qv/host-simulator/testing';
import {
  getAlternativesTile,
  getCartTile,
  getImage,
  getOrderComplaintTile,
  getPurchaseHistoryTile,
  getShoppingListCheckableTile,
  getShoppingListTile,
} from '@qv/integration';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { Profiler } from 'react';
import { Image, Text } from 'react-native';
import { initCategoryList } from '../../start';

/**
 * The two routes that tiles load from. Tests that run through several kinds refuse both, so it
 * doesn't matter which of them a kind asks.
 */
const tiles = 'GET /products/product/:country/products/tiles/wobs/:wobs';
const purchases = 'GET /products/product/:country/products/purchasehistory/wobs/:wobs';

/**
 * Holds the getters and not the tiles: Page calls them while rendering, after initCategoryList has
 * run.
 */
const kinds = {
  alternatives: getAlternativesTile,
  cart: getCartTile,
  image: getImage,
  complaint: getOrderComplaintTile,
  purchase: getPurchaseHistoryTile,
  checklist: getShoppingListCheckableTile,
  shoppingList: getShoppingListTile,
};

/**
 * The text "Seite" stands beside the tile, to show that a failure leaves the rest of the page
 * alone. Every kind gets the same props, whether it uses them or not.
 */
function Page({ kind, wob }: { kind: keyof typeof kinds; wob: number }) {
  const Tile = kinds[kind]();
  return (
    <>
      <Text>Seite</Text>
      {Tile && <Tile wob={wob} notFoundBottom={<Text>Alternativen</Text>} center={<Text>Menge</Text>} />}
    </>
  );
}

const List = ({ wobs }: { wobs: number[] }) => wobs.map(wob => <Page key={wob} kind="shoppingList" wob={wob} />);

beforeAll(() => {
  initCategoryList();
  registerComponent(unlistedScreen('List'), List);
  registerComponent(unlistedScreen('Page'), Page);
});

// Each test needs articles of its own: answers are kept for the life of the app.

test.each([
  ['cart', 649007],
  ['checklist', 545002],
  ['shoppingList', 1311682],
  ['purchase', 544481],
  ['complaint', 1218164],
] as const)("a %s tile that can't be loaded offers to try again", async (kind, wob) => {
  expectConsoleError(/LoadError.* 500/);
  const host = startHost({ routes: { [tiles]: refuse(500), [purchases]: refuse(500) } });
  host.show('Page', { kind, wob });
  await userEvent.press(await screen.findByRole('button', { name: 'Erneut versuchen' }));
  // The host still refuses at the first press, so that try fails as well and the button has to
  // come back for another.
  const retry = await screen.findByRole('button', { name: 'Erneut versuchen' });
  expect(screen.getByText('Seite')).toBeVisible();
  host.answerAsUsual();
  await userEvent.press(retry);
  // Looks for an amount, such as "250 ml", as a sign that the product has arrived.
  await waitFor(() => expect(screen.queryAllByText(/\d\s(ml|g|Stück)/)).not.toHaveLength(0));
});

// Each case brings its own trigger: a press on the first row's button, or the host going online
// without any press.
test.each<[string, number[], (host: SimulatedHost, firstRetry: typeof screen.root) => unknown]>([
  ['one press', [896992, 1251991], (_, firstRetry) => userEvent.press(firstRetry)],
  ['the return of the network', [1102320, 969327], host => host.setOnline(true)],
])('%s tries all failed rows of a list again, in one request', async (_, wobs, happen) => {
  expectConsoleError(/LoadError.* 500/);
  const host = startHost({ routes: { [purchases]: refuse(500) } });
  host.show('List', { wobs });
  const retries = () => screen.queryAllByRole('button', { name: 'Erneut versuchen' });
  await waitFor(() => expect(retries()).toHaveLength(2));
  host.answerAsUsual();
  // Clears the recorded calls, so that the count at the end leaves out the requests that failed
  // before.
  host.forget();
  // One button at most is used, yet both rows have to recover.
  for (const first of retries().slice(0, 1)) await happen(host, first);
  await waitFor(() => expect(screen.getAllByRole('button', { name: /€/ })).toHaveLength(2));
  // Both wobs have to share a request; one for each row would make two.
  expect(host.calls('Network', 'GET').filter(([url]) => String(url).includes('purchasehistory'))).toHaveLength(1);
});

test.each([
  ['alternatives', 1545732, () => screen.getByText(/LED-Lampe/)],
  ['image', 839357, () => screen.UNSAFE_getByType(Image)],
] as const)("a %s tile that can't be loaded says nothing, and comes once it can", async (kind, wob, getProduct) => {
  expectConsoleError(/LoadError.* 500/);
  const host = startHost({ routes: { [tiles]: refuse(500), [purchases]: refuse(500) } });
  host.show('Page', { kind, wob });
  // These kinds show no failure on the screen, so the logged error is the sign that loading is
  // over.
  await waitFor(() => expect(host.calls('Logger', 'error')).toHaveLength(1));
  expect(screen.root).toHaveTextContent('Seite');
  host.answerAsUsual();
  host.setOnline(true);
  await waitFor(getProduct);
});

// The length of the rendered tree stands for the tile's size. A placeholder that vanished before
// the product came would make it shorter for a moment: lengths of 900, 900, 2400 would pass, 900,
// 200, 2400 would not.
test('a tile that comes late keeps its place until it is there', async () => {
  expectConsoleError(/LoadError.* 500/);
  const host = startHost({ routes: { [tiles]: refuse(500) } });
  const onRender = jest.fn();
  registerComponent(unlistedScreen('Watched'), () => (
    <Profiler id="tile" onRender={onRender}>
      <Page kind="alternatives" wob={479787} />
    </Profiler>
  ));
  host.show('Watched');
  await waitFor(() => expect(host.calls('Logger', 'error')).toHaveLength(1));
  const measure = () => JSON.stringify(screen.toJSON()).length;
  const sizes = [measure()];
  // Measuring starts after the failure, so the first entry is the placeholder's length and later
  // ones follow each commit.
  onRender.mockImplementation(() => sizes.push(measure()));
  host.answerAsUsual();
  host.setOnline(true);
  await screen.findAllByText(/€/);
  expect(Math.min(...sizes)).toBe(sizes[0]);
});

test('of an article that the shop no longer has, a list shows the name and what could take its place', async () => {
  const host = startHost();
  host.show('Page', { kind: 'purchase', wob: 1000000 });
  expect(await screen.findByText('Badeöl Hafermilch, 200 ml')).toBeVisible();
  expect(screen.getByText('Alternativen')).toBeVisible();
  // Without a button there is neither a way to the product nor a useless offer to try again.
  expect(screen.queryByRole('button')).toBeNull();
  host.show('Page', { kind: 'complaint', wob: 1000000 });
  expect(await screen.findByText('Menge')).toBeVisible();
});

test('a checklist tile with a press of its own neither opens the product nor promises to', async () => {
  const onPress = jest.fn();
  const host = startHost();
  host.show('Page', { kind: 'checklist', wob: 984906 });
  // First the tile without a press of its own, to prove that there is a hint which the second part
  // can take away.
  expect((await screen.findByRole('button')).props.accessibilityHint).toBeTruthy();
  const Tile = getShoppingListCheckableTile();
  registerComponent(unlistedScreen('Checklist'), () => Tile && <Tile wob={984906} onPress={onPress} />);
  host.show('Checklist');
  const product = await screen.findByRole('button');
  await userEvent.press(product);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(product.props.accessibilityHint).toBeUndefined();
  // The screen in front is still the checklist, so the press didn't navigate as well.
  expect(host.front?.key).toBe('Checklist');
});
