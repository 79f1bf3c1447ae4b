import { getGlobalConfig, loadJson, UrlProvider } from '@qv/core';

const MOST_ALTERNATIVES = 6;

/** The articles that could take the place of one. Fails for an answer that is no list. */
export async function fetchAlternativeProducts(wob: number): Promise<number[]> {
  const country = getGlobalConfig().localeCountry.toLowerCase();
  const path = `/public/${country}/recommendations/content-based-alternatives/wob/${wob}?size=${MOST_ALTERNATIVES}`;
  const alternatives = (await loadJson(UrlProvider.readUrl('orderHistoryAlternatives') + path)) as {
    wob: number | string;
  }[];
  // An entry without a number would be an empty slide.
  return alternatives.map(alternative => Number(alternative.wob)).filter(Boolean);
}
