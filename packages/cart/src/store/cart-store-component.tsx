import { getLoginState, onHostEvent, useAbTest, useSessionKey } from '@qv/core';
import { useEffect } from 'react';
import { resetCartAction } from './actions';
import { useCartStoreUtils } from './provider';
import { getCartThunk } from './thunks';

/** Draws nothing: for one group of customers it loads the cart, and so its badge, before the cart screen is opened. */
export function CartStoreComponent() {
  const { group, loading } = useAbTest('VOSK-8003');
  const loadsEarly = !loading && group === 'a';
  const { cartStore } = useCartStoreUtils();
  // Whoever logs in has another cart, and so has another country: the next drawing loads it.
  useSessionKey();

  useEffect(() => {
    if (!loadsEarly) return;
    void getLoginState().then(isLoggedIn => {
      if (isLoggedIn && cartStore.getState().cart.calculationState === 'INITIAL')
        void cartStore.dispatch(getCartThunk({ isSilent: true }));
    });
  });

  useEffect(() => {
    if (!loadsEarly) return;
    return onHostEvent('Login', 'EventLogout', () => cartStore.dispatch(resetCartAction()));
  }, [loadsEarly, cartStore]);

  return null;
}
