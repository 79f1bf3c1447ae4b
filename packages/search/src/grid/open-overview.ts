/*
 * Leads to the product overview, either for a brand, which is tracked first, or for the keyed
 * query of a link.
 */
import { EventTracker, LauncherParams, Navigator } from '@qv/core';
import { SearchType } from '@qv/integration';
import { readKeyedQuery } from '../query/keyed-query';

export function navigateToOverview(brandName: string) {
  EventTracker.trackUserAction('brand_page', null, null, brandName);
  Navigator.navigateTo('ProductOverviewLauncher', new LauncherParams(brandName, { queryParams: { brandName } }));
}

/** A link without keys opens nothing. */
export function navigateToProductSearchResult(_link: string, [, keyedQuery]: RegExpMatchArray) {
  // `keyedQuery` is the first group that the link's pattern captured; the whole match before it is
  // skipped.
  const queryParams = readKeyedQuery(keyedQuery);
  if (!queryParams) return;
  Navigator.navigateTo(
    'ProductOverviewLauncher',
    new LauncherParams('', { queryParams, searchType: SearchType.editorial }),
  );
}
