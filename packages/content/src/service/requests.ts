import {
  AuthorizationMode,
  getFailureCode,
  loadJson,
  Network,
  type RequestOptions,
  useNetworkReturn,
  useShared,
} from '@qv/core';
import { useEffect, useState } from 'react';
import { getContentUrlByIdentifier } from './addresses';
import type { ContentContainerData } from './records';

/** Editorial content is the same for every customer. */
export const contentRequest: RequestOptions = {
  authorizationMode: AuthorizationMode.none,
  headers: { Accept: 'application/vnd.qv.content.api.v1+json' },
};

/** The answer of a service, shared by all views that ask for the same address; without an address nothing is asked for. */
export function useFetch<Answer = unknown>(
  url: string | undefined,
  options: RequestOptions = { authorizationMode: AuthorizationMode.none },
): [data: Answer | undefined, isLoading: boolean, failure: unknown, isOnline: boolean, reload: () => void] {
  const [isOnline, setIsOnline] = useState(true);
  const checkConnection = () => Network.isNetworkAvailable(setIsOnline);
  // Asked for every view: the cache may answer without a request.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new address is a new load
  useEffect(checkConnection, [url]);
  const shared = useShared(url || undefined, () => loadJson(url as string, options) as Promise<Answer>, {
    sameForEveryCustomer: options.authorizationMode === AuthorizationMode.none,
  });
  const reload = () => {
    checkConnection();
    void shared.reload();
  };
  // Like the button of the hint: what failed for want of a network must not read as a failure of the page.
  useNetworkReturn(() => {
    if (!isOnline) reload();
  });
  return [shared.data, shared.isLoading, shared.error, isOnline, reload];
}

/** Loads the container that an entry of a composed screen names; without it the entry shows nothing. */
export async function ContentContainerFetcher({
  identifier,
}: {
  identifier: string;
}): Promise<ContentContainerData | null> {
  try {
    return (await loadJson(getContentUrlByIdentifier(identifier), contentRequest)) as ContentContainerData;
  } catch (failure) {
    // Editors take pages away again. After any other failure the entry keeps what it has.
    if (getFailureCode(failure) === '404') return null;
    throw failure;
  }
}
