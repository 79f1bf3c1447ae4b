import { mayHeal } from '@qv/core';
import { getAvailability, notifyAvailability, notifyStoreAvailabilities } from '@qv/integration';
import { useEffect } from 'react';
import type { ArticleHints } from '../hints/article-hints';
import { isAnyPurchasable } from '../hints/offers';
import { forgetStore } from '../hints/store-changes';
import { useArticleHints } from '../hints/use-article-hints';
import { getDeliveryStore } from '../inputs/delivery-store';
import { fetchFeatureFlags } from '../inputs/feature-flags';
import { createGaps } from '../inputs/gaps';
import { getPickupStore } from '../pickup/pickup-store';
import { buildDeliveryHint, buildOnlineHint, buildPickupHint } from './hints';
import { fetchTileAvailabilities } from './tile-availabilities';

export async function getTileViewModel(wob: number): Promise<ArticleHints> {
  const flags = await fetchFeatureFlags();
  const gaps = createGaps();
  const [pickupState, deliveryStatus] = await Promise.all([
    getPickupStore(flags.expressPickupActive),
    getDeliveryStore(flags.expressDeliveryActive).catch(gaps.leaveOut),
  ]);
  const found = await fetchTileAvailabilities(wob, pickupState.storeId, deliveryStatus?.storeId);
  return {
    onlineHint: buildOnlineHint(found?.online),
    pickupHint: buildPickupHint(found?.pickup, pickupState, flags),
    deliveryHint: buildDeliveryHint(found?.delivery, deliveryStatus, flags),
    isGuess: gaps.isGuess || mayHeal(pickupState.failure),
  };
}

/** By the same loads as the tile, for whoever can't wait for it. */
export async function isArticlePurchasable(wob: number) {
  const { onlineHint, pickupHint, deliveryHint } = await getTileViewModel(wob);
  return Boolean(isAnyPurchasable(onlineHint, pickupHint, deliveryHint));
}

/** The hints of a tile. It also tells the cart's buttons whether the article can be bought. */
export function useTileViewModel(wob: number) {
  const { hints, isPurchasable, isLoading } = useArticleHints('tileAvailabilities', wob, getTileViewModel);
  useEffect(() => {
    if (isPurchasable === undefined) return;
    // The article's own page may be open below, and still needs its quantities.
    notifyAvailability(wob, { ...getAvailability(wob), isPurchasable });
    notifyStoreAvailabilities({ [wob]: { isPurchasable } });
  }, [wob, isPurchasable]);
  return { ...hints, isLoading, reload: forgetStore };
}
