import { AuthorizationMode, fetch, UrlProvider, useGlobalConfig, useShared, withoutNulls } from '@qv/core';
import {
  mapJsonToRecommendations,
  type RecoContext,
  type RecommendationItem,
  type RecommendedArticle,
} from '../recommendation/recommendation';
import { recoRequestOptions } from './requests';

type ProductContext = Required<RecoContext>;

interface ProductBasedQuery {
  recoContext: ProductContext;
  localeCountry: string;
}

/** What goes with a product, or could take its place. */
export async function getProductBasedRecos({
  recoContext,
  localeCountry,
}: ProductBasedQuery): Promise<RecommendationItem[]> {
  const { businessType, wob } = recoContext;
  const path = ['public', localeCountry.toLowerCase(), 'recommendations', businessType, 'wob', wob];
  const response = await fetch(
    `${UrlProvider.readUrl('product-based-recos')}/${path.map(encodeURIComponent).join('/')}`,
    {
      ...recoRequestOptions,
      authorizationMode: AuthorizationMode.none,
    },
  );
  if (response.status !== 200) return [];
  return mapJsonToRecommendations(withoutNulls(await response.json()) as RecommendedArticle[], recoContext);
}

export function useProductBasedRecos(recoContext: ProductContext) {
  const localeCountry = useGlobalConfig()?.localeCountry ?? '';
  const query = { $brand: 'getProductBasedRecos', recoContext, localeCountry };
  const { data, error, isLoading } = useShared(localeCountry ? query : undefined, () => getProductBasedRecos(query), {
    sameForEveryCustomer: true,
  });
  return { data, error, isLoading };
}
