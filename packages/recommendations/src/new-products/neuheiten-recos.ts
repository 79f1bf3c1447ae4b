/*
 * Loads the new products for the start page's slider and shares the answer under a key made of the
 * request. The hook decides whether to ask at all; the loader fills in the defaults and builds the
 * address.
 */
import { UrlProvider, useGlobalConfig, useShared, withQuery } from '@qv/core';
import {
  mapJsonToRecommendations,
  RECO_TRACKING_PAGE_TYPE_STARTPAGE,
  type RecommendationItem,
  type RecommendedArticle,
} from '../recommendation/recommendation';
import { loadRecommendations } from '../service/requests';

/** What the start page's list says of the module. */
export interface NeuheitenQuery {
  businessType?: string;
  mix?: string;
  personalizationCategoryLevel?: string;
}

export async function getNeuheitenRecos({
  businessType,
  mix,
  personalizationCategoryLevel,
  localeCountry,
}: NeuheitenQuery & { businessType: string; localeCountry: string }): Promise<{ products: RecommendationItem[] }> {
  // Without settings the query says `mix=none` and `personalizationCategoryLevel=middle_category`.
  // Values are encoded, so `a&b=c` stays one value.
  const url = withQuery(
    `${UrlProvider.readUrl('recos-as-a-service')}/public/${localeCountry.toLowerCase()}/recommendations/neuheiten`,
    {
      with_fallback: true,
      mix: mix ?? 'none',
      personalizationCategoryLevel: personalizationCategoryLevel ?? 'middle_category',
    },
  );
  const { content } = (await loadRecommendations<{ content: RecommendedArticle[] }>(url)) ?? { content: [] };
  return { products: mapJsonToRecommendations(content, { businessType, pageType: RECO_TRACKING_PAGE_TYPE_STARTPAGE }) };
}

export function useNeuheitenRecos({ businessType = '', mix, personalizationCategoryLevel }: NeuheitenQuery) {
  const localeCountry = useGlobalConfig()?.localeCountry ?? '';
  const request = { businessType, mix, personalizationCategoryLevel, localeCountry };
  // Without a key nothing is loaded: the country must be known and the type match exactly, so
  // `neuheiten` asks for nothing. As the whole request is in the key, another `mix` gets its own
  // answer.
  const key = localeCountry && businessType === 'Neuheiten' ? ['getNeuheitenRecos', request] : undefined;
  const { data, isLoading } = useShared(key, () => getNeuheitenRecos(request));
  return { products: data?.products, isLoading };
}
