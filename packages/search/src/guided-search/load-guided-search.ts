/*
 * Asks the guided search service for suggestions, links and banners that suit a query, and turns
 * the raw answer into a result that the screens can use. An empty query is answered without a
 * request.
 */
import { AuthorizationMode, fetch, HttpError, UrlProvider, withoutNulls } from '@qv/core';
import { getUserTokenAsync } from '@qv/integration';
import { addGenericTags, HEADER_KEY_SEARCH_TAGS } from '../query/search-tags';
import { getCountryCode } from '../results/search-request';
import type { GuidedSearchBanner, GuidedSearchLink, GuidedSearchResult } from './guided-search-result';

const BASE_URL_KEY_GUIDED_SEARCH = 'guided-search';
const PAGE_SIZE = '5';
/** Of the requests in Germany that name their user. */
const PERSONAL_SHARE = 0.01;

/**
 * Merely what is hoped for: the answer is cast to it unchecked, so toResult tests the texts it
 * depends on.
 */
interface Answer {
  suggestions?: { value?: unknown }[];
  links?: Partial<GuidedSearchLink>[];
  banners?: (Partial<GuidedSearchBanner> & { type?: string })[];
  metaData?: { suggestionsQueryID?: string };
}

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

/**
 * Entries without their needed texts are dropped: a link with a title but an empty appLink
 * vanishes, while a banner needs only its appLink. A list that is absent stays undefined and
 * doesn't become empty.
 */
const toResult = ({ suggestions, links, banners, metaData }: Answer): GuidedSearchResult => ({
  suggestions: suggestions?.flatMap(({ value }) => (isText(value) ? { value } : [])),
  links: links?.flatMap(({ title, appLink, webLink }) =>
    isText(title) && isText(appLink) ? { title, appLink, webLink, link: appLink } : [],
  ),
  modules: banners
    ?.filter(({ appLink }) => isText(appLink))
    .map(banner => ({ type: banner.type || 'QVSearchBanner', data: { ...banner, link: banner.appLink } })),
  suggestionsQueryID: metaData?.suggestionsQueryID || undefined,
});

/** Fails when the request does; an answer that can't be read offers nothing. */
export async function loadGuidedSearchData({ query }: { query?: string }): Promise<GuidedSearchResult> {
  if (!query) return {};
  const userToken = await getUserTokenAsync();
  const country = getCountryCode();
  // A draw of 0.004 adds the static parameter, one of 0.01 no longer does. The token header below
  // doesn't depend on the draw.
  const isPersonal = Boolean(userToken) && country === 'de' && Math.random() < PERSONAL_SHARE;
  const response = await fetch(`${UrlProvider.readUrl(BASE_URL_KEY_GUIDED_SEARCH)}/${country}/guided-search`, {
    authorizationMode: AuthorizationMode.none,
    queryParams: { query, pageSize: PAGE_SIZE, ...(isPersonal && { static: 'false' }) },
    headers: {
      ...(userToken && { user_token: userToken }),
      [HEADER_KEY_SEARCH_TAGS]: addGenericTags({}).tags.join(';'),
    },
  });
  if (!response.ok) throw new HttpError(response.status);
  // This catch covers both unreadable JSON and a throw in toResult. The status check stands before
  // it, so an HttpError still reaches the caller.
  return response
    .json()
    .then(answer => toResult(withoutNulls(answer) as Answer))
    .catch(() => ({}));
}
