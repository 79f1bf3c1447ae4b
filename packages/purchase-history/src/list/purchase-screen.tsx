/*
 * Shows the list to a customer and the login hint to a guest, inside the wrapper that receives the
 * launch parameters.
 */
import type { ScreenProps } from '@qv/core';
import { useTenantContext } from '@qv/order-history';
import { WithLaunchParameters } from '../login/with-launch-parameters';
import { URL_KEY } from '../url-keys';
import { PurchaseHistoryLoginHintScreen } from './hints';
import { PurchaseHistoryListContainer } from './purchase-list';

/**
 * Swapping the components on logout unmounts the list, which also withdraws its refresh.
 */
const PurchaseHistory = () =>
  useTenantContext().isLoggedIn ? <PurchaseHistoryListContainer /> : <PurchaseHistoryLoginHintScreen />;

export const PurchaseScreen = ({ isLoggedIn }: ScreenProps<'PurchaseScreen'>) => (
  <WithLaunchParameters urlKey={URL_KEY} isLoggedIn={isLoggedIn}>
    <PurchaseHistory />
  </WithLaunchParameters>
);
