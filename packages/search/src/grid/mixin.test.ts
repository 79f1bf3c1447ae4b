/*
 * Checks how `mixin` weaves the tiles of providers between products, drops repeats and counts what
 * is left. `place` registers a provider that fills fixed slots, `mix` runs `mixin` over one list
 * of products, and the tests compare ids, positions and the total. Registered providers are shared
 * state and add up, so they are reset before each test.
 */
import { type MixedInTile, registerTileProvider, resetTileProviders, type TileProvider } from '@qv/integration';
import type { FoundProduct } from '../results/search-result';
import { mixin } from './mixin';
import { type Row, toRows } from './rows';

const product = (gtin: number, originalPosition = gtin): FoundProduct => ({
  gtin,
  metadata: { type: 'productSearch', id: `P${gtin}`, originalPosition },
  trackingProduct: { sku: `${gtin}` },
});
const ad = (gtin: number | string, originalPosition?: number) => ({
  gtin,
  metadata: { type: 'ad', id: `A${gtin}`, originalPosition },
});
const coupon = () => ({ metadata: { type: 'coupon', id: 'C' } });

const provide = (useMixin: TileProvider['useMixin']) =>
  registerTileProvider({ type: 'ad', useMixin, loadTilesData() {}, subscribe: () => undefined });
/**
 * Copies what earlier providers have placed before it sets its own slots. A slot past the four of
 * a page, such as 9, lengthens the array.
 */
const place = (slots: Record<number, MixedInTile>) => provide(({ tilesData }) => Object.assign([...tilesData], slots));

/**
 * With 30 results in all, an added tile with a gtin makes 31; one that replaces a product leaves
 * 30, since the repeat is subtracted again.
 */
function mix(products: FoundProduct[]) {
  const pagination = { defaultCurrentPage: 0, currentPage: 0, pageSize: 4, totalPages: 9, totalResults: 30 };
  return mixin({ result: { products, pagination }, gridType: 'search', queryKey: 'grid', isAnyFilterSelected: false });
}

beforeEach(resetTileProviders);

test.each([
  ['tiles take their slots', { 1: ad(8), 3: coupon() }, 'P1 A8 P2 C P3', 31],
  ['slots beyond the products follow them', { 9: ad(8), 20: ad(9) }, 'P1 P2 P3 A8 A9', 32],
  ['an ad replaces its product further down', { 0: ad('3', 1) }, 'A3 P1 P2', 30],
  ['an ad without a rank always does', { 2: ad(1) }, 'P2 P3 A1', 30],
  ['an ad of the same rank gives way, and the next keeps its slot', { 1: ad(2, 2), 2: coupon() }, 'P1 P2 C P3', 30],
  ['of two ads for a product the upper stays', { 0: ad(8, 1), 2: ad(8, 3) }, 'A8 P1 P2 P3', 31],
])('%s', (_, slots, ids, count) => {
  place(slots);
  const mixed = mix([product(1), product(2), product(3)]);
  expect([mixed.tiles.map(({ metadata }) => metadata.id).join(' '), mixed.count]).toEqual([ids, count]);
  expect(mixed.tiles.map(tile => tile.trackingProduct.metadata?.gridPosition)).toEqual(
    mixed.tiles.map((_, index) => index + 1),
  );
});

test('a product that shifting pages bring again stays at its first place', () => {
  const { tiles } = mix([product(1), product(2), product(2, 3), product(4), product(2, 5)]);
  expect(tiles.map(({ metadata }) => metadata.originalPosition)).toEqual([1, 2, 4]);
});

test('a provider that throws leaves the slots as they were', () => {
  place({ 0: coupon() });
  // The error is caught inside `mixin`, and the next provider gets the slots with the coupon still
  // in slot 0.
  provide(() => {
    throw new Error('broken');
  });
  place({ 2: ad(8) });
  expect(mix([product(1), product(2)]).tiles.map(({ metadata }) => metadata.id)).toEqual(['C', 'P1', 'A8', 'P2']);
});

test('page 20 makes no more records and rows than page 2', () => {
  provide(({ tilesData }) => Object.assign([...tilesData], { 14: coupon() }));
  const products: FoundProduct[] = [];
  let rows: readonly Row[] = [];
  let tiles = new Set<unknown>();
  const made = Array.from({ length: 20 }, () => {
    // The length is read before the push, so page 2 brings the gtins 25 to 48.
    products.push(...Array.from({ length: 24 }, (_, index) => product(products.length + index + 1)));
    const [formerTiles, formerRows] = [tiles, rows];
    const mixed = mix([...products]).tiles;
    // Page 1 has 25 tiles in 13 rows of two, the last one half full; page 2 has 49 in 25 rows, of
    // which 12 are former ones. The coupon's record is made anew each time, because only products
    // are remembered.
    [tiles, rows] = [new Set(mixed), toRows(mixed, formerRows)];
    return [mixed.filter(tile => !formerTiles.has(tile)).length, rows.filter(row => !formerRows.includes(row)).length];
  });
  // The page's own, with the provider's tile and the row that was half full.
  expect([made[1], made[19]]).toEqual([
    [25, 13],
    [25, 13],
  ]);
});
