/*
 * Plays visits to the coupon center on a simulated host: loading, sorting, activating, logging out
 * and losing the network, first in the main center and then in its second variant with its own
 * details. A test prepares the customer and the service's answers, shows a screen, and passes fake
 * time so that answers arrive and are drawn. It then compares the screen with what the host has
 * recorded, such as network calls, messages, navigation and tracked actions.
 */
import type { HostRequest } from '@qv/core';
import { customers, passTime, refuse, type ServiceRequest, slowly, type startHost } from '@qv/host-simulator/testing';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { Dimensions, FlatList } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import * as newness from '../marks/is-coupon-new';
import {
  ACTIVATION,
  getMessages,
  getUserActions,
  HAIR_CARE,
  HAIR_POINTS,
  LIST,
  PRIZE_DRAW,
  startCouponTests,
  startSettledHost,
} from '../store/coupons.test.setup';
import { CouponCenterScreen } from './coupon-center-screen';

jest.useFakeTimers();
beforeAll(startCouponTests);
// Gives the spied function back, so that its recorded calls don't reach into later tests.
afterEach(() => jest.restoreAllMocks());

/**
 * The route by which tests replace the answer to the request that the center posts when it opens.
 */
const TRIGGER = 'POST /marketing-triggers/v3/countries/DE/sources/APP/types/COUPON-CENTER/events';

/**
 * The surroundings are spread last, so they win over Anna. That holds for an explicit undefined
 * too, which is how a test begins without a customer.
 */
async function open(surroundings: Parameters<typeof startHost>[0] = {}, screenKey = 'CouponCenterScreen') {
  const host = await startSettledHost({ customer: customers.anna, ...surroundings });
  host.show(screenKey);
  // The host's answers are drawn when the time has passed, and only then does the reload begin.
  await passTime(10);
  await passTime(10);
  return host;
}

/**
 * The 10 ms let a quick answer arrive and be drawn, but are too short for a route slowed to 100
 * ms, so a spinner can still be seen afterwards.
 */
async function press(element: Parameters<typeof fireEvent.press>[0]) {
  fireEvent.press(element);
  await passTime(10);
}

/**
 * Without its first letter the pattern fits both "Nicht aktiviert (12)" and "Aktiviert (2)", and
 * the number in brackets keeps other uses of the word out.
 */
const tabs = () => screen.getAllByText(/ktiviert \(\d+\)/).map(({ props }) => props.children);
/**
 * One list per tab, in the order of the tabs: 0 holds the coupons to activate, 1 the activated
 * ones.
 */
const lists = () => screen.UNSAFE_getAllByType(FlatList);
/**
 * The query throws if two rows match, so it relies on finding the row of the tab in front alone.
 */
const firstRow = () => screen.getByTestId('CouponFlatListItem0');
const activateFirst = () => press(within(firstRow()).getByTestId('activateButtonTestId'));
/**
 * Calls the list's handler directly, since nothing scrolls or is pulled in a test renderer. The
 * void drops what the handler returns: given a promise, act would have to be awaited.
 */
const tell = (tab: number, event: string, news?: unknown) => act(() => void lists()[tab]?.props[event](news));
const showFirstRow = (tab: number) =>
  tell(tab, 'onViewableItemsChanged', { viewableItems: [{ item: lists()[tab]?.props.data[0] }] });

describe('the coupon center', () => {
  test('lists by rank, asks anew in spite of the cache, and sends its trigger once', async () => {
    const host = await open();
    expect(tabs()).toEqual(['Nicht aktiviert (12)', 'Aktiviert (2)']);
    expect(firstRow()).toHaveTextContent(/^NEUHaarpflege von lindhag.*20 %Nur im qv-Markt einlösbar. Gültig bis \d/);
    expect(screen.getByTestId('CouponFlatListItem1')).not.toHaveTextContent(/NEU/);
    expect(screen.getByTestId(`PaybackCouponCenterTile${HAIR_POINTS}`)).toHaveTextContent(/10fach °P/);

    tell(0, 'onRefresh');
    await passTime(2000);
    // One request comes from opening the center and one from the pull. The trigger is posted once
    // all the same, so it belongs to the visit and not to the loading of the list.
    expect(host.calls('Network', 'GET')).toHaveLength(2);
    expect(host.calls('Network', 'POST').map(([, request]) => (request as HostRequest).body)).toEqual([
      '{"customerId":"100001"}',
    ]);
  });

  test('with a cold cache, its reload shares the request of the first load', async () => {
    const host = await startSettledHost({ customer: customers.anna });
    await passTime(3_600_000);
    // Slowed by 100 ms, the first load is still running when the reload begins some 10 ms after
    // the opening. Without sharing, a second GET would stand in the list below.
    host.answer({ [LIST]: async ({ usually }: ServiceRequest) => slowly(100, await usually()) });
    host.show('CouponCenterScreen');
    for (const millis of [10, 10, 2000]) await passTime(millis);
    const requests = host.received.filter(({ module }) => module === 'Network');
    expect(requests.map(({ name }) => name)).toEqual(['GET', 'POST']);
  });

  test.each(['CouponCenterScreen', 'VevoVadEdCouponCenterScreen'])(
    "%s doesn't say that there are no coupons before the service has",
    async screenKey => {
      const none = { qvCoupons: [], paybackCoupons: [], paybackError: {} };
      const host = await open({ routes: { [LIST]: () => slowly(500, none) } }, screenKey);
      // A pair: whether the first list shows its spinner, and whether the hint about missing
      // coupons is there. The two must swap when the answer arrives, at 500 ms.
      const says = () => [lists()[0]?.props.refreshing, screen.queryByText('Keine Coupons zu sehen?') !== null];
      expect(says()).toEqual([true, false]);
      await passTime(1000);
      expect(says()).toEqual([false, true]);
      // Anna's empty answer says nothing about Bela, so the spinner has to return and the hint has
      // to go until his own list is there.
      host.logIn(customers.bela);
      await passTime(10);
      expect(says()).toEqual([true, false]);
      // Lets the list that is still under way arrive within this test.
      await passTime(1000);
    },
  );

  test('an empty list keeps clear of the notch only once', async () => {
    await open({ routes: { [LIST]: { qvCoupons: [], paybackCoupons: [], paybackError: {} } } });
    expect(screen.getByText('Keine Coupons zu sehen?')).toBeTruthy();
    // A second safe area around the hint would add the inset at the top once more.
    expect(screen.UNSAFE_getAllByType(SafeAreaView)).toHaveLength(1);
  });

  // The last two columns are the list requests in all and the label of the first tab. Only a
  // trigger that brings a coupon makes the center load again, which takes Bela from two coupons to
  // three.
  test.each([
    ['a coupon', (request: ServiceRequest) => request.usually(), 2, 'Nicht aktiviert (3)'],
    ['a mail', { communications: [{ status: 'SUCCESS', type: 'mail' }] }, 1, 'Nicht aktiviert (2)'],
    ['a failure', refuse(500), 1, 'Nicht aktiviert (2)'],
  ])('a second after a trigger that brings %s', async (_, answer, requests, tab) => {
    const host = await open({ customer: customers.bela, routes: { [TRIGGER]: answer } });
    // With the 20 ms spent in opening, this is about 920 ms after the start, just before the
    // second is over; the next step goes to about 1120 ms.
    await passTime(900);
    expect(host.calls('Network', 'GET')).toHaveLength(1);
    await passTime(200);
    expect([host.calls('Network', 'GET').length, tabs()[0], host.messages]).toEqual([requests, tab, []]);
  });

  test.each([
    ['Anna, who has left', customers.anna, []],
    ['whoever logs in on it', undefined, [`{"customerId":"${customers.bela.id}"}`]],
  ])('the trigger is for the customer for whom the screen began: %s', async (_, customer, sent) => {
    // Being offline holds the trigger back until the customer has changed. Begun for Anna, it must
    // not be sent for Bela; begun without a customer, it is sent for the one who logs in.
    const host = await open({ customer, isOnline: false });
    host.logIn(customers.bela);
    host.setOnline(true);
    for (const millis of [10, 10]) await passTime(millis);
    expect(tabs()[0]).toBe(`Nicht aktiviert (2)`);
    expect(host.calls('Network', 'POST').map(([, request]) => (request as HostRequest).body)).toEqual(sent);
  });

  test('an activation spins, moves the coupon to the other tab, and draws no other tile again', async () => {
    const host = await open({ routes: { [ACTIVATION]: slowly(100) } });
    // The drawing that belongs to the opening has to be over before the spy starts, or it would be
    // counted as drawn again.
    await passTime(500);
    const drawn = jest.spyOn(newness, 'isCouponNew');
    await activateFirst();
    expect(within(firstRow()).getByTestId('activationButtonLoadingIndicator')).toBeTruthy();
    await passTime(200);

    expect(tabs()).toEqual(['Nicht aktiviert (11)', 'Aktiviert (3)']);
    // This tap was still meant for the coupon that has left.
    await activateFirst();
    expect(getMessages(host)).toEqual(['Dein Coupon wurde erfolgreich aktiviert']);
    // Had the second tap counted, the last POST would name the coupon that moved up into the first
    // row, not the one activated first.
    expect(host.calls('Network', 'POST').at(-1)).toEqual([
      expect.stringContaining(`/${HAIR_CARE}/activation`),
      { body: '', headers: {}, authorizationMode: 'conditional' },
    ]);
    expect(getUserActions(host, 'activateButtonPressed')).toEqual([
      { couponCode: 48213, activated: false, origin: 'couponCenter_qvCouponCouponCenterTile' },
    ]);
    // The function is called while a tile is drawn, so its arguments tell which tiles were. Coupon
    // 7108, first in the activated tab, must stay untouched although a coupon joins its list.
    const drawnIds = drawn.mock.calls.map(([{ couponId }]) => couponId);
    expect([drawnIds.includes(HAIR_CARE), drawnIds.includes(7102), drawnIds.includes(7108)]).toEqual([
      true,
      false,
      false,
    ]);
  });

  test('a choice in the sort layer reorders both tabs', async () => {
    await open();
    await press(screen.getByText('Filtern und sortieren'));
    await press(screen.getByRole('button', { name: 'In Kürze ablaufende Coupons' }));
    // A string has to match the whole text, so the bar's "Filtern und sortieren" doesn't count
    // here: the layer has closed with the choice.
    expect(screen.queryByText('Sortieren')).toBeNull();
    expect(firstRow()).toHaveTextContent(/20fach °P/);

    await press(screen.getByText('Filtern und sortieren'));
    await press(screen.getByRole('button', { name: 'Neueste Coupons' }));
    expect(screen.getByTestId('CouponFlatListItem1')).toHaveTextContent(/10fach °P/);
    // The order was chosen on the other tab and nothing is sorted here, so this row shows that
    // both tabs share it.
    await press(screen.getByRole('tab', { name: 'Du hast 2 aktivierte Coupons' }));
    expect(firstRow()).toHaveTextContent(/7fach °P.*Mehrfach einlösbar/);
  });

  test('a tile opens its details, the button the customer card', async () => {
    const host = await open();
    await press(screen.getByRole('button', { name: 'Kundenkarte' }));
    expect([host.front?.key, getUserActions(host, 'customercode')]).toEqual(['CustomerCard', ['floating-button']]);
    await press(screen.getByText('Haarpflege von lindhag'));
    expect(host.front).toMatchObject({ key: 'CouponDetailsScreen', launchParameters: `{"couponId":${HAIR_CARE}}` });
    expect(getUserActions(host, 'couponCenter_navigatedToCouponDetailsPage')).toEqual([
      { couponCode: 48213, origin: 'qvCouponCouponCetnerSliderTile' },
    ]);
  });

  test('a coupon is reported once, on the tab that was chosen and not merely swiped to', async () => {
    const host = await open();
    const seen = () => getUserActions(host, 'couponCenter_coupon_seen').map(({ couponId }) => couponId);
    // The first coupon comes into view twice but is reported once. The row of the second tab isn't
    // reported yet, as that tab hasn't been chosen.
    for (const tab of [0, 1, 0]) showFirstRow(tab);
    // An offset 0.2 short of a full page must still count as the second tab.
    const contentOffset = { x: Dimensions.get('window').width - 0.2, y: 0 };
    fireEvent.scroll(screen.getByTestId('CouponPager'), { nativeEvent: { contentOffset } });
    expect(firstRow()).toHaveTextContent(/Zahnpflege/);
    expect(seen()).toEqual([HAIR_CARE]);
    // No new row comes into view here: the choice of the tab alone reports the coupon that was
    // already showing.
    await press(screen.getByTestId('tabcontrol-tab-1'));
    expect(seen()).toEqual([HAIR_CARE, 7108]);
  });

  test('opens on the activated coupons when the host asks for it', async () => {
    await startSettledHost({ customer: customers.anna });
    // Drawn directly and not shown by the host, so that the property can be given as it is.
    render(<CouponCenterScreen openOnActivatedCoupons />);
    await passTime(10);
    expect(firstRow()).toHaveTextContent(/Zahnpflege/);
  });

  test('a logout asks for the login, and the next customer sees only their own', async () => {
    const host = await open();
    host.logOut();
    await passTime(10);
    await press(screen.getByRole('button', { name: 'Jetzt anmelden' }));
    // The simulated host only records this call; the login itself follows with logIn.
    expect(host.calls('Login', 'startLogin')).toHaveLength(1);
    host.logIn(customers.bela);
    await passTime(10);
    expect(tabs()).toEqual(['Nicht aktiviert (2)', 'Aktiviert (1)']);
    expect(firstRow()).toHaveTextContent(/Futter von rudelmoor/);
  });

  test('offline, the stored coupons show with a short message', async () => {
    const host = await startSettledHost({ customer: customers.anna });
    host.setOnline(false);
    host.show('CouponCenterScreen');
    await passTime(10);
    expect([tabs()[0], getMessages(host)]).toEqual(['Nicht aktiviert (12)', ['Keine Internetverbindung']]);
  });

  test('offline without coupons, a hint stands until the connection brings them', async () => {
    // Offline from the start, so there are no stored coupons to fall back on, unlike in the test
    // before.
    const host = await open({ isOnline: false });
    // Clears what the opening has reported, so that the message below can only come from the
    // further try.
    host.dismissMessages();
    await press(screen.getByRole('button', { name: 'Erneut versuchen' }));
    expect(getMessages(host)).toEqual(['Keine Internetverbindung']);
    host.setOnline(true);
    await passTime(10);
    expect(tabs()[0]).toBe('Nicht aktiviert (12)');
  });

  // The code 904 gets the words for a missing connection although the host is online. In both
  // cases the hint stands on the page, and no message is shown besides.
  test.each([
    [500, 'Deine Coupons konnten nicht aktualisiert werden. (Code 50-50)'],
    [904, 'Keine Internetverbindung'],
  ])('coupons that fail to load with %d are not called missing, and come with a further try', async (code, hint) => {
    const host = await open({ routes: { [LIST]: refuse(code) } });
    expect(screen.queryByText('Keine Coupons zu sehen?')).toBeNull();
    expect(screen.getAllByText(hint)).not.toEqual([]);
    expect(getMessages(host)).toEqual([]);
    host.answerAsUsual();
    await press(screen.getByRole('button', { name: 'Erneut versuchen' }));
    expect(tabs()[0]).toBe('Nicht aktiviert (12)');
  });

  test('an expired PAYBACK connection leads to the account, and the way back loads the coupons again', async () => {
    const expired = { qvCoupons: [], paybackCoupons: [], paybackError: { errorCode: 'PAYBACK_TOKEN_EXPIRED' } };
    const host = await open({ routes: { [LIST]: expired } });
    expect(screen.getByText('Keine Coupons zu sehen?')).toBeTruthy();
    await press(screen.getByRole('button', { name: 'Jetzt Konto bestätigen' }));
    expect(host.front?.key).toBe('PaybackScreen');
    host.answerAsUsual();
    // Nothing is pressed after this: closing the account's screen must be enough to load the list
    // again.
    host.close();
    await passTime(10);
    expect(tabs()[0]).toBe('Nicht aktiviert (12)');
    expect(screen.queryByText('Jetzt Konto bestätigen')).toBeNull();
  });
});

describe('inside Rovi&Vi', () => {
  test('the center leaves out coupons that lead to PAYBACK, and has its own names and ways', async () => {
    const host = await open({}, 'VevoVadEdCouponCenterScreen');
    // One coupon fewer to activate than in the main center, 11 and not 12, while the activated
    // ones stay at 2.
    expect(tabs()).toEqual(['Nicht aktiviert (11)', 'Aktiviert (2)']);
    await press(screen.getByRole('button', { name: 'Sortieren' }));
    await press(screen.getByText('In Kürze ablaufende Coupons'));
    showFirstRow(0);
    await press(screen.getByText('20fach °P'));
    await activateFirst();
    // The details open through a navigation call of their own that takes the bare id, where the
    // main center opens a screen with launch parameters.
    expect(host.calls('Navigation', 'navigateToScanGoCouponDetails')).toEqual([[880204]]);
    expect(host.calls('EventTracker', 'trackCouponSeenEvent')).toEqual([['scan-and-go_coupon_seen', '90674']]);
    expect(getUserActions(host, 'activateButtonPressed')).toMatchObject([
      { origin: 'scan-and-go_paybackCouponCouponCenterTile' },
    ]);
  });

  test('without a network, the center says so, also just after another screen has failed', async () => {
    // The main center has met the missing network first. The second one still has to say so
    // itself, and not count on a failure that was already reported.
    const host = await open({ isOnline: false });
    host.show('VevoVadEdCouponCenterScreen');
    await passTime(10);
    expect(screen.getAllByText('Keine Internetverbindung')).not.toEqual([]);
  });

  test('the details activate, and close', async () => {
    const host = await startSettledHost({ customer: customers.anna });
    host.show('VevoVadEdCouponDetailScreen', { couponId: HAIR_CARE });
    await press(screen.getByText('Aktivieren'));
    expect(screen.getByText('Coupon aktiviert')).toBeTruthy();
    expect(getUserActions(host, 'vevoVadEdPressActivateCoupon')).toEqual([
      { couponCode: 48213, activated: false, origin: 'vevoVadEdCouponDetailScreen' },
    ]);
    await press(screen.getByRole('button', { name: 'Schließen' }));
    expect(host.calls('Navigation', 'navigateBack')).toHaveLength(1);
  });

  // The same coupon draws its details above when its id comes as a number; as text it draws
  // nothing, like the prize draw.
  test.each([PRIZE_DRAW, String(HAIR_CARE)])('the details of %p draw nothing', async couponId => {
    const host = await startSettledHost({ customer: customers.anna });
    host.show('VevoVadEdCouponDetailScreen', { couponId });
    await passTime(10);
    expect(screen.queryByText('Dein Coupon')).toBeNull();
  });
});
