/** The orders of the start page, and the clean-up at logout. */
export function startOrderHistory() {}
/** "OrderHistoryDetails". */
export function registerOrderHistoryComponents() {}
