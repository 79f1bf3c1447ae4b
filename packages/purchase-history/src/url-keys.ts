/**
 * Keeps the two backend URL keys in one place.
 */
export const URL_KEY = 'purchaseHistoryBackend';
export const EBON_URL_KEY = 'eBonBackend';
