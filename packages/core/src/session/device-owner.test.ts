/*
 * Plays starts of the app on a device marked as Anna's, and compares the reasons for clearing and
 * the mark that is left. The mark lives outside the modules, so it outlasts their reset as real
 * storage outlasts a restart.
 */
import type { HostLaunchProperties } from '../host/contract';

jest.useFakeTimers();

const anna = { isLoggedIn: true, customerId: '100001' };
const bela = { isLoggedIn: true, customerId: '100002' };
const guest = { isLoggedIn: false };

let mark: string | undefined;
const Storage = {
  read: async () => mark,
  store: (_: string, owner: string) => {
    mark = owner;
  },
  clear: () => {
    mark = undefined;
  },
};
jest.doMock('../storage/storage', () => ({ Storage }));

/** Starts the app with nothing in memory, on a device that holds Anna's data. Answers why that had to go, if it had to. */
async function startFor(news: (HostLaunchProperties | 'login')[], clear = async () => {}) {
  // The owner and whether it is known are module variables, so each start needs fresh modules.
  // Both requires below come after this, so that they share one session.
  jest.resetModules();
  mark = anna.customerId;
  const { clearBeforeMarking, meetCustomer, startDeviceOwner, subscribeDeviceOwner, untilOwnerIsKnown } =
    require('./device-owner');
  const { changeCustomer } = require('./session');
  startDeviceOwner();
  const reasons: string[] = [];
  subscribeDeviceOwner((change: string) => {
    reasons.push(change);
    // Has to be handed over while the listener runs: the list of clearings is emptied just before,
    // and read when the next owner is set.
    clearBeforeMarking(clear());
  });
  for (const next of news) {
    if (next === 'login') changeCustomer(next);
    else meetCustomer(next);
    // Shorter than the 500 ms that a nameless start waits, so in `[{}, anna]` Anna is named in
    // time and nothing is cleared.
    await jest.advanceTimersByTimeAsync(100);
  }
  // Lets those 500 ms run out where no number ever comes; otherwise the next line would wait
  // forever.
  await jest.advanceTimersByTimeAsync(1000);
  await untilOwnerIsKnown();
  return reasons;
}

test.each<[string, (HostLaunchProperties | 'login')[], string[], string | undefined]>([
  ['Anna', [anna, anna], [], anna.customerId],
  ['Anna, whom the host names a moment later', [{}, anna], [], anna.customerId],
  ['Béla', [bela], ['newcomer'], bela.customerId],
  ['a guest', [guest], ['newcomer'], 'guest'],
  ['somebody whom the host never names', [{ isLoggedIn: true }], ['newcomer'], undefined],
  ['Anna, who logs in once more', [anna, 'login', anna], ['login'], anna.customerId],
  ['Anna, but it is Béla who goes on, and no event says so', [anna, bela], ['login'], bela.customerId],
  ['Anna, and nobody goes on, though no event says so', [anna, guest], ['logout'], 'guest'],
])("on Anna's data the app starts for %s", async (_, properties, reasons, owner) => {
  expect([await startFor(properties), mark]).toEqual([reasons, owner]);
});

test("what the device refuses to clear is never marked as the next customer's", async () => {
  await startFor([bela], () => Promise.reject(new Error('locked')));
  // The old mark went before the clearing was tried, and the failed clearing keeps Béla's from
  // being written.
  expect(mark).toBeUndefined();
});
