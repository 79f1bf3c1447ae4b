import { onHostEvent, Screen, UrlProvider, useLocale } from '@qv/core';
import { TenantContextProvider } from '@qv/order-history';
import { type ReactNode, useEffect, useState } from 'react';

interface WithLaunchParametersProps {
  urlKey: string;
  isLoggedIn?: boolean;
  children: ReactNode;
}

/** The host's flag comes only after the logout, and in between an open view would load anew, for nobody. */
function useHasLoggedOut() {
  const [hasLoggedOut, setLoggedOut] = useState(false);
  useEffect(() => onHostEvent('Login', 'EventLogout', () => setLoggedOut(true)), []);
  useEffect(() => onHostEvent('Login', 'EventLogin', () => setLoggedOut(false)), []);
  return hasLoggedOut;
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
