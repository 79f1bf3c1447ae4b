/**
 * Keys of service addresses; the visit trigger reads its base URL by `TRIGGER_URL_KEY`.
 */
export const COUPON_CENTER_URL_KEY = 'zrt-couponcenter';
export const TRIGGER_URL_KEY = 'nevo';
