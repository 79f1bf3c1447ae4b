import { getGlobalConfig, rememberSession } from '@qv/core';
import type { CustomerContext } from '@qv/integration';
import { getSelectedKeys } from '../service/choice';
import { type CustomerInterest, fetchCustomerInterests, fetchIsInterestsEnabled } from '../service/interests';
import { trackSeenMoreThanTenDaysAgo } from '../service/tracking';
import { getFirstSeenInStorage, isDoNotShowAgainInStorage, setDoNotShowAgainInStorage } from './device-flags';

function isMoreThanTenDaysAgo(moment: Date) {
  const tenDaysAgo = new Date();
  tenDaysAgo.setDate(tenDaysAgo.getDate() - 10);
  return tenDaysAgo > moment;
}

/** The interests that the card of the start page offers; without them it stays away. A failure leaves it as it was. */
export async function getInterests(
  _query: unknown,
  customerContext?: CustomerContext,
): Promise<{ interests?: CustomerInterest[] }> {
  if (!customerContext?.isLoggedIn || getGlobalConfig().localeCountry.toLowerCase() !== 'de') return {};
  const stillTheirs = rememberSession();
  if (!(await fetchIsInterestsEnabled()) || (await isDoNotShowAgainInStorage()) || !stillTheirs()) return {};
  if (isMoreThanTenDaysAgo(await getFirstSeenInStorage())) {
    setDoNotShowAgainInStorage();
    trackSeenMoreThanTenDaysAgo();
    return {};
  }
  const interests = await fetchCustomerInterests();
  if (getSelectedKeys(interests).length === 0) return { interests };
  // The next customer of this phone may not have chosen yet.
  if (stillTheirs()) setDoNotShowAgainInStorage();
  return {};
}
