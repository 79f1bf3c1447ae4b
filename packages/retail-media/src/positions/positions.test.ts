/*
 * Checks where ads land, from the position configuration that the host answers to the finished row
 * of tiles. `startGrid` sets both routes before the shop starts, since the positions are fetched
 * apart from the ads, and then loads one grid.
 */
import { passTime, refuse, type ServiceRequest, slowly } from '@qv/host-simulator/testing';
import { GridType } from '@qv/integration';
import { getRequests, load, mix, POSITIONS, place, SEARCH, settle, startShop } from '../retail-media.test.setup';

jest.useFakeTimers();

/**
 * With a `wob`, an ad's `originalPosition` is its place in the grid.
 */
const ads = ['a', 'b', 'c'].map(id => ({ id, wob: 1 }));

async function startGrid(search: unknown[]) {
  const host = await startShop({ routes: { [SEARCH]: { ads }, [POSITIONS]: { search } } });
  await load();
  return host;
}

// The nth number places the nth ad. With 24 tiles a page, the first page ends at 24 and leaves out
// 25; the second ends at 48 and takes in 30. What is no place counts as 0, yet 'c' still gets its
// 6.
test.each([
  ['as far as the first page reaches', [3, 24, 25], {}, { 3: 'a', 24: 'b' }],
  ['further with the next page', [3, 8, 30], { currentPage: 1 }, { 3: 'a', 8: 'b', 30: 'c' }],
  ['within ten places when the page has no size', [10, 11], { pageSize: undefined }, { 10: 'a' }],
  ['the later of two at one place, and none without a place', [4, 4], {}, { 4: 'b' }],
  ['none at what is no place', [0, 2.5, 6], {}, { 6: 'c' }],
  ['none while a filter is selected', [3], { isAnyFilterSelected: true }, {}],
  ['none in a kind of grid without places', [3], { gridType: GridType.CATEGORY }, {}],
])('ads stand at their places: %s', async (_, positions, grid, expected) => {
  await startGrid(positions);
  expect(place(grid)).toEqual(expected);
});

test("an ad takes its place from another feature's tile, and moves none", async () => {
  await startGrid([1]);
  // Writing into the frozen array would throw, so the mixin has to work on a copy.
  const tilesData = Object.freeze(['first', 'second'].map(id => ({ metadata: { type: 'searchcoupon', id } })));
  expect(mix({ tilesData })).toMatchObject([{ metadata: { id: 'a', originalPosition: 1 } }, tilesData[1]]);
});

test('an ad without an article ranks below every result that it might repeat', async () => {
  await startShop({ routes: { [SEARCH]: { ads: [{ id: 'a', gtin: '401' }] } } });
  await load();
  expect(mix()[2]?.metadata.originalPosition).toBeGreaterThan(10_000);
});

// Austria's answer takes 1000 ms and Italy's none, so the older one would come last and win if it
// weren't dropped.
test("the newest country's places hold, however late the former's come", async () => {
  const host = await startGrid([3]);
  host.forget();
  host.answer({
    [POSITIONS]: ({ params }: ServiceRequest) =>
      params.country === 'at' ? slowly(1000, { search: [5] }) : { search: [7] },
  });
  host.setLocale('de-AT');
  await settle();
  host.setLocale('it-IT');
  await passTime(2000);
  expect(getRequests(host, /position/)[0]).toMatchObject({
    url: '/at/position-config?channel=app',
    authorizationMode: 'none',
  });
  expect(place()).toEqual({ 7: 'a' });
});

// The last answer holds usable places, but its `error` rules them out.
test.each([[refuse(500)], [{}], [{ search: 'top' }], [{ error: true, search: [9] }]])(
  'an unusable answer leaves the places as they are: %j',
  async answer => {
    const host = await startGrid([3]);
    host.answer({ [POSITIONS]: answer });
    host.setLocale('de-AT');
    await settle();
    expect(place()).toEqual({ 3: 'a' });
  },
);
