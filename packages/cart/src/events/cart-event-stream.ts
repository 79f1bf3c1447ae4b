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
const LONGEST_PAUSE = 5 * 60_000;

interface CartEventStream {
  close: () => void;
}

const open = new Set<CartEventStream>();
let current: CartEventStream | undefined;
let reloadedAt: number | undefined;
let pause = POLLING_INTERVAL;

export function closeAllStreams() {
  for (const stream of [...open]) stream.close();
  [current, reloadedAt, pause] = [undefined, undefined, POLLING_INTERVAL];
}

const readToken = () => Login.accessToken().catch(() => '');

/** A load opens a further stream, which may be refused as well: then the next load waits twice as long. */
async function reloadAfterRefusal({ dispatch }: CartAccess) {
  if (reloadedAt !== undefined) {
    if (Math.abs(Date.now() - reloadedAt) < pause) return;
    pause = Math.min(2 * pause, LONGEST_PAUSE);
  }
  reloadedAt = Date.now();
  await dispatch(getCartThunk({ isSilent: true }));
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
    onOpen: () => {
      pause = POLLING_INTERVAL;
    },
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
