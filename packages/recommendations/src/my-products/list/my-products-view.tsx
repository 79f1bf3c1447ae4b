/*
 * Draws the customer's bought products as a list that can be pulled to reload, with a hint in
 * place of the rows when there are none. `MyProductsView` decides whether anything is mounted.
 * `List` then takes rows, load state and the removal function from `useFlatListModel`, and
 * `EmptyList` works out the reason for an empty list from the same customer data.
 */
import {
  createErrorHintView,
  createNoConnectionHintView,
  getStore,
  HintScreenView,
  SafePart,
  StoreProvider,
  useLocale,
} from '@qv/core';
import { Loading, theme } from '@qv/design-system';
import { getPriceLegend, type MyProductsProps } from '@qv/integration';
import { FlatList, RefreshControl, StyleSheet } from 'react-native';
import { usePaybackAccountState } from '../hints/payback-account-state';
import { getPaybackModel } from '../hints/payback-model';
import { useMyProductScreenViewModel } from '../screen-view-model';
import { useFlatListModel } from './flat-list-model';
import { MyProductsListItemView } from './my-products-list-item-view';

type Customer = Omit<MyProductsProps, 'isActive'>;

/** Says why there are no rows. */
function EmptyList(query: Customer & { isLoading: boolean }) {
  // All three hooks run before the first return, because React needs the same hooks in the same
  // order on each draw.
  const state = usePaybackAccountState(query);
  const { localeCountry } = useLocale();
  const failure = useMyProductScreenViewModel(query);
  if (query.isLoading) return null;
  // The network comes first: a load that failed for want of it may also carry a code that asks for
  // the error hint.
  if (failure.showNoConnectionHintView) return createNoConnectionHintView(...failure.noConnectionHintViewProps);
  if (failure.errorHintScreenProps) return createErrorHintView(...failure.errorHintScreenProps);
  return <HintScreenView {...getPaybackModel(state, localeCountry)} />;
}

function Footer({ isValidating }: { isValidating: boolean }) {
  // Looked up while drawing, not on import, so a legend registered in between is found. Without
  // one nothing is drawn here.
  const PriceLegend = getPriceLegend();
  return (
    <>
      {isValidating && <Loading style={styles.spinner} />}
      <SafePart>{PriceLegend && <PriceLegend />}</SafePart>
    </>
  );
}

function List(customer: Customer) {
  const { listProps, isLoading, isValidating, reloadData, removeProduct } = useFlatListModel(customer);
  // Decides two things together: an empty list has no footer, and its content grows to the full
  // height for the hint.
  const isEmpty = listProps.data.length === 0;
  return (
    <FlatList
      {...listProps}
      testID="my-products-list"
      renderItem={({ item }) => <MyProductsListItemView item={item} removeProduct={removeProduct} />}
      ListEmptyComponent={<EmptyList {...customer} isLoading={isLoading} />}
      ListFooterComponent={isEmpty ? null : <Footer isValidating={isValidating} />}
      refreshControl={
        <RefreshControl
          refreshing={isLoading}
          onRefresh={reloadData}
          colors={[theme.palette.icon.hex]}
          tintColor={theme.palette.icon.hex}
        />
      }
      style={styles.list}
      contentContainerStyle={isEmpty && styles.filled}
    />
  );
}

/** What the customer has bought: on its own screen, and as a tab of the shopping list. */
export function MyProductsView({ isActive, ...customer }: MyProductsProps) {
  // `List` holds the hooks that load, so leaving it unmounted keeps an inactive tab from asking
  // the service.
  if (!isActive) return null;
  return (
    <StoreProvider store={getStore()}>
      <List {...customer} />
    </StoreProvider>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: theme.palette.backgroundPage.hex },
  filled: { flexGrow: 1 },
  spinner: { flexGrow: 0, height: 60, padding: 0 },
});
