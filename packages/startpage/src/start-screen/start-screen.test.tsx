/*
 * Runs the whole start screen against a simulated host, with fake timers and a few modules of its
 * own. The order history's fetcher leaves its promise open and puts the function that settles it
 * into answers, so each test decides when a service replies, with what, or not at all. open shows
 * the screen and answers the first request; after that a test logs customers in, scrolls, pulls or
 * sends the app's state, and checks what is drawn and which host calls were made. Time passes only
 * through wait.
 */
import { createListeners, startCore } from '@qv/core';
import { theme } from '@qv/design-system';
import { expectConsoleError, type SimulatedHost, startHost } from '@qv/host-simulator/testing';
import { registerComposingModule } from '@qv/integration';
import { act, fireEvent, screen } from '@testing-library/react-native';
import {
  AppState,
  type AppStateStatus,
  RefreshControl,
  ScrollView,
  StyleSheet,
  Text,
  type ViewProps,
} from 'react-native';
import { registerStartScreen } from '../start';

// The page's five seconds of patience and the button's animation pass without real waiting.
jest.useFakeTimers();
startCore();
registerStartScreen();

const anna = { id: 'A', name: 'Anna', hasLumeno: false };
const bela = { id: 'B', name: 'Béla', hasLumeno: false };

/**
 * Holds the latest request per customer, with "nobody" for a guest. A new fetch overwrites the
 * entry, so a test that wants to answer an older request must keep its function beforehand.
 */
const answers: Record<string, (orders?: string | Error) => void> = {};
/**
 * A mock, so that a test can also check that the module isn't drawn again.
 */
const drawCart = jest.fn(() => <Text>Einkaufswagen</Text>);
registerComposingModule({ id: 'QVCartStore', renderComponent: drawCart });
// Some tests register their own CouponSlider under the same id. This puts the empty one back
// before each test, so that none inherits another's.
beforeEach(() => registerComposingModule({ id: 'CouponSlider', renderComponent: () => null }));
registerComposingModule({
  id: 'QVAppOrderHistoryComponent',
  renderComponent: ({ moduleData }) => moduleData.data?.orders && <Text>{moduleData.data.orders}</Text>,
  // The promise stays pending until the test calls the stored function, which is how a silent
  // service is played.
  fetcher: (_, { customerId = 'nobody' }) =>
    new Promise((resolve, reject) => {
      // An Error rejects the request, and anything else becomes the orders; without an argument
      // the text names the customer, such as "Bestellungen von A".
      answers[customerId] = (orders = customerId === 'nobody' ? '' : `Bestellungen von ${customerId}`) =>
        orders instanceof Error ? reject(orders) : resolve({ orders });
    }),
});

/**
 * Even with 0 milliseconds this lets due timers and settled promises run, and act applies the
 * React updates that follow.
 */
const wait = (millis = 0) => act(() => jest.advanceTimersByTimeAsync(millis));
const answer = async (customerId: string, orders?: string | Error) => {
  // Does nothing if the customer has no request, so a mistyped id shows up only in the
  // expectations that follow.
  await act(async () => answers[customerId]?.(orders));
  await wait();
};

/**
 * Stands in for the phone's app states: whoever subscribes to AppState is collected here,
 * whichever event was asked for, and tell reaches them all.
 */
const appStates = createListeners<AppStateStatus>();
beforeEach(() => {
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, hear) => ({ remove: appStates.add(hear) }));
});

async function open(surroundings: Parameters<typeof startHost>[0] = {}) {
  const host = startHost(surroundings);
  host.show('StartScreen');
  await wait();
  // The first request is answered at once, so most tests begin with a loaded page. A test about
  // the first wait must call startHost itself.
  await answer(surroundings.customer?.id ?? 'nobody');
  return host;
}

/**
 * Counts the native views that listen for touches and have the gap between modules below them.
 * Without the check for a string type, the components around such a view could be counted too, as
 * they may carry the same props.
 */
const modulesWithSpacing = () =>
  screen.root.findAll(
    ({ type, props }: { type: unknown; props: ViewProps }) =>
      typeof type === 'string' &&
      props.onStartShouldSetResponderCapture &&
      StyleSheet.flatten(props.style)?.marginBottom === theme.dimension.spacing.betweenModules.value,
  );

test('modules that have nothing to show leave no gap, such as the welcome after a login', async () => {
  const host = await open();
  expect(screen.getByRole('button', { name: 'Jetzt anmelden' })).toBeTruthy();
  // The guest's page has two modules with a gap; once the welcome has nothing to show, one is
  // left.
  expect(modulesWithSpacing()).toHaveLength(2);
  host.logIn(bela);
  expect(screen.queryByRole('button', { name: 'Jetzt anmelden' })).toBeNull();
  expect(modulesWithSpacing()).toHaveLength(1);
});

test("shows the newest customer's page, whoever's data comes last", async () => {
  const host = await open({ customer: anna });
  expect(screen.getByText(`Bestellungen von ${anna.id}`)).toBeTruthy();
  const lateAnswer = answers[anna.id];
  host.logIn(bela);
  expect(screen.queryByText(/Bestellungen/)).toBeNull();
  await answer(bela.id);
  await act(async () => lateAnswer?.());
  expect(screen.getByText(`Bestellungen von ${bela.id}`)).toBeTruthy();
});

test("the welcome's button starts the login", async () => {
  const host = await open();
  fireEvent.press(screen.getByRole('button', { name: 'Jetzt anmelden' }));
  expect(reported(host, 'welcomeModule.login')).toEqual(['press']);
  expect(host.calls('Login', 'startLogin')).toHaveLength(1);
});

test('a pull loads the page again, which stays meanwhile', async () => {
  await open({ customer: anna });
  // A function rather than a constant, because the element has to be looked up again to see its
  // props after a redraw.
  const pull = () => screen.UNSAFE_getByType(RefreshControl);
  fireEvent(pull(), 'refresh');
  // Lets the new fetch begin, so that the answer below settles this request and not the one from
  // open.
  await wait();
  expect(pull().props.refreshing).toBe(true);
  expect(screen.getByText(`Bestellungen von ${anna.id}`)).toBeTruthy();
  await answer(anna.id);
  expect(pull().props.refreshing).toBe(false);
});

/**
 * Plays the return to the app, which useReloads notes only while nothing is loading.
 */
const comeBack = () => act(() => appStates.tell('active'));

test('a return to the app loads anew, and what fails then stays as it was', async () => {
  await open({ customer: anna });
  // Announced before the failure, since the rejected request writes this error to the console.
  expectConsoleError('Error: down');
  comeBack();
  await answer(anna.id, new Error('down'));
  expect(screen.getByText(`Bestellungen von ${anna.id}`)).toBeTruthy();
  // The failed load has ended by now, so this return counts again; a failure must not block later
  // reloads.
  comeBack();
  await answer(anna.id, 'Neue Bestellungen');
  expect(screen.getByText('Neue Bestellungen')).toBeTruthy();
});

test('does without a silent service after five seconds; its module joins when the answer comes', async () => {
  // Not open, because that would answer the request whose silence is tested here.
  const host = startHost({ customer: anna });
  host.show('StartScreen');
  await wait();
  // 4900 and then 100 milliseconds add up to the page's patience of 5000. The cart needs no data,
  // yet it isn't there before, since the body waits for the slowest module.
  await wait(4900);
  expect(screen.queryByText('Einkaufswagen')).toBeNull();
  await wait(100);
  expect(screen.getByText('Einkaufswagen')).toBeTruthy();
  await answer(anna.id, 'Späte Bestellungen');
  expect(screen.getByText('Späte Bestellungen')).toBeTruthy();

  comeBack();
  // Kept because the next fetch overwrites the entry. It is called last, after the newer answer,
  // and its old orders must not replace the new ones.
  const outdated = answers[anna.id];
  // Gives the first reload its full patience, as a return during a load would be ignored.
  await wait(5000);
  comeBack();
  await answer(anna.id, 'Neue Bestellungen');
  await act(async () => outdated?.('Alte Bestellungen'));
  expect(screen.getByText('Neue Bestellungen')).toBeTruthy();
});

test("a silent service doesn't keep the guest's page after a login", async () => {
  registerComposingModule({
    id: 'CouponSlider',
    // Answers at once and by login state, while the order history for the new customer stays
    // silent. After 5000 milliseconds the page must show the customer's offer all the same.
    fetcher: async (_, { isLoggedIn }) => ({ offer: isLoggedIn ? 'Für Dich' : 'Für alle' }),
    renderComponent: ({ moduleData }) => <Text>{moduleData.data?.offer}</Text>,
  });
  const host = await open();
  expect(screen.getByText('Für alle')).toBeTruthy();
  host.logIn(anna);
  await wait(5000);
  expect(screen.getByText('Für Dich')).toBeTruthy();
});

test('a module that failed comes back with other data', async () => {
  // React can't draw an object as a child, so the module fails at first while the cart beside it
  // still appears. The fetcher reads this variable at each call, so the pull below brings a
  // headline that can be drawn.
  let headline: unknown = { damaged: true };
  registerComposingModule({
    id: 'CouponSlider',
    fetcher: async () => ({ headline }),
    renderComponent: ({ moduleData }) => <Text>{moduleData.data.headline}</Text>,
  });
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  expectConsoleError('not valid as a React child');
  await open();
  expect(screen.getByText('Einkaufswagen')).toBeTruthy();
  headline = 'Coupons';
  fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
  await wait();
  await answer('nobody');
  expect(screen.getByText('Coupons')).toBeTruthy();
});

test('the store mode is offered to a customer who has a store', async () => {
  // Login, feature and store are all given, because StartPage shows the button only when the three
  // come together.
  const host = await open({ customer: anna, features: { hasStoreMode: true }, selectedStore: { id: '1204' } });
  fireEvent.press(screen.getByText('Marktmodus öffnen'));
  expect(host.calls('Navigation', 'showStoreMode')).toHaveLength(1);
  host.logOut();
  expect(screen.queryByText('Marktmodus öffnen')).toBeNull();
});

test('stands still while another screen covers it', async () => {
  const host = await open({ customer: anna });
  // Forgets the drawings from opening the page, so that only those caused by the covering screen
  // would count.
  drawCart.mockClear();
  host.open('Search');
  host.close();
  expect(drawCart).not.toHaveBeenCalled();
});

test('the card button shrinks to its icon 200 points down, and grows again on the way back and for the next customer', async () => {
  const host = await open({ customer: anna });
  const label = () => screen.getByText('Kundenkarte');
  const scrollTo = async (y: number) => {
    // The event climbs from the text to the list that handles it. Only contentOffset.y matters to
    // the page's own scroll handler.
    fireEvent.scroll(screen.getByText('Einkaufswagen'), {
      nativeEvent: { contentOffset: { y }, contentSize: { height: 2000 }, layoutMeasurement: { height: 600 } },
    });
    // Leaves the animation time to finish before the opacity is read.
    await wait(2000);
  };
  // Both sides of the threshold and the way back: the label is opaque at 199, gone at 200 and
  // opaque again at 199.
  for (const [y, opacity] of [
    [199, 1],
    [200, 0],
    [199, 1],
  ] as const) {
    await scrollTo(y);
    expect(StyleSheet.flatten(label().props.style).opacity).toBeCloseTo(opacity);
  }
  fireEvent.press(screen.getByRole('button', { name: 'Kundenkarte' }));
  expect(host.calls('EventTracker', 'trackUserAction')).toContainEqual([
    'customercode',
    null,
    undefined,
    'floating-button',
    false,
  ]);
  expect(host.calls('Navigation', 'navigateToQRCode')).toHaveLength(1);

  // The button is collapsed when the customer changes. No scroll event follows the login, so the
  // page itself has to reset it.
  await scrollTo(200);
  host.logIn(bela);
  await answer(bela.id);
  await wait(2000);
  expect(StyleSheet.flatten(label().props.style).opacity).toBeCloseTo(1);
});

/**
 * Picks the fourth argument of the calls for one action; for the card button's call above that is
 * "floating-button".
 */
const reported = (host: SimulatedHost, action: string) =>
  host
    .calls('EventTracker', 'trackUserAction')
    .filter(([type]) => type === action)
    .map(([, , , keyword]) => keyword);

test('reports all modules in view whenever one comes or goes', async () => {
  const host = await open();
  // The login comes after the list got its report function, so the expected "isLoggedIn":true
  // shows that the current state is read and not the first one.
  host.logIn(anna);
  const row = { item: { provider: { id: 'QVCartStore' } }, index: 2 };
  // The event is fired by hand, as the test has no real layout from which a list could work out
  // what is in view.
  fireEvent(screen.getByText('Einkaufswagen'), 'viewableItemsChanged', { changed: [row], viewableItems: [row] });
  expect(reported(host, 'startpage_modules_visible')).toEqual([
    '{"isLoggedIn":true,"modules":[{"id":"QVCartStore","index":2}]}',
  ]);
});

test('reports the modules that are tapped, not those under a swipe', async () => {
  const host = await open();
  const touch = (phase: 'start' | 'move', pageX: number) =>
    fireEvent(screen.getByText('Einkaufswagen'), `${phase}ShouldSetResponderCapture`, {
      nativeEvent: { pageX, pageY: 0 },
    });
  touch('start', 0);
  // Six points to the side count as a swipe and five still as a tap, so the two touches give a
  // single report.
  touch('move', 6);
  await wait(1000);
  touch('start', 0);
  touch('move', 5);
  await wait(1000);
  expect(reported(host, 'startpage_module_clicked')).toEqual(['{"isLoggedIn":false,"id":"QVCartStore","index":2}']);
});

test('tells the host once whenever the phone goes offline', async () => {
  const host = await open();
  for (const times of [1, 2]) {
    host.setOnline(false);
    // The repetition changes nothing, so the count goes up by one per loss of the network: 1 in
    // the first round, 2 in the second.
    host.setOnline(false);
    expect(screen.getByText('Keine Internetverbindung')).toBeTruthy();
    expect(host.calls('ErrorMessage', 'displayOfflineMessage')).toHaveLength(times);
    host.setOnline(true);
  }
});

test.each<[string, (host: SimulatedHost) => void, (host: SimulatedHost) => void]>([
  ['without a network', host => host.setOnline(false), host => host.setOnline(true)],
  ['behind another screen', host => host.open('Search'), host => act(() => host.close())],
])('after a return to the app %s the page loads only when that is over', async (_, leave, comeForward) => {
  const host = await open();
  leave(host);
  // Removes what open left behind, so that the entry can reappear only through a new fetch.
  delete answers.nobody;
  comeBack();
  await wait();
  expect(answers).not.toHaveProperty('nobody');
  comeForward(host);
  await wait();
  expect(answers).toHaveProperty('nobody');
});

test('the first screenful comes first, and the footer after all that stands above it', async () => {
  const drawn: string[] = [];
  const draw = (name: string) => {
    // Notes only the first drawing of each module, so later redraws don't disturb the order.
    if (!drawn.includes(name)) drawn.push(name);
    return <Text>{name}</Text>;
  };
  for (const id of ['PredictiveShoppingTeaserWrapper', 'MyProductsTeaser', 'QVAppRecoSlider', 'Footnotes'])
    registerComposingModule({ id, renderComponent: () => draw(id) });
  await open({ customer: anna });
  expect(drawn).toEqual(['PredictiveShoppingTeaserWrapper']);
  const list = screen.getByText('Einkaufswagen');
  // The list draws beyond its first modules only after it learns its own size and that of its
  // content, which the test has to supply. The last body row then lets the footer appear, which is
  // why Footnotes comes last.
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'layout', { nativeEvent: { layout: { width: 390, height: 700 } } });
  fireEvent(list, 'contentSizeChange', 390, 700);
  await wait(1000);
  expect(drawn).toEqual(['PredictiveShoppingTeaserWrapper', 'MyProductsTeaser', 'QVAppRecoSlider', 'Footnotes']);
});
