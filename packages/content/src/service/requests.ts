import { AuthorizationMode, loadJson, Network, type RequestOptions } from '@qv/core';
import { useEffect, useState } from 'react';
import useSWR from 'swr';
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
  const { data, error, isLoading, isValidating, mutate } = useSWR<Answer, unknown>(
    url,
    (address: string) => loadJson(address, options) as Promise<Answer>,
    { shouldRetryOnError: false },
  );
  // The cache keeps failures as well; they don't count before this view had a chance to start its own load.
  const [isOpening, setIsOpening] = useState(true);
  useEffect(() => setIsOpening(false), []);
  const failure = isOpening || isValidating ? undefined : error;
  const reload = () => {
    checkConnection();
    void mutate();
  };
  return [data, isLoading, failure, isOnline, reload];
}

/** Loads the container that an entry of a composed screen names; without it the entry shows nothing. */
export async function ContentContainerFetcher({
  identifier,
}: {
  identifier: string;
}): Promise<ContentContainerData | null> {
  const address = getContentUrlByIdentifier(identifier);
  return loadJson(address, contentRequest).then(
    answer => answer as ContentContainerData,
    () => null,
  );
}
