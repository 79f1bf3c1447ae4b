import { mayHeal, useAskAgain, useLifecycle, useReloadOnReturn } from '@qv/core';
import { theme } from '@qv/design-system';
import { RefreshControl } from 'react-native';
import { sendQueue } from '../checklist/offline-queue';
import type { ListedItem } from '../service/records';
import { useShoppingListStore } from '../store/shopping-list-store';
import { useShoppingListContext } from './contexts';

export interface Paging {
  isRefreshing: boolean;
  onRefreshTriggered: () => void;
  /** Absent while no further page may be asked for. */
  onScrolledToEnd?: () => void;
  /** Asks at once for a page that has failed. */
  onScrollBeginDrag?: () => void;
}

/** Nothing while a load runs, which makes another one needless. */
function getLoadedAt() {
  const { request, loadedAt } = useShoppingListStore.getState();
  return request ? undefined : loadedAt;
}

/**
 * The loaded items, and the ways to load them anew and to load more. Whoever shows only some of them says which: then
 * a page without any is followed by the next.
 */
export function usePagedItems(isShown?: (item: ListedItem) => boolean) {
  const { listId } = useShoppingListContext();
  const { listItems, error, isLoading, isLast, request, firstPage, nextPage, refresh } = useShoppingListStore();
  useReloadOnReturn(getLoadedAt, () => void refresh(listId));
  useAskAgain(mayHeal(error) && !request, () => refresh(listId), 'items of the shopping list');
  useLifecycle(() => void sendQueue());

  const retry = () => void refresh(listId, true);
  const paging: Paging = {
    isRefreshing: isLoading,
    onRefreshTriggered: () => void firstPage(listId),
    onScrolledToEnd: isLast || request || error ? undefined : () => void nextPage(listId, isShown),
    onScrollBeginDrag: error ? retry : undefined,
  };
  return { listItems, error, isLoading, isLast, retry, paging };
}

const spinner = theme.palette.icon.hex;

/** What makes a `FlatList` refresh and page. */
export const toListProps = ({ isRefreshing, onRefreshTriggered, onScrolledToEnd, onScrollBeginDrag }: Paging) => ({
  refreshControl: (
    <RefreshControl refreshing={isRefreshing} onRefresh={onRefreshTriggered} colors={[spinner]} tintColor={spinner} />
  ),
  onEndReached: onScrolledToEnd,
  onEndReachedThreshold: 5,
  onScrollBeginDrag,
});
