/*
 * Loads the availability of a whole cart and shapes it into one view model, with hints for the
 * banners and, by article number, for the entries. The feature flags come first because the store
 * lookups need them, and the cart request comes last because it needs the ids of both stores. If
 * the flags or the cart request fail, the whole load rejects. Two further models are derived
 * without any request, one for a failed load and one for a newly chosen store that couldn't be
 * asked.
 */
import { getGlobalConfig, mayHeal } from '@qv/core';
import type { CartAvailabilityState, CartItem } from '@qv/integration';
import { type AvailabilityHintModel, withoutWords } from '../hints/hint';
import { isAnyPurchasable } from '../hints/offers';
import { getDeliveryStore } from '../inputs/delivery-store';
import { fetchOnlineDeliveryTimeBounds } from '../inputs/delivery-time-bounds';
import { fetchFeatureFlags } from '../inputs/feature-flags';
import { createGaps } from '../inputs/gaps';
import { getPickupStore } from '../pickup/cart-pickup-store';
import { AvailabilitiesControllerApi } from '../service/client';
import { buildDeliverySummaryHint, buildOnlineSummaryHint, buildPickupSummaryHint } from './banner-hints';
import { buildDeliveryHint, buildOnlineHint, buildPickupHint } from './entry-hints';
import type { CartEntryHints, CartHints } from './hint-store';

export interface CartSummaryViewModel {
  onlineSummaryHint: AvailabilityHintModel;
  deliverySummaryHint?: AvailabilityHintModel;
  pickupSummaryHint?: AvailabilityHintModel;
  showWarningBanner?: boolean;
  quantitySelectionsByWob?: CartAvailabilityState['quantitySelectionsByWob'];
  /**
   * The banners don't draw these; the hook writes them to the hint store, where each entry finds
   * its own.
   */
  entryHints: CartHints;
  /** Not everything could be asked, so this may tell less than is possible. */
  isGuess?: boolean;
}

const writeItem = ({ wob, quantity }: CartItem) => `${wob}:${quantity}`;
/**
 * Two of article 123 and one of 456 give "123:2,456:1". A changed quantity or order therefore
 * makes a new key, and an empty cart gives an empty one.
 */
export const getCacheKeyForItems = (items: readonly CartItem[]) => items.map(writeItem).join(',');

export async function fetchCartAvailabilities(
  items: readonly CartItem[],
  pickupStoreId?: string,
  deliveryStoreId?: string,
) {
  // Items go out in the same form as in the cache key, so carts with equal keys send equal items.
  // Either store id may be undefined.
  const answer = await AvailabilitiesControllerApi.getStoreAvailabilitiesForCart({
    tenant: getGlobalConfig().localeCountry,
    items: items.map(writeItem),
    pickupStoreId,
    deliveryStoreId,
    withOvz: true,
  });
  return {
    showWarningBanner: Boolean(answer.showWarningBanner),
    pickup: answer.pickupStoreAvailabilitiesByWob,
    pickupSummary: answer.pickupCheckSummary,
    delivery: answer.deliveryStoreAvailabilitiesByWob,
    deliverSummary: answer.deliveryCheckSummary,
    online: answer.ovzAvailabilitiesByWob,
    onlineSummary: answer.ovzCheckSummary,
    quantitySelectionsByWob: answer.quantitySelectionsByWob,
  };
}

/**
 * An article that is listed twice gets one record. Nothing is lost by that, since the hints are
 * built from the number alone.
 */
const forEachEntry = (items: readonly CartItem[], build: (wob: number) => CartEntryHints) =>
  Object.fromEntries(items.map(({ wob }) => [wob, build(wob)]));

export async function getCartSummaryViewModel(items: readonly CartItem[]): Promise<CartSummaryViewModel> {
  const flags = await fetchFeatureFlags();
  // Counts pieces and not lines: quantities of 2 and 3 make 5.
  const count = items.reduce((sum, { quantity }) => sum + quantity, 0);
  const gaps = createGaps();
  // The three don't depend on each other and run together. A failure of the first two is noted as
  // a gap, so that the cart is still asked about; the pickup lookup needs no such handler for the
  // failure it reports within its state.
  const [bounds, deliveryStatus, pickupState] = await Promise.all([
    fetchOnlineDeliveryTimeBounds().catch(gaps.leaveOut),
    getDeliveryStore(flags.expressDeliveryActive, count).catch(gaps.leaveOut),
    getPickupStore(flags.expressPickupActive, count),
  ]);
  // The delivery status may be missing after a gap, and the request then goes out without that
  // store.
  const answer = await fetchCartAvailabilities(items, pickupState.storeId, deliveryStatus?.storeId);
  // The guess mark is read only now, when every lookup that could leave a gap has settled.
  return {
    onlineSummaryHint: buildOnlineSummaryHint(answer.onlineSummary, bounds),
    deliverySummaryHint: buildDeliverySummaryHint(answer.deliverSummary, deliveryStatus, flags),
    pickupSummaryHint: buildPickupSummaryHint(answer.pickupSummary, pickupState, flags, items),
    showWarningBanner: answer.showWarningBanner,
    quantitySelectionsByWob: answer.quantitySelectionsByWob,
    entryHints: forEachEntry(items, wob => ({
      online: buildOnlineHint(answer.online?.[wob]),
      pickup: buildPickupHint(answer.pickup?.[wob], pickupState, flags),
      delivery: buildDeliveryHint(answer.delivery?.[wob], deliveryStatus, flags),
    })),
    isGuess: gaps.isGuess || mayHeal(pickupState.failure),
  };
}

/**
 * Judges by the banners' hints and not by the entries, so it also works on the failed model, whose
 * entries are empty.
 */
export const canBeOrdered = ({ onlineSummaryHint, pickupSummaryHint, deliverySummaryHint }: CartSummaryViewModel) =>
  isAnyPurchasable(onlineSummaryHint, pickupSummaryHint, deliverySummaryHint);

/**
 * An apology and no hints. The former quantities stay, so that the customer can still choose another; so does the way to
 * the checkout, where the cart is checked again.
 */
export const getFailedViewModel = (
  items: readonly CartItem[],
  former?: CartSummaryViewModel,
): CartSummaryViewModel => ({
  onlineSummaryHint: { ...buildOnlineSummaryHint(), isPurchasable: former !== undefined && canBeOrdered(former) },
  quantitySelectionsByWob: former?.quantitySelectionsByWob,
  entryHints: forEachEntry(items, () => ({})),
});

/** For a newly chosen store that couldn't be asked: what the former one has is said no more, but still opens the checkout. */
export const withoutStore = ({
  pickupSummaryHint,
  entryHints,
  ...summary
}: CartSummaryViewModel): CartSummaryViewModel => ({
  ...summary,
  pickupSummaryHint: pickupSummaryHint && withoutWords(pickupSummaryHint),
  entryHints: Object.fromEntries(
    Object.entries(entryHints).map(([wob, hints]) => [wob, { ...hints, pickup: undefined }]),
  ),
});
