/*
 * Loads what the product page shows about one article's availability and keeps the rest of the
 * shop informed of the result. The loader first collects flags, delivery times and stores, then
 * asks the service once for pickup, delivery and online together, and turns the answer into hints.
 * The hook gets this model through the shared article hints and passes on whether the article can
 * be bought, and in which quantities. While the page is in front, it also corrects a differing
 * message from elsewhere.
 */
import { getGlobalConfig, mayHeal, useOpenedScreen } from '@qv/core';
import { getAvailability, notifyAvailability, useAvailability } from '@qv/integration';
import { useEffect } from 'react';
import type { ArticleHints } from '../hints/article-hints';
import { forgetStore } from '../hints/store-changes';
import { useArticleHints } from '../hints/use-article-hints';
import { getDeliveryStore } from '../inputs/delivery-store';
import { fetchOnlineDeliveryTimeBounds } from '../inputs/delivery-time-bounds';
import { fetchFeatureFlags } from '../inputs/feature-flags';
import { createGaps } from '../inputs/gaps';
import { getPickupStore } from '../pickup/pickup-store';
import { AvailabilitiesControllerApi } from '../service/client';
import { buildDeliveryHint, buildOnlineHint, buildPickupHint } from './hints';

interface DetailAvailabilityViewModel extends ArticleHints {
  showWarningBanner: boolean;
  quantitySelection?: readonly number[];
}

/**
 * A store id that is undefined is left out of the address. The fields get shorter names here,
 * which `getDetailViewModel` relies on.
 */
export async function fetchDetailAvailabilities(wob: number, pickupStoreId?: string, deliveryStoreId?: string) {
  const answer = await AvailabilitiesControllerApi.getStoreAvailabilitiesForDetail({
    tenant: getGlobalConfig().localeCountry,
    wob,
    pickupStoreId,
    deliveryStoreId,
    withOvz: true,
  });
  return {
    showWarningBanner: answer.showWarningBanner,
    pickup: answer.pickupStoreAvailability,
    delivery: answer.deliveryStoreAvailability,
    online: answer.ovzAvailability,
    quantitySelection: answer.quantitySelection,
  };
}

export async function getDetailViewModel(wob: number): Promise<DetailAvailabilityViewModel> {
  // The flags come first because both store lookups below take one of them.
  const flags = await fetchFeatureFlags();
  // Made anew for each call, and read at the end for `isGuess`.
  const gaps = createGaps();
  // The three run side by side. Failures of the delivery times and the delivery store go to
  // `gaps`, but the pickup store has no such catch: if it rejects, the whole model fails.
  const [bounds, deliveryStatus, pickupState] = await Promise.all([
    fetchOnlineDeliveryTimeBounds().catch(gaps.leaveOut),
    getDeliveryStore(flags.expressDeliveryActive).catch(gaps.leaveOut),
    getPickupStore(flags.expressPickupActive),
  ]);
  // This has to wait for the lookups above, since both store ids are part of the question.
  const answer = await fetchDetailAvailabilities(wob, pickupState.storeId, deliveryStatus?.storeId);
  return {
    onlineHint: buildOnlineHint(answer.online, bounds),
    pickupHint: buildPickupHint(answer.pickup, pickupState, flags),
    deliveryHint: buildDeliveryHint(answer.delivery, deliveryStatus, flags),
    showWarningBanner: Boolean(answer.showWarningBanner),
    quantitySelection: answer.quantitySelection,
    isGuess: gaps.isGuess || mayHeal(pickupState.failure),
  };
}

/** The hints of a product page. It also tells the cart's button whether, and how many, can be bought. */
export function useDetailViewModel(wob: number) {
  const { hints, isPurchasable, isLoading } = useArticleHints('detailAvailabilities', wob, getDetailViewModel);
  const quantitySelection = hints?.quantitySelection;
  // Undefined means that nothing is known yet, and it isn't announced, so loading doesn't replace
  // an earlier answer. The quantities are compared by reference: a new array is announced again
  // even if its numbers are the same.
  useEffect(() => {
    if (isPurchasable !== undefined) notifyAvailability(wob, { isPurchasable, quantitySelection });
  }, [wob, isPurchasable, quantitySelection]);

  // A tile of the same article may tell an answer that is ten minutes old: in front, the page has the last word.
  const { isVisible } = useOpenedScreen();
  const isOverruled = useAvailability(wob).isPurchasable !== isPurchasable && isVisible;
  // Without a dependency list this runs after every render. It reads the current value again,
  // because the effect above may have announced it since this render. Once both values agree
  // nothing more is sent, which keeps the page from notifying itself in a loop.
  useEffect(() => {
    if (isOverruled && isPurchasable !== undefined && getAvailability(wob).isPurchasable !== isPurchasable)
      notifyAvailability(wob, { isPurchasable, quantitySelection });
  });
  // The warning speaks of the store's stock.
  const showWarningBanner = hints?.showWarningBanner && hints.pickupHint.code === 'OK';
  // The banner stands behind the spread to replace the raw value from the service. Before the
  // hints are there, the spread adds nothing.
  return { ...hints, showWarningBanner, isLoading, reload: forgetStore };
}
