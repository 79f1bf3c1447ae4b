/*
 * Turns the answers about one article into hints: a status code, the key of a text and whether the
 * article can be bought in that way. The online and delivery hints are built whole; for pickup
 * there are only the parts, in which the state of the chosen store outranks the stock answer.
 * Nothing is requested or stored here.
 */
import type { CheckAvailabilityFeatureResult } from '@qv/integration';
import type { ExpressDeliveryStatus, PickupStoreStatus } from '../inputs/inputs';
import type { OvzAvailability, StoreAvailability } from '../service/records';
import { type AvailabilityHintModel, type HintCode, toKey } from './hint';
import { offersDelivery } from './offers';
import { findOnlineDetail } from './online-details';
import { findStoreDetail } from './store-details';

// What the product page ("buybox") and the tiles ("basic") say alike, each in its own words.
type Prefix = 'buybox' | 'basic';

export interface ArticleHints {
  onlineHint: AvailabilityHintModel;
  pickupHint: AvailabilityHintModel;
  deliveryHint?: AvailabilityHintModel;
  /** Not everything could be asked, so these may tell less than is possible. */
  isGuess?: boolean;
}

export function buildGeneralOnlineHint(online: OvzAvailability | undefined, prefix: Prefix): AvailabilityHintModel {
  const group = `${prefix}.hints.onlineAvailability`;
  // A missing answer blocks buying just as a bad one does.
  if (!online) return { code: 'ERROR', hintText: toKey(group, 'NOT_PURCHASABLE'), isPurchasable: false };
  const code = online.status?.code;
  // Any code but OK blocks buying. Without a known detail, toKey falls back to its own default
  // name.
  return { code, hintText: toKey(group, findOnlineDetail(online.status?.details)), isPurchasable: code === 'OK' };
}

export function buildGeneralDeliveryHint(
  availability: StoreAvailability | undefined,
  deliveryStatus: ExpressDeliveryStatus | undefined,
  flags: CheckAvailabilityFeatureResult,
  prefix: Prefix,
): AvailabilityHintModel | undefined {
  // This check also narrows deliveryStatus, so the lines below can read it without a test for
  // undefined.
  if (!offersDelivery(deliveryStatus, flags)) return undefined;
  const group = `${prefix}.hints.expressDelivery`;
  // The delivery itself has failed, so its message names the text and the stock isn't looked at.
  if (deliveryStatus.status === 'ERROR')
    return { code: 'ERROR', hintText: toKey(group, deliveryStatus.message), isPurchasable: false };

  const code = availability?.status?.code;
  // Buying needs an OK for the delivery, an OK for the article and at least one piece.
  return {
    code,
    hintText: toKey(group, findStoreDetail(availability?.status?.details)),
    ...countPieces(availability),
    isPurchasable: deliveryStatus.status === 'OK' && code === 'OK' && isInStock(availability),
  };
}

/**
 * The store's state goes first: even an OK becomes EMPTY while no store is selected.
 */
export function getPickupCode(status: PickupStoreStatus, code: HintCode | undefined): HintCode {
  if (status === 'NO_STORE_SELECTED') return 'EMPTY';
  if (status === 'STORE_CLOSED_4EVER') return 'ERROR';
  return code ?? 'ERROR';
}

export function getMessageKey(status: PickupStoreStatus, availability: StoreAvailability | undefined) {
  if (status === 'NO_STORE_SELECTED' || status === 'STORE_CLOSED_4EVER') return status;
  return findStoreDetail(availability?.status?.details) ?? 'ERROR';
}

/**
 * An unknown stock level counts as none.
 */
export const isInStock = (availability: StoreAvailability | undefined) => (availability?.stockLevel ?? 0) > 0;

/**
 * The same number fills the text and chooses its plural: 3 pieces give { values: { stockLevel: 3
 * }, count: 3 }.
 */
export const countPieces = (availability: StoreAvailability | undefined) => ({
  values: { stockLevel: availability?.stockLevel },
  count: availability?.stockLevel,
});
