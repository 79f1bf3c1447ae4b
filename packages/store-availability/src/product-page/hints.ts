/*
 * Builds the three hints of the product page, online, express delivery and pickup, from records
 * that were loaded before. The general builders make what other places share, and the functions
 * here add the texts and info hints of this page. The pickup hint is put together from small
 * helpers that read the same status, availability and disabled flag, so its code, text and suffix
 * agree with each other.
 */
import type { CheckAvailabilityFeatureResult } from '@qv/integration';
import {
  buildGeneralDeliveryHint,
  buildGeneralOnlineHint,
  countPieces,
  getMessageKey as getGeneralMessageKey,
  getPickupCode as getGeneralPickupCode,
  isInStock,
} from '../hints/article-hints';
import { type AvailabilityHintModel, toKey } from '../hints/hint';
import { buildDeliveryInfoHint, buildPickupInfoHint } from '../hints/info-hints';
import { checkKnownDetails } from '../hints/store-details';
import type {
  ExpressDeliveryStatus,
  OnlineDeliveryTimeBounds,
  PickupStoreState,
  PickupStoreStatus,
} from '../inputs/inputs';
import type { OvzAvailability, StoreAvailability } from '../service/records';
import { getTranslation } from '../texts/translations';

const PICKUP = 'buybox.hints.storeAvailability';
/** With these, no other store would help either. */
const BLOCKING_DETAILS = ['NO_EXPRESS_PICKUP', 'ONLINE_ONLY'];

export function buildOnlineHint(
  online: OvzAvailability | undefined,
  bounds: OnlineDeliveryTimeBounds | undefined,
): AvailabilityHintModel {
  const hint = buildGeneralOnlineHint(online, 'buybox');
  // Without the online record or without the bounds, the general hint goes out unchanged and names
  // no delivery time.
  if (!online || !bounds) return hint;
  return { ...hint, values: bounds, subText: getTranslation('buybox.hints.onlineAvailability.subText', bounds) };
}

export function buildDeliveryHint(
  availability: StoreAvailability | undefined,
  deliveryStatus: ExpressDeliveryStatus | undefined,
  flags: CheckAvailabilityFeatureResult = {},
): AvailabilityHintModel | undefined {
  const hint = buildGeneralDeliveryHint(availability, deliveryStatus, flags, 'buybox');
  // No general hint means no hint: `&&` hands on the undefined instead of making an object that
  // holds nothing but an info hint.
  return hint && { ...hint, infoHint: buildDeliveryInfoHint() };
}

const isBlocked = (availability?: StoreAvailability) =>
  checkKnownDetails(availability?.status?.details, BLOCKING_DETAILS);

/**
 * The disabled flag outranks the service: with it set, an availability whose code is "OK" still
 * gives "ERROR", and `buildPickupHint` then drops the sub text and the purchase.
 */
export const getPickupCode = (status: PickupStoreStatus, availability?: StoreAvailability, isDisabled?: boolean) =>
  isDisabled ? 'ERROR' : getGeneralPickupCode(status, availability?.status?.code);

export const getMessageKey = (status: PickupStoreStatus, availability?: StoreAvailability, isDisabled?: boolean) =>
  isDisabled ? 'ERROR' : getGeneralMessageKey(status, availability);

export function getHintSuffixText(status: PickupStoreStatus, availability?: StoreAvailability, isDisabled?: boolean) {
  // Another store is offered where one is chosen and has answered, and where the article isn't
  // blocked for stores in general.
  if (isDisabled || !availability || status === 'NO_STORE_SELECTED' || isBlocked(availability)) return undefined;
  return getTranslation(`${PICKUP}.changeStore`);
}

export function buildPickupHint(
  availability: StoreAvailability | undefined,
  { status }: PickupStoreState,
  { expressPickupActive, storeAvailabilityFeaturesDisabled: isDisabled }: CheckAvailabilityFeatureResult = {},
): AvailabilityHintModel {
  const code = getPickupCode(status, availability, isDisabled);
  // The order of the keys matters: the counts are spread in the middle, so a key of theirs would
  // replace one above and give way to one below. Buying needs all four conditions at once, so an
  // "OK" from the service isn't enough if the store's status is other than "IS_ALLOWED".
  return {
    code,
    hintText: toKey(PICKUP, getMessageKey(status, availability, isDisabled)),
    hintSuffixText: getHintSuffixText(status, availability, isDisabled),
    ...countPieces(availability),
    subText: expressPickupActive && code === 'OK' ? getTranslation(`${PICKUP}.subTextCodes.${status}`) : undefined,
    infoHint: status === 'NO_STORE_SELECTED' ? undefined : buildPickupInfoHint(),
    isPurchasable: code === 'OK' && !isBlocked(availability) && isInStock(availability) && status === 'IS_ALLOWED',
  };
}
