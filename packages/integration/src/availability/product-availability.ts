import { createListeners, deepEqual } from '@qv/core';
import { useMemo, useSyncExternalStore } from 'react';

// Availability is worked out where a product is shown; the cart's buttons hear of it here, without asking again.

export interface ProductAvailabilityState {
  /** Absent until somebody has told. */
  isPurchasable?: boolean;
  /** The quantities that may be chosen; only the product page knows them. */
  quantitySelection?: readonly number[];
}
type Wob = number | string;

const UNKNOWN: ProductAvailabilityState = Object.freeze({});
const latest = new Map<string, ProductAvailabilityState>();
const listenersByWob = new Map<string, ReturnType<typeof createListeners<ProductAvailabilityState>>>();
const resets = createListeners();

/** What was last published for an article, or an empty record. */
export const getAvailability = (wob: Wob) => latest.get(String(wob)) ?? UNKNOWN;

export function notifyAvailability(wob: Wob, state: ProductAvailabilityState) {
  listenersByWob.get(String(wob))?.tell(state);
  latest.set(String(wob), state);
}

/** With `replay`, a listener also hears at once what was last published. The answer ends the subscription. */
export function subscribeAvailability(wob: Wob, listener: (state: ProductAvailabilityState) => void, replay = true) {
  const key = String(wob);
  const listeners = listenersByWob.get(key) ?? createListeners<ProductAvailabilityState>();
  listenersByWob.set(key, listeners);
  const endSubscription = listeners.add(listener);
  const state = latest.get(key);
  if (replay && state) listener(state);
  return endSubscription;
}

/** Forgets what was published, as another country needs it; listeners stay. */
export function resetLatestState() {
  latest.clear();
  resets.tell();
}

/** A state is stored only after its delivery, so a view holds what it has heard. */
function follow(wob: Wob) {
  let held = getAvailability(wob);
  return {
    get: () => held,
    subscribe(redraw: () => void) {
      const hold = (state: ProductAvailabilityState) => {
        if (deepEqual(state, held)) return;
        held = state;
        redraw();
      };
      hold(getAvailability(wob));
      const endings = [subscribeAvailability(wob, hold, false), resets.add(() => hold(UNKNOWN))];
      return () => {
        for (const end of endings) end();
      };
    },
  };
}

/** The availability of an article; the view draws again when it changes. */
export function useAvailability(wob: Wob): ProductAvailabilityState {
  const { subscribe, get } = useMemo(() => follow(wob), [wob]);
  return useSyncExternalStore(subscribe, get);
}
