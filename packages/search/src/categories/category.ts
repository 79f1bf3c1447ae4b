/*
 * Loads the shop's category tree and derives from a node what the screens need: an identifier, a
 * background image and the way to its products.
 */
import {
  applyCloudinaryTransformations,
  CATEGORIES_IMAGE_DERIVATIVE_M,
  CATEGORIES_IMAGE_DERIVATIVE_S,
  LauncherParams,
  Navigator,
} from '@qv/core';
import { type Category, SearchType } from '@qv/integration';
import { Dimensions } from 'react-native';
import { askSearchService } from '../results/search-request';

/** A node of the shop's navigation, as the service sends it. */
export interface ProductCategory extends Category {
  /**
   * Nodes nest to any depth.
   */
  subcategories?: readonly ProductCategory[];
  imageUrlTemplate?: string;
  /** What finds the category's products. */
  query?: { 'allCategories.id'?: string | readonly string[]; [parameter: string]: unknown };
}

export async function loadProductCategories(): Promise<readonly ProductCategory[]> {
  const categories = await askSearchService('navigationcategories');
  // Anything but a list is rejected here, so callers fail on loading and not later on rendering;
  // the entries themselves are not checked.
  if (!Array.isArray(categories)) throw new Error('The answer is no list of categories.');
  return categories;
}

export function getCategoryIdAsFirstElementOfArrayOrName({ name = '', query }: ProductCategory): string {
  const ids = query?.['allCategories.id'];
  // The ids ['a', 'b'] give 'a'; an empty list or a missing query gives the name, and without a
  // name the result is ''.
  return (typeof ids === 'string' ? ids : ids?.[0]) ?? name;
}

export function getBackgroundImage(imageUrlTemplate?: string) {
  // Exactly 350 still takes the small image.
  const derivative =
    Dimensions.get('window').width > 350 ? CATEGORIES_IMAGE_DERIVATIVE_M : CATEGORIES_IMAGE_DERIVATIVE_S;
  const [uri] = applyCloudinaryTransformations(imageUrlTemplate, derivative);
  return uri ? { uri } : undefined;
}

export function navigateToOverviewPage({ name, query }: ProductCategory) {
  Navigator.navigateTo(
    'ProductOverviewLauncher',
    new LauncherParams(name, { queryParams: query, searchType: SearchType.editorial }),
  );
}
