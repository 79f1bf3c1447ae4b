/*
 * Decides which entries pass the filters of a request and counts the values that can still be
 * picked. An entry must pass the price bounds, every expression under "filters" and the parameters
 * named like its fields. countFacets runs the same test again for each filter, leaving out that
 * filter's own key where needed.
 */
import type { Entry } from './entries';
import { getWords } from './words';

const PRICE = 'price.value';
const POPULAR = 'popularFacet';
/**
 * The place in this list is also the index of the title in the country's facets; the price, added
 * last, takes the index after it.
 */
const LISTED = [POPULAR, 'brandName', 'categoryNames', 'colorFacet'];

function meetsTerm(entry: Entry, term: string): boolean {
  if (term.startsWith('NOT ')) return !meetsTerm(entry, term.slice(4));
  // "price.value:[7 TO 8]" gives 7 and 8, and both ends belong to the range.
  const [, from, to] = term.match(/^price\.value:\[?([\d.]+) TO ([\d.]+)/) ?? [];
  if (from) return entry.price >= Number(from) && entry.price <= Number(to);
  const [, key = '', value = ''] = term.match(/^([\w.]+):"?(.*?)"?$/) ?? [];
  return entry.fields.get(key)?.includes(value) ?? true;
}

/** Terms joined by OR, joined by AND. */
const meetsExpression = (entry: Entry, expression: string) =>
  expression
    .replace(/[()]/g, '')
    .split(' AND ')
    .every(choice => choice.split(' OR ').some(term => meetsTerm(entry, term.trim())));

/**
 * A bound that is missing, zero or not a number leaves its side open.
 */
const meetsPrice = ({ price }: Entry, parameters: URLSearchParams) =>
  price >= (Number(parameters.get(`${PRICE}.from`)) || 0) &&
  price <= (Number(parameters.get(`${PRICE}.to`)) || Number.POSITIVE_INFINITY);

/** An article needs all the popular properties that are picked, and one value of every other filter. */
function meetsSelection(key: string, values: readonly string[], selected: readonly string[]) {
  const has = (value: string) => values.includes(value);
  // With nothing picked, every is true for the empty list, while some would be false and drop the
  // entry.
  return key === POPULAR || selected.length === 0 ? selected.every(has) : selected.some(has);
}

export const applyFilters = (entries: readonly Entry[], parameters: URLSearchParams, exceptKey?: string) =>
  entries.filter(
    entry =>
      (exceptKey === PRICE || meetsPrice(entry, parameters)) &&
      parameters.getAll('filters').every(expression => meetsExpression(entry, expression)) &&
      [...entry.fields].every(
        ([key, values]) => key === exceptKey || meetsSelection(key, values, parameters.getAll(key)),
      ),
  );

/**
 * Values with equal counts stay in the order of the entries, because the sort is stable.
 */
function countValues(entries: readonly Entry[], key: string) {
  const names = entries.flatMap(({ fields }) => fields.get(key) ?? []);
  return [...new Set(names)]
    .map(name => ({ name, count: names.filter(other => other === name).length }))
    .sort((a, b) => b.count - a.count);
}

/** A filter whose values widen the result is counted without its own selection: the other values stay on offer. */
export function countFacets(entries: readonly Entry[], parameters: URLSearchParams, country: string) {
  const { facets: titles, currency } = getWords(country);
  const listed = LISTED.map((key, order) => ({
    key,
    order,
    translation: titles[order],
    operation: key === POPULAR ? 'and' : 'or',
    sort: key === 'brandName' ? 'alpha' : 'count',
    values: countValues(applyFilters(entries, parameters, key === POPULAR ? undefined : key), key),
  })).filter(({ values }) => values.length > 0);
  const prices = applyFilters(entries, parameters, PRICE).map(({ price }) => price);
  // Without this return, the minimum of no prices would be Infinity.
  if (prices.length === 0) return listed;
  const range = { minValue: Math.min(...prices), maxValue: Math.max(...prices), unit: currency };
  return [...listed, { key: PRICE, order: LISTED.length, translation: titles[LISTED.length], values: [], range }];
}
