import { getLoginState, onHostEvent, useAbTest, useGlobalConfig } from '@qv/core';
import { useEffect } from 'react';
import { resetCartAction } from './actions';
import { useCartStoreUtils } from './provider';
import { getCartThunk } from './thunks';

/** Draws nothing: for one group of customers it loads the cart, and so its badge, before the cart screen is opened. */
export function CartStoreComponent() {
  const { group, loading } = useAbTest('VOSK-8003');
  const loadsEarly = !loading && group === 'a';
  const { cartStore } = useCartStoreUtils();
  // Another country has another cart, which the next drawing loads.
  useGlobalConfig();

  useEffect(() => {
    if (!loadsEarly) return;
    void getLoginState().then(isLoggedIn => {
      if (isLoggedIn && cartStore.getState().cart.calculationState === 'INITIAL')
        void cartStore.dispatch(getCartThunk());
    });
  });

  useEffect(() => {
    if (!loadsEarly) return;
    const endings = [
      onHostEvent('Login', 'EventLogin', async () => {
        if (await getLoginState()) void cartStore.dispatch(getCartThunk());
      }),
      onHostEvent('Login', 'EventLogout', () => cartStore.dispatch(resetCartAction())),
    ];
    return () => {
      for (const end of endings) end();
    };
  }, [loadsEarly, cartStore]);

  return null;
}
