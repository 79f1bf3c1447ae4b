/*
 * Runs the overview against a simulated host, and checks both the calls that the host receives and
 * the lines on the screen. The core and the screen are registered once for all tests, while each
 * test opens the view on a host of its own through `open`. Timers are fake, so after an action the
 * tests move the clock with `passTime` before they look at the result.
 */
import { initCrashReporting, startCore } from '@qv/core';
import { customers, expectConsoleError, passTime, startHost, stores } from '@qv/host-simulator/testing';
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { registerOverview } from '../index';
import { EXPECTED_ERROR } from './failures';

jest.useFakeTimers();

beforeAll(() => {
  startCore();
  registerOverview();
});
beforeEach(() => jest.spyOn(console, 'log').mockImplementation(() => {}));
// This also undoes the spies that a test sets itself, such as the one on the crash reporting
// configuration.
afterEach(() => jest.restoreAllMocks());

const { anna } = customers;

/**
 * The error has to be announced before `show`, because the logging block throws during the first
 * draw. The default argument is evaluated at each call, so no host is shared between tests.
 */
async function open(host = startHost()) {
  expectConsoleError(EXPECTED_ERROR);
  host.show('Overview');
  await passTime(10);
  return host;
}

/**
 * Finds the button by its visible label, not by its accessibility label, and fails if the text is
 * missing or occurs twice.
 */
async function press(label: string) {
  await userEvent.press(screen.getByText(label));
  await passTime(10);
}
const expectLine = (text: string) => expect(screen.getByText(text)).toBeOnTheScreen();

test('the buttons reach the host', async () => {
  const host = await open(startHost({ customer: anna }));
  const owner = { team: 'brant', 'qv-costcenter': '1234567890' };
  const dialog = (text: string) => ['display', 'MyModule', 'SelectedStore', text, 'Okay', 'TYPE_INFO'];
  // Each key is a button label, each value the one call it must cause, as name followed by
  // arguments. The `undefined` entries count, because `toEqual` compares the lengths of arrays.
  const expected = {
    'Open PAYBACK app': ['open', 'pay', null, null],
    'Send Info Log': ['info', 'Info Message', 'demo', { ...owner, test: 1, key: 'value' }],
    'Push View': ['start', 'Overview', 'Hallo', undefined],
    'Open Store Availability': ['openStoreAvailability', '718916'],
    'Get Selected Store': dialog('store: {"data":null}'),
    'Show Store from props': dialog('store: null'),
    'Open in browser': ['openExternally', '/cart'],
    'show legalNotice content': ['start', 'ContentContainer', '', '{"contentID":"legalNotice_container"}'],
    'Show temporary overlay (failure)': ['displayTemporary', 'MyModule', expect.any(String), 'Failure'],
    'Track User Event': ['trackUserAction', 'Demo-User-Event', 'true', undefined, undefined, true],
    'Track Add To List': ['trackAddToList', 'whishlist', 'productId'],
  };
  // Forgetting before each press leaves only the calls of that press, so the comparison with
  // `[call]` also fails if a button causes a second one.
  for (const [label, call] of Object.entries(expected)) {
    host.forget();
    await press(label);
    expect(host.received.map(({ name, args }) => [name, ...args])).toEqual([call]);
  }

  // The tracker drops an event that lacks an argument.
  host.forget();
  // Six is the number of tracker calls in `sendCustomEvents`; one dropped event would leave five.
  await press('Send Custom Event');
  expect(host.received.map(({ module }) => module)).toEqual(Array(6).fill('EventTracker'));
});

// The host starts without a customer here. `toMatchObject` wants arrays of equal length, so two
// presses may leave two dialogs and nothing besides, no `openExternally` for example.
test('logged out, what needs a login says so and does nothing else', async () => {
  const host = await open();
  host.forget();
  await press('Open in browser');
  await press('Store csrf token');
  const refusal = { name: 'display', args: ['MyModule', 'Login required', expect.any(String), 'Okay', 'TYPE_ERROR'] };
  expect(host.received).toMatchObject([refusal, refusal]);
});

test('the lines follow the host', async () => {
  const host = await open(startHost({ abTestGroups: { 'GRUM-1': 'b' } }));
  for (const line of ['Countries locale: de-DE', 'Prop: Not logged in', 'Last login event:', 'b']) expectLine(line);

  host.logIn(anna);
  host.selectStore(stores[1]);
  // Taking the selection back must not empty the line: `useHostState` skips a missing store, so
  // 0317 is still expected below.
  host.selectStore(undefined);
  host.setLocale('cs-CZ');
  await passTime(10);
  expectLine('Prop: Logged in as 100001');
  expectLine('Last login event: login');
  expectLine('Store number from event: 0317');
  expectLine('Countries locale: cs-CZ');

  host.logOut();
  host.selectStore(stores[1]);
  await passTime(10);
  expectLine('Last login event: logout');
  // This button shows the store from the props, so the press proves that a selection reaches the
  // screen itself, not just the event line, and does so after a logout.
  await press('Show Store from props');
  expect(host.messages).toMatchObject([{ text: expect.stringContaining('"storeNumber":"0317"') }]);
});

test('a value is stored, read back and cleared; each opening begins without one', async () => {
  const host = startHost();
  const { NativeStorage } = host.modules;
  // Written straight into the host before the view opens, as the JSON text in which the core keeps
  // a string. Opening has to remove it.
  NativeStorage.store('storageTestValue', '"old"');
  await open(host);
  expect(await NativeStorage.read('storageTestValue')).toBeNull();

  fireEvent.changeText(screen.getByLabelText('Value to store'), 'abc');
  // The label contains the typed text, so finding the button already shows that the input arrived.
  await press('Store value "abc" for "testkey"');
  expectLine('Value "abc" is stored for "testkey"');
  expect(await NativeStorage.read('storageTestValue')).toBe('"abc"');

  await press('Clear storage value "abc" for "testkey"');
  // Clearing empties the input as well, so the result line, the clear button and the long label of
  // the store button all lose "testkey" together.
  expect(screen.queryByText(/testkey/)).toBeNull();
  expect(screen.getByRole('button', { name: 'Store value' })).toBeDisabled();
});

test('the CSRF token is stored but never shown, and read again when the login changes', async () => {
  const host = await open(startHost({ customer: anna }));
  const field = screen.getByLabelText('New csrf token');
  fireEvent.changeText(field, 's3cret');
  await press('Store csrf token');
  expectLine('Stored csrf token: true');
  expect(await host.modules.NativeStorage.readCsrfToken()).toBe('s3cret');
  expect(field).toHaveProp('secureTextEntry', true);
  expect(screen.queryByText(/s3cret/)).toBeNull();
  // Turning the whole record into text finds the token in any argument of any call, whichever
  // module received it.
  expect(JSON.stringify(host.received)).not.toContain('s3cret');

  // The token is emptied past the view. The logout then changes the `isLoggedIn` given to
  // `useCsrfToken`, and that brings the new state to the screen.
  host.modules.NativeStorage.storeCsrfToken('');
  host.logOut();
  await passTime(10);
  expectLine('Stored csrf token: false');
});

test('the block that fails on purpose is logged once, whatever is typed', async () => {
  const host = await open();
  // A typed letter redraws the overview. The list of one entry below fails if the boundary is
  // drawn, and so logs, a second time.
  fireEvent.changeText(screen.getByLabelText('Value to store'), 'a');
  await passTime(10);
  expectLine('Sent Error to Datadog');
  expect(host.calls('Logger', 'error')).toMatchObject([
    [EXPECTED_ERROR, 'errorBoundary', { team: 'brant', attributes: { errorScope: 'meinqvapp' } }],
  ]);
});

test('the test crash is reported as unhandled, and the app goes on', async () => {
  const host = await open();
  const endOrGoOn = jest.fn();
  // Set before crash reporting starts, and still expected to be called at the end: reporting must
  // pass the error on, with `false` because it is not fatal.
  ErrorUtils.setGlobalHandler(endOrGoOn);
  jest
    .spyOn(host.modules.NativeCrashReportingConfiguration, 'configuration')
    .mockResolvedValue({ enabled: true, dsn: 'https://key@reports.example/42', environment: 'test' });
  await initCrashReporting();

  await press('Crash App');
  expect(host.calls('Network', 'POST')).toMatchObject([
    [expect.stringContaining('reports.example'), { body: expect.stringMatching(/Test crash.*"handled":false/) }],
  ]);
  expect(endOrGoOn.mock.calls).toEqual([[expect.any(Error), false]]);
  expectLine('Crash App');
});
