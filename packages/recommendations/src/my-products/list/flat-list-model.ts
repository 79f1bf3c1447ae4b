import { keyExtractor } from '../../recommendation/recommendation';
import { useRecoListItemSeenTracking } from '../../rows/seen-tracking';
import { useMyProducts } from '../use-my-products';
import { ItemSeparator } from './item-separator';

/** The settings of the list, and the state that its rows, footer and refresh need. */
export function useFlatListModel({ customerId }: { customerId: string }) {
  const { myProductsListItems, loadMoreData, offlineHandler, ...state } = useMyProducts({ customerId });
  const listProps = {
    data: myProductsListItems,
    keyExtractor,
    onEndReached: loadMoreData,
    onEndReachedThreshold: 0.5,
    onScrollEndDrag: offlineHandler,
    ItemSeparatorComponent: ItemSeparator,
    initialNumToRender: 20,
    maxToRenderPerBatch: 5,
    windowSize: 11,
    ...useRecoListItemSeenTracking(),
  };
  return { listProps, ...state };
}
