import { AuthorizationMode, loadJson, withQuery } from '@qv/core';
import type { CustomerContext } from '@qv/integration';
import { getMessengerAddress } from './address';
import { logger } from './logging';
import type { StartPageMessagesResponse } from './messages';
import { areNotificationsAllowed } from './notification-permission';

const subsystem = 'vtk-fetching';

/** While the service is down it is asked again and again: only the first failure is logged. */
let isDown = false;

/** Messages for the customer who is logged in, which a failure leaves as they were. */
export async function MessagingFetcherService(
  query: { abTestGroup?: string } | undefined,
  { isLoggedIn, hasLumeno, paybackAccountId }: CustomerContext,
): Promise<StartPageMessagesResponse | null> {
  const hasNotifications = await areNotificationsAllowed().catch(error => {
    if (!isDown) logger.warn(`Could not check notification permissions status: ${error}`, subsystem);
    return false;
  });
  if (!isLoggedIn) return null;
  const address = withQuery(getMessengerAddress('messages'), {
    hasLQ: Boolean(hasLumeno),
    hasPB: Boolean(paybackAccountId),
    hasPOI: hasNotifications,
    abTestGroup: query?.abTestGroup || undefined,
  });
  try {
    const messages = await loadJson(address, { authorizationMode: AuthorizationMode.conditional });
    isDown = false;
    return messages as StartPageMessagesResponse;
  } catch (error) {
    if (!isDown) logger.error(`Error fetching startpage messages: ${error}`, subsystem);
    isDown = true;
    throw error;
  }
}
