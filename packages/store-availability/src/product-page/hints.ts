import type { CheckAvailabilityFeatureResult } from '@qv/integration';
import {
  buildGeneralDeliveryHint,
  buildGeneralOnlineHint,
  countPieces,
  getMessageKey,
  getPickupCode,
  isInStock,
} from '../hints/article-hints';
import type { AvailabilityHintModel } from '../hints/hint';
import { buildDeliveryInfoHint, buildPickupInfoHint } from '../hints/info-hints';
import { checkKnownDetails, toKey } from '../hints/known-details';
import type { ExpressDeliveryStatus, OnlineDeliveryTimeBounds, PickupStoreState } from '../inputs/inputs';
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
  if (!online || !bounds) return hint;
  return { ...hint, values: bounds, subText: getTranslation('buybox.hints.onlineAvailability.subText', bounds) };
}

export function buildDeliveryHint(
  availability: StoreAvailability | undefined,
  deliveryStatus: ExpressDeliveryStatus | undefined,
  flags: CheckAvailabilityFeatureResult = {},
): AvailabilityHintModel | undefined {
  const hint = buildGeneralDeliveryHint(availability, deliveryStatus, flags, 'buybox');
  return hint && { ...hint, infoHint: buildDeliveryInfoHint() };
}

export function buildPickupHint(
  availability: StoreAvailability | undefined,
  { status }: PickupStoreState,
  { expressPickupActive, storeAvailabilityFeaturesDisabled: isDisabled }: CheckAvailabilityFeatureResult = {},
): AvailabilityHintModel {
  const code = isDisabled ? 'ERROR' : getPickupCode(status, availability?.status?.code);
  const hasStore = status !== 'NO_STORE_SELECTED';
  const isBlocked = checkKnownDetails(availability?.status?.details, BLOCKING_DETAILS);
  const offersOtherStores = !isDisabled && availability && hasStore && !isBlocked;
  return {
    code,
    hintText: toKey(PICKUP, isDisabled ? 'ERROR' : getMessageKey(status, availability)),
    hintSuffixText: offersOtherStores ? getTranslation(`${PICKUP}.changeStore`) : undefined,
    ...countPieces(availability),
    subText: expressPickupActive && code === 'OK' ? getTranslation(`${PICKUP}.subTextCodes.${status}`) : undefined,
    infoHint: hasStore ? buildPickupInfoHint() : undefined,
    isPurchasable: code === 'OK' && !isBlocked && isInStock(availability) && status === 'IS_ALLOWED',
  };
}
