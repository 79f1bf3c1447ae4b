/*
 * Feeds one reduced price, with small changes, through both mappers and compares what tile and
 * detail page say of it. The first table goes through the countries and looks only at figures, so
 * that wording can change freely. The other cases cover the full German tile, business customers,
 * and records with gaps or unreadable values.
 */
import { startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { mapServiceProductToDetailPriceModel, mapServiceProductToTilePriceModel } from './map-prices';
import type { ServiceProductPrice } from './price-models';

startCore();

/**
 * It has no deposit, so the base price is the first of its lines; the tests below rely on that
 * when they split off or skip the first one.
 */
const reduced: ServiceProductPrice = {
  price: '8.00',
  priceCurrencyIso: 'EUR',
  priceLocalized: '8,00 €',
  isSellout: true,
  selloutPriceLocalized: '10,00 €',
  selloutFrom: '01.03.2026',
  selloutUntil: '31.03.2026',
  basePriceLocalized: '32,00 €',
  selloutBasePriceLocalized: '40,00 €',
  basePriceQuantity: 1000,
  basePriceRelNetQuantity: 1250.5,
  basePriceUnit: 'ml',
  notScoreAllowed: true,
  notDeliverableToStore: true,
  notDiscountAllowed: true,
  virtualScore: 4,
  virtualScoreFactor: 2,
  priceNotIncreasedSince: '01.01.2025',
};

/** What a line says in any language: its figures, with plain blanks. */
const figures = (line = '') =>
  line
    .replace(/<.*?>/g, '')
    .replace(/\s/g, ' ')
    .match(/\d[\d., ]*\d|\d+/g)
    ?.join(' / ');

// The columns after the locale are the pack's quantity, the reference quantity, the figures of the
// country's own note, whether the stock is said to be limited, and whether points are mentioned.
// Italy's 20 is the discount in per cent, from 10,00 down to 8,00.
test.each([
  ['de-DE', '1.250,5', '1.000', undefined, false, true],
  ['de-AT', '1 250,5', '1 000', undefined, false, false],
  ['bg-BG', '1250,5', '1000', '01.03.2026 / 31.03.2026', true, false],
  ['bs-BA', '1.250,5', '1.000', undefined, false, false],
  ['cs-CZ', '1 250,5', '1 000', undefined, false, false],
  ['hr-HR', '1.250,5', '1.000', undefined, false, false],
  ['hu-HU', '1250,5', '1000', undefined, false, false],
  ['it-IT', '1250,5', '1000', '20', false, false],
  ['mk-MK', '1.250,5', '1.000', undefined, false, false],
  ['pl-PL', '1250,5', '1000', '30 / 10,00', false, true],
  ['ro-RO', '1.250,5', '1.000', undefined, false, false],
  ['sk-SK', '1 250,5', '1 000', undefined, false, false],
  ['sl-SI', '1250,5', '1000', undefined, false, false],
  ['sr-Latn-RS', '1.250,5', '1.000', '01.03.2026', true, false],
])(
  '%s says of a reduced price what the country asks for',
  (locale, quantity, baseQuantity, countryNote, saysWhileStocksLast, hasPoints) => {
    startHost({ locale });
    // The first line is the base price; what follows on a tile is the country's note, if it has
    // one.
    const [basePrice, ...countryNotes] = mapServiceProductToTilePriceModel(reduced)?.infos ?? [];
    for (const part of [quantity, baseQuantity, '32,00', '40,00'])
      expect(figures(basePrice)?.split(' / ')).toContain(part);
    expect(countryNotes.map(figures)).toEqual(countryNote ? [countryNote] : []);
    const detail = mapServiceProductToDetailPriceModel(reduced);
    // One base price line, the country's notes, perhaps the line on limited stock, and the tax
    // line that closes each list.
    expect(detail?.infos).toHaveLength(1 + countryNotes.length + (saysWhileStocksLast ? 1 : 0) + 1);
    // The product earns no points, so in Germany and Poland this is the sentence that says so;
    // elsewhere there is nothing.
    expect(Boolean(detail?.paybackInfo)).toBe(hasPoints);
  },
);

test('shows both prices, the marks, the deposit and the base price', () => {
  startHost();
  const tile = mapServiceProductToTilePriceModel({
    ...reduced,
    depositType: 'Einweg',
    depositAmountLocalized: '0,25 €',
    exchangePriceLocalized: '15,65 лв.',
    exchangeBasePriceLocalized: '62,59 лв.',
  });
  // Germany has no note of its own for reductions, so the lines end with the base price in the
  // second currency. That one has no former price, as only the first currency's line carries it.
  expect(tile).toEqual({
    prefix: 'Einzelpreis',
    price: { current: '8,00 €', previous: '10,00 €' },
    exchangePrice: { current: '15,65 лв.' },
    asterisks: '(&)(§)(#)',
    tracking: { price: 8, currency: 'EUR' },
    infos: [
      'zzgl. 0,25 € Pfand',
      '1.250,5 ml (32,00 € je 1.000 ml | <lineThrough>40,00 € je 1.000 ml</lineThrough>)',
      '1.250,5 ml (62,59 лв. je 1.000 ml)',
    ],
  });
});

test('shows business customers net prices, without the programmes for consumers', () => {
  startHost();
  const model = mapServiceProductToDetailPriceModel(
    { ...reduced, netPriceLocalized: '6,72 €', netBasePriceLocalized: '26,89 €', exchangePriceLocalized: '15,65 лв.' },
    true,
  );
  // Only one base price line is left: neither the former price nor the second currency shows up
  // for business customers.
  expect(model).toMatchObject({
    price: { current: '6,72 €' },
    infos: ['1.250,5 ml (26,89 € je 1.000 ml)', expect.stringContaining('zzgl. MwSt.')],
  });
  expect([model?.asterisks, model?.exchangePrice]).toEqual([undefined, undefined]);
});

// The first two records yield no model at all, hence undefined. The third keeps its price and
// loses only the base price line.
test.each([
  ['without a price to show', { priceLocalized: undefined }, undefined],
  ['without a price to count', { price: '' }, undefined],
  ['without a quantity to compare', { basePriceQuantity: 0 }, []],
])('a record %s keeps what is sound', (_, change, infos) => {
  startHost();
  const model = mapServiceProductToDetailPriceModel({ ...reduced, ...change });
  // Cuts off the tax line, which is there for every valid price.
  expect(model?.infos.slice(0, -1)).toEqual(infos);
});

// '1.234,00' becomes '1.234.00' and '€ 10,00' is cut down to '€'; neither is a number, so no
// discount is stated. An end in 2999 counts as open and leaves the start alone, while a missing
// end drops the whole note.
test.each([
  ['it-IT', { selloutPriceLocalized: '1.234,00 €' }, []],
  ['it-IT', { selloutPriceLocalized: '€ 10,00' }, []],
  ['bg-BG', { selloutUntil: '31.12.2999' }, ['01.03.2026']],
  ['bg-BG', { selloutUntil: undefined }, []],
])('%s leaves out what nobody can read: %j', (locale, change, notes) => {
  startHost({ locale });
  expect(
    mapServiceProductToTilePriceModel({ ...reduced, ...change })
      ?.infos?.slice(1)
      .map(figures),
  ).toEqual(notes);
});
