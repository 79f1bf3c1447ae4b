import { Navigator, onHostEvent, useOpenedScreen } from '@qv/core';
import { type ReactNode, useEffect, useState } from 'react';

/** The host's flag comes only after the logout, and in between an open view would load anew, for nobody. */
export function useHasLoggedOut() {
  const [hasLoggedOut, setLoggedOut] = useState(false);
  useEffect(() => onHostEvent('Login', 'EventLogout', () => setLoggedOut(true)), []);
  useEffect(() => onHostEvent('Login', 'EventLogin', () => setLoggedOut(false)), []);
  return hasLoggedOut;
}

/** For the screen of one order or receipt. It closes when somebody else logs in: the purchase isn't theirs to ask for. */
export function ForOneCustomer({ customerId, children }: { customerId?: string; children: ReactNode }) {
  const [owner, setOwner] = useState(customerId);
  if (!owner && customerId) setOwner(customerId);
  const isSomebodyElse = Boolean(owner && customerId && owner !== customerId);

  // Going back closes the screen in front, so a covered one waits for its turn.
  const mustClose = useOpenedScreen().isVisible && isSomebodyElse;
  useEffect(() => {
    if (mustClose) Navigator.navigateBack();
  }, [mustClose]);

  return isSomebodyElse ? null : children;
}
