import { hostModules } from '../host/modules';
import { withTimeout } from '../timing/with-timeout';
import { TrackingApi } from '../tracking/tracking-api';

/** The host's event after new assignments, with the groups by test id. */
export const CUSTOMER_ENGAGEMENT_TESTS_CHANGED = 'AbTestGroupsChanged';

/** The customer's group in a test; the empty text means none. */
export async function getAbTestGroup(testId: string, timeoutMillis = 0): Promise<string> {
  if (!testId) throw new Error(`An empty test id is not allowed for an A/B test: "${testId}".`);
  const exclude = () => TrackingApi.trackAbTestExclusion(testId);
  const host = hostModules.CustomerEngagement;
  if (!host) {
    exclude();
    throw new Error("The host's CustomerEngagement module is not available.");
  }

  const answer = host.getAbTestGroup(testId).then(
    group => group ?? '',
    failure => {
      exclude();
      throw failure;
    },
  );
  if (!timeoutMillis) return answer;

  return withTimeout(answer, timeoutMillis, () => {
    exclude();
    return new Error(`Passed in timeout of ${timeoutMillis} expired `);
  });
}
