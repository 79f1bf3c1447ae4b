/*
 * Turns the availability records of one article into the hints of its cart entry, with one builder
 * for each service. The online builder gives a hint in every case, while those for pickup and
 * delivery return undefined when there is nothing to add to the banner. These two first check
 * whether the service is offered at all, then share a builder that makes the text key from the
 * record's detail.
 */
import type { CheckAvailabilityFeatureResult } from '@qv/integration';
import { type AvailabilityHintModel, toKey } from '../hints/hint';
import { offersDelivery, offersPickup } from '../hints/offers';
import { findOnlineDetail } from '../hints/online-details';
import { findStoreDetail } from '../hints/store-details';
import type { ExpressDeliveryStatus, PickupStoreState } from '../inputs/inputs';
import type { OvzAvailability, StoreAvailability } from '../service/records';

const ONLINE = 'summary.hints.onlineAvailability';

// With these an entry has no line of that service: the banner says all there is to say.
const PICKUP_BLOCKERS = ['STORE_CLOSED_4EVER', 'LISTING_CHECK_FAILED', 'EXPRESS_PICKUP_NOT_ALLOWED'];
const DELIVERY_BLOCKERS = [
  'CHECK_FAILED',
  'LISTING_CHECK_FAILED',
  'ERROR',
  'TEMP_DISABLED',
  'DELIVERY_NOT_POSSIBLE',
  'TOUR_CAPACITY_REACHED',
];

export function buildOnlineHint(online: OvzAvailability | undefined): AvailabilityHintModel {
  // A missing record becomes an error here, where the store builders would drop the line.
  if (!online) return { code: 'ERROR', hintText: toKey(ONLINE, 'NOT_PURCHASABLE') };
  return {
    code: online.status?.code,
    hintText: toKey(ONLINE, findOnlineDetail(online.status?.details)),
    values: { stockLevel: online.availability, count: online.availability },
  };
}

function buildStoreHint(
  group: string,
  availability: StoreAvailability | undefined,
  blockers: readonly string[],
): AvailabilityHintModel | undefined {
  // The empty fallback sends a missing record through the same checks, where it ends as undefined
  // for want of a code.
  const { status, stockLevel } = availability ?? {};
  const detail = findStoreDetail(status?.details);
  if (!status?.code || !detail || blockers.includes(detail)) return undefined;
  return { code: status.code, hintText: toKey(group, detail), values: { stockLevel }, countValue: stockLevel };
}

export function buildPickupHint(
  availability: StoreAvailability | undefined,
  { status }: PickupStoreState,
  flags: CheckAvailabilityFeatureResult = {},
) {
  if (!offersPickup(flags) || status !== 'IS_ALLOWED') return undefined;
  return buildStoreHint('summary.hints.storeAvailability', availability, PICKUP_BLOCKERS);
}

export function buildDeliveryHint(
  availability: StoreAvailability | undefined,
  deliveryStatus: ExpressDeliveryStatus | undefined,
  flags: CheckAvailabilityFeatureResult = {},
) {
  if (!offersDelivery(deliveryStatus, flags)) return undefined;
  // The check above has to come first, as it also rules out an undefined status. The message
  // speaks for the whole cart and the detail for one article: TOUR_CAPACITY_REACHED as a message
  // hides the line whatever the record says, as a detail only for that article.
  if (deliveryStatus.status === 'ERROR' || DELIVERY_BLOCKERS.includes(deliveryStatus.message)) return undefined;
  return buildStoreHint('summary.hints.expressDelivery', availability, DELIVERY_BLOCKERS);
}
