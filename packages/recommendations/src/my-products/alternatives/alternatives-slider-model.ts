/*
 * Builds the choice of alternatives for one product from the content-based recommendations.
 */
import { useMemo } from 'react';
import {
  RECO_TRACKING_PAGE_TYPE_MY_PRODUCTS,
  RecoBusinessTypes,
  type RecommendationItem,
} from '../../recommendation/recommendation';
import { useProductBasedRecos } from '../../service/product-based-recos';
import { distinctBy } from '../pages';

/** The product itself comes first, as the way back from an alternative. */
export function useAlternativesSliderModel(product: RecommendationItem) {
  const { data, error, isLoading } = useProductBasedRecos({
    businessType: RecoBusinessTypes.CONTENT_BASED_ALTERNATIVES,
    wob: product.wob,
    pageType: RECO_TRACKING_PAGE_TYPE_MY_PRODUCTS,
  });
  // Product 7 with the answer [8, 9] gives [7, 8, 9]; without an answer only the product remains.
  const alternatives = useMemo(() => distinctBy([product, ...(data ?? [])], ({ wob }) => String(wob)), [product, data]);
  // One entry is just the product itself, hence no choice to show.
  return { alternatives, shouldRender: !isLoading && !error && alternatives.length > 1, isLoading };
}
