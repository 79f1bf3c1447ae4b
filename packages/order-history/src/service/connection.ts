import { ErrorMessage, isConnectionFailure, isOnline, rememberCustomer, untilOnline } from '@qv/core';
import { OrderNoNetworkError, OrderNotAvailableError } from '../order/errors';
import type { MaybeCopy } from '../order/order';

/** Every load of the orders asks this first. */
export const connected = () => isOnline();

interface CopiedLoad<Loaded> {
  load: () => Promise<Loaded>;
  readCopy: () => Promise<Loaded | undefined>;
  writeCopy: (loaded: Loaded) => Promise<void>;
}

// An open order is asked for again and again, and says so once.
let isKnownOffline = false;

function tellOffline() {
  if (isKnownOffline) return;
  isKnownOffline = true;
  ErrorMessage.displayOfflineMessage('orderhistory');
  void untilOnline().then(endLoss);
}

function endLoss() {
  isKnownOffline = false;
}

/** Online the answer is copied to the device; offline the copy stands in, and the customer is told that it may be old. */
export async function loadWithCopy<Loaded extends MaybeCopy>({
  load,
  readCopy,
  writeCopy,
}: CopiedLoad<Loaded>): Promise<Loaded> {
  const stillTheirs = rememberCustomer();
  async function takeCopy() {
    const copy = await readCopy();
    if (!copy) throw new OrderNoNetworkError();
    tellOffline();
    return { ...copy, isCopy: true };
  }

  if (!(await connected())) return takeCopy();
  // The host would ask for one customer's orders in the name of the next.
  if (!stillTheirs()) throw new OrderNotAvailableError();
  try {
    const loaded = await load();
    endLoss();
    if (stillTheirs()) await writeCopy(loaded);
    return loaded;
  } catch (failure) {
    if (isConnectionFailure(failure) && stillTheirs()) return takeCopy();
    throw new OrderNotAvailableError(failure);
  }
}
