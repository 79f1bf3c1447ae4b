import { createNoConnectionHintView, ErrorBoundary, NoNetworkAvailableError } from '@qv/core';
import { Loading } from '@qv/design-system';
import { ErrorComponent, NoChecklistFallback } from '../screen/failure-views';
import { usePagedItems } from '../screen/paging';
import { checkableListErrorContext } from '../tracking/logging';
import { CheckableList } from './checkable-list';
import { NoCheckableItems } from './empty-views';

/** Draws what the saved list has loaded, and keeps it through a store without a network. */
export function CheckableListPage() {
  const { listItems, error, isLoading, paging } = usePagedItems();
  const isOffline = error instanceof NoNetworkAvailableError;

  if (error && !isOffline) return <ErrorComponent />;
  if (listItems.length === 0) {
    if (isOffline) return createNoConnectionHintView(paging.onRefreshTriggered);
    return isLoading ? <Loading /> : <NoCheckableItems />;
  }
  return (
    <ErrorBoundary errorContext={checkableListErrorContext} fallback={<NoChecklistFallback />}>
      <CheckableList listItems={listItems} {...paging} />
    </ErrorBoundary>
  );
}
