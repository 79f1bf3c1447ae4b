import { createListeners } from '@qv/core';

/** Whether articles can be bought, by article number: all that tiles have published. */
export type StoreAvailabilitiesMap = Readonly<Record<string, { isPurchasable: boolean }>>;

let merged: StoreAvailabilitiesMap | undefined;
const listeners = createListeners<StoreAvailabilitiesMap>();

export function notifyStoreAvailabilities(entries: StoreAvailabilitiesMap) {
  merged = { ...merged, ...entries };
  listeners.tell(merged);
}

/** A listener also hears at once what is known so far. The answer ends the subscription. */
export function subscribeStoreAvailabilities(listener: (map: StoreAvailabilitiesMap) => void) {
  const endSubscription = listeners.add(listener);
  if (merged) listener({ ...merged });
  return endSubscription;
}

/** Forgets what was published, as another country needs it; listeners stay. */
export function resetStoreAvailabilities() {
  if (!merged) return;
  merged = undefined;
  listeners.tell({});
}
