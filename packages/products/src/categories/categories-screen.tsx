import { ConnectionChecker, getStore, readLaunchPayload, registerRoot, Screen, StoreProvider } from '@qv/core';
import { registerCategoriesListRegistry, registerLinkProvider } from '@qv/integration';
import { categoriesList } from './categories-store';
import { CategoryEntries } from './category-entries';
import {
  CATEGORIES_OVERVIEW_LINK_PATTERN,
  CATEGORIES_SCREEN_APP_KEY,
  trackAndNavigateToCategoriesScreen,
} from './navigation';
import { VisibilityProvider } from './visibility';

export function CategoriesScreen({ launchParameters, isVisible }: { launchParameters?: string; isVisible?: boolean }) {
  const { initialCategory } = readLaunchPayload<{ initialCategory: string }>(launchParameters);
  return (
    <Screen>
      <ConnectionChecker>
        <StoreProvider store={getStore()}>
          <VisibilityProvider isVisible={isVisible}>
            <CategoryEntries initialCategory={initialCategory || undefined} />
          </VisibilityProvider>
        </StoreProvider>
      </ConnectionChecker>
    </Screen>
  );
}

/** The screen, its list for other features to fill, and the links that lead to it. */
export function startCategories() {
  registerCategoriesListRegistry(categoriesList);
  registerRoot(CATEGORIES_SCREEN_APP_KEY, CategoriesScreen);
  registerLinkProvider({ pattern: CATEGORIES_OVERVIEW_LINK_PATTERN, followLink: trackAndNavigateToCategoriesScreen });
}
