/*
 * Loads the recommendations that belong to one product and turns them into items with a tracking
 * record. The hook builds one query from context and country, which is both the key of the shared
 * answer and the argument of the loader.
 */
import { AuthorizationMode, UrlProvider, useGlobalConfig, useShared } from '@qv/core';
import {
  mapJsonToRecommendations,
  type RecoContext,
  type RecommendationItem,
  type RecommendedArticle,
} from '../recommendation/recommendation';
import { loadRecommendations } from './requests';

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
  // Each part is encoded by itself, so a slash within one cannot split it. For article 649007 in
  // 'DE' this gives `public/de/recommendations/composite-purchase/wob/649007`.
  const path = ['public', localeCountry.toLowerCase(), 'recommendations', businessType, 'wob', wob];
  const answer = await loadRecommendations<RecommendedArticle[]>(
    `${UrlProvider.readUrl('product-based-recos')}/${path.map(encodeURIComponent).join('/')}`,
    { authorizationMode: AuthorizationMode.none },
  );
  // No answer becomes an empty list.
  return mapJsonToRecommendations(answer ?? [], recoContext);
}

export function useProductBasedRecos(recoContext: ProductContext) {
  const localeCountry = useGlobalConfig()?.localeCountry ?? '';
  const query = { $brand: 'getProductBasedRecos', recoContext, localeCountry };
  // The key is withheld while the country is unknown, as the path would have an empty part. One
  // answer can serve all customers because the request goes out without authorization.
  const { data, error, isLoading } = useShared(localeCountry ? query : undefined, () => getProductBasedRecos(query), {
    sameForEveryCustomer: true,
  });
  return { data, error, isLoading };
}
