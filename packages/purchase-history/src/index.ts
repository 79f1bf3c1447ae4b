export type { PurchaseHistoryItem, PurchaseHistoryResponse } from './list/purchases';
export type { EBon } from './receipt/ebon';
export { registerPurchaseHistoryComponents, startPurchaseHistory } from './start';
export { URL_KEY } from './url-keys';
