import { registerRoot } from '@qv/core';
import { registerCategoriesListRegistry, registerCategoriesProvider, registerLinkProvider } from '@qv/integration';
import { CategoriesScreen } from './categories-screen';
import { categoriesList } from './categories-store';
import { EditorialEntry } from './content-module';
import {
  CATEGORIES_OVERVIEW_LINK_PATTERN,
  CATEGORIES_SCREEN_APP_KEY,
  trackAndNavigateToCategoriesScreen,
} from './navigation';

/** The screen, its list for other features to fill, and the links that lead to it. */
export function startCategories() {
  registerCategoriesListRegistry(categoriesList);
  registerRoot(CATEGORIES_SCREEN_APP_KEY, screen => <CategoriesScreen {...screen} />);
  registerLinkProvider({ pattern: CATEGORIES_OVERVIEW_LINK_PATTERN, followLink: trackAndNavigateToCategoriesScreen });
}

/** The editorial part of the categories screen, below the categories. */
export function initializeCategoriesModuleList() {
  registerCategoriesProvider({
    ID: 'categoriesModuleList',
    order: 100,
    categories: [],
    getCategoryId: () => '',
    getCategoryImage: () => [],
    onCategoryClick() {},
    renderCustomEntry: () => <EditorialEntry />,
  });
}
