/*
 * Tests the screen against a simulated host and service, from the request to the drawn row. `open`
 * starts the host with a set of bought articles and shows the screen; the routes cut their pages
 * from that set, so taking an article off it moves the later ones up, as on the service. Tests
 * then scroll, drag, press or change the surroundings, let time pass, and compare the listed
 * articles with the pages asked for, the messages and the tracked events. `host.forget()` starts
 * the record of calls afresh, so what is expected after it leaves out the first load.
 */
import { clearSharedCache, type HostRequest, startCore, unlistedScreen } from '@qv/core';
import {
  complete,
  customers,
  passTime,
  refuse,
  type ServiceRequest,
  type SimulatedHost,
  slowly,
  startHost,
} from '@qv/host-simulator/testing';
import {
  getMyProducts,
  type MyProductsTileProps,
  registerGetShoppingListShareableProducts,
  registerMyProductsTile,
  registerPriceLegend,
} from '@qv/integration';
import { act, fireEvent, render, screen, userEvent, within } from '@testing-library/react-native';
import { Platform, Text } from 'react-native';
import { registerProductRecommendations } from '../index';
import { t } from '../texts/translations';

// Delays, retries and an hour's absence pass without real waiting; `passTime` has to be awaited
// for anything to arrive.
jest.useFakeTimers();

const PAGES = 'GET /my-products/public/:country/recommendations/supplyreco';
const IGNORE = 'POST /my-products/public/de/ignore-legacy';
const BINDING = 'GET /loyalty-card/cache/tenants/:tenant/customers/:customer/accountbinding';
const ALTERNATIVES = 'GET /product-recommendations/public/de/recommendations/content-based-alternatives/wob/:wob';
const [BIND, AGREE] = ['Jetzt PAYBACK Konto verknüpfen', 'Jetzt zustimmen'];

/**
 * A mock, so that tests can count the draws of a row and read the props it was last given. A press
 * hands on the article's number as `wob` and `gtin` alike.
 */
const Tile = jest.fn(({ wob, onPress }: MyProductsTileProps) => (
  <Text onPress={() => onPress?.({ wob, gtin: wob })}>{`Artikel ${wob}`}</Text>
));

// The registrations are made once and hold for all the tests below; what differs between tests is
// set by `open` or `startHost`.
beforeAll(() => {
  startCore();
  registerProductRecommendations();
  registerMyProductsTile(Tile);
  registerPriceLegend(() => <Text>Preise</Text>);
  registerGetShoppingListShareableProducts(async wobs => wobs.map(wob => ({ title: `Bild ${wob}` })));
});
// Loaded pages outlive a screen in the shared cache: without this, a test for the same customer
// could begin with the rows of the test before.
beforeEach(clearSharedCache);

/**
 * Both ends are included: `range(1, 3)` is 1, 2, 3, and `range(1, 0)` is empty, which `open(0)`
 * relies on.
 */
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);

/** Anna has bought the articles 1 to `count`; the routes get the list, to take articles off it. */
async function open(count: number, getRoutes = (_bought: Set<number>): object => ({}), surroundings = {}) {
  // A set keeps the order of insertion, so the pages cut from it stay in ascending order after a
  // removal.
  const bought = new Set(range(1, count));
  const host = startHost({
    customer: customers.anna,
    ...surroundings,
    routes: {
      [PAGES]: ({ query }: ServiceRequest) => {
        // With 23 articles, page 1 starts at index 10 and holds 11 to 20. As 20 is less than 23 it
        // isn't the last; page 2 holds 21 to 23 and is, as 30 is not less than 23.
        const start = Number(query.get('page')) * 10;
        const content = [...bought].slice(start, start + 10).map(wob => ({ wob, type: 'bought' }));
        return { content, lastPage: start + 10 >= bought.size, totalResults: bought.size };
      },
      ...getRoutes(bought),
    },
  });
  host.show('ProductRecommendations');
  await passTime(50);
  return host;
}

/** Removals that take as long, and end as, the table says. */
const removals =
  (plan: Record<number, [millis: number, answer: ReturnType<typeof complete>]>) => (bought: Set<number>) => ({
    [IGNORE]: ({ body }: ServiceRequest) => {
      const { wob } = body as { wob: number };
      // An article that the plan doesn't name is removed with 204 and no delay.
      const [millis = 0, answer = complete(204)] = plan[wob] ?? [];
      // The article goes halfway through the wait. With 300 ms it is gone from the service after
      // 150, while the app learns of it at 300; in between, the two cut their pages differently. A
      // failed removal leaves the set as it was.
      if (answer.status < 300) setTimeout(() => bought.delete(wob), millis / 2);
      return slowly(millis, answer);
    },
  });

const list = () => screen.getByTestId('my-products-list');
/**
 * Reads the list's data, not its drawn rows, so it also counts products that the list hasn't drawn
 * yet.
 */
const listed = (): number[] => list().props.data.map(({ wob }: { wob: number }) => wob);
const row = (wob: number) => within(screen.getByTestId(`my-products-row-${wob}`));
const remove = (wob: number) => fireEvent.press(row(wob).getByTestId('delete-action-button-testid'));
const toggle = (wob: number) => fireEvent.press(row(wob).getByRole('button', { name: 'Alternative Empfehlungen' }));
/**
 * Gives the addresses in the order of the calls; the empty array drops those that don't match.
 */
const asked = (host: SimulatedHost, part: string) =>
  host.calls('Network', 'GET').flatMap(([url]) => (String(url).includes(part) ? String(url) : []));
/**
 * Relies on `size` standing directly before `page` in the address: `size=10&page=2` gives 2.
 * Another page size or order would give NaN.
 */
const askedPages = (host: SimulatedHost) => asked(host, 'supplyreco').map(url => Number(url.split('size=10&page=')[1]));
/**
 * The fourth argument is JSON. An event becomes a line such as `recommendation.seen 5 supplyreco`,
 * so order and number can be compared at once.
 */
const events = (host: SimulatedHost) =>
  host.calls('EventTracker', 'trackUserAction').map(([type, , , keyword]) => {
    const { recommendation, context } = JSON.parse(String(keyword));
    return `${type} ${recommendation.wob} ${context.businessType}`;
  });

async function scrollToEnd() {
  // Fired by hand, as no layout takes place in the test that could make the list report its end.
  fireEvent(list(), 'endReached');
  await passTime(50);
}
/**
 * The visible part is 800 high and the content 3000, so a drag reaches the end at y = 2200.
 */
async function dragTo(y: number) {
  const size = { width: 390, height: 800 };
  const nativeEvent = { contentOffset: { x: 0, y }, contentSize: { ...size, height: 3000 }, layoutMeasurement: size };
  fireEvent(list(), 'scrollEndDrag', { nativeEvent });
  await passTime(50);
}

describe('the list', () => {
  test('grows by the next page alone until the last, and draws no row twice', async () => {
    const host = await open(23);
    host.answer({
      [PAGES]: async ({ query }: ServiceRequest) => {
        // Page 1 begins with 10 again, as if the list had changed between the loads. Ten articles
        // mean that more follow; page 2 with 20 alone is the last.
        const wobs = query.get('page') === '1' ? range(10, 19) : [20];
        return slowly(200, { content: wobs.map(wob => ({ wob })), lastPage: wobs.length < 10 });
      },
    });
    // Forgets the draws of the first page, so that a later call for an article up to 10 would be a
    // needless second draw.
    Tile.mockClear();
    await scrollToEnd();
    // The second report comes 50 ms into a load of 200 ms and must not ask for page 1 again.
    await scrollToEnd();
    expect(screen.getByRole('progressbar')).toBeOnTheScreen();
    await passTime(200);
    await scrollToEnd();
    await passTime(200);
    await scrollToEnd();
    expect(askedPages(host)).toEqual([0, 1, 2]);
    expect(listed()).toEqual(range(1, 20));
    expect(Tile.mock.calls.filter(([{ wob }]) => wob <= 10)).toEqual([]);
    expect(screen.queryByRole('progressbar')).toBeNull();
    expect(screen.getByText('Preise')).toBeOnTheScreen();
  });

  // In the second case `lastPage` is null, so the page's emptiness decides: no products make it
  // the last, and the second scroll asks for nothing.
  test.each([
    ['the service refuses', complete(404)],
    ["is empty and doesn't say that it is the last", { content: [], lastPage: null }],
  ])('ends without a word at a page that %s', async (_, answer) => {
    const host = await open(23);
    host.answer({ [PAGES]: answer });
    await scrollToEnd();
    await scrollToEnd();
    expect(listed()).toEqual(range(1, 10));
    expect(askedPages(host)).toEqual([0, 1]);
  });

  test('asks for a page that failed again when it is dragged on at its end, and else by itself', async () => {
    const host = await open(23);
    host.answer({ [PAGES]: complete(500) });
    await scrollToEnd();
    // As the list reports its end when the spinner has gone.
    await scrollToEnd();
    // 1000 + 800 is well short of 3000, so this drag doesn't ask again; 2200 + 800 is exactly the
    // end, and does.
    await dragTo(1000);
    expect(askedPages(host)).toEqual([0, 1]);
    await dragTo(2200);
    expect(askedPages(host)).toEqual([0, 1, 1]);
    host.answerAsUsual();
    // Nothing is touched from here on: the ten further rows have to come from a retry that runs by
    // itself.
    await passTime(20_000);
    expect(listed()).toHaveLength(20);
  });

  // The 60 is the error group of this list, the second number comes from the host's code. 904 can
  // mean a missing network, but the host is online here, so the failure stays an error and doesn't
  // become the connection hint.
  test.each([
    ['404', '(60-40)'],
    ['904', '(60-49)'],
  ])('gives way to an error hint when the host refuses with %s, whose button loads again', async (code, shown) => {
    const host = await open(0, () => ({ [PAGES]: refuse(code) }));
    expect(screen.getByText(shown, { exact: false })).toBeOnTheScreen();
    // `bought` is empty in this test, so the ten rows expected below are the simulated host's own.
    host.answerAsUsual();
    await userEvent.press(screen.getByRole('button'));
    await passTime(50);
    expect(listed()).toHaveLength(10);
  });

  test('waits for the network, and loads once when it is back', async () => {
    const host = await open(3, undefined, { isOnline: false });
    expect(screen.getByText('Keine Internetverbindung')).toBeOnTheScreen();
    // Drops the failed first request from the record, so the single 0 below is the load that the
    // returning network set off.
    host.forget();
    host.setOnline(true);
    await passTime(50);
    expect(listed()).toEqual([1, 2, 3]);
    expect(askedPages(host)).toEqual([0]);
  });

  test('tells a guest that there is no network, and asks once', async () => {
    const host = await open(3, undefined, { customer: undefined, isOnline: false });
    await passTime(1000);
    expect(screen.getByText('Keine Internetverbindung')).toBeOnTheScreen();
    // A guest's screen loads too. The second that passes shows that the failure isn't followed by
    // one request after another.
    expect(askedPages(host)).toEqual([0]);
  });

  test('loads every page again when pulled, and after a drag only if the network has gone unreported', async () => {
    const host = await open(23);
    await scrollToEnd();
    host.forget();
    await dragTo(0);
    expect(askedPages(host)).toEqual([]);
    // Calls the handler directly; pulling asks for both loaded pages, not just the first.
    act(() => void list().props.refreshControl.props.onRefresh());
    await passTime(50);
    expect(askedPages(host)).toEqual([0, 1]);

    // Changed behind the app's back, without the report that `setOnline` stands for. The drag
    // finds the loss and reloads; that fails at page 0, so page 1 isn't asked for and the 20 rows
    // stay.
    host.surroundings.isOnline = false;
    await dragTo(0);
    expect(askedPages(host)).toEqual([0, 1, 0]);
    expect(listed()).toEqual(range(1, 20));
  });

  // With 23 articles two pages are held, yet one request is expected, because the reload stops at
  // the first page that fails. With 0 the empty list counts as known, so no error hint takes its
  // place.
  test.each([23, 0])('of %i is asked for again on a return after an hour, and stays when that fails', async count => {
    const host = await open(count);
    await scrollToEnd();
    const shown = listed();
    host.answer({ [PAGES]: refuse(500) });
    host.forget();
    host.open(unlistedScreen('Elsewhere'));
    await passTime(61 * 60_000);
    host.close();
    await passTime(50);
    expect(askedPages(host)).toEqual([0]);
    expect(listed()).toEqual(shown);
    expect(screen.queryByText(/60-50/)).toBeNull();
  });

  test('shows the next customer nothing of the former, not even a removal that fails late', async () => {
    const host = await open(3, removals({ 2: [500, complete(500)] }));
    remove(2);
    await passTime(50);
    // The next customer's page takes 200 ms, which leaves a moment in which rows of the former one
    // would show.
    host.answer({ [PAGES]: slowly(200, { content: [{ wob: 77 }], lastPage: true }) });
    host.logOut();
    expect(screen.getByText('Jetzt anmelden')).toBeOnTheScreen();
    host.logIn(customers.bela);
    expect(listed()).toEqual([]);
    // The failed removal ends in this time, after the change of customer. `settle` then finds that
    // the session is no longer the same and doesn't put article 2 into the new pages.
    await passTime(1000);
    expect(listed()).toEqual([77]);
    expect(host.messages).toEqual([]);
  });

  test('is lent to the shopping list, and asks nothing while its tab is not active', async () => {
    const host = startHost({ customer: customers.bela });
    const Lent = getMyProducts();
    const tab = { customerId: customers.bela.id, tenantId: '100', isLoggedIn: true };
    // An inactive tab draws nothing, so its hooks don't run and no page is asked for.
    render(<Lent {...tab} isActive={false} />);
    await passTime(50);
    expect(askedPages(host)).toEqual([]);
    host.setOnline(false);
    screen.rerender(<Lent {...tab} isActive />);
    await passTime(50);
    expect(screen.getByText('Keine Internetverbindung')).toBeOnTheScreen();
    host.setOnline(true);
    await passTime(50);
    expect(screen.getByText('Artikel 1102320')).toBeOnTheScreen();
  });
});

describe('a removal', () => {
  test('takes the row away at once, and then asks for the last loaded page alone', async () => {
    // The service drops 5 after 150 ms and answers after 300. The check at 200 ms falls between
    // the two: the row is gone though no answer has come.
    const host = await open(35, removals({ 5: [300, complete(204)] }));
    await scrollToEnd();
    host.forget();
    remove(5);
    await passTime(200);
    expect(listed()).toEqual([...range(1, 4), ...range(6, 20)]);
    // The service has moved 21 to the second page by now: the third would skip it.
    await scrollToEnd();
    await passTime(200);
    // Without 5, the second page holds 12 to 21. Loading it again brings in 21, which page 2, now
    // starting at 22, would have left out.
    expect(listed()).toEqual([...range(1, 4), ...range(6, 21)]);
    expect(askedPages(host)).toEqual([1]);
    expect(host.calls('Network', 'POST').map(([, request]) => (request as HostRequest).body)).toEqual(['{"wob":5}']);
    expect(host.messages).toMatchObject([{ feature: 'reco', text: 'Das Produkt wurde entfernt.', style: 'Success' }]);
    expect(events(host)).toEqual(['recommendation.seen 5 supplyreco', 'recommendation.ignored 5 supplyreco']);
  });

  test.each([
    ['completes with 500', complete(500), true, [{ text: 'Es ist ein Fehler aufgetreten.', style: 'Failure' }]],
    ['is refused', refuse(500), true, []],
    ['finds no network', complete(204), false, [{ kind: 'offline', feature: 'reco-app-module' }]],
  ])('that %s puts the row back', async (_, answer, isOnline, messages) => {
    // The removal leaves ten products, so 11 moves to the first page and the second disappears.
    // Putting 5 back makes eleven again and needs that page from `formerPages`.
    const host = await open(11, removals({ 5: [100, answer] }));
    await scrollToEnd();
    if (!isOnline) host.setOnline(false);
    remove(5);
    await passTime(200);
    expect(listed()).toEqual(range(1, 11));
    // Arrays must agree in length here, so an empty one means that no message was shown.
    expect(host.messages).toMatchObject(messages);
    expect(events(host)).toEqual(['recommendation.seen 5 supplyreco']);
  });

  test('whose answer is lost has all pages asked for again: nothing comes back, and nothing is hidden', async () => {
    // The service removes the article but its answer doesn't arrive, so 5 is first put back.
    // Loading page 1 alone would then leave 5 in the first page and lose 11, which has moved
    // there; loading both pages sets this right.
    await open(35, bought => ({
      [IGNORE]: ({ body }: ServiceRequest) => {
        bought.delete((body as { wob: number }).wob);
        return refuse(904);
      },
    }));
    await scrollToEnd();
    remove(5);
    await passTime(200);
    expect(listed()).toEqual([...range(1, 4), ...range(6, 21)]);
  });

  test('leaves alone those that overlap with it, however they end', async () => {
    // The answers come after 100, 200, 300 and 900 ms. At 400 ms 4 and 5 are back, 3 is gone for
    // good and 12 is still waiting.
    const plan = removals({
      4: [100, refuse(500)],
      5: [200, refuse(500)],
      3: [300, complete(204)],
      12: [900, complete(204)],
    });
    await open(15, plan);
    await scrollToEnd();
    // From below: a row that has just moved up takes no press.
    for (const wob of [12, 5, 4, 3]) remove(wob);
    await passTime(400);
    const left = range(1, 15).filter(wob => wob !== 3 && wob !== 12);
    expect(listed()).toEqual(left);
    // The removal of 12 ends now, and with it the last one under way, so pages are loaded again;
    // the rows must not change.
    await passTime(1000);
    expect(listed()).toEqual(left);
  });
});

describe('the alternatives of a row', () => {
  test('load when they open; the chosen one takes the tile, and the row can no longer be removed', async () => {
    const host = await open(2, () => ({ [ALTERNATIVES]: [{ wob: 71 }, { wob: 72 }] }));
    expect(asked(host, 'alternatives')).toEqual([]);
    toggle(1);
    await passTime(100);
    // A second press 100 ms after the first doesn't close the row: its alternatives are chosen
    // from below.
    toggle(1);
    await passTime(300);
    await userEvent.press(screen.getByRole('radio', { name: 'Bild 72' }));
    await userEvent.press(row(1).getByText('Artikel 72'));
    expect(events(host)).toEqual([
      'recommendation.seen 72 content-based-alternatives',
      'recommendation.clicked 72 content-based-alternatives',
    ]);
    // The tile shows 72, but its context still names article 1, the one that the alternative was
    // offered for.
    expect(Tile.mock.lastCall?.[0].context).toMatchObject({
      productRecommendationsTrackingContext: { recommendation: { wob: 1 } },
    });
    expect(row(1).queryByTestId('delete-action-button-testid')).toBeNull();

    // Choosing the row's own article again makes it removable again.
    await userEvent.press(screen.getByRole('radio', { name: 'Bild 1', checked: false }));
    expect(row(1).getByTestId('delete-action-button-testid')).toBeOnTheScreen();
    toggle(1);
    await passTime(400);
    expect(screen.queryByRole('radio')).toBeNull();
  });

  // An empty answer, an error status and a refusal by the host all end in the same text.
  test.each([[[]], [complete(500)], [refuse(500)]])('say that there are none after the answer %j', async answer => {
    await open(1, () => ({ [ALTERNATIVES]: answer }));
    toggle(1);
    await passTime(300);
    expect(screen.getByText('Wir haben keine Alternativen für dieses Produkt gefunden.')).toBeOnTheScreen();
  });
});

describe('an empty list', () => {
  // Code -1 offers the link to an account on ios, as a 404 does, but nothing on android. An empty
  // binding lacks the consent and asks for it; in it-IT there is no button even after a 404.
  test.each([
    ['de-DE', 'android', refuse(404), [BIND]],
    ['de-DE', 'android', complete(404), [BIND]],
    ['de-DE', 'ios', refuse(-1), [BIND]],
    ['de-DE', 'android', refuse(-1), []],
    ['de-DE', 'android', complete(500, {}), []],
    ['de-DE', 'android', {}, [AGREE]],
    ['de-DE', 'android', { thirdPartyEweAgreedTo: true }, []],
    ['it-IT', 'android', refuse(404), []],
  ] as const)('in %s on %s with the binding %j offers %j', async (locale, os, binding, buttons) => {
    jest.replaceProperty(Platform, 'OS', os);
    await open(0, () => ({ [BINDING]: binding }), { locale });
    // Compares whole lists, so a button too many fails as well as a missing one.
    expect(screen.queryAllByRole('button')).toEqual(buttons.map(name => screen.getByRole('button', { name })));
    const hint = buttons[0] === AGREE ? 'paybackNoMarketingEwe' : 'noProducts';
    expect(screen.getByText(t(`recoApp.myProducts.hintView.${hint}.title`))).toBeOnTheScreen();
  });

  test('leads to the account page of the country, and offers nothing that was meant for the former customer', async () => {
    const host = await open(0, undefined, { customer: customers.bela, locale: 'de-AT' });
    await userEvent.press(screen.getByRole('button'));
    expect(host.calls('RaZavoDuridid', 'openAuthenticated')[0]?.slice(0, 2)).toEqual([
      expect.stringContaining('qv.at.example/payback?'),
      'PAYBACK',
    ]);
    // Holds back the binding for 500 ms. In that time the screen knows nothing of the new
    // customer's account and must not keep the button of the former one.
    host.answer({ [BINDING]: slowly(500, {}) });
    host.logIn(customers.anna);
    await passTime(100);
    expect(screen.getByText(/Überblick/)).toBeOnTheScreen();
    expect(screen.queryByRole('button')).toBeNull();
    await passTime(500);
    expect(screen.getByRole('button', { name: AGREE })).toBeOnTheScreen();
  });
});
