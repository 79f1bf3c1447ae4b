import { theme } from '@qv/design-system';
import { RefreshControl } from 'react-native';
import { useShoppingListStore } from '../store/shopping-list-store';
import { useShoppingListContext } from './contexts';

export interface Paging {
  isRefreshing: boolean;
  onRefreshTriggered: () => void;
  /** Absent while no further page may be asked for. */
  onScrolledToEnd?: () => void;
}

/** The loaded items, and the ways to load them anew and to load more. */
export function usePagedItems() {
  const { listId } = useShoppingListContext();
  const { listItems, error, isLoading, isLast, firstPage, nextPage } = useShoppingListStore();
  const paging: Paging = {
    isRefreshing: isLoading,
    onRefreshTriggered: () => void firstPage(listId),
    onScrolledToEnd: isLast || isLoading ? undefined : () => void nextPage(listId),
  };
  return { listItems, error, isLoading, paging };
}

const spinner = theme.palette.icon.hex;

/** What makes a `FlatList` refresh and page. */
export const toListProps = ({ isRefreshing, onRefreshTriggered, onScrolledToEnd }: Paging) => ({
  refreshControl: (
    <RefreshControl refreshing={isRefreshing} onRefresh={onRefreshTriggered} colors={[spinner]} tintColor={spinner} />
  ),
  onEndReached: onScrolledToEnd,
  onEndReachedThreshold: 5,
});
