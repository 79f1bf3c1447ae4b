/**
 * Links the address registered at the start with its later lookup.
 */
export const GORSE_URL_KEY = 'gorse';
