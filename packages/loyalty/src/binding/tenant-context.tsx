import { createContext, type ReactNode, useContext, useMemo } from 'react';

/** Whose binding the screen shows. */
export interface Owner {
  tenantId: string;
  customerId: string;
}

export interface Tenant extends Owner {
  /** Whatever may have changed the binding ends with this. */
  reloadAccountBinding: () => void;
}

const TenantContext = createContext({} as Tenant);

export function TenantContextProvider({
  tenantId,
  customerId,
  reloadAccountBinding,
  children,
}: Tenant & { children?: ReactNode }) {
  const tenant = useMemo(
    () => ({ tenantId, customerId, reloadAccountBinding }),
    [tenantId, customerId, reloadAccountBinding],
  );
  return <TenantContext value={tenant}>{children}</TenantContext>;
}

/** For the views below the logged-in screen; empty anywhere else. */
export const useTenantContext = () => useContext(TenantContext);
