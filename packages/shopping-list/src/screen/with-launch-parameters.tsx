import { type ScreenProps, useLifecycle, useLocale } from '@qv/core';
import { useManagedListsStore } from '../store/managed-lists-store';
import { TenantContextProvider } from './contexts';
import { PageLauncher } from './page-launcher';

export function WithLaunchParameters({ isLoggedIn, customerId, tenantId }: ScreenProps<'ShoppingList'>) {
  const { locale } = useLocale();
  // The host keeps this tab open: coming back to it is the customer's way to try again.
  useLifecycle(() => void useManagedListsStore.getState().initializeOnce());
  return (
    <TenantContextProvider {...{ isLoggedIn, locale, customerId, tenantId }}>
      <PageLauncher />
    </TenantContextProvider>
  );
}
