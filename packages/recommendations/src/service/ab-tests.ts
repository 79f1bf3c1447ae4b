import { getAbTestGroup, TrackingApi, useShared } from '@qv/core';
import { runQuietly } from '@qv/integration';
import { useEffect } from 'react';
import type { BackendAbTest } from '../recommendation/recommendation';

/** The customer's group by test id; the empty text means none. */
export type RecoAbTestGroups = Readonly<Record<string, string>>;

const TEST_IDS = ['RECO-1', 'RECO-2', 'RECO-3', 'RECO-4'];
const NO_GROUPS: RecoAbTestGroups = {};

/** The services run the tests; the app only tells them the groups. */
export const getRecoAbTestGroups = async (): Promise<RecoAbTestGroups> =>
  Object.fromEntries(await Promise.all(TEST_IDS.map(async testId => [testId, await getAbTestGroup(testId)])));

export function useBackendABTests() {
  const { data, isLoading } = useShared('backendAbTests', getRecoAbTestGroups);
  return { result: data ?? NO_GROUPS, loading: isLoading };
}

/** Reports the tests that an answer took part in, anew for every answer. */
export function useBackendTrackParticipation(answer: { abTest?: readonly BackendAbTest[] } | undefined) {
  useEffect(() => {
    if (!Array.isArray(answer?.abTest)) return;
    for (const { testId, group } of answer.abTest)
      runQuietly(() => TrackingApi.trackAbTestParticipation(testId, group));
  }, [answer]);
}
