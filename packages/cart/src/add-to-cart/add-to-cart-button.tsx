/*
 * Offers two buttons that put a product into the cart, a compact one and a large one with text.
 * Both take their action and state from `useAddToCart` and swap the icon for a loading one while a
 * response is awaited.
 */
import { Button, CartIcon, type IconProps } from '@qv/design-system';
import type { FoundProduct } from '@qv/integration';
import { useEffect } from 'react';
import { t } from '../texts/translations';
import { AddToCartLoading, getAddToCartButtonProps } from './button-state';
import { useAddToCart } from './use-add-to-cart';

/**
 * Defined once outside the button, so its identity stays the same between renders. The size comes
 * after the spread to override what the button passes.
 */
const TileIcon = (icon: IconProps) => <CartIcon {...icon} width={32} height={32} />;

/** The round button of a tile. */
export function AddToCartButton({ product }: { product: FoundProduct }) {
  const { addToCart, ...state } = useAddToCart(product);
  return (
    <Button
      {...getAddToCartButtonProps(state)}
      kind="primary"
      size="m"
      icon={state.awaitResponse ? AddToCartLoading : TileIcon}
      onPress={() => void addToCart()}
    />
  );
}

/** The button of the product page. */
export function AddToCartButtonLarge({ product, quantity }: { product: FoundProduct; quantity?: number }) {
  const { addToCart, ...state } = useAddToCart(product);
  const { wob, trackingProduct } = product;
  // An effect, so the warning comes when the product changes and not with every render.
  useEffect(() => {
    if (!trackingProduct) console.warn(`property trackingProduct is missing for product ${wob}`);
  }, [wob, trackingProduct]);
  return (
    <Button
      {...getAddToCartButtonProps(state)}
      kind="primary"
      icon={state.awaitResponse ? AddToCartLoading : CartIcon}
      onPress={() => void addToCart(quantity)}
    >
      {t('cart.button.add.one')}
    </Button>
  );
}
