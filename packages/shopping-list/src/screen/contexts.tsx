/*
 * Hands the tenant's data and the id of the current list down to the components through two React
 * contexts. The reading hooks throw outside their provider, so their callers needn't check for
 * undefined.
 */
import { type Context, createContext, type PropsWithChildren, use, useMemo } from 'react';
import type { Id } from '../service/records';

interface Tenant {
  isLoggedIn?: boolean;
  locale: string;
  customerId?: string;
  tenantId?: string;
}

interface ShoppingList {
  listId: Id;
}

const TenantContext = createContext<Tenant | undefined>(undefined);
const ShoppingListContext = createContext<ShoppingList | undefined>(undefined);

function useProvided<Value>(context: Context<Value | undefined>) {
  const value = use(context);
  if (!value) throw new Error('A part of the shopping list is drawn outside its provider.');
  return value;
}

export const useTenantContext = () => useProvided(TenantContext);
export const useShoppingListContext = () => useProvided(ShoppingListContext);

export function TenantContextProvider({
  isLoggedIn,
  locale,
  customerId,
  tenantId,
  children,
}: PropsWithChildren<Tenant>) {
  // Memoised, so that a new render with the same fields doesn't make the readers draw again. A
  // field added to `Tenant` must go into the object and the dependencies too, or readers miss its
  // changes.
  const tenant = useMemo(
    () => ({ isLoggedIn, locale, customerId, tenantId }),
    [isLoggedIn, locale, customerId, tenantId],
  );
  return <TenantContext value={tenant}>{children}</TenantContext>;
}

export function ShoppingListContextProvider({ listId, children }: PropsWithChildren<ShoppingList>) {
  const list = useMemo(() => ({ listId }), [listId]);
  return <ShoppingListContext value={list}>{children}</ShoppingListContext>;
}
