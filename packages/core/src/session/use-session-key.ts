import { useSyncExternalStore } from 'react';
import { getSessionKey, subscribeSession } from './session';

/** Changes with the customer and with the country, and draws the view again when it does. */
export const useSessionKey = () => useSyncExternalStore(subscribeSession, getSessionKey);
