/*
 * Shows the customer's purchases as an endless list, or the view that takes its place. State and
 * requests come from usePurchaseHistory; this component passes scrolling and pulling on to it and
 * lends its refresh to a shared store, so that a cancelled order can renew the list. Tracking
 * happens here, before the request it belongs to.
 */
import { ItemSeparator, Loading, theme } from '@qv/design-system';
import { useInvalidationStore, useNewDayOnReturn } from '@qv/order-history';
import { useEffect } from 'react';
import { FlatList, RefreshControl, StyleSheet } from 'react-native';
import { ListHeader } from '../survey/list-header';
import { EmptyPurchaseHistory, PurchaseHistoryErrorView } from './hints';
import { PurchaseListItem } from './purchase-list-item';
import type { PurchaseEntry } from './purchases';
import { trackLoadMore, trackReload } from './tracking';
import { useMissingSourceMessage } from './use-missing-source-message';
import { hidesList, usePurchaseHistory } from './use-purchase-history';

const renderPurchase = ({ item }: { item: PurchaseEntry }) => <PurchaseListItem purchase={item} />;
const getKey = ({ id }: PurchaseEntry) => id;

export function PurchaseHistoryListContainer() {
  const { purchases, error, loading, reload, refresh, loadMore } = usePurchaseHistory();
  const { purchaseHistoryItems: entries, ebonSurveyLink, orderHistorySurveyLink } = purchases;
  useMissingSourceMessage(error, loading);
  useNewDayOnReturn();

  const update = useInvalidationStore(state => state.update);
  // Puts refresh within reach of other features while the list is mounted. Without the clean-up,
  // the store would keep calling a list that is gone.
  useEffect(() => {
    update(refresh);
    return () => update(undefined);
  }, [update, refresh]);

  // Stands after the hooks, which must run in every drawing. An error that doesn't hide the list
  // falls through, and the rows remain.
  if (hidesList(error)) return <PurchaseHistoryErrorView error={error} reload={reload} />;
  // Empty while loading isn't yet empty for good, so the hint waits for the end of loading.
  if (entries.length === 0) return loading ? <Loading /> : <EmptyPurchaseHistory />;

  function pull() {
    trackReload();
    void reload();
  }
  function reachEnd() {
    // Counts the rows before the new page joins them, and also when loadMore then asks for
    // nothing.
    trackLoadMore(entries.length);
    void loadMore();
  }
  const spinner = theme.palette.icon.hex;
  return (
    <FlatList
      testID="purchase-list"
      style={styles.ground}
      data={entries}
      keyExtractor={getKey}
      renderItem={renderPurchase}
      ItemSeparatorComponent={ItemSeparator}
      ListHeaderComponent={
        <ListHeader ebonSurveyLink={ebonSurveyLink} orderHistorySurveyLink={orderHistorySurveyLink} />
      }
      ListFooterComponent={
        <>
          <ItemSeparator />
          {loading && <Loading style={styles.ground} />}
        </>
      }
      refreshControl={<RefreshControl refreshing={loading} onRefresh={pull} colors={[spinner]} tintColor={spinner} />}
      onEndReached={reachEnd}
      onEndReachedThreshold={0.5}
      maintainVisibleContentPosition={keepPlace}
    />
  );
}

// What joins the list further up doesn't push away what is being read; at the top that is whatever is newest.
const keepPlace = { minIndexForVisible: 0, autoscrollToTopThreshold: 10 };

const styles = StyleSheet.create({
  ground: { backgroundColor: theme.palette.background.hex },
});
