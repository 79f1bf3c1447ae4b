import { registerOrderHistoryComponents, startOrderHistory } from '@qv/order-history';

/** The orders, and the texts and the address of the receipts. */
export function startPurchaseHistory() {
  startOrderHistory();
}

/** "OrderHistoryDetails", "PurchaseScreen" and "EbonDetails". */
export function registerPurchaseHistoryComponents() {
  registerOrderHistoryComponents();
}
