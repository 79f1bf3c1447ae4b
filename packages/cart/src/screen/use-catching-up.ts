import { isOnline, useNetworkReturn, useOpenedScreen } from '@qv/core';
import { useCallback, useEffect } from 'react';
import { lacksCalculation } from '../store/order-of-answers';
import { useCartDispatch, useCartSelector } from '../store/provider';
import type { CartRootState } from '../store/state';
import { getCartThunk } from '../store/thunks';

const CALCULATION_IS_OVERDUE_AFTER = 5000;

/** The amounts of the lines are missing, and nothing that could bring them is under way. */
const isCalculationMissing = ({ cart, 'cart/loading': { entryListLoading, entriesLoading } }: CartRootState) =>
  Boolean(cart.entries?.length) && lacksCalculation(cart) && !entryListLoading && entriesLoading.length === 0;

/**
 * A change can fail, and a stream can be dead unnoticed, as after a change of network. The cart in front then asks for
 * its amounts without a word, ever less often; and for all that has failed when the network is back.
 */
export function useCatchingUp() {
  const dispatch = useCartDispatch();
  const { isVisible } = useOpenedScreen();
  const hasLines = useCartSelector(({ cart }) => Boolean(cart.entries?.length));
  const isMissing = useCartSelector(isCalculationMissing);
  const hasFailed = useCartSelector(state => state['cart/loading'].hasFailed);
  const load = useCallback(() => void dispatch(getCartThunk({ isSilent: hasLines })), [dispatch, hasLines]);

  useEffect(() => {
    if (!isVisible || !isMissing) return;
    let timer: ReturnType<typeof setTimeout>;
    const loadAfter = (pause: number) => {
      timer = setTimeout(() => {
        void isOnline().then(isConnected => isConnected && load());
        loadAfter(2 * pause);
      }, pause);
    };
    loadAfter(CALCULATION_IS_OVERDUE_AFTER);
    return () => clearTimeout(timer);
  }, [isVisible, isMissing, load]);

  useNetworkReturn(() => {
    if (isVisible && (isMissing || hasFailed)) load();
  });
}
