/*
 * Posts the event that a customer has opened the coupon center and reads from the answer whether a
 * coupon came of it. Guests send nothing. A failed request or an unreadable answer is logged and
 * counts as no coupon.
 */
import { AuthorizationMode, fetch, getGlobalConfig, getLoginState, rememberCustomer, UrlProvider } from '@qv/core';
import { logger } from '../logging/logger';
import { TRIGGER_URL_KEY } from './url-keys';

interface TriggerAnswer {
  communications?: { status?: string; type?: string }[] | null;
}

/** Tells marketing of the visit. Answers whether that has earned the customer a coupon; never fails. */
export async function sendCustomerOpenedCouponCenterTrigger(customerId?: string): Promise<boolean> {
  // Taken before the wait for the login state: if the customer changes meanwhile, `customerId`
  // would be reported under somebody else's login.
  const stillTheirs = rememberCustomer();
  if (!(await getLoginState()) || !stillTheirs()) return false;
  const { localeCountry } = getGlobalConfig();
  const url = `${UrlProvider.readUrl(TRIGGER_URL_KEY)}/v3/countries/${localeCountry}/sources/APP/types/COUPON-CENTER/events`;
  try {
    const response = await fetch(url, {
      method: 'post',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ customerId }),
      authorizationMode: AuthorizationMode.conditional,
    });
    const { communications } = (await response.json()) as TriggerAnswer;
    // Both values must stand in the same entry. A missing, null or empty list gives false.
    return communications?.some(({ status, type }) => status === 'SUCCESS' && type === 'coupon') ?? false;
  } catch (error) {
    logger.error('Error while triggering nevo with "customer opened coupon center" event', 'couponcenter', {
      nevoCouponCenterTriggerUrl: url,
      error,
    });
    return false;
  }
}
