/*
 * Shows the saved list, or says why there are no rows. The page asks the store for the first page
 * when it opens and whenever `listId` changes, and gets items, failure and paging back through
 * `usePagedItems`. Rows are drawn inside an error boundary, so that one which throws is replaced
 * by the error view.
 */
import { ErrorBoundary } from '@qv/core';
import { EmptyView, ErrorCodeTypes } from '@qv/design-system';
import { useLayoutEffect } from 'react';
import { useShoppingListContext } from '../screen/contexts';
import { ErrorComponent, NothingToShow } from '../screen/failure-views';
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
  const { listItems, error, isLoading, retry, paging } = usePagedItems();
  // Before the first frame, which would say that nothing is saved.
  useLayoutEffect(() => {
    void useShoppingListStore.getState().firstPage(listId);
  }, [listId]);

  // The error matters only while no items are held: if a later load fails, the rows stay.
  if (listItems.length === 0) {
    return (
      <NothingToShow error={error} retry={retry} isLoading={isLoading}>
        <EmptyComponent />
      </NothingToShow>
    );
  }
  return (
    <ErrorBoundary errorContext={shoppingListErrorContext} fallback={<ErrorComponent />}>
      <SavedList {...paging} />
    </ErrorBoundary>
  );
}
