/*
 * Runs the purchase screen against a simulated host and checks what is drawn and what the host was
 * asked. A test sets the service's answer for the list's route, opens the screen, acts on it and
 * then moves the clock, since answers, retries and messages arrive with time. The core and the
 * feature are started once for the whole file, while the host is started anew in each call of
 * open. Helpers build the pages and read back rows, queries and tracked actions.
 */
import { debounce, startCore } from '@qv/core';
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
import { useInvalidationStore } from '@qv/order-history';
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { registerPurchaseHistoryComponents, startPurchaseHistory } from '../index';
import * as titles from '../receipt/use-ebon-title';

// Lets a test pass an hour in no time; without passTime, nothing that waits on a timer goes on.
jest.useFakeTimers();

beforeAll(() => {
  startCore();
  startPurchaseHistory();
  registerPurchaseHistoryComponents();
});

const LIST = 'GET /purchases/v1/purchasehistory';
const GENERAL_ERROR = /^Beim Laden der Seite ist ein Fehler/;
const EMPTY = 'Du hast hier noch keine Einkäufe';

/**
 * The day must have one digit, as the zero before it is fixed: 5 gives the id r5 and 5 March.
 * Whatever is in more replaces the defaults.
 */
const receipt = (day: number, more?: object) => ({
  id: `r${day}`,
  purchaseType: 'MARKET',
  dateTimePlaced: `2024-03-0${day}T14:07:59+01:00`,
  currency: 'EUR',
  totalAmount: 12.5,
  ...more,
});
/**
 * Any purchaseType but MARKET makes an order. The id has to be numeric, because conversion turns
 * "4711" into the number 4711. The date is that of receipt(4).
 */
const order = {
  ...receipt(4),
  id: '4711',
  purchaseType: 'ANYTHING_ELSE',
  totalAmount: 30,
  orderData: { orderType: 'BY_DRONE', deliveryState: 'SENT', openAmount: 0, fulfillmentTimeHint: null },
};
const page = (purchaseHistoryItems: object[], more?: object) => ({
  purchaseHistoryItems,
  hasMoreElements: false,
  ...more,
});
/**
 * Says there is more, so that reaching the end leads to a second request.
 */
const firstPage = page([receipt(5)], { hasMoreElements: true });
/**
 * Tells pages apart by the cursor: a request without untilDateTimePlaced gets first, one with it
 * gets later.
 */
const paged =
  (later: unknown, first: unknown = firstPage) =>
  ({ query }: ServiceRequest) =>
    query.has('untilDateTimePlaced') ? later : first;

/**
 * The options are spread last, so a test can replace the customer, even with undefined for a
 * guest. The short wait lets an immediate answer be drawn before the test goes on.
 */
async function open(answer?: object, options?: Parameters<typeof startHost>[0]) {
  const host = startHost({ customer: customers.anna, routes: answer && { [LIST]: answer }, ...options });
  host.show('PurchaseScreen');
  await passTime(10);
  return host;
}
const list = () => screen.getByTestId('purchase-list');
const reachEnd = () => fireEvent(list(), 'endReached');
/**
 * Calls the function the list has put into the shared store, as a cancellation elsewhere would.
 * The void keeps the promise from act, which therefore stays synchronous; the test passes the time
 * itself.
 */
const cancelOrder = () => act(() => void useInvalidationStore.getState().reload?.());
const pull = () => act(() => list().props.refreshControl.props.onRefresh());
/**
 * Reads receipt titles from top to bottom and gives an empty array when there are none, so an
 * empty list can be asserted too.
 */
const days = () => screen.queryAllByTestId('ebon-item-title').map(title => title.children.join(''));
/**
 * Takes in every GET over the network, so an empty result means that nothing at all was fetched.
 */
const queries = (host: SimulatedHost) =>
  host.calls('Network', 'GET').map(([, options]) => (options as { queryParams: unknown }).queryParams);
const actions = (host: SimulatedHost) => host.calls('EventTracker', 'trackUserAction');
const actionTypes = (host: SimulatedHost) => actions(host).map(([type]) => type);

test('receipts and orders stand in one list, and each opens its own screen', async () => {
  const late = receipt(3, {
    ebonData: { followUpOrder: true },
    secondaryCurrency: 'BGN',
    totalAmountSecondaryCurrency: 24.45,
  });
  // The first receipt has a second currency with the amount 0, which must not show; the third has
  // 24.45, which must.
  const host = await open(
    page([receipt(5, { secondaryCurrency: 'BGN', totalAmountSecondaryCurrency: 0 }), order, late]),
  );
  const [first, second, third] = screen.getAllByRole('link');
  // The row's texts run together without spaces: heading, title, amount.
  expect(first).toHaveTextContent('Im Markt eingekauftAm 05.03.202412,50 €');
  expect(second).toHaveTextContent(/^Auf dem Weg zu Dir.*04\.03\.202430,00 €$/);
  expect(third).toHaveTextContent('Im Markt eingekauftNacherfassung vom 03.03.202412,50 €24,45 лв.');

  await userEvent.press(screen.getByText('Nacherfassung vom 03.03.2024'));
  expect(host.front).toMatchObject({
    key: 'EbonDetails',
    title: 'Nacherfassung vom 03.03.2024',
    launchParameters: '{"ebonId":"r3"}',
  });
  await userEvent.press(screen.getByText('Auf dem Weg zu Dir'));
  // The order's id arrives as a number, while the receipt's above remains a string.
  expect(host.front).toMatchObject({ key: 'OrderHistoryDetails', launchParameters: '{"orderId":4711}' });
});

test('a date is never broken over two lines, and one that cannot be read shows as it came', async () => {
  await open(page([receipt(5), receipt(3, { dateTimePlaced: 'včera' })]), { locale: 'cs-CZ' });
  expect(days()).toEqual([expect.stringMatching(/05\.\u00a003\.\u00a02024$/), expect.stringMatching(/ včera$/)]);
});

describe('paging', () => {
  test('asks for one page at a time, from the oldest purchase on, and draws only the new rows', async () => {
    const host = await open(paged(slowly(100, page([receipt(2)]))));
    // Watched from here on, when the first row is already drawn, so the single call expected below
    // belongs to the new row.
    const drawRow = jest.spyOn(titles, 'useEBonTitle');
    reachEnd();
    // The first page request is still on its way, so this one asks for nothing.
    reachEnd();
    await passTime(200);
    // The second page said there is no more, so this asks for nothing either.
    reachEnd();
    await passTime(200);
    expect(days()).toEqual(['Am 05.03.2024', 'Am 02.03.2024']);
    expect(drawRow).toHaveBeenCalledTimes(1);
    expect(queries(host)).toEqual([{ size: '20' }, { size: '20', untilDateTimePlaced: '2024-03-05T14:07:59+01:00' }]);
    // Reaching the end is tracked all three times, though one request came of it. The count is
    // that of the rows then shown: 1, 1 and, after the second page, 2.
    expect(actions(host).map(([type, , , keyword]) => `${type} ${keyword}`)).toEqual(
      [1, 1, 2].map(count => `purchases_load_more {"numberOfLoadedItems":${count}}`),
    );
  });

  test('after a page without purchases, the same one is asked for again', async () => {
    const host = await open(paged(page([], { hasMoreElements: true })));
    for (const _ of [1, 2]) {
      reachEnd();
      await passTime(10);
    }
    // The cursor is the date of the oldest purchase shown. An empty page doesn't move it, so the
    // third query equals the second.
    expect(queries(host)[2]).toEqual(queries(host)[1]);
  });

  test.each<[string, (host: SimulatedHost) => void]>([
    ['another customer', host => host.logIn(customers.bela)],
    ['another country', host => host.setLocale('de-AT')],
  ])('after %s the list begins anew, without the page that was on its way', async (_, change) => {
    const host = await open(paged(slowly(100, page([receipt(2)], { ebonFailed: true }))));
    reachEnd();
    await passTime(10);
    host.answer({ [LIST]: slowly(200, page([receipt(9)])) });
    change(host);
    // The old page was due after 100 and would be here by now; the new answer takes 200. Hence no
    // rows yet, just the loading sign.
    await passTime(150);
    expect(days()).toEqual([]);
    expect(screen.getByRole('progressbar')).toBeTruthy();
    await passTime(1000);
    expect(days()).toEqual([expect.stringContaining('09.03.2024')]);
    // The first two queries belong to the old list. The third has no cursor, so it starts from the
    // newest purchase.
    expect(queries(host).slice(2)).toEqual([{ size: '20' }]);
    // The dropped page reported ebonFailed, and that must not reach the new list either.
    expect(host.messages).toEqual([]);
  });

  test('after a cancellation the list is asked for again behind what is shown, and with it the page on its way', async () => {
    const host = await open(paged(slowly(100, page([receipt(2)]))));
    reachEnd();
    await passTime(10);
    // The new first page comes at once, the new second one after 200.
    host.answer({ [LIST]: paged(slowly(200, page([receipt(3)])), page([receipt(9)], { hasMoreElements: true })) });
    cancelOrder();
    await passTime(150);
    // The old second page has had its time but isn't joined, and the new first page waits for the
    // second: the list changes in one go.
    expect(days()).toEqual(['Am 05.03.2024']);
    await passTime(100);
    expect(days()).toEqual(['Am 09.03.2024', 'Am 03.03.2024']);

    host.answer({ [LIST]: refuse(500) });
    cancelOrder();
    await passTime(100);
    // A refresh that fails leaves the two rows standing, unlike a failed further page.
    expect(days()).toHaveLength(2);
    host.answer({ [LIST]: page([receipt(8)]) });
    // Nothing is pressed here: the refresh is tried again by itself, and its single page then
    // replaces both rows.
    await passTime(7000);
    expect(days()).toEqual(['Am 08.03.2024']);
  });

  test.each<[string, object, () => unknown]>([
    ['while the receipts are missing', { ebonFailed: true }, () => {}],
    ['when a further page overtakes the news', { hasMoreElements: true }, reachEnd],
  ])('a cancelled order reads so, also %s', async (_, state, meanwhile) => {
    // The order is shown as sent at first. In the second case the further page is empty and
    // answers at once, while the news of the cancellation takes 100.
    const host = await open(page([order], state));
    const cancelled = { ...order, orderData: { ...order.orderData, deliveryState: 'CANCEL' } };
    host.answer({ [LIST]: paged(page([]), slowly(100, page([cancelled], state))) });
    cancelOrder();
    meanwhile();
    await passTime(10_000);
    expect(screen.getByRole('link')).toHaveTextContent(/^Deine Bestellung wurde storniert/);
  });

  test('a pull empties the list and loads it again', async () => {
    const host = await open(firstPage);
    pull();
    // Checked before any time passes: a pull clears the rows immediately, where a refresh keeps
    // them until the new ones are there.
    expect(days()).toEqual([]);
    await passTime(10);
    expect(days()).toEqual(['Am 05.03.2024']);
    expect(actionTypes(host)).toEqual(['purchases_reload']);
  });
});

test('an hour later, a return asks for the same pages again behind the list, which outlasts a failure', async () => {
  const host = await open(paged(page([receipt(2)])));
  reachEnd();
  await passTime(10);
  // Covers the list with another screen, waits, then comes back. Earlier calls are forgotten just
  // before the return, so queries counts what the return itself asks for.
  const leaveFor = async (minutes: number) => {
    host.open('StartScreen');
    await passTime(minutes * 60_000);
    host.forget();
    host.close();
    await passTime(10);
  };
  const both = days();
  await leaveFor(59);
  expect(queries(host)).toEqual([]);

  host.answer({ [LIST]: paged(refuse(500)) });
  // 59 and 2 minutes make 61 since the list was loaded, which is past the hour. The first page is
  // answered, the second refused, so there are two queries and the old rows remain.
  await leaveFor(2);
  expect([days(), queries(host).length]).toEqual([both, 2]);
  host.answer({ [LIST]: paged(slowly(100, page([receipt(5)])), page([receipt(9)], { hasMoreElements: true })) });
  // No further wait is needed: after the failure the list still counts as old, so the next return
  // asks again.
  await leaveFor(0);
  expect(days()).toEqual(both);
  await passTime(100);
  expect(days()).toEqual(['Am 09.03.2024', 'Am 05.03.2024']);

  host.answer({ [LIST]: slowly(100, firstPage) });
  await leaveFor(61);
  host.logOut();
  await passTime(200);
  // Two pages were shown, so a second request would follow the first. The logout comes in between
  // and stops it.
  expect(queries(host)).toHaveLength(1);
});

describe('failures', () => {
  // Failure is more than an error status: an object without purchases counts, and so does a page
  // that names both sources as failed, even though it holds a receipt.
  test.each([
    refuse(500),
    complete(404),
    complete(200),
    {},
    page([receipt(2)], { ebonFailed: true, orderHistoryFailed: true }),
  ])('the later page %j replaces the list with the way back', async answer => {
    const host = await open(paged(answer));
    reachEnd();
    await passTime(1000);
    expect(screen.getByText(GENERAL_ERROR)).toBeTruthy();
    // The view says it already, so no message appears on top.
    expect(host.messages).toEqual([]);
    await userEvent.press(screen.getByText('Zurück zu Mein Konto'));
    expect(host.front?.key).not.toBe('PurchaseScreen');
  });

  test('offline, there is no connection, and the list goes on with the network', async () => {
    const host = await open(paged(page([receipt(2)])), { isOnline: false });
    expect(screen.getByText('Keine Internetverbindung')).toBeTruthy();
    // Coming back online is enough to load the list; nobody presses anything.
    host.setOnline(true);
    await passTime(10);
    host.setOnline(false);
    reachEnd();
    await passTime(10);
    // A further page that fails for want of a network hides the rows already loaded, and they
    // return together with that page below.
    expect(days()).toEqual([]);
    host.setOnline(true);
    await passTime(10);
    expect(days()).toHaveLength(2);
  });

  test('a network that lets nothing through counts as none, and what one source lacked joins the list unsaid', async () => {
    const host = await open(refuse(904));
    expect(screen.getByText('Keine Internetverbindung')).toBeTruthy();
    host.answer({ [LIST]: page([order], { ebonFailed: true }) });
    // The host was online throughout, so this recovery comes from a repeated attempt and not from
    // a change of network.
    await passTime(7000);
    expect(screen.getAllByRole('link')).toHaveLength(1);
    await passTime(60_000);
    expect(host.messages).toHaveLength(1);
    host.answer({ [LIST]: page([order, receipt(2)]) });
    await passTime(100_000);
    expect(screen.getAllByRole('link')).toHaveLength(2);
    // The missing receipt has joined the order by now, and the message count stays at one.
    expect(host.messages).toHaveLength(1);
  });

  test.each(['ebonFailed', 'orderHistoryFailed'])(
    'with %s the rest shows, and one message for two quick pages',
    async flag => {
      const host = await open(paged(page([receipt(2)], { [flag]: true }), { ...firstPage, [flag]: true }));
      await passTime(300);
      reachEnd();
      await passTime(10);
      // Another feature's wait doesn't displace it.
      debounce(() => {});
      await passTime(450);
      // 770 have passed since the screen was opened and nothing is said yet. The message comes
      // within the next 1000, once for both pages.
      expect(host.messages).toEqual([]);
      await passTime(1000);
      expect(days()).toHaveLength(2);
      expect(host.calls('ErrorMessage', 'displayTemporary')).toEqual([
        ['PurchaseHistory', expect.stringMatching(/^Leider können gerade nicht alle/), 'Default'],
      ]);
    },
  );
});

test('without purchases, the button leads to the categories', async () => {
  const host = await open(page([]));
  expect(screen.getByText(EMPTY)).toBeTruthy();
  await userEvent.press(screen.getByText('Lass Dich inspirieren'));
  expect(host.front).toMatchObject({ key: 'CategoriesScreen', title: 'Lass Dich inspirieren' });
});

test('a guest is asked to log in, and the service nothing', async () => {
  // The undefined customer replaces the default one, which makes this a guest.
  const host = await open(undefined, { customer: undefined });
  expect(screen.getAllByText(/^•/)).toHaveLength(3);
  await userEvent.press(screen.getByText('Jetzt anmelden'));
  expect(host.calls('Login', 'startLogin')).toHaveLength(1);
  expect(queries(host)).toEqual([]);
});

test('a logout takes the list and its message away and asks for nothing; the next customer gets theirs', async () => {
  const host = await open({ ...firstPage, orderHistoryFailed: true });
  host.logOut();
  await passTime(1000);
  expect(screen.getByText('Jetzt anmelden')).toBeTruthy();
  expect(queries(host)).toHaveLength(1);
  // The page had a source missing, but its message was still waiting when the customer logged out.
  expect(host.messages).toEqual([]);

  host.answer({ [LIST]: page([receipt(9)]) });
  host.logIn(customers.bela);
  await passTime(10);
  expect(days()).toEqual(['Am 09.03.2024']);
  expect(queries(host)).toHaveLength(2);
});

describe('the survey', () => {
  const BANNER = 'Einkauf bewerten. Gutschein gewinnen.';
  const links = { ebonSurveyLink: 'https://qv.example/store', orderHistorySurveyLink: 'https://qv.example/online' };
  const opened = (host: SimulatedHost) => host.calls('RaZavoDuridid', 'openExternally').flat();

  test.each([
    ['ebonSurveyLink', 'ebons_surveylink'],
    ['orderHistorySurveyLink', 'orderhistory_surveylink'],
  ] as const)('%s alone opens at once', async (link, action) => {
    // The computed key comes last, so in the first case it replaces the ebonSurveyLink written
    // before it.
    const host = await open(page([receipt(5)], { ebonSurveyLink: '', [link]: links[link] }));
    await userEvent.press(screen.getByRole('link', { name: BANNER }));
    expect(opened(host)).toEqual([links[link]]);
    expect(actionTypes(host)).toEqual(['purchases_survey_link', action]);
  });

  test('of two, the customer chooses; a page without them takes the banner away', async () => {
    const host = await open(paged(page([receipt(2)]), { ...firstPage, ...links }));
    // With two links the banner is a button that opens a choice; with one, as above, it is a link.
    await userEvent.press(screen.getByRole('button', { name: BANNER }));
    await userEvent.press(screen.getByText('Online-Bestellung'));
    // The choice is still open after the first answer, so the banner is tracked once and each
    // answer once.
    await userEvent.press(screen.getByText('Einkauf im Markt'));
    expect(opened(host)).toEqual([links.orderHistorySurveyLink, links.ebonSurveyLink]);
    expect(actionTypes(host)).toEqual(['purchases_survey_link', 'orderhistory_surveylink', 'ebons_surveylink']);
    // The second page carries no links, and the banner follows the latest page.
    reachEnd();
    await passTime(10);
    expect(screen.queryByText(BANNER)).toBeNull();
  });
});
