/*
 * Chooses between the login hint and the product list. The view model's hook runs for guests too,
 * so its failed load can show that the network is missing. Hints for customers who are logged in
 * are left to `MyProductsView`.
 */
import { createNoConnectionHintView, HintScreenView, Screen } from '@qv/core';
import { MyProductsView } from './list/my-products-view';
import { type MyProductsScreenProps, useMyProductScreenViewModel } from './screen-view-model';

export function MyProductsScreenView(customer: MyProductsScreenProps) {
  const model = useMyProductScreenViewModel(customer);
  if (model.showLoginHintView) {
    // Nobody can log in without a network.
    if (model.showNoConnectionHintView) return createNoConnectionHintView(...model.noConnectionHintViewProps);
    return <HintScreenView {...model.loginHintViewProps} />;
  }
  return (
    <Screen>
      <MyProductsView {...model.myProductsViewProps} />
    </Screen>
  );
}
