import { getLoginState, Login } from '@qv/core';
import {
  type FoundProduct,
  type StoreAvailabilitiesMap,
  subscribeStoreAvailabilities,
  useAvailability,
} from '@qv/integration';
import { useContext, useEffect, useRef, useState } from 'react';
import { useCartDispatch } from '../store/provider';
import { type Addition, addToCartThunk } from '../store/thunks';
import { AddToCartContext } from './add-to-cart-context';

const toRequest = ({ wob, gtin }: FoundProduct, requestedQuantity: number) => ({
  wob: String(wob),
  productId: gtin,
  requestedQuantity,
});

/** One addition at a time; whoever isn't logged in is sent to the login instead. */
function useAddition() {
  const dispatch = useCartDispatch();
  const [awaitResponse, setAwaitResponse] = useState(false);
  // A second tap can come while the host is asked for the login, before the button is disabled.
  const isBusy = useRef(false);

  async function add(addition: Addition) {
    if (isBusy.current) return;
    isBusy.current = true;
    try {
      if (!(await getLoginState())) return Login.startLogin();
      setAwaitResponse(true);
      await dispatch(addToCartThunk(addition));
    } finally {
      isBusy.current = false;
      setAwaitResponse(false);
    }
  }
  return { add, awaitResponse };
}

export function useAddToCart(product: FoundProduct) {
  const { isPurchasable = false, quantitySelection } = useAvailability(product.wob);
  const { triggerCalculate } = useContext(AddToCartContext);
  const { add, awaitResponse } = useAddition();

  async function addToCart(quantity?: number) {
    if (!isPurchasable) return;
    await add({ data: [toRequest(product, quantity || 1)], products: [product], shouldRecalculate: triggerCalculate });
  }
  return { addToCart, awaitResponse, isAddableToCart: isPurchasable, quantitySelection };
}

export function useMultipleAddToCart(products: readonly FoundProduct[] = [], context?: Addition['context']) {
  const [availabilities, setAvailabilities] = useState<StoreAvailabilitiesMap>({});
  useEffect(() => subscribeStoreAvailabilities(setAvailabilities), []);
  const { add, awaitResponse } = useAddition();
  const addable = products.filter(({ wob }) => availabilities[wob]?.isPurchasable);

  async function addMultipleToCart() {
    if (addable.length === 0) return;
    await add({ data: addable.map(product => toRequest(product, 1)), products: addable, context });
  }
  return { addMultipleToCart, awaitResponse, isAddableToCart: addable.length > 0 };
}
