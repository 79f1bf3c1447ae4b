import { createNoConnectionHintView, ErrorBoundary, NoNetworkAvailableError, useLifecycle } from '@qv/core';
import { EmptyView, ErrorCodeTypes, Loading } from '@qv/design-system';
import { useLayoutEffect } from 'react';
import { sendQueue } from '../checklist/offline-queue';
import { useShoppingListContext } from '../screen/contexts';
import { ErrorComponent } from '../screen/failure-views';
import { usePagedItems } from '../screen/paging';
import { useShoppingListStore } from '../store/shopping-list-store';
import { usePageTranslation } from '../texts/translations';
import { shoppingListErrorContext } from '../tracking/logging';
import { SavedList } from './saved-list';

function EmptyComponent() {
  const { t } = usePageTranslation();
  return (
    <EmptyView
      errorCode={ErrorCodeTypes.EMPTY_FAVORITES}
      headline={t('shoppinglist.error.noItems.header')}
      text={t('shoppinglist.error.noItems.text')}
    />
  );
}

export function ShoppingListPage() {
  const { listId } = useShoppingListContext();
  const { listItems, error, isLoading, paging } = usePagedItems();
  // Before the first frame, which would say that nothing is saved.
  useLayoutEffect(() => {
    void useShoppingListStore.getState().firstPage(listId);
    sendQueue();
  }, [listId]);
  // The error view has no button: coming back to the screen tries again.
  useLifecycle(() => {
    if (useShoppingListStore.getState().error) paging.onRefreshTriggered();
  });

  if (error instanceof NoNetworkAvailableError) return createNoConnectionHintView(paging.onRefreshTriggered);
  if (error) return <ErrorComponent />;
  if (listItems.length === 0) return isLoading ? <Loading /> : <EmptyComponent />;
  return (
    <ErrorBoundary errorContext={shoppingListErrorContext} fallback={<ErrorComponent />}>
      <SavedList {...paging} />
    </ErrorBoundary>
  );
}
