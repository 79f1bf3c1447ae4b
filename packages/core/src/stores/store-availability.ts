import type { Callback } from '../host/contract';
import { StoreFinder } from '../host/offered-modules';

export interface AvailabilityItem {
  /** The article number. */
  wob: string | number;
  quantity: number;
}

/** The items as the host takes them, such as "123:2,456:1". */
export const stringifyItems = (items: readonly AvailabilityItem[]) =>
  items.map(({ wob, quantity }) => `${wob}:${quantity}`).join();

/** The host's maps of the stores that have an article, or everything on a list. */
export const StoreAvailability = {
  openStoreAvailability: (wob: string, callback?: Callback<unknown>) =>
    StoreFinder.openStoreAvailability(wob, callback),
  openSummaryMap: (items: readonly AvailabilityItem[], callback?: Callback<unknown>) =>
    StoreFinder.openSummaryMap(stringifyItems(items), callback),
  stringifyItems,
};

export const getStoreAvailabilityAPI = () => StoreAvailability;
