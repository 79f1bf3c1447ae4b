import { ConnectionChecker, getStore, registerRoot, Screen, StoreProvider } from '@qv/core';
import { registerCategoriesListRegistry, registerLinkProvider } from '@qv/integration';
import { categoriesList } from './categories-store';
import { CategoryEntries } from './category-entries';
import { CATEGORIES_OVERVIEW_LINK_PATTERN, CATEGORIES_SCREEN_APP_KEY, trackAndNavigateToCategoriesScreen } from './navigation';
import { VisibilityProvider } from './visibility';

/** The id of the category to open, if the launch text names one. */
function readInitialCategory(launchParameters = ''): string | undefined {
  try {
    return JSON.parse(launchParameters)?.initialCategory || undefined;
  } catch {
    return undefined;
  }
}

export function CategoriesScreen({ launchParameters, isVisible }: { launchParameters?: string; isVisible?: boolean }) {
  return (
    <Screen>
      <ConnectionChecker>
        <StoreProvider store={getStore()}>
          <VisibilityProvider isVisible={isVisible}>
            <CategoryEntries initialCategory={readInitialCategory(launchParameters)} />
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
