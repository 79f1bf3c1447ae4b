import { type HostLaunchProperties, Navigator, onHostEvent } from '@qv/core';
import { type ReactNode, useEffect, useState } from 'react';

/** The host's flag comes only after the logout, and in between an open view would load anew, for nobody. */
export function useHasLoggedOut() {
  const [hasLoggedOut, setLoggedOut] = useState(false);
  useEffect(() => onHostEvent('Login', 'EventLogout', () => setLoggedOut(true)), []);
  useEffect(() => onHostEvent('Login', 'EventLogin', () => setLoggedOut(false)), []);
  return hasLoggedOut;
}

type ForOneCustomerProps = Pick<HostLaunchProperties, 'customerId' | 'isVisible'> & { children: ReactNode };

/** For the screen of one order or receipt. It closes when somebody else logs in: the purchase isn't theirs to ask for. */
export function ForOneCustomer({ customerId, isVisible, children }: ForOneCustomerProps) {
  const [owner, setOwner] = useState(customerId);
  if (!owner && customerId) setOwner(customerId);
  const isSomebodyElse = Boolean(owner && customerId && owner !== customerId);

  // Going back closes the screen in front, so this one waits until the host says that it is.
  const mustClose = isVisible === true && isSomebodyElse;
  useEffect(() => {
    if (mustClose) Navigator.navigateBack();
  }, [mustClose]);

  return isSomebodyElse ? null : children;
}
