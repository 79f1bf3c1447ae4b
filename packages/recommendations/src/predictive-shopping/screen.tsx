import { CartStoreComponent } from '@qv/cart';
import { Screen, type ScreenProps } from '@qv/core';
import { PredictiveShoppingListView } from './list';

/** What the customer is likely to need next, ready to go into the cart. */
export function PredictiveShoppingScreenView({ isLoggedIn, customerId }: ScreenProps<'PredictiveShoppingScreen'>) {
  if (!isLoggedIn) return null;
  return (
    <Screen>
      <CartStoreComponent />
      <PredictiveShoppingListView customerId={customerId} />
    </Screen>
  );
}
