import { fetch, withoutNulls, withQuery } from '@qv/core';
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
import { getPredictiveShoppingUrl, recoRequestOptions } from '../service/requests';

export const NEXT_BASKET_PATH = '/recommendations/next-basket';

/** What the customer is expected to buy again soon. */
export interface NextBasketResponse<Item = RecommendationItem> {
  data: readonly Item[];
  hasPredictive: boolean;
  type: string;
  abTest?: readonly BackendAbTest[];
}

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
  if (!isLoggedIn && !customerId) return EMPTY_NEXT_BASKET;
  const url = withQuery(getPredictiveShoppingUrl(path), { size });
  const response = await fetch(url, { ...recoRequestOptions, queryParams: await getRecoAbTestGroups() });
  if (response.status !== 200) return EMPTY_NEXT_BASKET;
  const answer = withoutNulls(await response.json()) as NextBasketResponse<RecommendedArticle>;
  return { ...answer, data: mapJsonToRecommendations(answer.data, context) };
}

/** The service answers 204 when it will propose the article no more. */
export const postIgnorePredictiveProducts = (wob: Wob) =>
  fetch(withQuery(getPredictiveShoppingUrl('/interaction/ignore'), { wobs: wob }), {
    ...recoRequestOptions,
    method: 'POST',
  });
