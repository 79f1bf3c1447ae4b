/*
 * Loads the reminder recommendations for a cart and hands a component its products and a loading
 * flag. useCartRecos waits for the test groups and the country, then lets useShared run
 * getCartRecos under a key that holds the whole request. The answer also goes to the participation
 * tracking.
 */
import { rememberSession, useGlobalConfig, useShared } from '@qv/core';
import {
  type BackendAbTest,
  mapJsonToRecommendations,
  type RecoContext,
  type RecommendationItem,
  type RecommendedArticle,
} from '../recommendation/recommendation';
import { trackUserAction } from '../recommendation/tracking';
import { type RecoAbTestGroups, useBackendABTests, useBackendTrackParticipation } from '../service/ab-tests';
import { getPredictiveShoppingUrl, loadRecommendations } from '../service/requests';

interface CartRecosRequest {
  cartWobs: readonly number[];
  staticAbTests: RecoAbTestGroups;
  recoContext: RecoContext;
  localeCountry: string;
}

interface CartRecos {
  products: RecommendationItem[];
  abTest?: BackendAbTest[];
}

interface ReminderAnswer extends Pick<CartRecos, 'abTest'> {
  data: RecommendedArticle[];
  hasPredictive?: boolean;
}

/** What the customer may have forgotten, besides what is in the cart. */
export async function getCartRecos({
  cartWobs,
  staticAbTests,
  recoContext,
  localeCountry,
}: CartRecosRequest): Promise<CartRecos> {
  // Must be taken before the request: after the await it tells whether the session that asked is
  // still the current one.
  const isStillTheirs = rememberSession();
  // The service wants the commas as they are.
  const filter = cartWobs.map(encodeURIComponent).join(',');
  // Cart [123, 456] gives filterWobs=123,456; an empty cart sends the filter without a value.
  const url = getPredictiveShoppingUrl(`/recommendations/reminder?filterWobs=${filter}`, localeCountry);
  const answer = await loadRecommendations<ReminderAnswer>(url, { queryParams: staticAbTests });
  if (!answer) return { products: [] };
  const { data, hasPredictive, abTest } = answer;
  const products = mapJsonToRecommendations(data, recoContext);
  // A late answer is still returned to its caller, only the event is withheld.
  if (isStillTheirs()) trackUserAction(hasPredictive ? 'has_predictive' : 'no_predictive');
  return { products, abTest };
}

export function useCartRecos(cartWobs: readonly number[], recoContext: RecoContext) {
  const { result: staticAbTests, loading: isWaitingForGroups } = useBackendABTests();
  const localeCountry = useGlobalConfig()?.localeCountry ?? '';
  const request = { cartWobs, staticAbTests, recoContext, localeCountry };
  // No key, no request: asking before the groups are known would send the wrong ones.
  const key = localeCountry && !isWaitingForGroups ? { $brand: 'getCartRecos', ...request } : undefined;
  const { data, isLoading } = useShared(key, () => getCartRecos(request), { keepPreviousData: true });
  useBackendTrackParticipation(data);
  return { products: data?.products, isLoading };
}
