import { registerComponent, serviceAddresses, UrlProvider } from '@qv/core';
import { registerOrderHistoryComponents, startOrderHistory } from '@qv/order-history';
import { PurchaseScreen } from './list/purchase-screen';
import { EBonScreen } from './receipt-screen/ebon-screen';
import { initializeEbonTexts } from './texts/ebon/translations';
import { initializePurchaseHistoryTexts } from './texts/translations';
import { EBON_URL_KEY, URL_KEY } from './url-keys';

/** The texts and the address of the receipts, and the orders. */
export function startPurchaseHistory() {
  initializeEbonTexts();
  UrlProvider.registerUrl(EBON_URL_KEY, serviceAddresses.eBonBackend);
  startOrderHistory();
}

const registerEBonComponents = () => registerComponent('EbonDetails', props => <EBonScreen {...props} />);

/** "PurchaseScreen", and the two screens that its rows open: "EbonDetails" and "OrderHistoryDetails". */
export function registerPurchaseHistoryComponents() {
  UrlProvider.registerUrl(URL_KEY, serviceAddresses.purchaseHistoryBackend);
  initializePurchaseHistoryTexts();
  registerComponent('PurchaseScreen', props => <PurchaseScreen {...props} />);
  registerEBonComponents();
  registerOrderHistoryComponents();
}
