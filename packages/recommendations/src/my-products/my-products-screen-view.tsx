import { createErrorHintView, createNoConnectionHintView, HintScreenView, Screen } from '@qv/core';
import { MyProductsView } from './list/my-products-view';
import { type MyProductsScreenProps, useMyProductScreenViewModel } from './screen-view-model';

export function MyProductsScreenView(customer: MyProductsScreenProps) {
  const model = useMyProductScreenViewModel(customer);
  if (model.showNoConnectionHintView) return createNoConnectionHintView(...model.noConnectionHintViewProps);
  if (model.showLoginHintView) return <HintScreenView {...model.loginHintViewProps} />;
  if (model.errorHintScreenProps) return createErrorHintView(...model.errorHintScreenProps);
  return (
    <Screen>
      <MyProductsView {...model.myProductsViewProps} />
    </Screen>
  );
}
