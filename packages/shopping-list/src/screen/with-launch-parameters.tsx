/*
 * Wraps the feature in the tenant context, made of the launch parameters and the current locale,
 * and calls `useManagedLists` above the launcher that reads that store.
 */
import { type ScreenProps, useLocale } from '@qv/core';
import { useManagedLists } from '../store/managed-lists-store';
import { TenantContextProvider } from './contexts';
import { PageLauncher } from './page-launcher';

export function WithLaunchParameters({ isLoggedIn, customerId, tenantId }: ScreenProps<'ShoppingList'>) {
  const { locale } = useLocale();
  useManagedLists();
  return (
    <TenantContextProvider {...{ isLoggedIn, locale, customerId, tenantId }}>
      <PageLauncher />
    </TenantContextProvider>
  );
}
