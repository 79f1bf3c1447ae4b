import { getGlobalConfig } from '@qv/core';
import { notifyAvailability } from '@qv/integration';
import { useEffect } from 'react';
import type { ArticleHints } from '../hints/article-hints';
import { useArticleHints } from '../hints/use-article-hints';
import { getDeliveryStore } from '../inputs/delivery-store';
import { fetchOnlineDeliveryTimeBounds } from '../inputs/delivery-time-bounds';
import { fetchFeatureFlags } from '../inputs/feature-flags';
import { getPickupStore } from '../pickup/pickup-store';
import { AvailabilitiesControllerApi } from '../service/client';
import { buildDeliveryHint, buildOnlineHint, buildPickupHint } from './hints';

interface DetailAvailabilityViewModel extends ArticleHints {
  showWarningBanner: boolean;
  quantitySelection?: readonly number[];
}

const fetchDetailAvailabilities = (wob: number, pickupStoreId?: string, deliveryStoreId?: string) =>
  AvailabilitiesControllerApi.getStoreAvailabilitiesForDetail({
    tenant: getGlobalConfig().localeCountry,
    wob,
    pickupStoreId,
    deliveryStoreId,
    withOvz: true,
  });

async function getDetailViewModel(wob: number): Promise<DetailAvailabilityViewModel> {
  const flags = await fetchFeatureFlags();
  const [bounds, deliveryStatus, pickupState] = await Promise.all([
    fetchOnlineDeliveryTimeBounds(),
    getDeliveryStore(flags.expressDeliveryActive),
    getPickupStore(flags.expressPickupActive),
  ]);
  const answer = await fetchDetailAvailabilities(wob, pickupState.storeId, deliveryStatus?.storeId);
  const pickupHint = buildPickupHint(answer.pickupStoreAvailability, pickupState, flags);
  return {
    onlineHint: buildOnlineHint(answer.ovzAvailability, bounds),
    pickupHint,
    deliveryHint: buildDeliveryHint(answer.deliveryStoreAvailability, deliveryStatus, flags),
    showWarningBanner: pickupHint.code === 'OK' && Boolean(answer.showWarningBanner),
    quantitySelection: answer.quantitySelection,
  };
}

/** The hints of a product page. It also tells the cart's button whether, and how many, can be bought. */
export function useDetailViewModel(wob: number) {
  const { hints, isPurchasable, isLoading } = useArticleHints('detailAvailabilities', wob, getDetailViewModel);
  const quantitySelection = hints?.quantitySelection;
  useEffect(() => {
    if (isPurchasable !== undefined) notifyAvailability(wob, { isPurchasable, quantitySelection });
  }, [wob, isPurchasable, quantitySelection]);
  return { hints, isLoading };
}
