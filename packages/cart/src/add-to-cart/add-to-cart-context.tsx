import { createContext, type ReactNode, useMemo } from 'react';

/** A button inside the cart screen asks the service to work out the new amounts at once. */
export const AddToCartContext = createContext({ triggerCalculate: false });

export function AddToCartContextProvider({
  triggerCalculate,
  children,
}: {
  triggerCalculate: boolean;
  children?: ReactNode;
}) {
  const value = useMemo(() => ({ triggerCalculate }), [triggerCalculate]);
  return <AddToCartContext value={value}>{children}</AddToCartContext>;
}
