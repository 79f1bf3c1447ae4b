import { stores } from '../../host/customers';
import { getOnlineStock, getStoreStock } from '../stock';
import type { Entry } from './entries';

type Way = (entry: Entry) => boolean;

const isOnline: Way = ({ article }) => getOnlineStock(article.wob) > 0;
const isInStore = ({ article }: Entry, storeId: string) => getStoreStock(article.wob, storeId) > 0;
const isInAnyStore: Way = entry => stores.some(({ storeId }) => isInStore(entry, storeId));
// What is too bulky to be sent to a store is too bulky for a courier.
const suitsCourier: Way = entry => entry.isDeliverableToStore && isInAnyStore(entry);

const ways: Record<string, Way> = {
  'in-store': isInAnyStore,
  'parcel-delivery': isOnline,
  'pick-up': isInAnyStore,
  'express-delivery': suitsCourier,
};

/** The way of delivery that is asked for, and what to say when nothing can be had that way. */
function readWish(parameters: URLSearchParams, options: readonly string[]): [Way, string] | undefined {
  const storeId = parameters.get('storeIdsWithAvailability');
  if (parameters.get('purchasable') === 'true') return [isOnline, 'NO_RESULTS_ONLINE'];
  if (!storeId) return undefined;
  if (parameters.get('deliveryOptions') === 'express-delivery')
    return [entry => suitsCourier(entry) && isInStore(entry, storeId), 'NO_RESULTS_EXPRESS_DELIVERY'];
  const status = options.includes('in-store') ? 'NO_RESULTS_FOR_GIVEN_STORE' : 'NO_RESULTS_OFFLINE';
  return [entry => isInStore(entry, storeId), status];
}

const storeFilterStatuses: Record<string, string> = {
  NO_RESULTS_FOR_GIVEN_STORE: 'NO_RESULTS_FOR_GIVEN_STORE',
  NO_RESULTS_OFFLINE: 'NO_RESULTS',
};

/** A wish that would leave none of the hits is passed over, and the answer says why. */
export function checkDelivery(hits: readonly Entry[], parameters: URLSearchParams) {
  const options = Object.entries(ways).flatMap(([option, way]) => (hits.some(way) ? option : []));
  const [way, status] = readWish(parameters, options) ?? [() => true];
  const fallbackStatus = hits.length > 0 && !hits.some(way) ? status : undefined;
  return {
    isWanted: fallbackStatus ? () => true : way,
    deliveryOptions: { options, fallbackStatus },
    storeAvailabilityFilterFallbackStatus: fallbackStatus && storeFilterStatuses[fallbackStatus],
  };
}
