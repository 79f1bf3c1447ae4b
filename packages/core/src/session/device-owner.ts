import type { HostLaunchProperties } from '../host/contract';
import { once } from '../once';
import { Storage } from '../storage/storage';
import { changeCustomer, rememberCustomer, subscribeSession } from './session';

// The phone can change hands while the app is closed. So a mark says whose data the device holds, and until the first
// screen of a start has brought the customer's number, that data is nobody's.
const MARK = 'device-owner';
const GUEST = 'guest';
const NOBODY = '';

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

/** Ends when what the device holds is the current customer's own, or has been given up for clearing. */
export const untilOwnerIsKnown = () => known;

/** The next mark waits for this clearing, and isn't written if it fails: then the next start clears again. */
export function clearBeforeMarking(clearing: Promise<unknown>) {
  clearings.push(clearing);
  // There may never be a mark that waits for it.
  clearing.catch(() => {});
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

/** Has to listen first: what the others clear holds back the next mark. */
export function startDeviceOwner() {
  let isSameCustomer = rememberCustomer();
  subscribeSession(() => {
    if (isSameCustomer()) return;
    isSameCustomer = rememberCustomer();
    owner = NOBODY;
    clearings = [];
    Storage.clear(MARK);
    settle();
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
  changeCustomer(mark ? 'newcomer' : 'unmarked');
  if (newcomer) setOwner(newcomer);
});

/** Hears whom the host names as the customer: when a screen opens, and when that changes. */
export function meetCustomer(host: HostLaunchProperties) {
  const named = getOwner(host);
  if (!isKnown) {
    newcomer = named || newcomer;
    compareWithMark();
  } else if (named && named !== owner) {
    setOwner(named);
  }
}
