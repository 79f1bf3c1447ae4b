/*
 * Fetches the articles that complement the customer's next basket and hands them over as
 * recommendations that carry a tracking context. The hook builds the address from the configured
 * country, shares the answer under that address, passes its test groups on for participation
 * tracking and maps its articles for the page type it was given.
 */
import { UrlProvider, useGlobalConfig, useShared } from '@qv/core';
import { useMemo } from 'react';
import {
  type BackendAbTest,
  mapJsonToRecommendations,
  type RecoContext,
  type RecommendedArticle,
} from '../recommendation/recommendation';
import { getRecoAbTestGroups, useBackendTrackParticipation } from '../service/ab-tests';
import { loadRecommendations } from '../service/requests';

export interface ComplementaryResponse {
  businessType: string;
  data?: readonly (RecommendedArticle & { technicalType?: string })[];
  abTest?: readonly BackendAbTest[];
}

export const getComplementaryProduct = async (url: string) =>
  loadRecommendations<ComplementaryResponse>(url, { queryParams: await getRecoAbTestGroups() });

function toRecommendations({ businessType, data }: ComplementaryResponse, pageType: RecoContext['pageType']) {
  // A missing or odd `data` gives an empty list. The later key wins in the spread, so an article
  // without `technicalType` ends up with no `type`, even if it came with one.
  const items = Array.isArray(data) ? data.map(item => ({ ...item, type: item.technicalType })) : [];
  return mapJsonToRecommendations(items, { businessType, pageType });
}

/** What goes with the next basket. */
export function useComplementaryProduct({ pageType }: Pick<RecoContext, 'pageType'>) {
  // This version of the service wants the country in capitals.
  const localeCountry = useGlobalConfig()?.localeCountry ?? '';
  const url = `${UrlProvider.readUrl('predictive-shopping-service')}/public/v2/${localeCountry}/recommendations/complementary-next-basket`;
  // Without a country there is no key, since the address would have an empty segment.
  const { data: answer, isLoading } = useShared(localeCountry ? url : undefined, () => getComplementaryProduct(url));
  useBackendTrackParticipation(answer);
  // The page type is not part of the shared key, so a change of page type maps the same answer
  // anew without a second request.
  const products = useMemo(() => answer && toRecommendations(answer, pageType), [answer, pageType]);
  return { products, isLoading };
}
