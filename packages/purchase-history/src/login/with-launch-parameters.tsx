import { Screen, UrlProvider, useLocale } from '@qv/core';
import { TenantContextProvider, useHasLoggedOut } from '@qv/order-history';
import type { ReactNode } from 'react';

interface WithLaunchParametersProps {
  urlKey: string;
  isLoggedIn?: boolean;
  children: ReactNode;
}

/** The frame of both screens: it tells their views the locale, the service, and whether somebody is logged in. */
export function WithLaunchParameters({ urlKey, isLoggedIn, children }: WithLaunchParametersProps) {
  const { locale } = useLocale();
  const hasLoggedOut = useHasLoggedOut();
  return (
    <TenantContextProvider
      locale={locale}
      backendUrl={UrlProvider.readUrl(urlKey)}
      isLoggedIn={!hasLoggedOut && isLoggedIn}
    >
      <Screen>{children}</Screen>
    </TenantContextProvider>
  );
}
