import { getGlobalConfig, subscribeGlobalConfig } from '../config/global-config';
import { onHostEvent } from '../host/modules';
import { createListeners } from '../listeners';

export type SessionChange = 'login' | 'logout' | 'country';

// The phone changes hands: a result belongs to the customer and the country that it was asked for.
let customer = 0;
let country = '';
const listeners = createListeners<SessionChange>();

/** The phone is in other hands, or in nobody's. */
export function changeCustomer(change: 'login' | 'logout') {
  customer += 1;
  listeners.tell(change);
}

export function startSession() {
  onHostEvent('Login', 'EventLogin', () => changeCustomer('login'));
  onHostEvent('Login', 'EventLogout', () => changeCustomer('logout'));
  country = getGlobalConfig().localeCountry;
  subscribeGlobalConfig(({ localeCountry }) => {
    if (localeCountry === country) return;
    country = localeCountry;
    listeners.tell('country');
  });
}

/** A number that changes whenever somebody logs in or out. */
export const getCustomerSession = () => customer;

/** Names the current customer session and country, for caches and effects. */
export const getSessionKey = () => `${customer}/${country}`;

/** Calls back after every change of the customer or the country. */
export const subscribeSession = listeners.add;

/** Remembers whose result is being waited for; the answer tells whether it is still theirs. */
export function rememberSession(): () => boolean {
  const [askedBy, askedIn] = [customer, country];
  return () => askedBy === customer && askedIn === country;
}

/** As `rememberSession`, for what stays a customer's own in every country. */
export function rememberCustomer(): () => boolean {
  const askedBy = customer;
  return () => askedBy === customer;
}
