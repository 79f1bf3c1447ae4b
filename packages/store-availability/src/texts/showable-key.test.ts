import { canShowText, findShowableKey } from './showable-key';

const page = 'buybox.hints.storeAvailability.codes.';
const tile = 'basic.hints.onlineAvailability.codes.';
const entry = 'summary.hints.storeAvailability.codes.';
const onlineEntry = 'summary.hints.onlineAvailability.codes.';
const banner = 'summary.aggregateCheck.onlineAvailability.banner.codes.';
/**
 * Passes the number twice: as the value for {{ stockLevel }} and as the count that picks the
 * plural form.
 */
const stock = (count: number) => ({ values: { stockLevel: count }, count });

// Columns are label, code, requested key, remaining hint fields and expected key.
test.each([
  ['a text that exists', 'ERROR', `${page}ONLINE_ONLY`, {}, `${page}ONLINE_ONLY`],
  ['a stock of nought', 'ERROR', `${entry}QUANTITY_CHECK_FAILED`, stock(0), `${entry}QUANTITY_CHECK_FAILED`],
  [
    'a count among the values',
    'ERROR',
    `${onlineEntry}QUANTITY_CHECK_FAILED`,
    { values: { stockLevel: 2, count: 2 } },
    `${onlineEntry}QUANTITY_CHECK_FAILED`,
  ],
  ['good news without a text', 'OK', `${page}PREDICTION_CHECK_FAILED`, stock(2), `${page}CHECK_SUCCESSFUL`],
  ['good news of the online line', 'OK', `${tile}CHECK_SUCCESSFUL`, {}, `${tile}PURCHASABLE`],
  ['good news without its count', 'OK', `${page}CHECK_SUCCESSFUL`, {}, `${page}ERROR`],
  ['a warning without a text', 'WARN', `${page}PREDICTION_CHECK_FAILED`, stock(2), `${page}ERROR`],
  ['no known detail', 'ERROR', `${tile}undefined`, {}, `${tile}NOT_PURCHASABLE`],
  ['a group with several stand-ins', 'ERROR', `${banner}NOT_PURCHASABLE`, {}, `${banner}CHECK_FAILED`],
  ['a message with a dot', 'ERROR', `${page}tour.closed`, {}, `${page}ERROR`],
  [
    'the online banner with working days',
    'OK',
    `${banner}PURCHASABLE`,
    { values: { lowerBound: 2, upperBound: 3 } },
    `${banner}CHECK_SUCCESSFUL`,
  ],
  ['the online banner without them', 'OK', `${banner}CHECK_SUCCESSFUL`, {}, `${tile}PURCHASABLE`],
  ['a group without a stand-in', 'ERROR', `${entry}CHECK_FAILED`, stock(2), undefined],
])('finds the text for %s', (_, code, hintText, rest, expected) => {
  // An expected undefined means the line is left out.
  expect(findShowableKey({ code, hintText, ...rest })).toBe(expected);
});

test('a time slot needs its date only where the text names it', () => {
  const slot = 'summary.aggregateCheck.expressDelivery.banner.codes.';
  expect(canShowText(`${slot}DATE_TODAY`, { from: '18:00', to: '20:00' })).toBe(true);
  // Same values as above, but this text also names date.
  expect(canShowText(`${slot}DATE_GIVEN`, { from: '18:00', to: '20:00' })).toBe(false);
  // NaN is not finite, so it does not count as a value.
  expect(canShowText(`${slot}MAXIMUM_ARTICLE_COUNT`, { count: Number.NaN })).toBe(false);
});
