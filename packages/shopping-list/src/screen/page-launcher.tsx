/*
 * Decides what the feature opens with: a login hint for guests, a loading or failure view while
 * there is no list, and otherwise the tabs. The first list in the store is the one that is shown,
 * and everything inside the provider can rely on its id.
 */
import { HintScreenImage, LoginHintView } from '@qv/core';
import { useManagedListsStore } from '../store/managed-lists-store';
import { usePageTranslation } from '../texts/translations';
import { ShoppingListContextProvider, useTenantContext } from './contexts';
import { NothingToShow } from './failure-views';
import { ModeSelectionPage } from './mode-selection-page';
import { Tabs } from './tabs';

function LoginHint() {
  const { t } = usePageTranslation();
  return (
    <LoginHintView
      image={HintScreenImage.products}
      title={t('shoppinglist.hintView.loginShoppingList.title')}
      descriptionText=""
      benefits={[
        t('shoppinglist.hintView.loginShoppingList.benefit1'),
        t('shoppinglist.hintView.loginShoppingList.benefit2'),
        t('shoppinglist.hintView.loginShoppingList.benefit3'),
      ]}
      buttonText={t('shoppinglist.hintView.loginShoppingList.buttonTitle')}
    />
  );
}

function retry() {
  // Cleared before the new try, so that the loading view takes the place of the failure.
  useManagedListsStore.setState({ error: undefined });
  void useManagedListsStore.getState().initializeOnce();
}

export function PageLauncher() {
  const { isLoggedIn } = useTenantContext();
  const listId = useManagedListsStore(({ lists }) => lists[0]);
  const error = useManagedListsStore(store => store.error);

  // Asked first, so that a guest gets the hint whatever state the lists are in.
  if (!isLoggedIn) return <LoginHint />;
  // `isLoading` is fixed here: no error and no id means that the lists are still awaited, so it
  // never comes to an empty view.
  if (error || listId === undefined) return <NothingToShow error={error} retry={retry} isLoading />;
  return (
    <ShoppingListContextProvider listId={listId}>
      <Tabs>
        <ModeSelectionPage />
      </Tabs>
    </ShoppingListContextProvider>
  );
}
