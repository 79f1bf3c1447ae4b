import type { HostLaunchProperties } from '../host/contract';
import { createListeners } from '../listeners';
import { once } from '../once';
import { Storage } from '../storage/storage';
import { changeCustomer, rememberCustomer, subscribeSession } from './session';

// The phone can change hands while the app is closed. So a mark says whose data the device holds, and until the first
// screen of a start has brought the customer's number, that data is nobody's.
const MARK = 'device-owner';
const GUEST = 'guest';
const NOBODY = '';

/**
 * Why the device's data has to go. A "newcomer" starts the app on another customer's data; a start that finds no mark,
 * as after an update from a version without one, can't tell whose data it is.
 */
export type OwnerChange = 'login' | 'logout' | 'newcomer' | 'unmarked';

const listeners = createListeners<OwnerChange>();
/** For whatever keeps a customer's data on the device: called when it has to go. What is in memory follows the session. */
export const subscribeDeviceOwner = listeners.add;

/** Whom the mark names, or will name once the former customer's data is gone. */
let owner = NOBODY;
let clearings: Promise<unknown>[] = [];

let isKnown = false;
let tellKnown: () => void;
const known = new Promise<void>(resolve => {
  tellKnown = resolve;
});
function settle() {
  isKnown = true;
  tellKnown();
}

/** Whether the host has said that nobody is logged in. */
export const isGuest = () => owner === GUEST;

/** Ends when the device holds only what is the current customer's own. Wait for it before you read or write there. */
export const untilOwnerIsKnown = () => known;

/** The next mark waits for this clearing, and isn't written if it fails: then the next start clears again. */
export function clearBeforeMarking(clearing: Promise<unknown>) {
  clearings.push(clearing);
  // There may never be a mark that waits for it.
  clearing.catch(() => {});
}

function disown(change: OwnerChange) {
  owner = NOBODY;
  clearings = [];
  Storage.clear(MARK);
  try {
    listeners.tell(change);
  } finally {
    settle();
  }
}

function setOwner(next: string) {
  owner = next;
  const isStillThere = rememberCustomer();
  Promise.all(clearings).then(
    () => {
      if (isStillThere() && owner === next) Storage.store(MARK, next);
    },
    () => {},
  );
}

/** No event has told that the phone is in other hands: then this is the login or logout. */
function followCustomer(next: string) {
  if (owner === next) return;
  if (owner) changeCustomer(next === GUEST ? 'logout' : 'login');
  setOwner(next);
}

/** Has to hear of a new session first, so that the loads which that starts find nothing of the former customer. */
export function startDeviceOwner() {
  subscribeSession(change => {
    if (change !== 'country') disown(change);
  });
}

// The host leaves out what it doesn't know: whoever is logged in without a number stays nobody.
const getOwner = ({ isLoggedIn, customerId }: HostLaunchProperties) =>
  isLoggedIn === false ? GUEST : customerId || NOBODY;

let newcomer = NOBODY;

const compareWithMark = once(async () => {
  const mark = await Storage.read<string>(MARK).catch(() => undefined);
  // A login or logout came first. The properties that the host renews after it say who it is.
  if (isKnown) return;
  if (newcomer && newcomer === mark) {
    owner = mark;
    settle();
    return;
  }
  disown(mark ? 'newcomer' : 'unmarked');
  if (newcomer) setOwner(newcomer);
});

/** A host may still be looking for its customer when it opens the first screens. Nobody waits longer for that. */
const LATEST_NAMING = 500;

/** Hears whom the host names as the customer: when a screen opens, and whenever the host renews what it has told it. */
export function meetCustomer(host: HostLaunchProperties) {
  const named = getOwner(host);
  if (isKnown) {
    // Later, because a screen is being drawn, and others that are open must be drawn anew.
    if (named && named !== owner) void Promise.resolve().then(() => followCustomer(named));
    return;
  }
  newcomer = named || newcomer;
  if (named) compareWithMark();
  else setTimeout(compareWithMark, LATEST_NAMING);
}
