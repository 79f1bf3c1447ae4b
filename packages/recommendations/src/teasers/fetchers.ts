import { getFailureCode, getGlobalConfig, mayHeal } from '@qv/core';
import { getMyProducts } from '../my-products/service';
import type { RecommendationItem } from '../recommendation/recommendation';
import { AMOUNT_MY_PRODUCTS } from './teaser-sizes';

export interface MyProductsTeaserData {
  products?: readonly RecommendationItem[];
}

export async function myProductsComposingFetcher(): Promise<MyProductsTeaserData> {
  const { localeCountry } = getGlobalConfig();
  try {
    const { products } = await getMyProducts({ page: 0, size: AMOUNT_MY_PRODUCTS, localeCountry });
    return { products };
  } catch (failure) {
    // The service turns guests away. Any other failure is for the page, which keeps what it had.
    if (getFailureCode(failure) !== '401' || mayHeal(failure)) throw failure;
    return { products: [] };
  }
}

export interface PredictiveShoppingQuery {
  filterCartProducts?: boolean;
  filterDeletedProducts?: boolean;
  fetchProductsSize?: number;
}

export interface PredictiveShoppingTeaserData extends Required<PredictiveShoppingQuery> {
  refetchTimestamp: number;
}

/** Asks for nothing, so that the page needn't wait: the time tells the teaser that the page was loaded anew. */
export const predictiveShoppingDataInitiator = async ({
  filterCartProducts = false,
  filterDeletedProducts = false,
  fetchProductsSize = 15,
}: PredictiveShoppingQuery): Promise<PredictiveShoppingTeaserData> => ({
  filterCartProducts,
  filterDeletedProducts,
  fetchProductsSize,
  refetchTimestamp: Date.now(),
});
