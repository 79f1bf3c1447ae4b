import { useCallback, useEffect, useState } from 'react';
import { onHostEvent } from '../host/modules';
import { TrackingApi } from '../tracking/tracking-api';
import { CUSTOMER_ENGAGEMENT_TESTS_CHANGED, getAbTestGroup } from './ab-test-group';

export interface AbTestState {
  /** Empty until the host has answered, when it failed, and for a customer without a group. */
  group: string;
  loading: boolean;
  error?: string;
  retry: () => void;
  trackAbTestParticipation: () => void;
  trackAbTestExclusion: () => void;
  trackAbTestClick: () => void;
}

/** Follows the customer's group in a test for as long as the view is shown. */
export function useAbTest(testId: string, timeoutMillis?: number): AbTestState {
  const [attempt, setAttempt] = useState(0);
  const [state, setState] = useState<Pick<AbTestState, 'group' | 'loading' | 'error'>>({ group: '', loading: true });

  // biome-ignore lint/correctness/useExhaustiveDependencies: every attempt asks the host anew
  useEffect(() => {
    let isWanted = true;
    let endSubscription = () => {};
    setState(former => ({ ...former, loading: true }));
    getAbTestGroup(testId, timeoutMillis).then(
      group => {
        if (!isWanted) return;
        setState({ group, loading: false });
        endSubscription = onHostEvent('CustomerEngagement', CUSTOMER_ENGAGEMENT_TESTS_CHANGED, groups =>
          setState({ group: groups[testId] ?? '', loading: false }),
        );
      },
      error => {
        if (isWanted) setState({ group: '', loading: false, error: String(error) });
      },
    );
    return () => {
      isWanted = false;
      endSubscription();
    };
  }, [testId, timeoutMillis, attempt]);

  const { group } = state;
  return {
    ...state,
    retry: useCallback(() => setAttempt(count => count + 1), []),
    trackAbTestParticipation: useCallback(() => TrackingApi.trackAbTestParticipation(testId, group), [testId, group]),
    trackAbTestExclusion: useCallback(() => TrackingApi.trackAbTestExclusion(testId), [testId]),
    trackAbTestClick: useCallback(() => TrackingApi.trackAbTestClick(testId), [testId]),
  };
}
