/*
 * Opens the product page in a simulated host and checks how it holds together: failing pieces,
 * scrolling, the sticky bar, the order of the sections and the A/B tests. Tests lend their pieces
 * first and then call `open`, which waits for the buy box. There is no real layout here, so
 * `placeViews` supplies positions and `scrollTo` plays the scroll events. Lent pieces and the
 * cache would outlive a test, which is why both are reset before each one.
 */
import { clearSharedCache, ScrollListenerRegistryContext, startCore } from '@qv/core';
import { expectConsoleError, type SimulatedHost, startHost } from '@qv/host-simulator/testing';
import {
  type DetailEmbedding,
  registerComposingModule,
  registerDetailEmbedding,
  registerNavigateToBrandSearch,
  registerScrollableDetailEmbedding,
  resetDetailEmbeddings,
} from '@qv/integration';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { use, useEffect } from 'react';
import { Dimensions, ScrollView, Text, View } from 'react-native';
import { initCategoryList } from '../../start';
import { startProductPage } from '../start';

// A house brand, which has the price promise.
const lamp = 1545732;

/**
 * Never settles, so a component that reads it stays suspended.
 */
const never = new Promise<null>(() => {});
const Slow = () => use(never);
/**
 * Passed as `getEmbedding` it throws while the piece is built; as an element it throws while the
 * piece is drawn.
 */
function Broken(): never {
  throw new Error('broken');
}
function Listening({ onScroll }: { onScroll: () => void }) {
  const registry = use(ScrollListenerRegistryContext);
  // The effect returns what the registration returns, and React takes that as the effect's
  // cleanup.
  useEffect(() => registry?.registerScrollListener({ id: 'listening', onScroll }), [registry, onScroll]);
  return <Text>Kaufen</Text>;
}

const lend = (placement: DetailEmbedding['placement'], key: string, getEmbedding: DetailEmbedding['getEmbedding']) =>
  registerDetailEmbedding({ placement, key, getEmbedding });

async function open(host: SimulatedHost, product: object = { wob: lamp }) {
  host.show('ProductDetailLauncher', { product });
  await screen.findByTestId('buy-box');
  // Lets work that is still pending finish, so that later counts start from a settled page.
  await act(async () => {});
}

/** Where the views with these native identifiers stand in the window; each is 48 high. */
function placeViews(tops: Record<string, number>) {
  jest.spyOn(View.prototype as View, 'measureInWindow').mockImplementation(function (this: View, answer) {
    // A view whose identifier isn't listed is placed at 0.
    answer(0, tops[this.props.nativeID ?? ''] ?? 0, 100, 48);
  });
}
const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByTestId('product-page'), { nativeEvent: { contentOffset: { y } } });

beforeAll(() => {
  startCore();
  initCategoryList();
  registerComposingModule({
    id: 'ContentContainer',
    // Writes the identifier out as text, so that tests can find a content module by it.
    renderComponent: ({ moduleData }) => <Text>{moduleData.query.identifier}</Text>,
  });
});
beforeEach(() => {
  clearSharedCache();
  resetDetailEmbeddings();
});

test('a lent piece that fails, while it is built or drawn, or that is slow costs only its place', async () => {
  expectConsoleError('broken');
  lend('buyBoxInfo', 'unbuilt', Broken);
  lend('buyBoxInfo', 'undrawn', () => <Broken />);
  lend('buyBoxInfo', 'slow', () => <Slow />);
  lend('buyBoxInfo', 'sound', ({ wob, brandName }) => <Text>{`${wob} von ${brandName}`}</Text>);
  await open(startHost());
  expect(screen.getByText(`${lamp} von qv heim`)).toBeVisible();
  expect(screen.getByText('Infos zum Produkt')).toBeVisible();
  // Nobody has lent a link for the brand.
  expect(screen.getByText('qv heim')).toBeVisible();
});

test('a damaged feedback question costs only its place', async () => {
  expectConsoleError('map is not a function');
  // `emojis` is a string here, which has no `map`, so drawing the question throws.
  const question = { headline: 'Gefällt sie Dir?', showFeedbackBanner: true, emojis: 'alle' };
  await open(startHost({ routes: { 'GET /product/feedbackBox/prod/de.json': question } }));
  expect(screen.queryByText(question.headline)).toBeNull();
  expect(screen.getByText('Infos zum Produkt')).toBeVisible();
});

test('a page that is covered and uncovered builds nothing again', async () => {
  const built = jest.fn(() => null);
  lend('bottom', 'counted', built);
  const host = startHost();
  await open(host);
  // Forgets the calls made on opening, so that just covering and uncovering are counted.
  built.mockClear();
  await act(async () => host.open('Settings'));
  await act(async () => host.close());
  expect(built).not.toHaveBeenCalled();
});

test("the brand's name and logo lead to its products, the price promise to its page", async () => {
  startProductPage();
  const searchBrand = jest.fn();
  registerNavigateToBrandSearch(searchBrand);
  const host = startHost();
  await open(host);
  expect(screen.getAllByText('qv heim')).toHaveLength(1);

  for (const name of ['Marke: qv heim', 'Markenlogo: qv heim', 'qv-Fennlo'])
    await userEvent.press(screen.getByRole('button', { name }));
  // Name and logo bring one search each; the third press shows up in the navigation calls instead.
  expect(searchBrand.mock.calls).toEqual([['qv heim'], ['qv heim']]);
  expect(host.calls('Navigation', 'start')).toEqual([['ContentContainer', 'qv-Fennlo', '{"contentID":"fennlo"}']]);
});

test("the bar repeats the buy box's button while that is out of sight, and scrolling draws nothing again", async () => {
  const drawn = jest.fn(() => null);
  const heard = jest.fn();
  lend('buyBoxAction', 'buy', () => <Listening onScroll={heard} />);
  lend('buyBoxAction', 'counted', drawn);
  // The page builds this one at each of its drawings.
  registerScrollableDetailEmbedding({ placement: 'rating', key: 'counted', getEmbedding: drawn });
  await open(startHost());
  drawn.mockClear();

  scrollTo(100);
  // The action's lower edge lies at 100 scrolled + 500 in the window + 48 high = 648 on the page,
  // so the bar is still away at 648 and there at 649. The layout event below sets off the
  // measuring, so the offset and the positions have to be in place before it.
  placeViews({ buyBoxAction: 500 });
  fireEvent(screen.getByTestId('buy-box'), 'layout');
  const countButtonsAt = (y: number) => {
    scrollTo(y);
    // The lent action is drawn in the buy box and again in the bar, so two texts mean that the bar
    // is showing.
    return screen.getAllByText('Kaufen').length;
  };
  expect([648, 649, 900, 0].map(countButtonsAt)).toEqual([1, 2, 2, 1]);
  expect(drawn).not.toHaveBeenCalled();
  // Once in the buy box and once in the bar.
  expect(heard).toHaveBeenCalledTimes(2);
});

test('the launch and the stars scroll to their blocks; a block that is missing scrolls nothing', async () => {
  const scrolled = jest.mocked(ScrollView.prototype.scrollTo).mockClear();
  const top = Dimensions.get('window').height / 2;
  // Distances count from `top`: the reviews lie 2000 - 400 = 1600 below it and the coupons 900 -
  // 400 = 500. Half the window's height, which the gallery takes above the sections, is added to
  // both.
  placeViews({ top: 400, coupon: 900, review: 2000 });
  registerScrollableDetailEmbedding({
    placement: 'rating',
    key: 'stars',
    getEmbedding: (_, scrollToReviews) => <Text onPress={scrollToReviews}>Sterne</Text>,
  });
  await open(startHost(), { wob: lamp, scrollAnchor: 'coupon' });
  await userEvent.press(screen.getByText('Sterne'));
  // The one call comes from the stars: no coupon had been lent at launch, so the anchor found no
  // block.
  expect(scrolled.mock.calls).toEqual([[{ y: top + 1600, animated: true }]]);

  // This piece draws nothing, yet its block exists and can be scrolled to.
  lend('coupon', 'coupons', () => null);
  await open(startHost(), { wob: lamp, scrollAnchor: 'coupon' });
  await waitFor(() => expect(scrolled).toHaveBeenLastCalledWith({ y: top + 500, animated: true }));
});

test('the price promise follows the first section at the bottom, and a test moves the reviews before them all', async () => {
  for (const name of ['Erstens', 'Zweitens']) lend('bottom', name, () => <Text>{name}</Text>);
  lend('review', 'reviews', () => <Text>Bewertungen</Text>);
  const host = startHost();
  await open(host);
  // The banner's content may arrive after the rest, and the order can't be read without it.
  await screen.findByText('fennlobanner');
  const readOrder = () =>
    screen.getAllByText(/^(Erstens|Zweitens|Bewertungen|fennlobanner)$/).map(({ props }) => props.children);
  expect(readOrder()).toEqual(['Erstens', 'fennlobanner', 'Zweitens', 'Bewertungen']);
  // Changes the group while the page is open, so the reviews have to move on a page that is
  // already drawn.
  host.setAbTestGroups({ 'GRUM-17740': 'b' });
  expect(readOrder()).toEqual(['Bewertungen', 'Erstens', 'fennlobanner', 'Zweitens']);
});

test("the buy box's footer follows its test in Germany only, and each group is reported", async () => {
  const host = startHost({ abTestGroups: { 'TARVO-1521': 'C' } });
  await open(host);
  expect(await screen.findByText('confidenceBuildingMeasuresC')).toBeVisible();
  // Group b has no footer at all, unlike c and the default, which differ in the module they name.
  await act(async () => host.setAbTestGroups({ 'TARVO-1521': 'B' }));
  expect(screen.queryByText(/confidenceBuilding/)).toBeNull();
  await act(async () => host.setLocale('de-AT'));
  expect(await screen.findByText('confidenceBuildingMeasures')).toBeVisible();
  // Groups are reported in lower case. The list starts with `default`, ahead of the host's C, and
  // ends with it, because Austria gets the default whatever group the host has set.
  expect(host.calls('TrackingApi', 'trackAbTestParticipation')).toEqual(
    ['default', 'c', 'b', 'default'].map(group => ['TARVO-1521', group]),
  );
});
