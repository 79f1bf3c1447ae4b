/*
 * Runs the scanned-coupon screen inside a simulated host and checks what the customer sees and
 * what the host is told. `scan` starts a fresh host, shows the screen with a code and returns
 * readers for the calls recorded so far; the tests then compare headings, sent ids, page records
 * and log lines. Time is faked, so a delayed answer arrives only when `settle` or `passTime` moves
 * the clock. The core and the coupon module are started once, before the first test.
 */
import { startCore } from '@qv/core';
import { complete, customers, passTime, refuse, slowly, startHost } from '@qv/host-simulator/testing';
import { act, screen, userEvent } from '@testing-library/react-native';
import { initCouponModule } from '../index';

jest.useFakeTimers();

beforeAll(() => {
  startCore();
  initCouponModule();
});

/**
 * Key under which a test replaces the answer to a scan. Tests that leave it alone get the
 * simulator's own answer, which depends on the code: NEVO-23456 grants two coupons, NEVO-67890
 * ends in the view that offers a new scan.
 */
const SCAN = 'POST /coupons/v1/qr_scan/:scanId';
const ONE = 'Dein Coupon ist unterwegs zu Dir';
const SEVERAL = 'Deine Coupons sind unterwegs zu Dir';
const ALREADY = 'Das hat leider nicht geklappt';
const UNAVAILABLE = 'Schade, Dein Coupon steht leider nicht zur Verfügung';
const NOT_THROUGH = 'Es ist ein Fehler aufgetreten';

/**
 * One entry of the answer's list. Without a headline it carries null for the coupon's data, so a
 * SUCCESS can also come with nothing to draw.
 */
const result = (status: string, headline?: string) => ({ status, couponStammdaten: headline ? { headline } : null });

// In two steps: the scan is sent only once the screen has been drawn with the host's word on the login.
const settle = async () => {
  await passTime(50);
  await passTime(50);
};

/**
 * `surroundings` is spread last, so an explicit `customer: undefined` replaces the default
 * customer and makes a guest.
 */
async function scan(scannerInput?: string, surroundings: Parameters<typeof startHost>[0] = {}) {
  const host = startHost({ customer: customers.anna, ...surroundings });
  host.show('ScannedCouponScreen', { scannerInput });
  await settle();
  return {
    host,
    // Cuts off the address before the id but decodes nothing: the tests see the id as it went over
    // the wire.
    sentIds: () => host.calls('Network', 'POST').map(([url]) => String(url).split('/v1/qr_scan/')[1]),
    // The fourth argument is the outcome, as in `['qrcode_scan', 'NEVO-23456', null, 'success']`.
    pages: () => host.calls('EventTracker', 'trackPageMetaInfo').map(page => page[3]),
    errors: () => host.calls('Logger', 'error').filter(([, subsystem]) => subsystem === 'scannedCouponScreen'),
  };
}
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

test('two coupons show as new, once: a second scan finds them given', async () => {
  const { host } = await scan('NEVO-23456');
  expect(screen.getByText(SEVERAL)).toBeOnTheScreen();
  expect(screen.getByLabelText('Deine neuen Coupons')).toHaveTextContent(/Badespaß.*Frische.*Nur online einlösbar/);
  expect(screen.getAllByText('NEU', { includeHiddenElements: true })).toHaveLength(2);
  // Exactly one record: the time spent waiting for the answer isn't reported as a page of its own.
  expect(host.calls('EventTracker', 'trackPageMetaInfo')).toEqual([['qrcode_scan', 'NEVO-23456', null, 'success']]);
  await press('Fertig');
  expect(host.screens).toEqual([]);

  // Shown on the same host, because a new one would not know that the coupons have been given
  // away.
  host.show('ScannedCouponScreen', { scannerInput: 'NEVO-23456' });
  await settle();
  expect(screen.getByText(ALREADY)).toBeOnTheScreen();
  await press('Zu den Coupons');
  expect(host.front).toMatchObject({ key: 'CouponCenterScreen', title: 'Coupons' });
});

// Columns: answer, heading, recorded page, number of log lines. In a mixed list SUCCESS beats
// ALREADY_CREATED, which beats REQUEST_FAILED, which beats a refusal such as EXPIRED. An error
// status counts as not gone through unless its body is a list, which is then read like any other.
// Only a good status without a list is logged.
test.each([
  ['one granted beside one held', [result('ALREADY_CREATED', 'B'), result('SUCCESS', 'A')], ONE, 'success', 0],
  ['granted without its data', [result('SUCCESS')], ONE, 'success', 0],
  ['held beside a failure', [result('REQUEST_FAILED'), result('ALREADY_CREATED')], ALREADY, 'already_created', 0],
  ['a failure beside a refusal', [result('EXPIRED'), result('REQUEST_FAILED')], NOT_THROUGH, 'failed', 0],
  ['an empty list', [], UNAVAILABLE, 'failed', 0],
  ['no list', { status: 'SUCCESS' }, UNAVAILABLE, 'failed', 1],
  ['no body', complete(204), UNAVAILABLE, 'failed', 1],
  ['a refused call', refuse(503), NOT_THROUGH, 'failed', 0],
  ['an error status with an object', complete(500, { message: 'down' }), NOT_THROUGH, 'failed', 0],
  ['an error status without a body', complete(502), NOT_THROUGH, 'failed', 0],
  ['an error status with a list', complete(409, [result('ALREADY_CREATED')]), ALREADY, 'already_created', 0],
])('the answer: %s', async (_, answer, heading, page, logLines) => {
  const { pages, errors } = await scan('NEVO-1', { routes: { [SCAN]: answer } });
  expect(screen.getByText(heading)).toBeOnTheScreen();
  expect(pages()).toEqual([page]);
  expect(errors()).toHaveLength(logLines);
});

// The id is what stands between the first prefix and the next one, percent-encoded so that `/`,
// `?` and `#` can't change the path of the request.
test.each([
  ['abcNEVO-12NEVO-34', '12'],
  ['NEVO-../a?b#c', '..%2Fa%3Fb%23c'],
])('the code %s sends the id %s', async (code, id) => {
  expect((await scan(code)).sentIds()).toEqual([id]);
});

// Codes without a usable id. Encoding leaves `.` and `..` as they are, and a URL would resolve
// them as path steps; a lone surrogate has no percent-encoding at all.
test.each(['12345', 'NEVO-', 'NEVO-.', 'NEVO-..', 'NEVO-\ud800'])('the code %j sends nothing', async code => {
  const { sentIds, errors } = await scan(code);
  expect(screen.getByText(UNAVAILABLE)).toBeOnTheScreen();
  expect(sentIds()).toEqual([]);
  expect(errors()).toHaveLength(1);
});

test("a guest's scan is sent after the login, and not again in another country", async () => {
  // Slower than the 100 ms of `settle`, so the country changes while the answer is still on its
  // way.
  const routes = { [SCAN]: slowly(500, [result('SUCCESS', 'Tee')]) };
  const { host, sentIds, pages } = await scan('NEVO-1', { customer: undefined, routes });
  await press('Jetzt anmelden');
  expect(host.calls('Login', 'startLogin')).toHaveLength(1);
  expect(sentIds()).toEqual([]);

  await act(async () => host.logIn(customers.anna));
  await settle();
  expect(screen.getByRole('spinbutton')).toBeOnTheScreen();
  await act(async () => host.setLocale('de-AT'));
  await passTime(1000);
  expect(screen.getByText('Tee')).toBeOnTheScreen();
  expect(sentIds()).toEqual(['1']);
  expect(pages()).toEqual(['not_logged_in', 'success']);
});

test("a former customer's late answer doesn't replace the current one's", async () => {
  const { host } = await scan('NEVO-1', { routes: { [SCAN]: slowly(1000, [result('SUCCESS', 'Annas Tee')]) } });
  // Replaces the route only after the first scan has gone out: the slow answer still belongs to
  // the former customer, the quick one to the next.
  host.answer({ [SCAN]: [result('ALREADY_CREATED')] });
  // Both in one `act`, so the screen isn't drawn in between and sees the customer as logged in
  // before and after.
  await act(async () => {
    host.logOut();
    host.logIn(customers.bela);
  });
  // Longer than the 1000 ms of the first answer, which must have come in before the heading is
  // checked.
  await passTime(2000);
  expect(screen.getByText(ALREADY)).toBeOnTheScreen();
});

test('scanning again is reported, and leads back to the scanner', async () => {
  const { host } = await scan('NEVO-67890');
  await press('Erneut scannen');
  // Keeps the first and fourth arguments only; the keyword is a JSON string, so the order of its
  // keys matters here.
  expect(host.calls('EventTracker', 'trackUserAction').map(([type, , , keyword]) => ({ type, keyword }))).toMatchObject(
    [
      {
        type: 'scanAgainButtonPressed',
        keyword: '{"source":"ScannedCouponScreen.RequestFailed","scannerInput":"NEVO-67890"}',
      },
    ],
  );
  expect(host.screens).toEqual([]);
});
