/*
 * Takes the category to unfold from the launch parameters and wraps the entries in the connection
 * check, the store and the visibility that back handling depends on.
 */
import { ConnectionChecker, getStore, readLaunchPayload, Screen, StoreProvider } from '@qv/core';
import { CategoryEntries } from './category-entries';
import { VisibilityProvider } from './visibility';

export function CategoriesScreen({ launchParameters, isVisible }: { launchParameters?: string; isVisible?: boolean }) {
  // The name may be missing or empty; `||` below turns both into `undefined`, so nothing starts
  // unfolded.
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
