/** The screen's key, and the name under which the host shows messages over it. */
export const OrderHistoryModules = { ORDER_HISTORY_DETAILS: 'OrderHistoryDetails' } as const;
