/*
 * Adds one article or a whole list to the cart, and tells the buttons whether they can be pressed
 * and whether an addition is under way. Both hooks take the availability from the integration and
 * pass a function that builds the addition to `useAddition`, which checks the login, builds and
 * dispatches, in that order.
 */
import { getLoginState, startLogin } from '@qv/core';
import {
  type FoundProduct,
  getPurchasableCheck,
  type StoreAvailabilitiesMap,
  subscribeStoreAvailabilities,
  useAvailability,
} from '@qv/integration';
import { useContext, useEffect, useState } from 'react';
import { useOneAtATime } from '../one-at-a-time';
import { rememberCartOwner } from '../service/cart-owner';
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
  const [add, awaitResponse] = useOneAtATime(async (prepare: () => Addition | Promise<Addition>) => {
    // Taken before the first wait, so that it stands for whoever pressed. It is asked only after
    // `prepare`, which may itself wait for answers while the customer changes.
    const stillTheirs = rememberCartOwner();
    if (!(await getLoginState())) return startLogin();
    const addition = await prepare();
    if (stillTheirs()) await dispatch(addToCartThunk(addition));
  });
  return { add, awaitResponse };
}

export function useAddToCart(product: FoundProduct) {
  const { isPurchasable = false, quantitySelection } = useAvailability(product.wob);
  const { triggerCalculate } = useContext(AddToCartContext);
  const { add, awaitResponse } = useAddition();

  // A missing quantity and 0 both become 1.
  async function addToCart(quantity?: number) {
    if (!isPurchasable) return;
    await add(() => ({
      data: [toRequest(product, quantity || 1)],
      products: [product],
      shouldRecalculate: triggerCalculate,
    }));
  }
  return { addToCart, awaitResponse, isAddableToCart: isPurchasable, quantitySelection };
}

/** The availability of an article whose tile hasn't told it yet; a failure counts as sold out. */
const askWhetherPurchasable = async ({ wob }: FoundProduct) => getPurchasableCheck()?.(wob).catch(() => false) ?? false;

export function useMultipleAddToCart(products: readonly FoundProduct[] = [], context?: Addition['context']) {
  const [availabilities, setAvailabilities] = useState<StoreAvailabilitiesMap>({});
  useEffect(() => subscribeStoreAvailabilities(setAvailabilities), []);
  const { add, awaitResponse } = useAddition();
  // One purchasable article is enough, so the button can be pressed while others are still
  // unknown.
  const isAddableToCart = products.some(({ wob }) => availabilities[wob]?.isPurchasable);

  async function prepare() {
    // Only an article without a told availability is asked about; a told `false` stands. The
    // answers keep the order of `products`, which the filter by index below relies on.
    const answers = await Promise.all(
      products.map(product => availabilities[product.wob]?.isPurchasable ?? askWhetherPurchasable(product)),
    );
    const addable = products.filter((_, index) => answers[index]);
    return { data: addable.map(product => toRequest(product, 1)), products: addable, context };
  }
  const addMultipleToCart = async () => {
    if (isAddableToCart) await add(prepare);
  };
  return { addMultipleToCart, awaitResponse, isAddableToCart };
}
