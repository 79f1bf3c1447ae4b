/*
 * Tests the saved list as a customer meets it: paging, refreshing, removing, sharing, and what
 * happens when answers are late, lost or broken. The feature is started once for the whole file,
 * and tests that need a screen open the list on a simulated host of their own. Most then replace
 * single routes of the service, act on the list, and compare its rows, the recorded requests, the
 * tracked events or the messages.
 */
import {
  complete,
  customers,
  passTime,
  refuse,
  type ServiceRequest,
  type SimulatedHost,
  slowly,
} from '@qv/host-simulator/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Share } from 'react-native';
import {
  comeBack,
  count,
  DELETE,
  events,
  findProducts,
  findShareable,
  LOOK_UP,
  messages,
  openList,
  PAGE,
  press,
  requests,
  settle,
  startFeature,
  untilSettled,
} from '../list.test.setup';
import { generateShareMessage, getFAQLink } from './share-message';

// The delays below run on this faked clock, so seconds of waiting for an answer cost no real time.
jest.useFakeTimers();
beforeAll(startFeature);

const list = () => screen.getByTestId('shoppinglist-saved-items');
/**
 * Reads the data handed to the list, so the result doesn't depend on how many rows are drawn.
 */
const wobs = (): string[] => list().props.data;
const scrollToEnd = async () => {
  fireEvent(list(), 'endReached');
  await settle();
};
const deleteFirst = () => press(screen.getAllByTestId('delete-action-button-testid')[0]);

test('the list goes on page by page, and stops at its end', async () => {
  const host = await openList({ customer: customers.anna });
  expect(count()).toHaveTextContent('120 Produkte auf Deiner Merkliste');
  // Pages hold 50 and are counted from 0, so 120 products come as 50, 50 and 20. The third scroll
  // finds nothing more, and the first page, which comes with the opening, isn't tracked.
  for (const length of [100, 120, 120]) {
    await scrollToEnd();
    expect(wobs()).toHaveLength(length);
  }
  expect(events(host)).toEqual([
    'shoppinglist_next_page {"page":1,"pagesize":50}',
    'shoppinglist_next_page {"page":2,"pagesize":50}',
  ]);
});

test('a refresh makes a page that is under way void, and no page is skipped', async () => {
  const host = await openList({ customer: customers.anna });
  await scrollToEnd();
  const twoPages = wobs();
  // Page 2 is held back for a second, so the refresh overtakes it. The 2000 ms below let it
  // arrive, and its rows must not be added to the 50 fresh ones. The next scroll then has to bring
  // page 1 again.
  host.answer({
    [PAGE]: async ({ query, usually }: ServiceRequest) => slowly(query.get('page') === '2' ? 1000 : 0, await usually()),
  });
  await scrollToEnd();
  act(() => list().props.refreshControl.props.onRefresh());
  await passTime(2000);
  expect(wobs()).toHaveLength(50);
  await scrollToEnd();
  expect(wobs()).toEqual(twoPages);
});

// Once two of the first 50 are gone, the service's page 1 begins with what was the 53rd product.
// The 51st and 52nd have slid onto page 0 and would be missed by simply asking for the next page.
test('after removals the list goes on where its rows end', async () => {
  await openList({ customer: customers.anna });
  const removed = wobs().slice(0, 2);
  for (const _ of removed) {
    await deleteFirst();
    await untilSettled();
  }
  while (wobs().length < 118) await scrollToEnd();
  expect(count()).toHaveTextContent(/^118 /);
  // With 118 rows on the list, a set of 120 shows that no product is missing and none came twice.
  expect(new Set([...wobs(), ...removed]).size).toBe(120);
});

/**
 * `before` delays the moment the service acts on its data, `after` delays only the hearing of the
 * answer. That way a page can be made before a removal and still arrive after it.
 */
const late = (before: number, after: number) => async (request: ServiceRequest) => {
  await new Promise(resolve => setTimeout(resolve, before));
  return slowly(after, await request.usually());
};
// The page is asked for first, and settling takes 100 ms before the press. A page made after 300
// ms therefore already lacks the product, while one made at once and heard after 500 ms still
// contains it.
test.each([
  ['before the page is made, and heard after it', late(0, 1000), late(300, 0)],
  ['before the page is made, and heard first', late(0, 0), late(300, 0)],
  ['after the page is made', late(0, 0), late(0, 500)],
])('a product that is removed %s takes no other along', async (_, removal, page) => {
  const host = await openList({ customer: customers.anna });
  await scrollToEnd();
  const [removed, ...others] = wobs();
  host.answer({ [PAGE]: page, [DELETE]: removal });
  await scrollToEnd();
  await deleteFirst();
  await passTime(2000);
  host.answerAsUsual();
  await scrollToEnd();
  await scrollToEnd();
  // 100 rows were loaded and one was removed, so the first 99 must be the others in their old
  // order.
  expect(wobs().slice(0, 99)).toEqual(others);
  expect(wobs()).not.toContain(removed);
  expect(count()).toHaveTextContent(/^119 /);
});

test('a service that repeats its last page without naming it is asked no further', async () => {
  // Page 0 has 50 items and page 1 has 50 - 50 / 2 = 25, with ids 50 to 74. Any later page number
  // gets page 1 again, and no answer carries `last` or `totalElements`, so the end shows only in
  // the repetition.
  const pages = [0, 50].map(from => ({
    content: Array.from({ length: 50 - from / 2 }, (_, index) => ({ id: from + index, wob: String(from + index) })),
  }));
  const host = await openList({
    routes: { [PAGE]: ({ query }: ServiceRequest) => pages[Math.min(Number(query.get('page')), 1)] },
  });
  await scrollToEnd();
  await scrollToEnd();
  host.forget();
  await scrollToEnd();
  expect(requests(host)).toEqual([]);
  expect(wobs()).toHaveLength(75);
});

test('a heart on another screen adds its product to the rows, and takes none away in a dead spot', async () => {
  const host = await openList({ customer: customers.anna });
  while (wobs().length < 120) await scrollToEnd();
  const saved = wobs();
  // `screen` is the newest one.
  const covered = list();
  // Saving from a heart also refreshes the list. With page 1 refused, the rows stay as they were,
  // without even the new product, until a later attempt succeeds. That attempt needs no scroll or
  // press, only time.
  host.answer({
    [PAGE]: ({ query, usually }: ServiceRequest) => (query.get('page') === '1' ? refuse(904) : usually()),
  });
  host.show('Hearts', { products: [{ wob: 11, gtin: 1 }] });
  await settle();
  await press(screen.getByRole('button', { name: 'Produkt merken' }));
  host.close();
  await settle();
  expect(covered.props.data).toEqual(saved);
  host.answerAsUsual();
  await passTime(7000);
  expect(covered.props.data).toEqual(['11', ...saved]);
});

test('a row whose removal got no answer before the network went leaves when that is back', async () => {
  const host = await openList();
  const [, ...others] = wobs();
  host.answer({
    async [DELETE]({ usually }: ServiceRequest) {
      // The service deletes the item first and only its answer is lost, so the customer sees an
      // error for a removal that did take place.
      await usually();
      host.surroundings.isOnline = false;
      return refuse(904);
    },
  });
  await deleteFirst();
  expect(messages(host)).toEqual(['Es ist ein Fehler aufgetreten.']);
  host.setOnline(true);
  await settle();
  expect(wobs()).toEqual(others);
});

test.each<[string, (host: SimulatedHost) => unknown]>([
  ['the next scroll', () => fireEvent(list(), 'scrollBeginDrag', { nativeEvent: {} })],
  ['the return to the screen', comeBack],
  ['the return of the network', host => [false, true].map(host.setOnline)],
])('a page that fails takes no row away, and %s asks for it again', async (_, act) => {
  const host = await openList({ customer: customers.anna });
  host.answer({ [PAGE]: refuse(500) });
  await scrollToEnd();
  await scrollToEnd();
  expect(wobs()).toHaveLength(50);
  host.answerAsUsual();
  // This `act` is the step of the test case and hides the one imported from the testing library.
  // `comeBack` gets only the host here, so no minutes pass.
  await act(host);
  await settle();
  expect(wobs()).toHaveLength(100);
  // The failed attempts aren't tracked, only the page that came.
  expect(events(host)).toHaveLength(1);
});

test('a refresh that fails is made up for without a loss of rows', async () => {
  const host = await openList({ customer: customers.anna });
  await scrollToEnd();
  host.setOnline(false);
  act(() => list().props.refreshControl.props.onRefresh());
  await settle();
  expect(wobs()).toHaveLength(100);
  host.forget();
  host.setOnline(true);
  await settle();
  expect(wobs()).toHaveLength(100);
  // Both loaded pages are asked for again, each once, although the failed refresh had been started
  // by hand.
  expect(requests(host)).toEqual([expect.stringContaining('page=0'), expect.stringContaining('page=1')]);
});

test('who comes back after an hour gets all rows anew, in place', async () => {
  const host = await openList({ customer: customers.anna });
  await scrollToEnd();
  const [first, ...others] = wobs();
  host.forget();
  // 50 minutes are still within the hour. The 15 further down make it 65 since the rows were
  // loaded, so the age counts on over several absences.
  await comeBack(host, 50);
  expect(requests(host)).toEqual([]);
  host.answer({ [PAGE]: refuse(500) });
  // A page that has failed doesn't keep the others from being asked for.
  await scrollToEnd();
  await comeBack(host, 15);
  expect(wobs()).toEqual([first, ...others]);
  host.answer({
    [PAGE]: async ({ usually }: ServiceRequest) => {
      const page = (await usually()) as { content: { wob: string }[] };
      return { ...page, content: page.content.filter(({ wob }) => wob !== first) };
    },
  });
  // No more minutes are needed: the refresh that failed is still owed, so the next return makes up
  // for it.
  await comeBack(host);
  expect(wobs().slice(0, others.length)).toEqual(others);
});

test('what a second phone has moved to a page that is already loaded still comes, and what it has removed leaves with the next return', async () => {
  const saved = Array.from({ length: 120 }, (_, id) => ({ id, wob: String(id) }));
  const host = await openList({
    routes: {
      [PAGE]({ query }: ServiceRequest) {
        const end = 50 * (Number(query.get('page')) + 1);
        return { content: saved.slice(end - 50, end), totalElements: saved.length, last: end >= saved.length };
      },
    },
  });
  // The service now holds ids 3 to 119, so its page 1 starts at id 53. Ids 50 to 52 have moved to
  // page 0, which was loaded before, and must still be fetched. The removed 0 to 2 stay until the
  // next return.
  const removed = saved.splice(0, 3);
  await scrollToEnd();
  await scrollToEnd();
  expect(wobs()).toEqual([...removed, ...saved].map(({ wob }) => wob));
  await comeBack(host);
  expect(wobs()).toEqual(saved.map(({ wob }) => wob));
});

test("a page that arrives after the logout isn't shown to the next customer", async () => {
  const host = await openList({
    routes: {
      // Bela's page arrives during the 1000 ms in which nobody is logged in. Anna's takes 2000 ms,
      // which leaves a gap where rows kept from Bela would show.
      [PAGE]: async ({ customerId, usually }: ServiceRequest) =>
        slowly(customerId === customers.bela.id ? 500 : 2000, await usually()),
    },
  });
  host.logOut();
  await passTime(1000);
  host.logIn(customers.anna);
  await settle();
  expect(screen.queryByText(/Artikel/)).toBeNull();
  await passTime(3000);
  expect(count()).toHaveTextContent(/^120 /);
});

// An empty list and a failure must read differently: a 200 that brings no page is treated like a
// 500, not like a list without products.
test.each([
  [{ content: [], totalElements: 0, last: true }, 'Bisher hast Du noch keine Produkte hinzugefügt'],
  [{ content: [{ id: 1, wob: 11 }], totalElements: 1, last: true }, 'Ein Produkt auf Deiner Merkliste'],
  [complete(200), 'Die Merkliste steht gerade nicht zur Verfügung'],
  [refuse(500), 'Die Merkliste steht gerade nicht zur Verfügung'],
])('the page %j shows "%s"', async (page, text) => {
  await openList({ routes: { [PAGE]: page } });
  expect(screen.getByText(text)).toBeVisible();
});

test('an item without its id or its article costs only itself', async () => {
  await openList({
    routes: { [PAGE]: { content: [{ id: 1 }, null, { wob: '12' }, { id: 3, wob: '13' }], last: true } },
  });
  expect(wobs()).toEqual(['13']);
});

test("the hearts of a loaded page's articles don't wait for their look-up", async () => {
  // The look-up takes 1000 ms and would find nothing, while settling takes 100. A filled heart can
  // therefore only come from the loaded page.
  const host = await openList({ routes: { [LOOK_UP]: slowly(1000, { content: [] }) } });
  host.show('Hearts', { products: [{ wob: Number(wobs()[0]), gtin: 1 }] });
  await settle();
  expect(screen.getByRole('button', { name: 'Produkt nicht merken' })).toBeVisible();
});

test('a row leaves when the service has deleted it, and not before', async () => {
  const host = await openList({ routes: { [DELETE]: refuse(500) } });
  const [first, ...others] = wobs();
  await deleteFirst();
  expect(count()).toHaveTextContent(/^6 /);
  host.answerAsUsual();
  // Drops the refused request, so the comparison below sees only what the later two presses sent.
  // The third comes before the 400 ms a moved row needs, and sends nothing.
  host.forget();
  await deleteFirst();
  // Meant for the row that has just left.
  await deleteFirst();
  expect(wobs()).toEqual(others);
  expect(count()).toHaveTextContent(/^5 /);
  expect(requests(host)).toEqual(['DELETE /v2/shopping-lists/items/7121?listType=DEFAULT']);
  expect(events(host)).toEqual([`shoppinglist_remove_item_swipe {"wob":"${first}"}`]);
  expect(messages(host)).toEqual(['Es ist ein Fehler aufgetreten.', 'Das Produkt wird nicht mehr gemerkt.']);
});

test('a row leaves although the product service, which only the tracking needs, gives no answer', async () => {
  await openList();
  // This promise never settles, so a removal that waited for it would leave the count at 6.
  findProducts.mockReturnValueOnce(new Promise(() => {}));
  await deleteFirst();
  expect(count()).toHaveTextContent(/^5 /);
});

test('sharing lists 40 products, and is tracked only when it took place', async () => {
  // The first press gets the dismissed sheet, every later one the shared one.
  const sheet = jest
    .spyOn(Share, 'share')
    .mockResolvedValueOnce({ action: 'dismissedAction' })
    .mockResolvedValue({ action: 'sharedAction' });
  const host = await openList({ customer: customers.anna });
  const share = () => press(screen.getByRole('button', { name: 'Meine Merkliste teilen' }));
  await share();
  expect(events(host)).toEqual([]);
  await share();
  // 50 rows are loaded, so the limit of 40 cuts the list and the message has to say so.
  const shared = wobs().slice(0, 40);
  expect(events(host)).toEqual([`shoppinglist_share_button_pressed {"wobs":"${shared.join(',')}"}`]);
  expect(sheet.mock.lastCall?.[0].message?.split('\n')).toEqual([
    'Meine Merkliste für den nächsten qv-Einkauf:',
    '',
    ...shared.map(wob => `• Artikel ${wob}`),
    '',
    'Es können nur 40 Produkte geteilt werden.',
    '',
    expect.stringMatching(/^Erstellt mit der qv-App https:.*\/meinqv-app\?wt_mc=ml-share$/),
  ]);
});

test('what was found to share stays when the products fail for the next page', async () => {
  const sheet = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'dismissedAction' });
  await openList({ customer: customers.anna });
  findShareable.mockRejectedValueOnce(new Error('503'));
  await scrollToEnd();
  // The look-up asks for all 100 loaded products, not just the new 50. Its failure must not
  // discard what the first 50 gave.
  expect(findShareable.mock.lastCall?.[0]).toHaveLength(100);
  await press(screen.getByRole('button', { name: 'Meine Merkliste teilen' }));
  expect(sheet.mock.lastCall?.[0].message?.match(/•/g)).toHaveLength(40);
});

test('a shared line names the brand once, and the link is the one of the country', () => {
  const products = [
    { title: 'lindhag Seife', brandName: 'lindhag' },
    { title: 'Creme', brandName: 'auwiese' },
  ];
  // The slice skips the greeting and the blank line after it. "Creme" gets its brand put in front,
  // while the soap's title already starts with it.
  expect(generateShareMessage(products, getFAQLink('de-AT', 'https://shop')).split('\n').slice(2)).toEqual([
    '• lindhag Seife',
    '• auwiese Creme',
    '',
    'Erstellt mit der qv-App https://shop/app?wt_mc=ml-share',
  ]);
  // Exactly 40 products is still within the limit, so no note stands between the last product and
  // the closing line. Without an address given, that line ends after its space.
  expect(generateShareMessage(Array(40).fill(products[0]), getFAQLink('de-DE'))).toMatch(
    /Seife\n\nErstellt mit der qv-App $/,
  );
});
