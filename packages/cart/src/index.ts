export { provideCartStore, registerCartScreen } from './start';
export { cartStore } from './store/cart-store';
export { CartStoreComponent } from './store/cart-store-component';
export { CartStoreProvider, useCartStoreUtils } from './store/provider';
