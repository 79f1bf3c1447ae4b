import { getFailureCode, loadJson, UrlProvider, useShared } from '@qv/core';
import { Platform } from 'react-native';

/** Whether purchases with the loyalty card can reach the list: that takes a bound card and the marketing consent. */
export type PaybackHintViewState =
  | 'notLoggedIn'
  | 'noAccountBinding'
  | 'accountBindingWithoutMarketingEwe'
  | 'accountBindingWithMarketingEwe'
  | 'undetermined';

export async function getPaybackAccountState(
  isLoggedIn?: boolean,
  tenantId?: string,
  customerId?: string,
): Promise<PaybackHintViewState> {
  if (!isLoggedIn) return 'notLoggedIn';
  if (!customerId || !tenantId) return 'undetermined';
  const customer = `tenants/${encodeURIComponent(tenantId)}/customers/${encodeURIComponent(customerId)}`;
  try {
    const binding = await loadJson(`${UrlProvider.readUrl('payback-bindings')}/cache/${customer}/accountbinding`);
    return (binding as { thirdPartyEweAgreedTo?: unknown }).thirdPartyEweAgreedTo === true
      ? 'accountBindingWithMarketingEwe'
      : 'accountBindingWithoutMarketingEwe';
  } catch (failure) {
    const code = getFailureCode(failure);
    // The iOS host reports a missing binding with its own code.
    if (code === '404' || (Platform.OS === 'ios' && code === '-1')) return 'noAccountBinding';
    throw failure;
  }
}

interface PaybackAccountQuery {
  isLoggedIn?: boolean;
  tenantId?: string;
  customerId?: string;
  /** Of the list: the state is asked again when its first load begins and ends. */
  isLoading: boolean;
}

export function usePaybackAccountState({
  isLoggedIn,
  tenantId,
  customerId,
  isLoading,
}: PaybackAccountQuery): PaybackHintViewState {
  const account = JSON.stringify([isLoggedIn, tenantId, customerId]);
  const { data } = useShared(
    [isLoggedIn, tenantId, customerId, isLoading],
    async () => ({ account, state: await getPaybackAccountState(isLoggedIn, tenantId, customerId) }),
    // The card is bound on a web page, from which the customer comes back.
    { keepPreviousData: true, reloadOnFocus: true },
  );
  // A screen learns of a login after the cache does, so the kept answer may be the guest's.
  return data?.account === account ? data.state : 'undetermined';
}
