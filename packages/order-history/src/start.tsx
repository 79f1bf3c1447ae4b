/*
 * Connects the order history to the app in two separate steps. `startOrderHistory` prepares what
 * works without a screen, and `registerOrderHistoryComponents` adds the details screen.
 */
import { once, registerComponent, serviceAddresses, UrlProvider } from '@qv/core';
import { OrderDetailsScreen } from './details/order-details-screen';
import { OrderHistoryModules } from './order/screen-key';
import { clearCacheWhenCustomerChanges } from './service/cache';
import { initializeOrderHistoryModule } from './start-page/module';
import { initializeAlternativesTexts } from './texts/alternatives/translations';
import { initializeOrderHistoryTexts } from './texts/translations';

/** Texts, addresses, the orders of the start page, and the clean-up when the phone changes hands. */
export const startOrderHistory = once(() => {
  // Both sets of texts are set up before the module that draws with them is registered.
  initializeAlternativesTexts();
  initializeOrderHistoryTexts();
  initializeOrderHistoryModule();
  clearCacheWhenCustomerChanges();
  // The history and the alternatives have separate addresses, each registered under its own name.
  UrlProvider.registerUrl('orderHistory', serviceAddresses.orderHistory);
  UrlProvider.registerUrl('orderHistoryAlternatives', serviceAddresses.orderHistoryAlternatives);
});

/** "OrderHistoryDetails". */
export const registerOrderHistoryComponents = () =>
  registerComponent(OrderHistoryModules.ORDER_HISTORY_DETAILS, props => <OrderDetailsScreen {...props} />);
