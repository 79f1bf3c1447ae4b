import type { SelectedStore } from '../host/contract';
import { onHostEvent } from '../host/modules';
import { StoreFinder } from '../host/offered-modules';

/** The store that the customer has chosen in the host's store finder. Never fails: a failed call counts as no store. */
export const getSelectedStore = () =>
  new Promise<SelectedStore | undefined>(resolve => {
    StoreFinder.getSelectedStore(answer => resolve(answer?.data ?? undefined));
  }).catch(() => undefined);

/** Calls back with each newly chosen store, or nothing when it was given up; a failed change is none. The answer unsubscribes. */
export const subscribeSelectedStore = (listener: (store: SelectedStore | undefined) => void) =>
  onHostEvent('StoreFinder', 'EventSelectedStoreChanged', answer => {
    if (!answer?.error) listener(answer?.data ?? undefined);
  });
