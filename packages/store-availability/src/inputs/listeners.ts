import { getGlobalConfig, getLoginState, onHostEvent, subscribeSession } from '@qv/core';
import { AppState } from 'react-native';
import { resetPostalCode } from './caches';

// What makes the inputs out of date. Each answer ends its subscription.

export const subscribeLoginListener = (callback: () => void) => onHostEvent('Login', 'EventLogin', () => callback());
export const subscribeLogoutListener = (callback: () => void) => onHostEvent('Login', 'EventLogout', () => callback());

/** Also for a change that the host reports as failed: the store is read anew anyway. */
export const subscribeStoreChangeListener = (callback: () => void) =>
  onHostEvent('StoreFinder', 'EventSelectedStoreChanged', () => callback());

export function subscribeCountryChangeListener(callback: () => void) {
  let country = getGlobalConfig().localeCountry;
  return subscribeSession(() => {
    const { localeCountry } = getGlobalConfig();
    if (localeCountry === country) return;
    country = localeCountry;
    callback();
  });
}

export const checkLoginStatus = () => getLoginState().catch(() => false);

/** A customer who returns to the app may have changed the main address in the browser. */
export function revalidateAddressChange(callback: () => void) {
  let state = AppState.currentState;
  const subscription = AppState.addEventListener('change', async next => {
    const hasReturned = next === 'active' && (state === 'inactive' || state === 'background');
    state = next;
    if (!hasReturned || !(await checkLoginStatus())) return;
    resetPostalCode();
    callback();
  });
  return () => subscription.remove();
}
