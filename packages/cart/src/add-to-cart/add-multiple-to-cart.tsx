import { useShared } from '@qv/core';
import { Button, CartIcon } from '@qv/design-system';
import { type FoundProduct, getProducts, subscribeStoreAvailabilities } from '@qv/integration';
import { useEffect } from 'react';
import { CartStoreProvider } from '../store/provider';
import { t } from '../texts/translations';
import { AddToCartLoading, getAddToCartButtonProps } from './button-state';
import { useMultipleAddToCart } from './use-add-to-cart';

interface TrackingContext {
  /** Where the button stands. */
  position?: string;
}

export interface AddMultipleToCartProps<Context extends TrackingContext = TrackingContext> {
  /** Receipts and orders have them as texts. */
  wobs: readonly (number | string)[];
  context?: Context;
  /** Attaches to the products what tracking should know of them. */
  contextExtractor?: (products: FoundProduct[], context: Context) => FoundProduct[];
  onPress?: () => void;
}

/** What a failed look-up has left out is asked for again once its tile, which can be tried anew, has come after all. */
function useFoundProducts(wobs: readonly number[]) {
  const { data: found, reload } = useShared(['add-multiple-to-cart', wobs], () => getProducts(wobs));
  const missing = found && wobs.filter(wob => !found.some(product => product.wob === wob)).join();
  useEffect(() => {
    if (!missing) return;
    return subscribeStoreAvailabilities(availabilities => {
      if (missing.split(',').some(wob => availabilities[wob]?.isPurchasable)) void reload();
    });
  }, [missing, reload]);
  return found;
}

function AddMultipleToCart<Context extends TrackingContext>({
  wobs,
  context,
  contextExtractor,
  onPress,
}: AddMultipleToCartProps<Context>) {
  const found = useFoundProducts(wobs.map(Number));
  const products = found && context && contextExtractor ? contextExtractor(found, context) : found;
  const { addMultipleToCart, ...state } = useMultipleAddToCart(products, context);
  return (
    <Button
      {...getAddToCartButtonProps(state)}
      accessibilityLabel={t('cart.button.add.multiple')}
      kind="primary"
      icon={state.awaitResponse ? AddToCartLoading : CartIcon}
      onPress={() => {
        onPress?.();
        void addMultipleToCart();
      }}
    >
      {t('cart.button.add.multiple')}
    </Button>
  );
}

/** Puts one of each article into the cart, as far as their tiles have found them purchasable. */
export const AddMultipleToCartWithStore = <Context extends TrackingContext>(props: AddMultipleToCartProps<Context>) => (
  <CartStoreProvider>
    <AddMultipleToCart {...props} />
  </CartStoreProvider>
);
