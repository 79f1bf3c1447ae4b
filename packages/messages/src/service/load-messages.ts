import { AuthorizationMode, loadJson, withQuery } from '@qv/core';
import type { CustomerContext } from '@qv/integration';
import { getMessengerAddress } from './address';
import { logger } from './logging';
import type { StartPageMessagesResponse } from './messages';
import { areNotificationsAllowed } from './notification-permission';

const subsystem = 'vtk-fetching';

/** Messages for the customer who is logged in, which a failure leaves as they were. */
export async function MessagingFetcherService(
  query: { abTestGroup?: string } | undefined,
  { isLoggedIn, hasLumeno, paybackAccountId }: CustomerContext,
): Promise<StartPageMessagesResponse | null> {
  const hasNotifications = await areNotificationsAllowed().catch(error => {
    logger.warn(`Could not check notification permissions status: ${error}`, subsystem);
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
    return (await loadJson(address, { authorizationMode: AuthorizationMode.conditional })) as StartPageMessagesResponse;
  } catch (error) {
    logger.error(`Error fetching startpage messages: ${error}`, subsystem);
    throw error;
  }
}
