/*
 * Checks the texts in two ways: by looking up single keys under a simulated locale, and by walking
 * through whole bundles in search of words that belong to the other service. startHost sets the
 * locale, so it has to come before each lookup.
 */
import { startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { availabilityTextBundles } from './sources';
import { getTranslation } from './translations';

startCore();

const tileStock = 'basic.hints.storeAvailability.codes.CHECK_SUCCESSFUL';
const onlineStock = 'summary.hints.onlineAvailability.codes.QUANTITY_CHECK_FAILED';

// The numbers are picked where plural rules differ: 102 takes the Slovenian dual like 2, and 21
// the Serbian singular like 1.
test.each([
  ['cs-CZ', tileStock, 1, 'Momentálně dostupný 1 ks'],
  ['cs-CZ', tileStock, 3, 'Momentálně dostupné 3 ks'],
  ['cs-CZ', tileStock, 5, 'Momentálně dostupných 5 ks'],
  ['sl-SI', tileStock, 102, 'Trenutno sta na voljo (102 kosa)'],
  ['sr-Latn-RS', tileStock, 21, 'Trenutno dostupan (21 komad)'],
  ['sk-SK', onlineStock, 0, '0 ks dostupných online'],
  ['mk-MK', onlineStock, 2, 'Nur 2 Stück online verfügbar'],
] as const)('%s counts %s of %d', (locale, key, count, beginning) => {
  startHost({ locale });
  // Only the beginning is compared, as the sentence goes on after the number. count and stockLevel
  // get the same value, because texts differ in which one they print.
  expect(getTranslation(key, { count, stockLevel: count }).slice(0, beginning.length)).toBe(beginning);
});

test('North Macedonia reads Macedonian on the tile and German on the product page', () => {
  startHost({ locale: 'mk-MK' });
  expect(getTranslation('basic.hints.onlineAvailability.codes.PURCHASABLE')).toBe('Достапно online');
  expect(getTranslation('buybox.hints.onlineAvailability.codes.PURCHASABLE')).toBe('Online verfügbar');
});

test('no text of express delivery names the pickup, and no text of the pickup names express delivery', () => {
  const pickup = /abhol|получаване|preuzimanj|vyzvednutí|vyzdvihnut|átvétel|ritiro|odbi[oó]r|ridicare|prevzem/i;
  const delivery = /lieferung|доставка|dostav|doručen|házhoz|consegna|dostaw|livrare/i;
  // Joins nested names with dots, so { a: { b: 'x' } } under 'de-DE' gives ['de-DE.a.b', 'x'].
  const flatten = (group: object, path: string): [string, string][] =>
    Object.entries(group).flatMap(([name, value]) =>
      typeof value === 'string' ? [[`${path}.${name}`, value]] : flatten(value, `${path}.${name}`),
    );
  const mixedUp = Object.entries(availabilityTextBundles)
    .flatMap(([locale, read]) => flatten(read(), locale))
    .filter(
      ([key, text]) =>
        (key.includes('.expressDelivery.') && pickup.test(text)) ||
        (key.includes('.storeAvailability.') && delivery.test(text)),
    );
  // Comparing with an empty list makes a failure print the offending paths and texts.
  expect(mixedUp).toEqual([]);
});
