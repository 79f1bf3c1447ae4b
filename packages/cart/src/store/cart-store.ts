import { createCartStore } from './create-store';
import type { CartAccess, CartDispatch } from './state';

export interface CartStore extends CartAccess {
  subscribe: (listener: () => void) => () => void;
}

let made: CartStore | undefined;

function getStore() {
  made ??= createCartStore();
  return made;
}

/** The one store of all screens. It is made, and its library evaluated, when something first reads or dispatches. */
export const cartStore: CartStore = {
  getState: () => getStore().getState(),
  dispatch: ((action: Parameters<CartDispatch>[0]) => getStore().dispatch(action)) as CartDispatch,
  subscribe: listener => getStore().subscribe(listener),
};
