/*
 * Decides from the order's data how its parcels are shown, if at all, and whether a parcel still
 * shows its reference. The reasons for hiding are tested first. Completeness and number of parcels
 * matter only to an order that passes them.
 */
import { readDate } from '../order/dates';
import type { OrderDetails, OrderType, ParcelStatus } from '../order/order';

export type ParcelInfoViewType = 'SINGLE_PARCEL' | 'PARCEL_LIST_PENDING' | 'PARCEL_LIST_COMPLETE' | 'HIDDEN';

/**
 * One CLOSED parcel is enough to keep the parcels in view.
 */
const isHandedOverInStore = ({ status, shippingType, parcels }: OrderDetails) =>
  (status === 'IN_STORE' || status === 'SENT_STORE') &&
  shippingType !== 'KUR' &&
  !parcels.some(parcel => parcel.status === 'CLOSED');

function isAYearOld({ orderDate }: OrderDetails) {
  const placed = readDate(orderDate);
  const yearAgo = new Date();
  // On 29 February 2024 this rolls over to 1 March 2023.
  yearAgo.setFullYear(yearAgo.getFullYear() - 1);
  // An order whose date can't be read counts as recent.
  return placed !== undefined && placed <= yearAgo;
}

export function getParcelInfoViewType(order: OrderDetails): ParcelInfoViewType {
  const { parcels, parcelListComplete, shippingType } = order;
  if (parcels.length === 0 || shippingType === 'UNKNOWN' || isHandedOverInStore(order) || isAYearOld(order))
    return 'HIDDEN';
  // Comes before the count, so one parcel of an unfinished list is still pending.
  if (!parcelListComplete) return 'PARCEL_LIST_PENDING';
  return parcels.length === 1 ? 'SINGLE_PARCEL' : 'PARCEL_LIST_COMPLETE';
}

/**
 * The Record type makes the compiler ask for an entry when OrderType grows.
 */
const finalStatuses: Record<OrderType, ParcelStatus> = {
  STORE_PICKUP: 'SENT_STORE',
  EXPRESS_PICKUP: 'SENT_STORE',
  DIRECT_DELIVERY: 'DELIVERED',
  EXPRESS_DELIVERY: 'DELIVERED',
};

/** A parcel that the customer has in hand needs no tracking. */
export const shouldShowParcelReference = (
  orderType: OrderType,
  reference: string | undefined,
  parcelStatus: ParcelStatus,
) => Boolean(reference) && parcelStatus !== finalStatuses[orderType];
