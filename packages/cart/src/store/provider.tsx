import { createContext, type ReactNode, useContext, useRef, useSyncExternalStore } from 'react';
import { type CartStore, cartStore } from './cart-store';
import type { CartRootState } from './state';

const CartStoreContext = createContext<CartStore | undefined>(undefined);

export const CartStoreProvider = ({ children }: { children?: ReactNode }) => (
  <CartStoreContext value={cartStore}>{children}</CartStoreContext>
);

function useCartStore() {
  const store = useContext(CartStoreContext);
  if (!store) throw new Error('No CartStoreProvider found');
  return store;
}

export const useCartDispatch = () => useCartStore().dispatch;

/** A value of the cart's state. The view draws again only for a value that is not equal to the one it holds. */
export function useCartSelector<Value>(
  selector: (state: CartRootState) => Value,
  isEqual: (held: Value, next: Value) => boolean = Object.is,
): Value {
  const { subscribe, getState } = useCartStore();
  const held = useRef<{ state: CartRootState; selector: typeof selector; value: Value }>(undefined);
  return useSyncExternalStore(subscribe, () => {
    const [state, last] = [getState(), held.current];
    if (last?.state === state && last.selector === selector) return last.value;
    const next = selector(state);
    held.current = { state, selector, value: last && isEqual(last.value, next) ? last.value : next };
    return held.current.value;
  });
}

/** For other features, which reach the cart through the screen's provider. */
export const useCartStoreUtils = () => ({ cartStore: useCartStore(), useCartDispatch, useCartSelector });
