import { useShared } from '@qv/core';
import { Button, CartIcon } from '@qv/design-system';
import { type FoundProduct, getProducts } from '@qv/integration';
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

function AddMultipleToCart<Context extends TrackingContext>({
  wobs: given,
  context,
  contextExtractor,
  onPress,
}: AddMultipleToCartProps<Context>) {
  const wobs = given.map(Number);
  const { data: found } = useShared(['add-multiple-to-cart', wobs], () => getProducts(wobs));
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
