/*
 * Decides whether the predictive teaser shows and what it holds. It gets the predictions for the
 * logged-in customer, asks again when the page brings a new timestamp, and publishes the outcome
 * in the composing store for the other modules.
 */
import { type ComposingModuleProps, useComposingAPIStore } from '@qv/integration';
import { useEffect } from 'react';
import { usePredictiveProducts } from '../predictive-shopping/use-predictive-products';
import { t } from '../texts/translations';
import type { PredictiveShoppingTeaserData } from './fetchers';
import { getNumberOfCells } from './teaser-sizes';

/** Tells the my-products teaser to make way. */
export const PREDICTIVE_SHOPPING_VISIBLE = 'predictiveShoppingVisible';

export type PredictiveShoppingTeaserProps = ComposingModuleProps<PredictiveShoppingTeaserData>;

export function usePrediciveShoppingTeaserModel({ moduleData, customerContext }: PredictiveShoppingTeaserProps) {
  const { type, data } = moduleData;
  const { fetchProductsSize = 15, refetchTimestamp } = data ?? {};
  const { isLoggedIn, customerId } = customerContext ?? {};
  const { nextBasketData, refetchUnlessNewerThan } = usePredictiveProducts(fetchProductsSize, isLoggedIn, customerId);
  // An empty list hides the teaser just as a missing customer does, which lets the my-products
  // teaser show.
  const hideTeaser = !isLoggedIn || !customerId || nextBasketData.data.length === 0;

  // The first drawing and a login ask by themselves; their page must not ask a second time.
  useEffect(() => {
    // Without module data there is no timestamp, and nothing is asked here.
    if (refetchTimestamp) void refetchUnlessNewerThan(refetchTimestamp);
  }, [refetchTimestamp, refetchUnlessNewerThan]);

  const update = useComposingAPIStore(signals => signals.update);
  useEffect(() => {
    // Written in an effect, because updating the store while rendering would disturb the
    // components that read it.
    update(PREDICTIVE_SHOPPING_VISIBLE, !hideTeaser);
    update(`${type}-hidden`, hideTeaser);
  }, [hideTeaser, type, update]);

  return {
    hideTeaser,
    subheadline: t('recoApp.startpage.almostEmpty.subtitle'),
    nextBasketData,
    numberOfDisplayedProducts: getNumberOfCells(),
  };
}
