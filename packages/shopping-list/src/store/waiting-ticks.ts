import type { Id, ListedItem } from '../service/records';

export interface Tick {
  listId: Id;
  /** In the state that the service is to hold. */
  item: ListedItem;
}

/** By item id, the newest tick that the service hasn't accepted. It outlives the screen, but not the customer. */
export const waitingTicks = new Map<string, Tick>();

export const getWaitingTick = (itemId: Id) => waitingTicks.get(String(itemId));

/** Drops this tick, and never a newer one of the same item. Tells whether it was still waiting. */
export const dropWaitingTick = (tick: Tick | undefined) =>
  tick !== undefined && getWaitingTick(tick.item.id) === tick && waitingTicks.delete(String(tick.item.id));

/** A tick says nothing of the amount, which another phone may have changed meanwhile. */
export function withWaitingTick(item: ListedItem): ListedItem {
  const tick = getWaitingTick(item.id);
  return tick ? { ...item, checked: tick.item.checked } : item;
}
