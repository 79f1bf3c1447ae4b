export { registerPurchaseHistoryComponents, startPurchaseHistory } from './start';
