/** The texts and the address of the receipts. */
export function startPurchaseHistory() {}
/** "PurchaseScreen" and "EbonDetails". */
export function registerPurchaseHistoryComponents() {}
