import { getLoginState, Login } from '@qv/core';
import { getEventSourceUrl } from '../service/calls';
import { rememberCartOwner } from '../service/cart-owner';
import { forThisOwner } from '../store/cart-thunk';
import type { CartAccess } from '../store/state';
import { getCartThunk } from '../store/thunks';
import { cartEvents } from './cart-events';
import { connect, POLLING_INTERVAL } from './connection';

/** So long a stream runs beside its successor, so that no event falls between the two. */
const CHANGE_OVER = 4000;

interface CartEventStream {
  close: () => void;
}

const open = new Set<CartEventStream>();
let current: CartEventStream | undefined;
let reloadedAt: number | undefined;

export function closeAllStreams() {
  for (const stream of [...open]) stream.close();
  [current, reloadedAt] = [undefined, undefined];
}

const readToken = () => Login.accessToken().catch(() => '');

/** A load opens a further stream: were that refused as well, loads would follow each other without a pause. */
async function reloadAfterRefusal({ dispatch }: CartAccess) {
  if (reloadedAt !== undefined && Math.abs(Date.now() - reloadedAt) < POLLING_INTERVAL) return;
  reloadedAt = Date.now();
  await dispatch(getCartThunk());
}

/** Opens a stream for a cart, which takes the place of the current one. Without a token, nothing changes. */
export async function initializeSourceForGetCart(cartId: string, access: CartAccess) {
  const [url, store, stillTheirs] = [getEventSourceUrl(cartId), forThisOwner(access), rememberCartOwner()];
  let token = await readToken();
  if (!token || !stillTheirs()) return;

  async function onUnauthorized() {
    const isLoggedIn = await getLoginState();
    if (!stillTheirs()) return;
    if (!isLoggedIn) {
      current?.close();
      stream.close();
      return;
    }
    await reloadAfterRefusal(store);
    token = (await readToken()) || token;
  }

  const disconnect = connect({
    url,
    getToken: () => token,
    events: Object.keys(cartEvents),
    onEvent: (event, text) => cartEvents[event]?.(text, store),
    onUnauthorized,
  });
  const changeOver = setTimeout(() => {
    current?.close();
    current = stream;
  }, CHANGE_OVER);
  const stream: CartEventStream = {
    close() {
      clearTimeout(changeOver);
      disconnect();
      open.delete(stream);
    },
  };
  open.add(stream);
}
