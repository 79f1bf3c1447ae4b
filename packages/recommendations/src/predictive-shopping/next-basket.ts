/*
 * Loads the articles a customer is expected to need next, and reports an article that should no
 * longer be proposed. A load waits for the test groups, sends them along as query parameters and
 * then maps the raw articles with one fixed tracking context.
 */
import { fetch, withQuery } from '@qv/core';
import {
  type BackendAbTest,
  mapJsonToRecommendations,
  RECO_TRACKING_PAGE_TYPE_PREDICTIVE_SHOPPING,
  RecoBusinessTypes,
  type RecoContext,
  type RecommendationItem,
  type RecommendedArticle,
  type Wob,
} from '../recommendation/recommendation';
import { getRecoAbTestGroups } from '../service/ab-tests';
import { getPredictiveShoppingUrl, loadRecommendations, recoRequestOptions } from '../service/requests';

export const NEXT_BASKET_PATH = '/recommendations/next-basket';

/** What the customer is expected to buy again soon. */
export interface NextBasketResponse<Item = RecommendationItem> {
  /**
   * Generic because the service sends raw articles, while callers get mapped recommendations in
   * the same envelope.
   */
  data: readonly Item[];
  hasPredictive: boolean;
  type: string;
  abTest?: readonly BackendAbTest[];
}

/**
 * One shared object, so repeated empty results keep the same identity.
 */
export const EMPTY_NEXT_BASKET: NextBasketResponse = { hasPredictive: false, data: [], type: 'predictive-shopping' };

const context: RecoContext = {
  businessType: RecoBusinessTypes.PREDICTIVE_SHOPPING,
  pageType: RECO_TRACKING_PAGE_TYPE_PREDICTIVE_SHOPPING,
};

export async function getPredictiveProducts(
  path: string,
  size: number,
  isLoggedIn?: boolean,
  customerId?: string,
): Promise<NextBasketResponse> {
  // Either sign of a customer is enough; without both, neither the test groups nor the service are
  // asked.
  if (!isLoggedIn && !customerId) return EMPTY_NEXT_BASKET;
  const url = withQuery(getPredictiveShoppingUrl(path), { size });
  const queryParams = await getRecoAbTestGroups();
  const answer = await loadRecommendations<NextBasketResponse<RecommendedArticle>>(url, { queryParams });
  // Only `data` is replaced; the other fields, such as the test groups, pass through as they came.
  // A load that yields nothing counts as an empty basket.
  return answer ? { ...answer, data: mapJsonToRecommendations(answer.data, context) } : EMPTY_NEXT_BASKET;
}

/** The service answers 204 when it will propose the article no more. */
export const postIgnorePredictiveProducts = (wob: Wob) =>
  fetch(withQuery(getPredictiveShoppingUrl('/interaction/ignore'), { wobs: wob }), {
    ...recoRequestOptions,
    method: 'POST',
  });
