/*
 * Passes locale, backend address and login state down the tree through a React context.
 */
import { createContext, type ReactNode, use, useMemo } from 'react';

export interface Tenant {
  locale: string;
  backendUrl: string;
  isLoggedIn: boolean;
}

// Empty only outside a screen, where no view of ours is drawn.
export const TenantContext = createContext({} as Tenant);

export const useTenantContext = () => use(TenantContext);

interface TenantContextProviderProps extends Omit<Tenant, 'isLoggedIn'> {
  isLoggedIn?: boolean;
  children?: ReactNode;
}

export function TenantContextProvider({ locale, backendUrl, isLoggedIn = true, children }: TenantContextProviderProps) {
  // The object stays the same until one of its values changes; a new one each time would redraw
  // the context's readers needlessly.
  const tenant = useMemo(() => ({ locale, backendUrl, isLoggedIn }), [locale, backendUrl, isLoggedIn]);
  return <TenantContext value={tenant}>{children}</TenantContext>;
}
