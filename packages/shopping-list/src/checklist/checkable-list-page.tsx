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
  const { listItems, error, isLoading, isLast, paging } = usePagedItems(isOpen);
  const failure = { error, retry: paging.onRefreshTriggered };

  if (listItems.length === 0) {
    return (
      <NothingToShow {...failure} isLoading={isLoading}>
        <NoCheckableItems />
      </NothingToShow>
    );
  }
  return (
    <ErrorBoundary errorContext={checkableListErrorContext} fallback={<NoChecklistFallback />}>
      <CheckableList {...paging} listItems={listItems}>
        {isLast ? <UncheckedEmpty /> : <NothingToShow {...failure} isLoading />}
      </CheckableList>
    </ErrorBoundary>
  );
}
