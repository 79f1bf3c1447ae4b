import { ItemSeparator, SettlingCell } from '@qv/design-system';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { keyExtractor } from '../../recommendation/recommendation';
import { useRecoListItemSeenTracking } from '../../rows/seen-tracking';
import { useMyProducts } from '../use-my-products';

/** In visible lengths: how near its end the list asks for more. */
const END_THRESHOLD = 0.5;

const isAtEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.height - contentOffset.y - layoutMeasurement.height <= END_THRESHOLD * layoutMeasurement.height;

/** The settings of the list, and the state that its rows, footer and refresh need. */
export function useFlatListModel({ customerId }: { customerId: string }) {
  const { myProductsListItems, loadMoreData, offlineHandler, ...state } = useMyProducts({ customerId });

  function onEndReached() {
    // The list reports its end anew whenever the spinner comes or goes: a page that fails would be asked for without end.
    if (!state.error) void loadMoreData();
  }
  function onScrollEndDrag({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    // A drag at the end is no new end to the list, but asks for a page that has failed.
    if (isAtEnd(nativeEvent)) void loadMoreData();
    void offlineHandler();
  }
  const listProps = {
    data: myProductsListItems,
    keyExtractor,
    onEndReached,
    onEndReachedThreshold: END_THRESHOLD,
    onScrollEndDrag,
    CellRendererComponent: SettlingCell,
    ItemSeparatorComponent: ItemSeparator,
    initialNumToRender: 20,
    maxToRenderPerBatch: 5,
    windowSize: 11,
    ...useRecoListItemSeenTracking(),
  };
  return { listProps, ...state };
}
