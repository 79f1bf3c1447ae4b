export {
  AddMultipleToCartWithStore as AddMultipleToCart,
  AddMultipleToCartWithStore as AddMultipleToCartComponent,
} from './add-to-cart/add-multiple-to-cart';
export { CartScreenWithStore as CartScreen } from './screen/cart-screen';
export type {
  CartEntry,
  CartEntryRequest,
  CartErrorItem,
  CartHintLocation,
  CartModificationResult,
  ServerCart,
} from './service/records';
export { provideCartStore, registerCartScreen } from './start';
export { cartStore } from './store/cart-store';
export { CartStoreComponent } from './store/cart-store-component';
export { CartStoreProvider, useCartStoreUtils } from './store/provider';
