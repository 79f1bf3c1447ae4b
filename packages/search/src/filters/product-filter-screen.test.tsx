/*
 * Runs the filter screen on top of a real grid, against a simulated host whose answers depend on
 * the request. openFilters opens the grid, presses its filter button and returns helpers that list
 * the counts, searches and tracking events sent so far. The tests then press elements by their
 * German labels and compare what is shown with what was asked. Timers are faked, so a slowed
 * answer arrives only once settle has run.
 */
import { refuse, type ServiceRequest, slowly } from '@qv/host-simulator/testing';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { DeviceEventEmitter, ScrollView } from 'react-native';
import { openGrid, press, SEARCH, settle, startGrid } from '../grid/grid.test.setup';
import type { QueryParams } from '../query/query-data';
import * as texts from '../texts/results/translations';

jest.useFakeTimers();
beforeAll(startGrid);

/**
 * Label and image address travel in one string, and the query carries that whole string as the
 * colour's value.
 */
const RED = 'Rot||https://images.qv.example/red';
const UPPER_FIELD = 'Gib einen Wert für den Maximalpreis ein.';

/**
 * Without a brand in the query the count is total; with brands it is their number, so one brand
 * gives 1 and two give 2.
 */
const answer =
  (total: number, brands: object = {}) =>
  ({ query }: ServiceRequest) => {
    const count = query.has('brandName') ? query.getAll('brandName').length : total;
    // The counts fall by one down the list: 28 gives Gel 31, Zeta 30, Balm 29 and alpha 28.
    const values = ['Gel', 'Zeta', 'Balm', 'alpha'].map((name, index) => ({ name, count: count + 3 - index }));
    // The empty facet must not break the screen. The key 'constructor' is one that every plain
    // object inherits, so a careless lookup in a query would find a function there.
    const facets = [
      { key: 'brandName', translation: 'Marken', values, ...brands },
      {},
      { key: 'colorFacet', translation: 'Farbe', values: [{ name: RED, count: 1 }] },
      { key: 'constructor', translation: 'Bauart', values: [{ name: 'fest', count: 12 }] },
      { key: 'price.value', translation: 'Preis', range: { minValue: 1.45, maxValue: 49.95, unit: '€' } },
    ];
    return { products: [{ gtin: 1, wob: 1 }], facets, count, pageSize: 24, totalPages: 1 };
  };

async function openFilters(counts: object = answer(28), queryParams?: QueryParams) {
  // The grid's search answers 30 and the count route 28, so the number on the button tells which
  // of the two it came from.
  const routes = { [SEARCH]: answer(30), [`${SEARCH}/static`]: counts };
  const grid = await openGrid({ query: 'oil', queryParams }, { routes });
  await press(/^(Produkte filtern|Filter sind ausgewählt)/);
  return grid;
}

const tick = (name: string) => press(new RegExp(`^Filterwert: ${name}`), 'checkbox');
/**
 * Shortens each row's spoken label to text such as 'Zeta 30 Ausgewählt', in the order shown.
 */
const getRows = () =>
  screen
    .getAllByRole('checkbox', { name: /^Filterwert/ })
    .map(({ props }) => props.accessibilityLabel.replace(/Filterwert: |\. Treffer:|\./g, ''));
const getPrice = () => within(screen.getByTestId('filter-facet-price.value'));

test('a brand is found, counted and applied', async () => {
  const { getCounts, getSearches, getSearched, getTracked } = await openFilters();
  expect(screen.getByRole('button', { name: '30 Ergebnisse zeigen' })).toBeEnabled();

  await press('Marken finden');
  // Two keystrokes, yet the use of the search field is tracked once, as the end of this test
  // shows. 'AL' also finds names in lower case and in the middle of a word.
  for (const text of ['A', 'AL']) fireEvent.changeText(screen.getByLabelText('Sucheingabefeld'), text);
  expect(getRows()).toEqual(['Balm 29', 'alpha 28']);
  await tick('Balm');
  expect(getCounts().at(-1)).toMatchObject({ query: 'oil', brandName: ['Balm'] });
  // A tick asks for a count alone; the one search is still that of the opening grid.
  expect(getSearches()).toHaveLength(1);

  await press('Übernehmen');
  await press('1 Ergebnis anzeigen');
  expect(getSearched()).toMatchObject({ brandName: ['Balm'], currentPage: '0' });
  expect(screen.queryByText('Alle löschen')).toBeNull();
  expect(screen.getByLabelText('Filter sind ausgewählt, Filtereinstellungen ändern')).toBeOnTheScreen();
  expect(['productFilterOpen', 'productFilterFormUsed', 'productFilterSelect'].map(getTracked)).toEqual([
    ['Marken'],
    ['Marken'],
    ['Marken:Balm'],
  ]);
});

// Ticked rows keep their place while the list is open, and move to the front when it is opened
// again: by name for 'alpha', otherwise by count. With 'and' the numbers follow the ticked brands,
// so two of them give Gel 2 + 3 = 5; without it they stay at those of 28.
test.each([
  [
    { sort: 'alpha' },
    ['Gel 31', 'Zeta 30 Ausgewählt', 'Balm 29', 'alpha 28 Ausgewählt'],
    ['alpha', 'Zeta', 'Gel', 'Balm'],
  ],
  [
    { operation: 'and' },
    ['Gel 5', 'Zeta 4 Ausgewählt', 'Balm 3', 'alpha 2 Ausgewählt'],
    ['Zeta', 'alpha', 'Gel', 'Balm'],
  ],
])('the list of a facet with %j, while ticking and when opened again', async (facet, ticked, reopened) => {
  await openFilters(answer(28, facet));
  await press('Marken finden');
  await tick('alpha');
  await tick('Zeta');
  expect(getRows()).toEqual(ticked);
  await press('Filterdialog schließen');
  await press('Marken finden');
  expect(getRows().map(row => row.split(' ')[0])).toEqual(reopened);
});

test('pills are picked and dropped, a sort asks for no count, and closing forgets it all', async () => {
  const { getCounts, getSearches } = await openFilters();
  await press('Rot, 1 Ergebnis');
  await press('fest, 12 Ergebnisse');
  expect(getCounts().at(-1)).toMatchObject({ colorFacet: [RED], constructor: ['fest'] });
  expect(screen.getByText('fest (12)')).toBeOnTheScreen();
  // A second press drops the value, and its key leaves the query altogether instead of staying
  // with an empty list.
  await press('Rot, Ausgewählt, 1 Ergebnis');
  expect(getCounts().at(-1)).not.toHaveProperty('colorFacet');

  // No sort has been picked yet, so the first one counts as selected.
  expect(screen.getByLabelText('Relevanz, Ausgewählt')).toBeOnTheScreen();
  await press('Neuheiten');
  await press('Neuheiten, Ausgewählt');
  expect(screen.getByLabelText('Neuheiten, Ausgewählt')).toBeOnTheScreen();
  // One count came with the opening and one with each of the three presses on pills; the two
  // presses on a sort added none.
  expect(getCounts()).toHaveLength(4);

  fireEvent.press(screen.getByTestId('design-system-layer-close-button'));
  await settle();
  await press(/^Produkte filtern/);
  // The filters were closed without being applied, so no badge is left and the grid has not
  // searched again.
  expect(screen.queryByTestId('filter-selected-point')).toBeNull();
  expect(getSearches()).toHaveLength(1);
});

test("a price is counted when its field is left; the reset empties the field and returns to the grid's count", async () => {
  const { getCounts } = await openFilters();
  expect(getPrice().queryByTestId('filter-selected-point')).toBeNull();
  fireEvent.changeText(screen.getByLabelText(UPPER_FIELD), '12,5');
  // Typing sends nothing: this one count is that of the opening.
  expect(getCounts()).toHaveLength(1);
  fireEvent(screen.getByLabelText(UPPER_FIELD), 'blur');
  await settle();
  // The German '12,5' arrives as the number 12.5, and the untouched lower bound is not sent at
  // all.
  expect(Object.entries(getCounts().at(-1) ?? {}).filter(([key]) => key.startsWith('price'))).toEqual([
    ['price.value.to', 12.5],
  ]);
  expect(getPrice().getByTestId('filter-selected-point')).toBeOnTheScreen();
  expect(screen.getByText('28 Ergebnisse zeigen')).toBeOnTheScreen();

  // This field is never left, so the reset has to clear a draft that no count has seen. The field
  // then shows 50, the facet's 49.95 rounded up.
  fireEvent.changeText(screen.getByLabelText(UPPER_FIELD), '9');
  await press('Alle löschen');
  expect(screen.getByLabelText(UPPER_FIELD)).toHaveDisplayValue('50');
  expect(screen.getByText('30 Ergebnisse zeigen')).toBeOnTheScreen();
});

describe("the button promises the grid's own count only for the query that it was taken for", () => {
  test('a second brand beside that of a link', async () => {
    // The grid searched with Gel alone and got 1, so the button must not repeat that number once
    // Balm is added.
    await openFilters(undefined, { brandName: ['Gel'] });
    await press('Marken finden');
    await tick('Balm');
    await press('Übernehmen');
    expect(screen.getByTestId('apply-filter')).toHaveTextContent('2 Ergebnisse zeigen');
  });

  test('a word that was taken back while a filter was on', async () => {
    // 'oil' by itself has 30 results, any other query 7.
    const search = (request: ServiceRequest) => ({
      ...answer(request.query.get('query') === 'oil' ? 30 : 7)(request),
      relatedTags: ['mild'],
    });
    await openGrid({ query: 'oil' }, { routes: { [SEARCH]: search, [`${SEARCH}/static`]: search } });
    await press(/Suchwort: mild/);
    await press(/^Produkte filtern/);
    await press('Rot, 1 Ergebnis');
    await press('7 Ergebnisse zeigen');
    // The word goes while the colour stays on. Once the filters are cleared too, the query is
    // plain 'oil' again, and the 7 taken with the word must not come back.
    await press(/Suchwort: mild/);
    await press(/^Filter sind ausgewählt/);
    await press('Alle löschen');
    expect(screen.getByTestId('apply-filter')).toHaveTextContent('30 Ergebnisse zeigen');
  });

  test('a brand in another country', async () => {
    // Only the country decides the count, 9 for 'de' and 4 elsewhere, so a number kept from before
    // the change of locale would show.
    const search = (request: ServiceRequest) => ({
      ...answer(0)(request),
      count: request.params.country === 'de' ? 9 : 4,
    });
    const routes = { [SEARCH]: search, [`${SEARCH}/static`]: search };
    const { host } = await openGrid({ queryParams: { brandName: 'Gel' } }, { routes });
    act(() => host.setLocale('de-AT'));
    await settle();
    await press(/^Filter sind ausgewählt/);
    expect(screen.getByTestId('apply-filter')).toHaveTextContent('4 Ergebnisse zeigen');
  });
});

// The facet ends at 49.95 and its track at 50. A bound of 80 widens the track, but one more than
// 10,000 units beyond the end is ignored, since each unit would need a stop of its own.
test.each([
  ['80', 80],
  ['99999999', 50],
  ['Infinity', 50],
])('with the upper bound %s from a link the track ends at %i', async (bound, max) => {
  await openFilters(undefined, { 'price.value.to': [bound] });
  expect(getPrice().getAllByRole('adjustable')[0]).toHaveAccessibilityValue({ min: 1, max });
});

test("a count that is on its way can't be applied", async () => {
  await openFilters(slowly(1500, { count: 28 }));
  // While the answer is under way the button still names the grid's 30, but it can't be pressed.
  expect(screen.getByRole('button', { name: '30 Ergebnisse zeigen' })).toBeDisabled();
  await settle();
  expect(screen.getByTestId('apply-filter')).toBeEnabled();
});

test('a failed count closes the list alone, and is repeated with all that was chosen', async () => {
  const { host } = await openFilters();
  await press('Rot, 1 Ergebnis');
  host.answer({ [`${SEARCH}/static`]: refuse(500) });
  await press('Marken finden');
  await tick('Balm');
  expect(screen.getByText(/81-50/)).toBeOnTheScreen();
  // One close button means that the list's layer is gone and the layer of the filter screen still
  // stands.
  expect(screen.getAllByTestId('design-system-layer-close-button')).toHaveLength(1);

  host.answer({ [`${SEARCH}/static`]: answer(28) });
  await press('Erneut versuchen');
  // The colour was counted before the failure and the brand only in the request that failed; the
  // repeated count must carry both.
  expect(screen.getByLabelText('Rot, Ausgewählt, 1 Ergebnis')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Marken' })).toHaveAccessibilityValue({ text: 'Balm' });
  expect(screen.getByTestId('apply-filter')).toHaveTextContent('1 Ergebnis anzeigen');
});

describe('a further page that fails under open filters', () => {
  async function chooseMeanwhile() {
    // Three pages in all make the grid ask for another one at 'endReached'; that request is the
    // one slowed down and then refused.
    const firstPage = (request: ServiceRequest) => ({ ...answer(30)(request), totalPages: 3 });
    const routes = { [SEARCH]: firstPage, [`${SEARCH}/static`]: answer(28) };
    const grid = await openGrid({ query: 'oil' }, { routes });
    grid.host.answer({ [SEARCH]: slowly(1500, refuse(500)) });
    fireEvent(screen.getByTestId('product-grid'), 'endReached');
    await press(/^Produkte filtern/);
    await press('Rot, 1 Ergebnis');
    expect(screen.getByLabelText('Rot, Ausgewählt, 1 Ergebnis')).toBeOnTheScreen();
    return grid;
  }

  test('shows when they are closed', async () => {
    await chooseMeanwhile();
    fireEvent.press(screen.getByTestId('design-system-layer-close-button'));
    await settle();
    expect(screen.getByText(/81-50/)).toBeOnTheScreen();
  });

  test('is forgotten when they are applied', async () => {
    const { host, getSearched } = await chooseMeanwhile();
    // The new search takes a while, so the next check sees the moment before its answer, when the
    // old error must already be gone.
    host.answer({ [SEARCH]: slowly(500, { products: [{ gtin: 2, wob: 2 }] }) });
    fireEvent.press(screen.getByTestId('apply-filter'));
    expect(screen.queryByText(/81-50/)).toBeNull();
    await settle();
    expect(getSearched()).toMatchObject({ colorFacet: [RED], currentPage: '0' });
    expect(screen.getByTestId('product-grid')).toBeOnTheScreen();
  });
});

test('a choice that the service refuses can be taken back', async () => {
  // Each count with a colour is refused, so trying again leads back to the same error. The reset
  // in the header is the way out.
  await openFilters((request: ServiceRequest) => (request.query.has('colorFacet') ? refuse(400) : answer(28)(request)));
  await press('Rot, 1 Ergebnis');
  await press('Erneut versuchen');
  expect(screen.getByText(/81-40/)).toBeOnTheScreen();
  await press('Alle löschen');
  expect(screen.getByLabelText('Rot, 1 Ergebnis')).toBeOnTheScreen();
});

test('a tick draws its own row again, and no other', async () => {
  await openFilters();
  await press('Marken finden');
  // The spy starts after the list has been drawn, so it records only what the tick itself draws. A
  // single call for a row's label means that the other three rows were left alone.
  const translate = jest.spyOn(texts, 't');
  await tick('Balm');
  expect(translate.mock.calls.filter(([key]) => key === 'ruvo.filter.value')).toEqual([
    ['ruvo.filter.value', { name: 'Balm' }],
  ]);
});

test('the keyboard brings the price into view, but only for its fields', async () => {
  await openFilters();
  // Clears the calls made while the screen opened, so that the final check sees only those of the
  // keyboard.
  const scrollTo = jest.mocked(ScrollView.prototype.scrollTo).mockClear();
  const showKeyboard = () => act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 300 } }));
  const group = screen.getByTestId('filter-facet-price.value');
  fireEvent(group, 'layout', { nativeEvent: { layout: { y: 640 } } });
  // The keyboard appears once with the focus inside the group and once after it has left; only the
  // first may scroll, to the y from the layout event.
  for (const event of ['focus', 'blur']) {
    fireEvent(group, event);
    showKeyboard();
  }
  expect(scrollTo.mock.calls).toEqual([[{ y: 640 }]]);
});

// The range is missing, lacks its maximum, runs backwards, or is so wide that a stop for each unit
// could not be built.
test.each([[undefined], [{ minValue: 1 }], [{ minValue: 9, maxValue: 2 }], [{ minValue: 1, maxValue: 1e10 }]])(
  'damaged values and the range %j cost only themselves',
  async range => {
    const facets = [
      { key: 'popularFacet', translation: 'Beliebt', values: [{ count: 2 }, { name: 30, count: 4 }] },
      { key: 'colorFacet', translation: 'Farbe' },
      { key: 'price.value', translation: 'Preis', range },
    ];
    await openFilters({ facets });
    expect(screen.getByText('30 (4)')).toBeOnTheScreen();
    // The sort row and 'popularFacet' are left; the colour without values and the price with its
    // damaged range are not drawn.
    expect(screen.getAllByTestId(/^filter-facet-/)).toHaveLength(2);
  },
);
