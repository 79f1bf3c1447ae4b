import { getGlobalConfig, Screen, UrlProvider, useGlobalConfig } from '@qv/core';
import { TenantContextProvider } from '@qv/order-history';
import type { ReactNode } from 'react';

interface WithLaunchParametersProps {
  urlKey: string;
  isLoggedIn?: boolean;
  children: ReactNode;
}

/** The frame of both screens: it tells their views the locale, the service, and whether somebody is logged in. */
export function WithLaunchParameters({ urlKey, isLoggedIn, children }: WithLaunchParametersProps) {
  const { locale } = useGlobalConfig() ?? getGlobalConfig();
  return (
    <TenantContextProvider locale={locale} backendUrl={UrlProvider.readUrl(urlKey)} isLoggedIn={isLoggedIn}>
      <Screen>{children}</Screen>
    </TenantContextProvider>
  );
}
