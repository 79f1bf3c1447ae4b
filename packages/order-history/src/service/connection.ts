import { ErrorMessage, isConnectionFailure, isOnline, rememberCustomer } from '@qv/core';
import { OrderNoNetworkError, OrderNotAvailableError } from '../order/errors';

/** Every load of the orders asks this first. */
export const connected = () => isOnline();

interface CopiedLoad<Loaded> {
  load: () => Promise<Loaded>;
  readCopy: () => Promise<Loaded | undefined>;
  writeCopy: (loaded: Loaded) => Promise<void>;
}

/** Online the answer is copied to the device; offline the copy stands in, and the customer is told that it may be old. */
export async function loadWithCopy<Loaded>({ load, readCopy, writeCopy }: CopiedLoad<Loaded>): Promise<Loaded> {
  const stillTheirs = rememberCustomer();
  async function takeCopy() {
    const copy = await readCopy();
    if (!copy) throw new OrderNoNetworkError();
    ErrorMessage.displayOfflineMessage('orderhistory');
    return copy;
  }

  if (!(await connected())) return takeCopy();
  // The host would ask for one customer's orders in the name of the next.
  if (!stillTheirs()) throw new OrderNotAvailableError();
  try {
    const loaded = await load();
    if (stillTheirs()) await writeCopy(loaded);
    return loaded;
  } catch (failure) {
    if (isConnectionFailure(failure) && stillTheirs()) return takeCopy();
    throw new OrderNotAvailableError();
  }
}
