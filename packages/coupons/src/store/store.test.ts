/*
 * Tests the coupon store with its loading and activation against a simulated service, device and
 * clock. Most cases start with Anna's settled list, change how a route answers or how fast the
 * device writes, and then let time pass in small steps, so that a scan, a logout or a second
 * activation falls into the middle of running work. They compare the store, the device copy, the
 * messages and the number of requests. Order and milliseconds matter here: moving a step can take
 * it out of the gap that the case is about.
 */
import { Storage } from '@qv/core';
import { complete, customers, passTime, refuse, type ServiceRequest, slowly } from '@qv/host-simulator/testing';
import { act, renderHook } from '@testing-library/react-native';
import { activateCoupon } from './activation';
import { type CouponData, getCouponData, outdateCoupons, useCouponStore } from './coupon-store';
import {
  ACTIVATION,
  getActivation,
  getMessages,
  HAIR_CARE,
  HAIR_POINTS,
  LIST,
  NAPPIES,
  startCouponTests,
  startSettledHost,
} from './coupons.test.setup';
import { getCouponsNoRender } from './loading';
import { useCoupons } from './use-coupons';

jest.useFakeTimers();
beforeAll(startCouponTests);
// Takes away the spies on Storage, so that slow or failing writes don't reach the next test.
afterEach(() => jest.restoreAllMocks());

const HOUR = 3_600_000;
const BELAS = [7109, 7110, 7111];

const startAsAnna = () => startSettledHost({ customer: customers.anna });
/**
 * The usual answer is made up first and held back afterwards, so it tells the state at the time of
 * the request and not that of its arrival.
 */
const late =
  (millis: number) =>
  async ({ usually }: ServiceRequest) =>
    slowly(millis, await usually());
const toIds = (coupons: CouponData['coupons']) => coupons.map(({ couponId }) => couponId);
/**
 * A copy that can't be read, for instance because it was cleared, counts as undefined.
 */
const readDevice = () => Storage.readJSONFromDisk<CouponData>('coupons').catch(() => undefined);
/**
 * Resets the state of the store alone, so the next load reads the device again. The sets and lists
 * beside the store, such as the ids of running activations, live on.
 */
const restartApp = () => useCouponStore.setState(useCouponStore.getInitialState());

/**
 * The work has begun when it is passed in. Awaiting it before the clock moves could hang, as its
 * timers are fake.
 */
async function finish<T>(work: Promise<T>, millis = 10) {
  await passTime(millis);
  return work;
}

function slowDownWrites(millis: number) {
  // Taken before the spy is set, or the mock would call itself.
  const write = Storage.storeJSONOnDisk;
  jest.spyOn(Storage, 'storeJSONOnDisk').mockImplementation(async (...call) => {
    await new Promise<void>(resolve => {
      setTimeout(resolve, millis);
    });
    return write(...call);
  });
}

describe('loading', () => {
  test.each([
    ['59 minutes', HOUR - 60_000, 0],
    ['an hour', HOUR, 1],
  ])('after a restart, all callers share what a copy of %s leads to', async (_, age, requests) => {
    const host = await startAsAnna();
    // Sets the clock back or forth from the load without running timers. A copy 59 minutes old
    // still counts and needs no request; at 60 minutes both callers share a single one.
    jest.setSystemTime(Date.parse(getCouponData().lastUpdated ?? '') + age);
    restartApp();
    const lists = await finish(Promise.all([getCouponsNoRender(), getCouponsNoRender()]));
    expect(lists.map(list => list.length)).toEqual([14, 14]);
    expect(host.calls('Network', 'GET')).toHaveLength(requests);
  });

  test('a load that began before a scan asks again, and so brings its coupon', async () => {
    const host = await startAsAnna();
    await passTime(HOUR);
    // The first answer is due after 100 ms, but the coupons are outdated at 50 ms, so the load
    // drops that answer and asks again. The call after it finds a fresh list, which leaves the
    // count at 2.
    host.answer({ [LIST]: late(100) });
    const load = getCouponsNoRender();
    await passTime(50);
    void outdateCoupons();
    await finish(load, 200);
    await finish(getCouponsNoRender());
    expect(host.calls('Network', 'GET')).toHaveLength(2);
  });

  const withoutCard = async ({ usually }: ServiceRequest) => ({
    ...((await usually()) as object),
    paybackCoupons: [],
    paybackError: { errorCode: 'PAYBACK_NOT_AVAILABLE' },
  });
  // These are the three ways to a preliminary list: no coupons at all, an error of the loyalty
  // card, or outdateCoupons less than a minute before the load.
  test.each<[string, object, () => unknown]>([
    ['an empty list', { qvCoupons: [], paybackCoupons: [], paybackError: {} }, () => {}],
    ["a list without the loyalty card's coupons", withoutCard, () => {}],
    ['a list that was loaded soon after a scan', ({ usually }: ServiceRequest) => usually(), outdateCoupons],
  ])('%s counts for a minute, but not for the next start', async (_, answer, happen) => {
    const host = await startSettledHost({ customer: customers.anna, routes: { [LIST]: answer } });
    await happen();
    await finish(getCouponsNoRender());
    host.forget();
    // With the 10 ms steps around it this stays just below the minute, and the 1000 ms further
    // down go beyond it.
    await passTime(59_000);
    await finish(getCouponsNoRender());
    expect(host.calls('Network', 'GET')).toEqual([]);
    // The store keeps the real time of the load, while the device gets null, so that a restart
    // asks the service again.
    expect(await readDevice()).toMatchObject({ lastUpdated: null });
    await passTime(1000);
    await finish(getCouponsNoRender());
    expect(host.calls('Network', 'GET')).toHaveLength(1);
  });

  // The prefix 50 belongs to the refresh, the second half to the failure. The last two answers
  // arrive with status 200 but can't be mapped, so no status tells the reason and they end as 88.
  test.each([
    [refuse(904), '50-49'],
    [refuse(502), '50-50'],
    [complete(200, { qvCoupons: [], paybackCoupons: [] }), '50-88'],
    [complete(200, { qvCoupons: [{ couponId: 1 }], paybackCoupons: [], paybackError: {} }), '50-88'],
  ])('a failed refresh keeps the coupons and names its code (%#)', async (answer, code) => {
    const host = await startAsAnna();
    host.answer({ [LIST]: answer });
    const { result } = renderHook(useCoupons);
    // Two calls at once share one load and must lead to one message, not two.
    act(() => void Promise.all([result.current.refetch(), result.current.refetch()]));
    await passTime(10);
    expect(getMessages(host)).toEqual([`Deine Coupons konnten nicht aktualisiert werden. (Code ${code})`]);
    expect([result.current.coupons.length, result.current.fetching]).toEqual([14, false]);
  });

  test('another country shows its own coupons alone, whatever the device holds or a load still brings', async () => {
    const host = await startAsAnna();
    const { result } = renderHook(useCoupons);
    const getNappies = () => JSON.stringify(result.current.coupons.find(({ couponId }) => couponId === NAPPIES));
    expect(getNappies()).toContain('€');
    host.answer({ [LIST]: late(100) });
    act(() => void result.current.refetch());
    await passTime(50);
    // Comes while the German list is still on its way. The store is emptied at once, the late
    // answer is dropped because the session has changed, and the device copy is passed over for
    // its country.
    host.setLocale('hu-HU');
    expect(result.current.coupons).toEqual([]);
    await passTime(150);
    expect(getNappies()).toContain('Ft');
  });
});

describe('when the phone changes hands', () => {
  test("Anna's late answer reaches neither Béla nor the device, also without a logout", async () => {
    const host = await startAsAnna();
    await passTime(HOUR);
    host.answer({ [LIST]: late(500) });
    const annas = getCouponsNoRender();
    await passTime(50);
    // Béla's own list must arrive promptly while Anna's answer is still held back for 500 ms;
    // otherwise hers wouldn't be the late one.
    host.answerAsUsual();
    host.logIn(customers.bela);
    expect(getCouponData().coupons).toEqual([]);
    expect(await finish(annas, 1000)).toEqual([]);
    expect([toIds(getCouponData().coupons), toIds((await readDevice())?.coupons ?? [])]).toEqual([BELAS, BELAS]);
  });

  // The logout comes at 50 ms, so it meets either the request or the write, whichever takes 100
  // ms. In the second case the activation is already confirmed, and the message is still left out.
  test.each([
    ['request', 100, 0],
    ['write', 0, 100],
  ])("a logout during an activation's %s leaves nothing and says nothing", async (_, request, write) => {
    const host = await startAsAnna();
    host.answer({ [ACTIVATION]: late(request) });
    slowDownWrites(write);
    void activateCoupon(HAIR_CARE);
    await passTime(50);
    host.logOut();
    await passTime(500);
    expect(getCouponData()).toEqual({ coupons: [], loadedFromStorage: true, loaded: false });
    expect([await readDevice(), host.messages]).toEqual([undefined, []]);
  });
});

describe('activation', () => {
  // The service does its part and the app hears of a failure all the same.
  const loseAnswer = async ({ usually }: ServiceRequest) => {
    await usually();
    return refuse(-1);
  };

  // The prefix is 51 for the shop's own coupons and 52 for those of the loyalty card. A refused
  // request and one completed with a status from 400 up end alike. Coupon 1 isn't in the store, so
  // it fails with 50-02 before a request is sent.
  test.each([
    [HAIR_CARE, refuse(403), '51-43'],
    [HAIR_CARE, complete(403), '51-43'],
    [HAIR_CARE, refuse(-1), '51-00'],
    [HAIR_POINTS, refuse(904), '52-49'],
    [HAIR_POINTS, complete(404), '52-40'],
    [1, complete(204), '50-02'],
  ])('of %d fails with its code, and can be tried again (%#)', async (couponId, answer, code) => {
    const host = await startAsAnna();
    const { coupons } = getCouponData();
    host.answer({ [ACTIVATION]: answer });
    await finish(activateCoupon(couponId));
    // Would return without a message if the first attempt had left its mark on the coupon, so the
    // second message shows that the mark is gone.
    await finish(activateCoupon(couponId));
    expect(getMessages(host)).toEqual(Array(2).fill(`Dein Coupon konnte nicht aktiviert werden. (Code ${code})`));
    expect(getCouponData().coupons).toEqual(coupons);
  });

  test.each([HAIR_CARE, HAIR_POINTS])('of %d counts although its answer was lost', async couponId => {
    const host = await startAsAnna();
    // With the list refused as well, the first attempt can't find out that the coupon is activated
    // and reports a failure.
    host.answer({ [ACTIVATION]: loseAnswer, [LIST]: refuse(500) });
    await finish(activateCoupon(couponId));
    host.answer({ [LIST]: ({ usually }) => usually() });
    host.dismissMessages();
    // The service has already activated the coupon. The reloaded list says so, and that turns the
    // second attempt into a success.
    await finish(activateCoupon(couponId));
    expect(getMessages(host)).toEqual(['Dein Coupon wurde erfolgreich aktiviert']);
    expect(getActivation(couponId)?.activated).toBe(true);
  });

  test('of which neither the answer nor the next list arrives shows with the list after that', async () => {
    const host = await startAsAnna();
    // The mounted hook matters: no call below asks for the list again, so it has to be the hook
    // that does within the 10 seconds.
    renderHook(useCoupons);
    host.answer({ [ACTIVATION]: loseAnswer, [LIST]: refuse(500) });
    act(() => void activateCoupon(HAIR_CARE));
    await passTime(10);
    expect(getActivation(HAIR_CARE)?.activated).toBe(false);
    host.answerAsUsual();
    await passTime(10_000);
    expect(getActivation(HAIR_CARE)?.activated).toBe(true);
  });

  test('sends nothing while offline', async () => {
    const host = await startAsAnna();
    host.setOnline(false);
    await finish(activateCoupon(HAIR_CARE));
    expect([getMessages(host), host.calls('Network', 'POST')]).toEqual([['Keine Internetverbindung'], []]);
    // The mark is removed, not set to false, so an idle coupon looks as it did when it was loaded.
    expect(getActivation(HAIR_CARE)).not.toHaveProperty('isActivating');
  });

  test('a double tap sends once; two coupons in a row both count, on a slow disk', async () => {
    const host = await startAsAnna();
    slowDownWrites(20);
    // The first call sets the mark before it awaits anything, so the second finds it and returns.
    void Promise.all([activateCoupon(HAIR_CARE), activateCoupon(HAIR_CARE)]);
    await passTime(5);
    // Begins while the first activation's write still takes its 20 ms. Each activation builds on
    // what the store holds at that moment, so neither overwrites the other.
    void activateCoupon(NAPPIES);
    await passTime(100);
    expect([getMessages(host), host.calls('Network', 'POST').length]).toEqual([
      Array(2).fill('Dein Coupon wurde erfolgreich aktiviert'),
      2,
    ]);
    const done = { activated: true, activationLink: expect.any(String) };
    expect([getActivation(HAIR_CARE), getActivation(NAPPIES)]).toEqual([done, done]);
    expect((await readDevice())?.coupons).toEqual(getCouponData().coupons);
  });

  test('an older reload takes back neither an activation nor the mark of a running one', async () => {
    const host = await startAsAnna();
    await passTime(HOUR);
    // The list is made up now, with neither coupon activated, and arrives after 200 ms. By then
    // HAIR_CARE is activated and NAPPIES, with its 1000 ms, still runs, so both facts have to be
    // added to the older answer.
    host.answer({ [LIST]: late(200) });
    void getCouponsNoRender();
    await passTime(10);
    await finish(activateCoupon(HAIR_CARE));
    host.answer({ [ACTIVATION]: late(1000) });
    void activateCoupon(NAPPIES);
    await passTime(300);
    expect([getActivation(HAIR_CARE)?.activated, getActivation(NAPPIES)?.isActivating]).toEqual([true, true]);

    // The app is killed with that mark on the device.
    useCouponStore.getState().setActivating(NAPPIES, false);
    // Clearing the mark above changed the store and the set of running ids but wrote nothing, so
    // the device still has the mark. Reading the copy drops it, because no activation of NAPPIES
    // is running any more.
    restartApp();
    await finish(getCouponsNoRender());
    expect(getActivation(NAPPIES)).toEqual({ activated: false, activationLink: expect.any(String) });
  });
});

test('a full device takes away neither an activation nor a loaded list', async () => {
  // Set before the host starts, so the list of the login already meets the full disk.
  jest.spyOn(Storage, 'storeJSONOnDisk').mockRejectedValue(new Error('The disk is full'));
  const host = await startSettledHost({ customer: customers.anna });
  expect(getCouponData().coupons).toHaveLength(14);
  await finish(activateCoupon(HAIR_CARE));
  expect(getActivation(HAIR_CARE)).toEqual({ activated: true, activationLink: expect.any(String) });
  // The failed write of the login's list was logged before the settled host forgot its calls, so
  // the one line left comes from the activation.
  expect(host.calls('Logger', 'error')).toEqual([
    expect.arrayContaining(['Error while storing coupons on customers device']),
  ]);
});
