/*
 * Tests how coupons get into a grid and how their tile behaves, through the provider that a grid
 * would use. A test first lets answer() name coupon codes page by page, then mix() asks the mixin
 * for the slots, and place() reduces them to positions and codes. The codes and the offers live in
 * module state under the query key, so they outlast a single call, and a test's order of answers
 * matters.
 */
import { customers, passTime, slowly } from '@qv/host-simulator/testing';
import { GridType, getTileViewByType } from '@qv/integration';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Profiler } from 'react';
import { useProductStore } from '../article-codes/product-store';
import { press, settle, showPage } from '../lent.test.setup';
import { useCouponStore } from '../store/coupon-store';
import { ACTIVATION, getUserActions, startCouponTests, startSettledHost } from '../store/coupons.test.setup';
import { CouponTileView } from './coupon-tile-view';
import { couponTilesMixin } from './mixin';
import { couponTileProvider as provider } from './provider';
import type { CouponTileData } from './tile-data';

jest.useFakeTimers();
beforeAll(startCouponTests);
// Drops the codes and offers of this grid, or the next test would start with them. The key is
// declared further down, which works because the arrow reads it only after a test.
afterEach(() => provider.onUnmountProductSearchGrid?.(queryKey));

const queryKey = 'grid-1';
const [HAIR, NAPPIES, TEA, FACE, ACTIVATED, PAYBACK] = ['48213', '51877', '42', '49055', '47166', '90311'];

/**
 * Without couponCodes the answer counts as one with an empty list. On page 0 that clears the
 * grid's codes, on a later page it changes nothing.
 */
function answer(currentPage: number, couponCodes?: string[], key = queryKey) {
  const searchResult = { additionalData: { couponCodes }, pagination: { currentPage } };
  provider.onSearchResultChanged?.({ queryKey: key, searchResult });
}

/**
 * The slots start out undefined, so whatever is filled afterwards was put there by the mixin. The
 * default page 2 reads the codes of pages 0 to 2.
 */
const mix = ({ slots = 24, currentPage = 2, gridType = GridType.SEARCH as GridType, key = queryKey } = {}) =>
  couponTilesMixin({ queryKey: key, tilesData: Array.from({ length: slots }), currentPage, gridType });

/** The codes by their positions. */
const place = (grid?: Parameters<typeof mix>[0]) =>
  Object.fromEntries(mix(grid).flatMap((tile, index) => (tile ? [[index + 1, tile.metadata.id]] : [])));

// In the first case FACE is left over, as there are only three positions. In the second, '0042'
// finds the coupon 42, whose own code then serves as the tile's id. In the last, position 12 of 12
// slots is skipped, since a position must be smaller than the number of slots.
test.each([
  ['at most three', [[HAIR, NAPPIES, TEA, FACE]], {}, { 5: HAIR, 12: NAPPIES, 17: TEA }],
  ['only own ones that are not activated', [[ACTIVATED, PAYBACK, 'abc', '1', '0042']], {}, { 5: TEA }],
  ['each once, page by page', [[NAPPIES], [], [HAIR, NAPPIES]], {}, { 5: NAPPIES, 12: HAIR }],
  ['none of a page that has not come yet', [[HAIR], [TEA]], { currentPage: 0 }, { 5: HAIR }],
  ['none in the last slot', [[HAIR, TEA]], { slots: 12 }, { 5: HAIR }],
])('coupons stand between the products: %s', async (_, pages, grid, expected) => {
  await startSettledHost({ customer: customers.anna });
  for (const [page, codes] of pages.entries()) answer(page, codes);
  expect(place(grid)).toEqual(expected);
});

test('categories and brands show coupons to group B alone; whoever could have seen one takes part', async () => {
  const host = await startSettledHost({ customer: customers.anna });
  const getParticipations = () => host.calls('TrackingApi', 'trackAbTestParticipation');
  host.setAbTestGroups({ 'VELM-7652': 'a' });
  // No codes have come yet, so no coupon is open and nobody takes part.
  mix({ gridType: GridType.CATEGORY });
  expect(getParticipations()).toEqual([]);

  answer(0, [HAIR]);
  // Group A gets its slots back untouched, yet takes part, because the mixin reports that before
  // it looks at the group. Two grids ask, but one participation is sent.
  expect([place({ gridType: GridType.CATEGORY }), place({ gridType: GridType.BRAND })]).toEqual([{}, {}]);
  expect(getParticipations()).toEqual([['VELM-7652', 'A']]);
  host.setAbTestGroups({ 'VELM-7652': 'b' });
  expect(place({ gridType: GridType.BRAND })).toEqual({ 5: HAIR });
});

test('codes last until a first page comes without any, or their grid closes', async () => {
  await startSettledHost({ customer: customers.anna });
  answer(0, [HAIR]);
  answer(1, [TEA]);
  answer(0, [FACE]);
  // Neither an empty later page nor a missing result removes codes: TEA stays on page 1, while
  // FACE has replaced HAIR on page 0.
  answer(1);
  provider.onSearchResultChanged?.({ queryKey, searchResult: undefined });
  expect(place()).toEqual({ 5: FACE, 12: TEA });
  answer(0, []);
  expect(place()).toEqual({});

  answer(0, [HAIR]);
  answer(0, [FACE], 'grid-2');
  // Gives the article codes some content, so that the size of 0 below proves that closing a grid
  // clears them. Closing 'grid-2' leaves the codes of the first grid alone.
  useProductStore.getState().setCouponCodesForArticles(new Map([[1, [HAIR]]]));
  provider.onUnmountProductSearchGrid?.('grid-2');
  expect([place(), place({ key: 'grid-2' })]).toEqual([{ 5: HAIR }, {}]);
  expect(useProductStore.getState().couponCodesForArticles.size).toBe(0);
});

/**
 * Plays the grid for position 5, which is index 4. The store hook draws it again after an
 * activation, and mix() then picks up the changed coupon. The grid position is added here because
 * the mixin sets only id and type.
 */
function FifthTile() {
  useCouponStore();
  const [TileView, tile] = [getTileViewByType('searchcoupon'), mix()[4]];
  if (!TileView || !tile) return null;
  const tileData = { ...tile, metadata: { ...tile.metadata, gridPosition: 5 } };
  return <TileView tileData={tileData} dispatchTrackingProduct={() => {}} />;
}

describe('the tile', () => {
  const described = { searchQuery: queryKey, couponCode: 48213, activated: false, gridPosition: 5 };

  async function showTile() {
    const host = await startSettledHost({ customer: customers.anna, routes: { [ACTIVATION]: slowly(500) } });
    // The answer has to come before the page is shown, as FifthTile draws nothing without a tile.
    answer(0, [HAIR, NAPPIES]);
    await showPage(host, () => <FifthTile />);
    return host;
  }

  test('activates once, and keeps its place, ticked, until the next search', async () => {
    const host = await showTile();
    fireEvent.press(screen.getByTestId('activateButtonTestId'));
    // Stops at 100 of the 500 that the activation takes, so the button is disabled by
    // isActivating, not yet by activated.
    await passTime(100);
    expect(screen.getByTestId('activateButtonTestId')).toBeDisabled();
    await settle();
    // The grid repeats its answer, and a further page names more coupons.
    answer(0, [HAIR, NAPPIES]);
    // TEA takes the free position 17. HAIR is no longer open, but its offer holds it at 5.
    answer(1, [TEA]);
    expect(place()).toEqual({ 5: HAIR, 12: NAPPIES, 17: TEA });
    expect(screen.getByLabelText('Bereits aktiviert')).toBeDisabled();
    expect(getUserActions(host, 'activateButtonPressed')).toEqual([
      { ...described, origin: 'couponTile', gridType: 'search' },
    ]);
    // The same codes in another order count as a new search, which drops the offers. HAIR is
    // activated and gets no new place, so NAPPIES moves up to 5. Page 1 still names TEA, which
    // currentPage 0 leaves out.
    answer(0, [NAPPIES, HAIR]);
    expect(place({ currentPage: 0 })).toEqual({ 5: NAPPIES });
  });

  test('is not drawn again when another coupon is activated', async () => {
    const host = await startSettledHost({ customer: customers.anna });
    answer(0, [HAIR, NAPPIES]);
    const [own, other] = mix().filter(Boolean) as [CouponTileData, CouponTileData];
    const onRender = jest.fn();
    await showPage(host, () => (
      <Profiler id="tile" onRender={onRender}>
        <CouponTileView tileData={own} />
      </Profiler>
    ));
    // Forgets the first drawing, so that only what the other coupon's activation causes is
    // counted.
    onRender.mockClear();
    await act(() => useCouponStore.getState().activateCoupon(other.couponId));
    expect(place()).toEqual({ 5: HAIR, 12: NAPPIES });
    expect(onRender).not.toHaveBeenCalled();
  });

  test('reports each sighting, and opens the details', async () => {
    const host = await showTile();
    // The same tile is seen at two positions, and each sighting is sent with its own.
    for (const gridPosition of [5, 6])
      provider.trackSeen?.({ tileData: mix()[4] as CouponTileData, metadata: { gridPosition } });
    expect(getUserActions(host, 'couponTileSeen')).toEqual([described, { ...described, gridPosition: 6 }]);
    await press(screen.getByText('Haarpflege von lindhag'));
    expect(getUserActions(host, 'couponTilePressed')).toEqual([{ ...described, gridType: 'search' }]);
    expect(host.front).toMatchObject({ key: 'CouponDetailsScreen', title: 'Dein Coupon' });
  });
});
