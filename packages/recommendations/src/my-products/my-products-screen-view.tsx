import { HintScreenView, Screen } from '@qv/core';
import { MyProductsView } from './list/my-products-view';
import { type MyProductsScreenProps, useMyProductScreenViewModel } from './screen-view-model';

export function MyProductsScreenView(customer: MyProductsScreenProps) {
  const model = useMyProductScreenViewModel(customer);
  // Nobody can log in without a network: the list says so.
  if (model.showLoginHintView && !model.showNoConnectionHintView)
    return <HintScreenView {...model.loginHintViewProps} />;
  return (
    <Screen>
      <MyProductsView {...model.myProductsViewProps} />
    </Screen>
  );
}
