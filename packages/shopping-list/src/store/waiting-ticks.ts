import type { Id, ListedItem } from '../service/records';

interface Tick {
  listId: Id;
  /** In the state that the service is to hold. */
  item: ListedItem;
}

/** By item id, the newest tick that the service hasn't heard of. It outlives the screen, but not the customer. */
export const waitingTicks = new Map<string, Tick>();

export const getWaitingTick = (itemId: Id) => waitingTicks.get(String(itemId));
export const dropWaitingTick = (itemId: Id) => waitingTicks.delete(String(itemId));
