/*
 * Drives the search screens through a simulated host and checks what reaches it, such as requests,
 * navigation and tracking, along with the labels on the screen. The setup runs once, so module
 * state such as the history outlives a test, and openSearch clears it by a change of country. The
 * helpers type, wait and press, or read the calls that the host has recorded; how long they wait
 * decides whether a request goes out.
 */
import { type HostRequest, startCore } from '@qv/core';
import {
  complete,
  passTime,
  refuse,
  type ServiceRequest,
  type SimulatedHost,
  slowly,
  startHost,
} from '@qv/host-simulator/testing';
import { getComposingModule, startTracking } from '@qv/integration';
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Button, View } from 'react-native';
import { getLoadGuidedSearchData, registerSearchProvider } from './registries';
import { initSearch } from './start';

// With real timers, pauses of 199 and 250 would depend on the speed of the machine.
jest.useFakeTimers();

beforeAll(() => {
  startCore();
  startTracking();
  initSearch();
  registerSearchProvider({
    id: 'grid',
    // Its one button lets a test report a search without results.
    renderComponent: ({ onNoResults }) => <Button title="Nichts" onPress={onNoResults} />,
  });
});

const GUIDE = 'GET /product-search/de/guided-search';
const consents = { 'ILbYohTj-': true };
const link = { title: 'Haare', appLink: 'qvLink://hair' };
const banner = {
  title: 'Feste Pflege',
  appLink: 'qvLink://solid',
  imageUrlTemplate: 'https://images.qv.example/{transformations}/a',
};
/**
 * Two of the links and one of the banners can't be used: they lack an appLink, or have a title
 * that isn't a string. The tests expect one link and one banner to remain.
 */
const answer = {
  suggestions: [{ value: 'shampoo' }, { value: 'Shampoo Bar' }],
  links: [link, { title: 'Nur im Web' }, { ...link, title: { de: 'Haare' } }],
  banners: [banner, { title: 'Nur im Web', appLink: null }],
  metaData: { suggestionsQueryID: 'q1' },
};
/**
 * The banner as the result screen receives it, with its appLink repeated as link.
 */
const modules = [{ type: 'QVSearchBanner', data: { ...banner, link: banner.appLink } }];

async function openSearch(guide: object = answer) {
  // By way of another country, so that the history of the former test is gone.
  const host = startHost({ locale: 'de-AT', consents, routes: { [GUIDE]: guide } });
  host.setLocale('de-DE');
  host.show('ProductSearchLauncher');
  await passTime(0);
  return host;
}

const field = () => screen.getByPlaceholderText('Suchen und finden');
/**
 * The default outlasts the pause that leads to a request; 199 does not.
 */
async function type(text: string, pause = 250) {
  fireEvent.changeText(field(), text);
  await passTime(pause);
}
/**
 * Waits before it submits, so the answer belongs to the text. Tests of a quick submit fire the
 * event themselves.
 */
async function submit(text: string) {
  await type(text);
  fireEvent(field(), 'submitEditing');
}
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
/**
 * Finds recent terms, suggestions and links by how their labels begin, in the order of the screen.
 * The buttons that copy or delete begin with 'Suchvorschlag' and 'Suchbegriff', so they aren't
 * counted.
 */
const rows = () => screen.queryAllByLabelText(/^(Bereits|nach|Link)/).map(({ props }) => props.accessibilityLabel);
/**
 * Keeps the guided search alone, as other GET requests may go out beside it.
 */
const requests = (host: SimulatedHost) =>
  host
    .calls('Network', 'GET')
    .flatMap(([url, request]) => (String(url).includes('guided') ? (request as HostRequest) : []));
const asked = (host: SimulatedHost) => requests(host).map(({ queryParams }) => queryParams?.query);
/**
 * The payload crosses to the host as JSON text, so it is parsed before it is compared.
 */
const opened = (host: SimulatedHost) =>
  host.calls('Navigation', 'start').map(([, title, payload]) => [title, JSON.parse(String(payload))]);
const tracked = (host: SimulatedHost) =>
  host.calls('EventTracker', 'trackUserAction').map(([name, , , payload]) => [name, JSON.parse(String(payload))]);

test('asks once for each pause in typing, and reports each answer once', async () => {
  const host = await openSearch();
  // The next text comes within the pause, so 'sha' is not asked for.
  await type('sha', 199);
  await type('sham');
  expect(requests(host)).toEqual([
    expect.objectContaining({
      authorizationMode: 'none',
      queryParams: expect.objectContaining({ query: 'sham', pageSize: '5' }),
      headers: { user_token: expect.stringContaining('guest'), 'x-qv-product-search-tags': 'channel:app' },
    }),
  ]);
  expect(rows()).toEqual([
    'nach Suchvorschlag: shampoo suchen',
    'nach Suchvorschlag: Shampoo Bar suchen',
    'Link: Haare',
  ]);
  // No time passes, so the link still comes from the answer for 'sham', while the click is
  // reported with 'shamp', the text in the field.
  await type('shamp', 0);
  await press('Link: Haare');
  expect(host.calls('Navigation', 'navigateToDeepLink')).toEqual([[link.appLink]]);
  expect(tracked(host)).toEqual([
    ['suggestionsDisplayed', { term: 'sham', suggestionCount: 2, source: 'algolia' }],
    ['linksInSuggestionsDisplayed', { term: 'sham', linksCount: 1, source: 'guided-search-links', links: [link] }],
    ['linkInSuggestionsClicked', { term: 'shamp', ...link, source: 'guided-search-link' }],
  ]);
});

test('requests never overlap, the last text wins, and a closed screen sends none', async () => {
  // An answer takes 1000, so the first is still on its way when the pauses after 'seif' and
  // 'seife' end.
  const host = await openSearch(({ query }: ServiceRequest) =>
    slowly(1000, { suggestions: [{ value: `${query.get('query')}bar` }] }),
  );
  await type('se');
  await type('seif');
  await type('seife');
  expect(asked(host)).toEqual(['se']);
  // Long enough for the rest of the first answer and the whole second one. 'seif' is skipped, as
  // 'seife' has replaced it by then.
  await passTime(2000);
  expect(asked(host)).toEqual(['se', 'seife']);
  expect(rows()).toEqual(['nach Suchvorschlag: seifebar suchen']);

  await type('seifen', 100);
  // Closed 100 into the pause; the 1000 that follow would have been enough for a third request.
  screen.unmount();
  await passTime(1000);
  expect(asked(host)).toHaveLength(2);
});

// The number is that of the rows left: two suggestions and one link make 3.
test.each([
  ['a refused request keeps', refuse(500), 3],
  ['an answer without a body clears', complete(200), 0],
  ['an answer of another shape clears', { suggestions: 'none' }, 0],
])('%s what is offered', async (_, reply, count) => {
  const host = await openSearch();
  await type('sha');
  host.answer({ [GUIDE]: reply });
  await type('sham');
  expect(rows()).toHaveLength(count);
  // A further request shows that none of these replies puts an end to the asking.
  await type('shamp');
  expect(asked(host)).toEqual(['sha', 'sham', 'shamp']);
});

test('an emptied field loses its suggestions at once, and its links without a request', async () => {
  const host = await openSearch();
  await type('sham');
  // Before the pause ends the suggestions are gone and the link still stands. After it the link is
  // gone too, with 'sham' still the one request.
  await type('', 0);
  expect(rows()).toEqual(['Link: Haare']);
  await passTime(250);
  expect([rows(), asked(host)]).toEqual([[], ['sham']]);
});

test('what one country offered is not shown in the next', async () => {
  const host = await openSearch();
  // A refused request keeps what is offered, so the empty list below must come from the change of
  // country.
  host.answer({ 'GET /product-search/at/guided-search': refuse(500) });
  await type('sham');
  host.setLocale('de-AT');
  await passTime(250);
  expect(rows()).toEqual([]);
});

// The first two draws lie on either side of the bound; in de-AT even a draw of 0 leaves the
// parameter out.
test.each([
  ['de-DE', 0.009, 'false'],
  ['de-DE', 0.011, undefined],
  ['de-AT', 0, undefined],
])('in %s a draw of %d asks with static=%s', async (locale, draw, expected) => {
  const host = startHost({ locale, consents });
  jest.spyOn(Math, 'random').mockReturnValue(draw);
  // Calls the registered loader without a screen, so the request comes from this call.
  void getLoadGuidedSearchData()?.({ query: 'ab' });
  await passTime(50);
  // Restored ahead of the expectation, so that a failure there doesn't leave the fixed draw to
  // later tests.
  jest.mocked(Math.random).mockRestore();
  expect(requests(host).map(({ queryParams }) => queryParams?.static)).toEqual([expected]);
});

test('a submitted query is trimmed and takes the banners along; blanks alone go nowhere', async () => {
  const host = await openSearch();
  await submit('  ');
  await submit(' Shampoo ');
  expect(opened(host)).toEqual([['Suche nach: Shampoo', { query: 'Shampoo', modules }]]);
  expect(field()).toHaveDisplayValue('Shampoo');
  // The history keeps the term in lower case, and the suggestion 'shampoo' gives way to it, so the
  // word appears once.
  expect(rows()).toEqual([
    'Bereits gesuchter Begriff: shampoo',
    'nach Suchvorschlag: Shampoo Bar suchen',
    'Link: Haare',
  ]);
});

test('a quick submit leaves the banners of the former text behind', async () => {
  const host = await openSearch();
  await type('shampoo');
  // Submitted before a new request can go out, so the answer at hand is still the one for
  // 'shampoo'.
  await type('windeln', 0);
  fireEvent(field(), 'submitEditing');
  expect(opened(host)).toEqual([['Suche nach: windeln', { query: 'windeln', reloadModules: true }]]);
});

test('the arrow copies a suggestion; a press searches for it and counts as a conversion', async () => {
  const host = await openSearch({ ...answer, links: [] });
  await type('sham');
  await press('Suchvorschlag: shampoo ins Suchfeld übernehmen.');
  expect([tracked(host).at(-1), opened(host)]).toEqual([
    ['searchTabAhead', { term: 'sham', suggestion: 'shampoo' }],
    [],
  ]);
  await passTime(250);
  // Drops the calls recorded so far, so the lists below hold just what the press causes.
  host.forget();
  await press('nach Suchvorschlag: Shampoo Bar suchen');
  // The arrow has put 'shampoo' into the field, so that is the text reported, not 'sham'.
  expect(tracked(host)).toEqual([
    ['suggestionClicked', { query: 'shampoo', suggestion: 'Shampoo Bar', source: 'suggestion' }],
    ['searchFieldSuggestions', { inputValue: 'shampoo', chosenSuggestion: 'Shampoo Bar', source: 'suggestion' }],
  ]);
  await passTime(250);
  expect(opened(host)).toEqual([['Suche nach: Shampoo Bar', { query: 'Shampoo Bar', reloadModules: true }]]);
  expect(asked(host)).toEqual(['Shampoo Bar']);
  // The conversion names the query ID of the answer that offered the suggestion.
  expect(
    host.calls('Network', 'POST').map(([, request]) => JSON.parse((request as HostRequest).body).events),
  ).toMatchObject([
    [{ eventType: 'conversion', eventName: 'Suggestion Clicked', queryID: 'q1', objectIDs: ['Shampoo Bar'] }],
  ]);
});

test('a recent search can be repeated, and deleted for good', async () => {
  const host = await openSearch({ metaData: answer.metaData });
  await submit('Handcreme');
  await submit('Haarkur');
  await type('ha');
  await press('Bereits gesuchter Begriff: handcreme');
  expect(opened(host).at(-1)).toEqual(['Suche nach: handcreme', { query: 'handcreme', reloadModules: true }]);
  await type('');
  // The repeated term stands first again, and it appears once although it was searched for twice.
  expect(rows()).toEqual(['Bereits gesuchter Begriff: handcreme', 'Bereits gesuchter Begriff: haarkur']);
  // The answer has a query ID, yet a term from the history sends no conversion.
  expect(host.calls('Network', 'POST')).toEqual([]);

  await press('Suchbegriff handcreme löschen.');
  expect(tracked(host).at(-1)).toEqual(['searchHistoryItemManuallyDeleted', { searchTerm: 'handcreme' }]);
  // Each country has its own history: Austria's is empty, and back in Germany the deleted term is
  // still gone.
  host.setLocale('de-AT');
  await passTime(250);
  expect(rows()).toEqual([]);
  host.setLocale('de-DE');
  await passTime(250);
  expect(rows()).toEqual(['Bereits gesuchter Begriff: haarkur']);
});

test('a search that finds nothing leaves the history', async () => {
  const host = await openSearch({});
  await submit('Xyz');
  // The provider's button calls onNoResults, which takes the term out before the search screen is
  // shown again.
  host.show('ProductSearchResultLauncher', { query: 'Xyz' });
  await press('Nichts');
  host.show('ProductSearchLauncher');
  await passTime(0);
  expect(rows()).toEqual([]);
});

test('there is no field while the host names another screen as the last one', () => {
  startHost().show('ProductSearchLauncher', { lastDisplayedComponent: 'ProductSearchResultLauncher' });
  expect(screen.queryByPlaceholderText('Suchen und finden')).toBeNull();
});

// Without a query the title isn't touched.
test.each([
  ['sortiment', [['Suche nach: sortiment']]],
  ['creme sort=new', [['Produkte']]],
  [undefined, []],
])('the results of %p set the title %j', (query, titles) => {
  const host = startHost();
  host.show('ProductSearchResultLauncher', { query });
  expect(host.calls('Toolbar', 'setTitle')).toEqual(titles);
});

test('a banner is reported once, and a double press leads to its link once', async () => {
  const host = startHost();
  const draw = () => {
    const moduleData = { type: 'QVSearchBanner', data: { ...banner, link: banner.appLink, query: 'shampoo' } };
    return <View>{getComposingModule('QVSearchBanner')?.renderComponent({ moduleData })}</View>;
  };
  // The second drawing brings a new moduleData object with the same content, and must not report
  // the banner again.
  render(draw()).rerender(draw());
  expect(JSON.stringify(screen.toJSON())).toContain('/f_auto,q_auto,c_crop,h_ih,w_800,g_xy_center,x_750/a');
  await press('Feste Pflege');
  await press('Feste Pflege');
  const report = { term: 'shampoo', title: banner.title, appLink: banner.appLink, source: 'guided-search-banner' };
  expect(tracked(host)).toEqual([
    ['bannerDisplayed', report],
    ['bannerClicked', report],
  ]);
  expect(host.calls('Navigation', 'navigateToDeepLink')).toEqual([[banner.appLink]]);
});
