/**
 * Key under which the service's address is registered and read.
 */
export const INTERESTS_URL_KEY = 'interests-praduo';
