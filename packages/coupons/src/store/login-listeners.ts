/*
 * Keeps one list of listeners for logins and one for logouts, and tells them when the host reports
 * such an event. The logout listeners are also told at the start if nobody is logged in.
 */
import { getLoginState, onHostEvent, rememberCustomer } from '@qv/core';
import { deleteCoupons } from './coupon-store';
import { getCouponsNoRender } from './loading';

type Listener = () => void;

function createRegistry() {
  const listeners: Listener[] = [];
  return {
    register(listener: Listener) {
      listeners.push(listener);
    },
    unregister(listener: Listener) {
      // Without the check an unknown listener would have index -1, and splice would remove the
      // last one instead.
      if (listeners.includes(listener)) listeners.splice(listeners.indexOf(listener), 1);
    },
    tell() {
      // Goes through a copy, so a listener that unregisters itself doesn't make the loop skip the
      // next.
      for (const listener of [...listeners]) listener();
    },
  };
}

const [logins, logouts] = [createRegistry(), createRegistry()];
export const { register: registerLoginListener, unregister: unregisterLoginListener } = logins;
export const { register: registerLogoutListener, unregister: unregisterLogoutListener } = logouts;

export function initLoginListener() {
  registerLoginListener(() => void getCouponsNoRender());
  onHostEvent('Login', 'EventLogin', logins.tell);
}

export function initLogoutListener() {
  registerLogoutListener(() => deleteCoupons());
  onHostEvent('Login', 'EventLogout', logouts.tell);
  // The customer may have logged out while the app wasn't running.
  const isSameCustomer = rememberCustomer();
  void getLoginState().then(isLoggedIn => {
    if (!isLoggedIn && isSameCustomer()) logouts.tell();
  });
}
