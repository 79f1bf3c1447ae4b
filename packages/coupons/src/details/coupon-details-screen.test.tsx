/*
 * Runs the coupon details screen against a simulated host and checks what is drawn, which messages
 * appear and which calls reach the host. A test starts a host with a customer, shows the screen
 * with a launch payload and moves the fake clock on, since answers arrive only as time passes.
 * Routes can be replaced to refuse, delay or change an answer, and `answerAsUsual` brings the
 * normal ones back. The first group is about finding the coupon, the other two about the chain's
 * own coupons and those of PAYBACK.
 */
import { Navigator, startCore, TemporaryOverlayStyle } from '@qv/core';
import { customers, passTime, refuse, type ServiceRequest, slowly, startHost } from '@qv/host-simulator/testing';
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { Alert, Linking, Platform } from 'react-native';
import { initCouponModule } from '../index';
import { useCouponStore } from '../store/coupon-store';

// Time stands still unless a test moves it, so delays and repeated requests run without real
// waiting.
jest.useFakeTimers();

beforeAll(() => {
  startCore();
  initCouponModule();
});
// Forgets the calls of the test before, as several tests count them. It has to give a promise
// again, because the code under test attaches a `catch` to the result.
beforeEach(() => jest.mocked(Linking.openURL).mockReset().mockResolvedValue(undefined));
// Undoes the spies on `Navigator` and `Alert` and the replaced `Platform.OS`.
afterEach(() => jest.restoreAllMocks());

/**
 * Method and path together are the key under which a test replaces the host's answer.
 */
const LIST = 'GET /coupons/v3/coupons';
const ACTIVATION = 'POST /coupons/v3/coupons/:couponId/activation';
const NOT_FOUND = 'Der Coupon konnte nicht geladen werden. Bitte versuche es später erneut.';
/**
 * The ids of coupons in the simulated service: the 71xx are the chain's own, the 8802xx are
 * PAYBACK's.
 */
const [HAIR_CARE, NAPPIES, POINTS_ONCE, POINTS_ALWAYS, POINTS_TWICE, PRIZE_DRAW] = [
  7101, 7102, 880201, 880202, 880203, 880205,
];

/**
 * `surroundings` is spread over the default customer, so `{ customer: undefined }` makes a guest.
 * The 100 ms give the list time to arrive and to be drawn.
 */
async function openDetails(payload: object, surroundings: Parameters<typeof startHost>[0] = {}) {
  const host = startHost({ customer: customers.anna, ...surroundings });
  host.show('CouponDetailsScreen', payload);
  await passTime(100);
  // Read anew at each call, so it also holds what was tracked after the screen opened. Only the
  // first and the fourth argument count here.
  const tracked = () => host.calls('EventTracker', 'trackUserAction').map(([type, , , keyword]) => ({ type, keyword }));
  return { host, tracked };
}
/**
 * The record is compared as JSON text, so the order of its members matters.
 */
const action = (type: string, record: object) => ({ type, keyword: JSON.stringify(record) });
const press = (name: string | RegExp) => userEvent.press(screen.getByRole('button', { name }));

// A phone closes a screen a moment later, and until then it is drawn on.
const holdBack = () => jest.spyOn(Navigator, 'navigateBack').mockImplementation();

describe('finding the coupon', () => {
  // An id may come as text, an id of 0 gives way to the code, and an id wins over a code that
  // belongs to another coupon: 48213 is the hair care's, yet the nappies are shown.
  test.each([
    [{ couponId: '7102' }, 'Windeln von murmelo'],
    [{ couponId: 0, couponCode: '0042' }, 'Tee von morgenau'],
    [{ couponId: NAPPIES, couponCode: 48213 }, 'Windeln von murmelo'],
  ])('%j shows "%s", for one request', async (payload, headline) => {
    const { host } = await openDetails(payload);
    expect(screen.getAllByText(headline)).toHaveLength(2);
    expect(host.calls('Network', 'GET')).toHaveLength(1);
  });

  test.each([
    ['the customer does not hold it', { couponCode: '1' }],
    ['nothing names it', {}],
  ])('says so once and goes back when %s', async (_, payload) => {
    // The screen stays drawn after the call to go back, so a second message or a second way back
    // would show up.
    const back = holdBack();
    const { host } = await openDetails(payload);
    // A new locale draws the screen again, which must not repeat the message.
    await act(async () => host.setLocale('de-AT'));
    await passTime(100);
    expect(host.calls('ErrorMessage', 'displayTemporary')).toEqual([
      ['coupon', NOT_FOUND, TemporaryOverlayStyle.Default],
    ]);
    expect(back).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['couponCode', NAPPIES, 'Windeln von murmelo'],
    ['isGolden', POINTS_ONCE, '10fach °P'],
  ])('one that came without its %s neither shows nor speaks a placeholder', async (member, couponId, headline) => {
    // A reviver that returns undefined removes the member, at whatever depth it stands. The detour
    // through JSON also leaves the host's own answer untouched.
    const damaged = async ({ usually }: ServiceRequest) =>
      JSON.parse(JSON.stringify(await usually()), (name, value) => (name === member ? undefined : value));
    await openDetails({ couponId }, { routes: { [LIST]: damaged } });
    expect(screen.getAllByText(headline)).not.toHaveLength(0);
    expect(screen.queryAllByText(/NaN|undefined/)).toHaveLength(0);
    // Labels are checked as well, since a placeholder in them would be spoken though nobody sees
    // it.
    expect(screen.queryAllByLabelText(/NaN|undefined/)).toHaveLength(0);
  });

  test('a list that fails closes nothing, and gives way to the coupon by itself', async () => {
    const back = holdBack();
    const { host } = await openDetails({ couponId: NAPPIES }, { routes: { [LIST]: refuse(500) } });
    // The second attempt is refused too, so the error has to stay on the screen.
    await press('Erneut versuchen');
    await passTime(100);
    expect(screen.getByText('Es ist ein Fehler aufgetreten')).toBeOnTheScreen();
    host.answerAsUsual();
    // Nobody presses anything here: within these ten seconds the screen has to ask again by
    // itself.
    await passTime(10_000);
    expect(screen.getAllByText('Windeln von murmelo')).toHaveLength(2);
    // A list that fails doesn't prove that the coupon is gone, so there is neither a message nor a
    // way back.
    expect([host.messages, back.mock.calls]).toEqual([[], []]);
  });

  test('a page that opens just after a failure asks at once', async () => {
    const host = startHost({ customer: customers.anna, routes: { [LIST]: refuse(500) } });
    await passTime(100);
    host.answerAsUsual();
    host.show('CouponDetailsScreen', { couponId: NAPPIES });
    // Only 20 ms in all, so a page that waited out a longer pause after the failure would not have
    // its coupon yet.
    for (const millis of [10, 10]) await passTime(millis);
    expect(screen.getAllByText('Windeln von murmelo')).toHaveLength(2);
  });

  // The age of the stored list in milliseconds: just loaded, or one hour old.
  test.each([
    ['a new', 0],
    ['an old', 3_600_000],
  ])('a coupon that %s list lacks is waited for', async (_, age) => {
    const host = startHost({ customer: customers.anna });
    await passTime(100);
    const { couponData, setCoupons } = useCouponStore.getState();
    // Takes the coupon out of the store while the service still has it.
    await setCoupons(couponData.coupons.filter(({ couponId }) => couponId !== NAPPIES));
    await passTime(age + 10);
    // Drops the calls so far, so that the single request counted at the end is the one this page
    // caused.
    host.forget();
    // Half a second of delay leaves a gap in which the page could wrongly say that the coupon
    // doesn't exist.
    host.answer({ [LIST]: async ({ usually }: { usually: () => Promise<unknown> }) => slowly(500, await usually()) });
    host.show('CouponDetailsScreen', { couponId: NAPPIES });
    // The host's answers are drawn when the time has passed, and only then is the list asked for.
    for (const millis of [10, 1000]) await passTime(millis);
    expect(screen.getAllByText('Windeln von murmelo')).toHaveLength(2);
    expect([host.messages, host.calls('Network', 'GET').length]).toEqual([[], 1]);
  });

  test('offline, an old list still shows the coupon, and the activation is not even tried', async () => {
    const host = startHost({ customer: customers.anna });
    await passTime(100);
    // Moves only the clock and runs no timers, so the list grows an hour old without being fetched
    // again in the meantime.
    jest.setSystemTime(Date.now() + 3_600_000);
    host.setOnline(false);
    host.show('CouponDetailsScreen', { couponId: NAPPIES });
    await passTime(100);
    await press('Coupon aktivieren');
    await passTime(100);
    expect(host.messages.map(({ text }) => text)).toEqual(['Keine Internetverbindung']);
    // The button has to be free again, so that the customer can retry once there is a connection.
    expect(screen.getByRole('button', { name: 'Coupon aktivieren' })).toBeEnabled();
    expect(host.calls('Network', 'POST')).toEqual([]);
  });

  test('a guest is asked to log in, and then sees the coupon', async () => {
    const { host } = await openDetails({ couponId: NAPPIES }, { customer: undefined });
    await press('Jetzt anmelden');
    expect(host.calls('Login', 'startLogin')).toHaveLength(1);
    await act(async () => host.logIn(customers.anna));
    await passTime(100);
    expect(screen.getAllByText('Windeln von murmelo')).toHaveLength(2);
    // Before the login the coupon is merely unknown, so no message may claim that it couldn't be
    // loaded.
    expect(host.messages).toEqual([]);
  });

  test("the next customer doesn't see it, and the screen that covers it isn't closed in its place", async () => {
    const back = holdBack();
    const { host } = await openDetails({ couponId: NAPPIES });
    // Another screen now lies on top, and going back would close that one instead of the details.
    host.open('StartScreen');
    await act(async () => host.logIn(customers.bela));
    await passTime(100);
    expect(screen.queryByText('Windeln von murmelo')).toBeNull();
    expect(back).not.toHaveBeenCalled();
    // Once the details are in front again they may close, and they do so once.
    await act(async () => host.close());
    await passTime(100);
    expect(back).toHaveBeenCalledTimes(1);
  });
});

describe('an own coupon', () => {
  test('can be tried again after a refusal, and rests once it is activated', async () => {
    // The refusal takes 500 ms, which leaves time to see the loading indicator and the disabled
    // button.
    const { host, tracked } = await openDetails(
      { couponId: NAPPIES },
      { routes: { [ACTIVATION]: slowly(500, refuse(403)) } },
    );
    await press('Coupon aktivieren');
    expect(screen.getByTestId('activationButtonLoadingIndicator')).toBeOnTheScreen();
    expect(screen.getByRole('button', { name: 'Coupon aktivieren' })).toBeDisabled();
    // Passes the 500 ms, after which the button has to work again.
    await passTime(600);
    host.answerAsUsual();
    await press('Coupon aktivieren');
    await passTime(100);

    expect(screen.getByRole('button', { name: 'Coupon aktiviert' })).toBeDisabled();
    expect(host.messages.map(({ text }) => text)).toEqual([
      'Dein Coupon konnte nicht aktiviert werden. (Code 51-43)',
      'Dein Coupon wurde erfolgreich aktiviert',
    ]);
    // Both presses report `activated: false`, because the first one was refused and changed
    // nothing.
    const pressed = action('activateButtonPressed', {
      couponCode: 51877,
      activated: false,
      origin: 'couponDetailScreen',
    });
    expect(tracked()).toEqual([pressed, pressed]);
  });

  // The details can be opened under two screen keys, and both have to behave alike.
  test.each(['CouponDetailsScreen', 'VevoVadEdCouponDetailScreen'])(
    'that has ended since says once that it fails, and closes the %s',
    async screenKey => {
      const back = holdBack();
      const host = startHost({ customer: customers.anna });
      host.show(screenKey, { couponId: NAPPIES });
      await passTime(100);
      const withoutIt = async ({ usually }: ServiceRequest) => {
        const list = (await usually()) as { qvCoupons: { couponId: number }[] };
        return { ...list, qvCoupons: list.qvCoupons.filter(({ couponId }) => couponId !== NAPPIES) };
      };
      // Replaced only after the screen has loaded, so the coupon is there at first, and then both
      // the activation and the next list say that it is gone.
      host.answer({ [ACTIVATION]: refuse(404), [LIST]: withoutIt });
      await press('Coupon aktivieren');
      await passTime(100);
      // One message only: the missing coupon must not add the "could not be loaded" text to the
      // failed activation.
      expect(host.messages.map(({ text }) => text)).toEqual([
        'Dein Coupon konnte nicht aktiviert werden. (Code 51-40)',
      ]);
      expect(back).toHaveBeenCalledTimes(1);
    },
  );

  test('offers a screen reader the activation, and no way to the page that it is on', async () => {
    const { host } = await openDetails({ couponId: NAPPIES });
    // Looked up at each use, because the tile's properties change with the activation.
    const tile = () => screen.getByTestId(`QvCouponCenterTile${NAPPIES}`);
    const perform = (actionName: string) => fireEvent(tile(), 'accessibilityAction', { nativeEvent: { actionName } });
    expect(tile().props.accessibilityActions).toEqual([{ name: 'magicTap', label: 'Aktivieren des Coupons' }]);
    // Sent although the tile doesn't offer it, to show that the handler doesn't open the details a
    // second time either.
    perform('activate');
    perform('magicTap');
    await passTime(100);
    expect(host.calls('Navigation', 'start')).toEqual([]);
    expect(screen.getByText('Coupon aktiviert')).toBeOnTheScreen();
    expect(tile().props.accessibilityActions).toEqual([]);
  });

  test('leads to its products only where the service says so', async () => {
    await openDetails({ couponId: NAPPIES });
    expect(screen.queryByText('Produkte zum Coupon')).toBeNull();

    // Starts a new host, so the calls checked below belong to this coupon alone.
    const { host, tracked } = await openDetails({ couponId: HAIR_CARE });
    await press('Produkte zum Coupon');
    expect(tracked()).toEqual([
      action('productsForCouponPressed', { couponCode: 48213, origin: 'couponDetailScreen' }),
    ]);
    expect(host.front).toMatchObject({ key: 'CouponProductsLauncher', title: 'Produkte zum Coupon' });
    // Launch parameters travel as JSON text. If no screen were in front, parsing the empty text
    // would throw and fail the test.
    expect(JSON.parse(host.front?.launchParameters ?? '')).toMatchObject({ coupon: { couponId: HAIR_CARE } });
  });
});

describe('a PAYBACK coupon', () => {
  // The patterns are anchored at both ends, so a usage text on the coupon that counts once would
  // fail as well.
  test.each([
    [POINTS_ONCE, /^Gültig bis [\d.]+$/, false],
    [POINTS_ALWAYS, /^Gültig bis [\d.]+ \| Mehrfach einlösbar$/, true],
    [POINTS_TWICE, /^Gültig bis [\d.]+ \| Noch 2x einlösbar$/, true],
  ])('%i tells how often it counts, and only the terms that it has', async (couponId, validity, isRepeatable) => {
    await openDetails({ couponId });
    expect(screen.getByText(validity)).toBeOnTheScreen();
    expect(screen.queryByText(/Dieser Coupon ist mehrfach einlösbar\.$/) !== null).toBe(isRepeatable);
    expect(screen.getByText('Punktegutschrift')).toBeOnTheScreen();
    // The heading of a term that the coupon lacks is left out, too.
    expect(screen.queryByText('Sonstige Hinweise')).toBeNull();
  });

  test('with a link is activated by the first press, and leads there with the second', async () => {
    const { host } = await openDetails({ couponId: PRIZE_DRAW });
    await press('Aktivieren');
    await passTime(100);
    // The first press only activates; the link has to wait for the second.
    expect(Linking.openURL).not.toHaveBeenCalled();

    // A browser that doesn't open must end in the log and not in an unhandled rejection.
    jest.mocked(Linking.openURL).mockRejectedValue(new Error('No browser'));
    await press('Zu PAYBACK');
    expect(Linking.openURL).toHaveBeenCalledWith('https://www.payback.example/gewinnspiel');
    expect(host.calls('Logger', 'error').at(-1)?.[0]).toBe('Failed to open postRedemptionTarget url');
    // Still the one request of the first press: following the link doesn't activate again.
    expect(host.calls('Network', 'POST')).toHaveLength(1);
  });

  test('with a link lets a screen reader on iOS follow it, and offers no action on Android', async () => {
    const tile = () => screen.getByLabelText(/10\.000 .*Gültig bis/);
    const magicTap = () => fireEvent(tile(), 'accessibilityAction', { nativeEvent: { actionName: 'magicTap' } });
    await openDetails({ couponId: PRIZE_DRAW });
    magicTap();
    expect(Linking.openURL).toHaveBeenCalledWith('https://www.payback.example/gewinnspiel');

    // Replaced before the screen opens anew, so that the tile is drawn with Android's properties.
    jest.replaceProperty(Platform, 'OS', 'android');
    await openDetails({ couponId: PRIZE_DRAW });
    magicTap();
    expect(tile().props.accessibilityActions).toEqual([]);
    // The one call is from the iOS half, so the magic tap on Android did nothing.
    expect(Linking.openURL).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['de-AT', true],
    ['it-IT', false],
  ])('in %s has the banner: %s', async (locale, hasBanner) => {
    await openDetails({ couponId: POINTS_ONCE }, { locale });
    // Makes sure that the coupon is drawn, or a missing banner could just mean that the page was
    // still loading.
    expect(screen.getByText('10fach °P')).toBeOnTheScreen();
    expect(screen.queryAllByRole('button', { name: /PAYBACK/ })).toHaveLength(hasBanner ? 1 : 0);
  });

  test('on Android asks in a dialog of its own before the PAYBACK app opens', async () => {
    jest.replaceProperty(Platform, 'OS', 'android');
    const { tracked } = await openDetails({ couponId: POINTS_ONCE });
    // Cancelling comes first, so the check at the start of the second round proves that it opened
    // nothing.
    for (const choice of ['Abbrechen', 'OK']) {
      expect(Linking.openURL).not.toHaveBeenCalled();
      // A full touch would start a ripple, which only a real Android view has.
      fireEvent.press(screen.getByRole('button', { name: /Mit PAYBACK noch mehr/ }));
      fireEvent.press(screen.getByRole('button', { name: choice }));
      // Either answer has to close the dialog, which doesn't do so by itself.
      expect(screen.queryByText('Du wirst zur PAYBACK-App weitergeleitet.')).toBeNull();
    }
    expect(Linking.openURL).toHaveBeenCalledWith('https://loyalty.qv.example/app');
    expect(tracked()).toEqual([
      action('couponCenter_cancelOpenPaybackApp', {}),
      action('couponCenter_pressOpenPaybackApp', {}),
    ]);
  });

  test("on iOS asks in the system's dialog, and only logs an app that doesn't open", async () => {
    const alert = jest.spyOn(Alert, 'alert');
    jest.mocked(Linking.openURL).mockRejectedValue(new Error('No app'));
    const { host } = await openDetails({ couponId: POINTS_ONCE });
    await press(/Mit PAYBACK noch mehr/);
    // The system draws this dialog, so there is no button to find on the screen; the test calls
    // the handler passed to `Alert.alert` instead.
    alert.mock.lastCall?.[2]?.find(({ text }) => text === 'OK')?.onPress?.();
    // No time passes, but the rejected promise gets its turn to reach the log.
    await passTime(0);
    expect(host.calls('Logger', 'error').at(-1)?.slice(0, 2)).toEqual([
      'Failed to open Payback app',
      'coupon-details-screen',
    ]);
    // The customer gets no message about it; the failure is only logged.
    expect(host.messages).toEqual([]);
  });
});
