/*
 * Derives the type of a grid from its search type and its selections.
 */
import { isEmpty } from '@qv/core';
import { GridType, SearchType } from '@qv/integration';
import type { QueryParams } from './query-data';

export const isFullTextSearch = (searchType?: SearchType) => searchType === SearchType.search;

/**
 * Exactly one brand counts, as a text or as a list of one; two brands make no brand grid.
 */
export const isBrandType = ({ brandName }: QueryParams) =>
  Array.isArray(brandName) ? brandName.length === 1 : typeof brandName === 'string' && brandName !== '';

/** Decides whose tiles are mixed in: a grid without a type gets none. */
export function getGridType(searchType: SearchType | undefined, queryData: QueryParams): GridType | undefined {
  if (isFullTextSearch(searchType)) return GridType.SEARCH;
  if (searchType !== SearchType.editorial) return undefined;
  // Comes before the category, so a grid with one brand and a category is a brand grid. A category
  // counts only without a query text.
  if (isBrandType(queryData)) return GridType.BRAND;
  return !queryData.query && !isEmpty(queryData['allCategories.id']) ? GridType.CATEGORY : undefined;
}
