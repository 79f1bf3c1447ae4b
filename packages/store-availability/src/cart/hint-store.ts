import { deepEqual, once, subscribeSession } from '@qv/core';
import { create } from 'zustand';
import type { AvailabilityHintModel } from '../hints/hint';

/** Empty when the availability couldn't be loaded. */
export interface CartEntryHints {
  online?: AvailabilityHintModel;
  pickup?: AvailabilityHintModel;
  delivery?: AvailabilityHintModel;
}
export type CartHints = Readonly<Record<string, CartEntryHints>>;

/** Carries the summary's answer to the entries, by article number. */
export const useCartHints = create<CartHints>(() => ({}));

const followSession = once(() => subscribeSession(() => useCartHints.setState({}, true)));

/** An entry whose hints are the same keeps its record, and so isn't drawn again. */
export function writeCartHints(hints: CartHints) {
  followSession();
  const held = useCartHints.getState();
  useCartHints.setState(Object.fromEntries(Object.entries(hints).filter(([wob, next]) => !deepEqual(held[wob], next))));
}

export function useCartHintByWob(wob: number): [hints: CartEntryHints, isLoading: boolean] {
  const hints = useCartHints(all => all[wob]);
  return [hints ?? {}, !hints];
}
