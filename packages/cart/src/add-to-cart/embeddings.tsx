/*
 * Registers the cart's controls with the places that other screens offer, so that those screens
 * can draw them without knowing the cart. Each registration hands over a function that builds the
 * control for the given product or list of article numbers.
 */
import { registerReducer } from '@qv/core';
import { registerDetailEmbedding, registerListEmbedding, registerTileEmbedding } from '@qv/integration';
import { CartStoreProvider } from '../store/provider';
import { AddMultipleToCartWithStore } from './add-multiple-to-cart';
import { AddToCartButton } from './add-to-cart-button';
import { cartQuantityReducer, reducerName } from './chosen-quantity';
import { AddChosenQuantityButton, QuantitySelection } from './product-page-controls';

const addToCart = { key: 'ADD_TO_CART', order: 1 };

/** Lends the cart's controls to tiles, lists and the product page. Keyed by article: none inherits another's state. */
export function initializeAddToCartButton() {
  // `getChosenQuantity` looks under this same name; without the slice it would answer 1 whatever
  // the stepper shows.
  registerReducer({ name: reducerName, reducer: cartQuantityReducer });
  registerTileEmbedding({
    ...addToCart,
    placement: 'callToAction',
    getEmbedding: product => (
      <CartStoreProvider key={product.gtin}>
        <AddToCartButton product={product} />
      </CartStoreProvider>
    ),
  });
  registerListEmbedding({
    key: 'ADD_MULTIPLE_TO_CART',
    getEmbedding: wobs => <AddMultipleToCartWithStore wobs={wobs} context={{ position: 'product-list' }} />,
  });
  registerDetailEmbedding({
    ...addToCart,
    placement: 'buyBoxAction',
    getEmbedding: product => (
      <CartStoreProvider key={product.gtin}>
        <AddChosenQuantityButton product={product} />
      </CartStoreProvider>
    ),
  });
  registerDetailEmbedding({
    ...addToCart,
    placement: 'buyBoxTopRight',
    // Needs no `CartStoreProvider`: the stepper reads and writes the app's store, which it gets
    // from `getStore`.
    getEmbedding: product => <QuantitySelection key={product.wob} product={product} />,
  });
}
