import { getGlobalConfig, subscribeGlobalConfig } from '../config/global-config';
import { onHostEvent } from '../host/modules';

// The phone changes hands: a result belongs to the customer and the country that it was asked for.
let customer = 0;
let country = '';
const listeners = new Set<() => void>();
const notify = () => { for (const listener of [...listeners]) listener(); };

export function startSession() {
  const customerChanged = () => { customer += 1; notify(); };
  onHostEvent('Login', 'EventLogin', customerChanged);
  onHostEvent('Login', 'EventLogout', customerChanged);
  country = getGlobalConfig().localeCountry;
  subscribeGlobalConfig(({ localeCountry }) => {
    if (localeCountry === country) return;
    country = localeCountry;
    notify();
  });
}

/** A number that changes whenever somebody logs in or out. */
export const getCustomerSession = () => customer;

/** Names the current customer session and country, for caches and effects. */
export const getSessionKey = () => `${customer}/${country}`;

/** Calls back after every change of the customer or the country. */
export function subscribeSession(listener: () => void): () => void {
  listeners.add(listener);
  return () => { listeners.delete(listener); };
}

/** Remembers whose result is being waited for; the answer tells whether it is still theirs. */
export function rememberSession(): () => boolean {
  const [askedBy, askedIn] = [customer, country];
  return () => askedBy === customer && askedIn === country;
}
