/*
 * Picks what the checklist shows from one paged load: with no items at all, the failure, loading
 * or empty view, otherwise the list inside an error boundary.
 */
import { ErrorBoundary } from '@qv/core';
import { NoChecklistFallback, NothingToShow } from '../screen/failure-views';
import { usePagedItems } from '../screen/paging';
import type { ListedItem } from '../service/records';
import { checkableListErrorContext } from '../tracking/logging';
import { CheckableList } from './checkable-list';
import { NoCheckableItems, UncheckedEmpty } from './empty-views';

const isOpen = ({ checked }: ListedItem) => !checked;

/** Draws what the saved list has loaded, and keeps it through a store without a network. */
export function CheckableListPage() {
  const { listItems, error, isLoading, isLast, retry, paging } = usePagedItems(isOpen);

  if (listItems.length === 0) {
    return (
      <NothingToShow error={error} retry={retry} isLoading={isLoading}>
        <NoCheckableItems />
      </NothingToShow>
    );
  }
  // Without open rows, only the last page proves that all is done. Until then open items may still
  // follow, so NothingToShow takes their place.
  return (
    <ErrorBoundary errorContext={checkableListErrorContext} fallback={<NoChecklistFallback />}>
      <CheckableList {...paging} listItems={listItems}>
        {isLast ? <UncheckedEmpty /> : <NothingToShow error={error} retry={retry} isLoading />}
      </CheckableList>
    </ErrorBoundary>
  );
}
