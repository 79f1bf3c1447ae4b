import type { ComponentType } from 'react';
import { createSlot } from '../slot';
import type { TileEmbeddingProps } from './embeddings';

/** What the recommendations want to hear from the cart and the shopping list. */
export interface RecoTracking {
  addedToCart: (product: TileEmbeddingProps) => unknown;
  addedToShoppingList: (product: TileEmbeddingProps) => unknown;
  removedFromShoppingList: (product: TileEmbeddingProps) => unknown;
}
export const { register: registerRecoTracking, get: getRecoTracking } = createSlot<RecoTracking>();

/** Recommendations for the articles that are in the cart. */
export const { register: registerCartRecosSlider, get: getCartRecosSlider } =
  createSlot<ComponentType<{ wobs: readonly number[] }>>();
export const { register: registerEmptyCartRecosSlider, get: getEmptyCartRecosSlider } = createSlot<ComponentType>();

export interface MyProductsProps {
  customerId: string;
  tenantId: string;
  isLoggedIn: boolean;
  isActive: boolean;
}
const myProducts = createSlot<ComponentType<MyProductsProps>>(
  'The products that the customer buys often are not available.',
);
export const registerMyProducts = myProducts.register;

/** Fails while drawing as long as nothing is registered, so that the reader's error boundary shows its own fallback. */
function MyProducts(props: MyProductsProps) {
  const Registered = myProducts.demand();
  return <Registered {...props} />;
}
/** Never empty: the component looks up what is registered when it is drawn. */
export const getMyProducts = (): ComponentType<MyProductsProps> => MyProducts;
