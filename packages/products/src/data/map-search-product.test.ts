/*
 * Checks how a search result becomes a tile: title, pictures, badges, colours, energy label and
 * the hint about old devices. The core starts once for the file, while each test that maps a
 * product starts its own host first, because the host's locale changes some results. `map` lays a
 * change over one small base product, so a case names only what matters to it.
 */
import { startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { mapServiceProductToTileViewModel } from './map-search-product';
import type { SearchProduct } from './search-product';
import { sanitizeHexColor } from './variant-colors';

startCore();

const product: SearchProduct = {
  wob: 1,
  gtin: 2,
  name: 'Shampoo',
  brandName: 'lindhag',
  netQuantityContent: 1.5,
  contentUnit: 'l',
};
const map = (change: Partial<SearchProduct>) => mapServiceProductToTileViewModel({ ...product, ...change });
/**
 * `picture` gives an address as the service would, with a place for the size, and `sized` gives
 * the same address once that place is filled.
 */
const picture = (name: string) => `https://images.qv.example/{transformations}/${name}`;
const sized = (name: string, size: string) => `https://images.qv.example/f_auto,q_auto,c_fit,${size}/${name}`;

/**
 * Exactly 50 characters: three times 14, and 8 for the last word. This length passes unchanged,
 * and one more letter makes the title break off after a whole word. The cases drop the unit so
 * that no quantity adds to the length.
 */
const fifty = `${'Sanfte Pflege '.repeat(3)}Shampoo!`;

test.each([
  ['de-DE', {}, 'Shampoo, 1,5\u00a0l'],
  ['de-DE', { netQuantityContent: 0 }, 'Shampoo'],
  ['de-DE', { depositType: 'Einweg' }, 'Shampoo, 1,5\u00a0l, Einweg'],
  ['de-DE', { depositType: '00' }, 'Shampoo, 1,5\u00a0l'],
  ['de-AT', { depositType: 'Einweg' }, 'Shampoo, 1,5\u00a0l'],
  ['de-DE', { name: fifty, contentUnit: undefined }, fifty],
  ['de-DE', { name: `${fifty}s`, contentUnit: undefined }, 'Sanfte Pflege Sanfte Pflege Sanfte Pflege...'],
  ['de-DE', { name: 'x'.repeat(51), contentUnit: undefined }, `${'x'.repeat(49)}...`],
])('%s shortens %j to "%s"', (locale, change, title) => {
  startHost({ locale });
  expect(map(change).title.tileHeadline).toBe(title);
});

test('gives every picture the size in which it is shown, and leaves out badges without one', () => {
  startHost();
  // The second badge has no address. Four remain of the five, so the expected a, b and c show that
  // gaps are dropped before the list is cut to three.
  const badges = ['a', undefined, 'b', 'c', 'd'].map(name => ({
    imageUrlTemplate: name && picture(name),
    altText: name,
  }));
  const tile = map({
    imageUrlTemplates: [picture('front')],
    eyecatchers: badges.map((badge, index) => ({ ...badge, viewType: index === 0 ? 'MOUSEOVER' : 'STATIC' })),
    generalIndicationLabel: 'Achtung',
    hazardSymbols: badges,
  });
  expect(tile.images).toEqual([{ tileSrc: sized('front', 'h_320,w_320'), alt: 'Shampoo lindhag' }]);
  // Only the first badge was marked MOUSEOVER, so only it has a large picture. `toEqual` treats
  // the undefined `zoomSrc` of the others as absent.
  expect(tile.eyecatchers).toEqual([
    { src: sized('a', 'h_ih,w_75'), alt: 'a', zoomSrc: sized('a', 'h_ih,w_480') },
    ...['b', 'c'].map(name => ({ src: sized(name, 'h_ih,w_75'), alt: name })),
  ]);
  expect(tile.infoHint?.icons).toEqual(['a', 'b', 'c'].map(name => ({ src: sized(name, 'h_ih,w_75'), alt: name })));
});

const option = (wob: number, value: string, selected?: boolean) => ({
  selected,
  variantOptionQualifiers: [{ value, name: `Farbe ${wob}` }],
  product: { wob, gtin: wob },
});
/**
 * The third option has no qualifiers and therefore no colour to draw; it must not appear among the
 * tile's colours.
 */
const colors = {
  moreVariantsText: '3 Farben',
  displayStyle: 'COLOR_TILE',
  variantOptions: [option(5, 'red'), option(6, 'ff0000', true), { product: { wob: 7, gtin: 7 } }],
};

test('shows the colours of a product, the chosen one first', () => {
  startHost();
  const { variants } = map({ variantTypes: [colors], relativeProductUrl: '/shampoo' });
  expect(variants?.showMore.text).toBe('3 Farben');
  // Option 6 comes first although it is second in the answer, because it is selected. "red" is no
  // hex colour and is drawn white. Neither option has a link of its own, so both lead to the
  // product's address.
  expect(variants?.tileColors).toEqual([
    { wob: 6, gtin: 6, hex: '#ff0000', tooltip: 'Farbe 6', href: '/shampoo', isSelected: true },
    { wob: 5, gtin: 5, hex: '#FFFFFF', tooltip: 'Farbe 5', href: '/shampoo', isSelected: false },
  ]);
});

test.each([
  ['sizes', [{ ...colors, displayStyle: 'TEXT' }]],
  ['two kinds of variants', [colors, colors]],
  ['no chosen colour', [{ ...colors, variantOptions: [option(5, 'red')] }]],
])('%s show as a link only', (_, variantTypes) => {
  startHost();
  expect(map({ variantTypes }).variants).toEqual({ showMore: expect.anything() });
});

// Three and six digits count as a colour, with or without the leading sign; five digits or a
// colour's name do not.
test.each([
  ['ff0000', '#ff0000'],
  ['#Abc', '#Abc'],
  ['#12345', '#FFFFFF'],
  ['red', '#FFFFFF'],
  [undefined, '#FFFFFF'],
])('the colour %s is drawn as %s', (value, color) => {
  expect(sanitizeHexColor(value)).toBe(color);
});

test('shows whole energy labels only, and the return of old devices in Germany', () => {
  const energyEfficiency = {
    efficiencyClass: 'E',
    hex: '#F8BA00',
    rangeFrom: 'A',
    rangeTo: 'G',
    infoChartDocumentUrl: 'a',
    dataSheetTitle: 'b',
    dataSheetDocumentUrl: 'c',
  };
  const device = { energyEfficiency, details: { isReturnableElectricalDevice: true } };
  startHost();
  expect(map(device)).toMatchObject({ energyEfficiency, electricalDeviceHint: { identifier: 'disposalOldDevices' } });
  startHost({ locale: 'de-AT' });
  // A single null among the seven fields is enough to lose the whole label. The device hint goes
  // for another reason, the Austrian locale.
  const austrian = map({ ...device, energyEfficiency: { ...energyEfficiency, dataSheetTitle: null } });
  expect([austrian.energyEfficiency, austrian.electricalDeviceHint]).toEqual([undefined, undefined]);
});
