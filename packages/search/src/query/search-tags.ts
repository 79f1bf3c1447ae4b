/*
 * Defines the tags that describe a product search and puts them together for its header
 * configuration. addTags first adds the general tags and then decides from the result whether the
 * brand tag belongs there too.
 */
import { SearchType } from '@qv/integration';
import { isBrandType } from './grid-type';
import type { HeaderConfig, QueryParams } from './query-data';

export const HEADER_KEY_SEARCH_TAGS = 'x-qv-product-search-tags';

export const TAG_PRESENTATION_GRID = 'presentation:grid';
export const TAG_PRESENTATION_SLIDER = 'presentation:slider';
export const TAG_SEARCH_TYPE_PREFIX = 'search-type';
export const TAG_SEARCH_TYPE_SEARCH = 'search-type:search';
export const TAG_SEARCH_TYPE_EDITORIAL = 'search-type:editorial';
export const TAG_SEARCH_TYPE_CONTEXT_SEARCH = 'search-type:context-search';
export const TAG_EDITORIAL_TYPE_BRAND = 'editorial-type:brand';
export const TAG_CHANNEL_APP = 'channel:app';
export const TAG_ABTEST_VARIANT_PREFIX = 'abtest-variant';

interface Tagging {
  headerConfig?: HeaderConfig;
  tags?: readonly string[];
}

/**
 * Returns the same list if the tag is already in it, so adding twice does no harm.
 */
const withTag = (tags: readonly string[], tag: string) => (tags.includes(tag) ? tags : [...tags, tag]);

/**
 * The editorial type has a tag of its own, since its value "editorial-search" would otherwise give
 * "search-type:editorial-search".
 */
export const getSearchTypeTag = (searchType: SearchType) =>
  searchType === SearchType.editorial ? TAG_SEARCH_TYPE_EDITORIAL : `${TAG_SEARCH_TYPE_PREFIX}:${searchType}`;

/**
 * The given tags take the place of any in headerConfig; the token is carried over.
 */
export const addGenericTags = ({ headerConfig, tags = [] }: Tagging) => ({
  ...headerConfig,
  tags: withTag(tags, TAG_CHANNEL_APP),
});

export function addTags({ queryData, ...tagging }: Tagging & { queryData: QueryParams }): HeaderConfig {
  const config = addGenericTags(tagging);
  // A slider with one brand gets no brand tag: "presentation:grid" must be among the tags.
  const isBrandGrid = isBrandType(queryData) && config.tags.includes(TAG_PRESENTATION_GRID);
  return isBrandGrid ? { ...config, tags: withTag(config.tags, TAG_EDITORIAL_TYPE_BRAND) } : config;
}
