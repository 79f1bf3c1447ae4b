/*
 * Asks the service for one grid's ads, awaiting the headers inside the callback so that
 * `readAnswer` receives their failure too.
 */
import { fetch } from '@qv/core';
import { getCountryUrl } from '../service/config';
import { type Answer, getFetchOptions, readAnswer, toURLSearchParams } from '../service/requests';
import { getAdHeaders } from '../service/tokens';
import type { AdQuery } from './ad';

export type RetailMediaAdsResult = Answer<'ads'>;

export const loadRetailMediaAds = ({ query, allCategoriesId }: AdQuery): Promise<RetailMediaAdsResult> =>
  readAnswer(async () => {
    // Both `''` and `[]` become an empty string and search; `['01', '02']` becomes "01,02" and
    // asks by category.
    const path = allCategoriesId?.toString() ? 'category' : 'search';
    const url = `${getCountryUrl()}/${path}${toURLSearchParams({ query, 'allCategories.id': allCategoriesId })}`;
    return fetch(url, getFetchOptions({ headers: await getAdHeaders() }));
  });
