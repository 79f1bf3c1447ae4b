import { ItemSeparator } from '@qv/design-system';
import { useRef } from 'react';
import { keyExtractor } from '../../recommendation/recommendation';
import { useRecoListItemSeenTracking } from '../../rows/seen-tracking';
import { useMyProducts } from '../use-my-products';

/** The settings of the list, and the state that its rows, footer and refresh need. */
export function useFlatListModel({ customerId }: { customerId: string }) {
  const { myProductsListItems, loadMoreData, offlineHandler, ...state } = useMyProducts({ customerId });
  const isNewDrag = useRef(false);

  function onEndReached() {
    // The list reports its end anew whenever the spinner comes or goes: a page that fails would be asked for without end.
    if (state.error && !isNewDrag.current) return;
    isNewDrag.current = false;
    void loadMoreData();
  }
  const listProps = {
    data: myProductsListItems,
    keyExtractor,
    onEndReached,
    onEndReachedThreshold: 0.5,
    onScrollBeginDrag() {
      isNewDrag.current = true;
    },
    onScrollEndDrag: offlineHandler,
    ItemSeparatorComponent: ItemSeparator,
    initialNumToRender: 20,
    maxToRenderPerBatch: 5,
    windowSize: 11,
    ...useRecoListItemSeenTracking(),
  };
  return { listProps, ...state };
}
