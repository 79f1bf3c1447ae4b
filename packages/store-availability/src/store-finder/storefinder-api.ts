import { type SelectedStore, StoreFinder } from '@qv/core';
import { getExpressPickupAllowed } from './express-pickup-allowed';
import { doCalculateExpressDeliveryTime, doCalculatePickupTime, getStoreNumberByPostCode } from './store-orders';

/** Unlike the core's `getSelectedStore`, it fails when the host does: "no store" may be kept, a failure may not. */
const readStore = () =>
  new Promise<SelectedStore | undefined>((resolve, reject) => {
    StoreFinder.getSelectedStore(answer =>
      answer?.error && !answer.data ? reject(answer.error) : resolve(answer?.data ?? undefined),
    );
  });

/** What the host and the two store services know about stores. Nothing is kept here. */
export const StorefinderAPI = {
  readStore,
  getExpressPickupAllowed,
  calculatePickupTime: doCalculatePickupTime,
  calculateExpressDeliveryTime: doCalculateExpressDeliveryTime,
  getStoreNumberByPostCode,
};
