import {
  getDeliveryTimesAddress,
  once,
  registerComponent,
  serviceAddresses,
  setWrapperComponentProvider,
  subscribeGlobalConfig,
  UrlProvider,
} from '@qv/core';
import { registerComposingModule } from '@qv/integration';
import { initializeAddToCartButton } from './add-to-cart/embeddings';
import { CartScreenWithStore } from './screen/cart-screen';
import { CartStoreComponent } from './store/cart-store-component';
import { CartStoreProvider } from './store/provider';
import { initializeCartTexts } from './texts/translations';

// A call, not an element: the start page must learn that there is nothing to leave a gap for.
const initializeCartStoreModule = () =>
  registerComposingModule({ id: 'QVCartStore', renderComponent: () => CartStoreComponent() });

/** "CartScreen", and the cart buttons of product pages and tiles. */
export const registerCartScreen = once(() => {
  subscribeGlobalConfig(config => UrlProvider.registerUrl('deliverytimes', getDeliveryTimesAddress(config)));
  UrlProvider.registerUrl('cart', serviceAddresses.cart);
  initializeCartTexts();
  initializeAddToCartButton();
  initializeCartStoreModule();
  registerComponent('CartScreen', props => <CartScreenWithStore {...props} />);
});

/** Lets every screen contain cart controls. */
export const provideCartStore = () => setWrapperComponentProvider(() => CartStoreProvider);
