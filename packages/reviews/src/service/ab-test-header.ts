import { getAbTestGroup, type RequestOptions, TrackingApi } from '@qv/core';

/** The tests that the reviews' service runs, in the order in which it wants them named. */
const HEADER_TESTS = ['GRUM-18564', 'GRUM-18565', 'GRUM-18566', 'GRUM-18567'];

const groups = new Map<string, string>();
const reportedTests = new Set<string>();

/** Asked once, at the start: the service's answers keep one shape for as long as the app runs. */
export function lookUpHeaderGroups() {
  for (const testId of HEADER_TESTS) {
    getAbTestGroup(testId).then(
      group => groups.set(testId, group),
      // The core has reported the exclusion.
      () => {},
    );
  }
}

/** Reports that the customer takes part in a test. */
export function trackAbTest(testId: string, group: string, onlyOnce = true) {
  if (onlyOnce && reportedTests.has(testId)) return;
  reportedTests.add(testId);
  TrackingApi.trackAbTestParticipation(testId, group);
}

/** Names the customer's groups to the service. To send a group is to take part in its test. */
export function getAbTestHeader(): Pick<RequestOptions, 'headers'> {
  const named = HEADER_TESTS.flatMap(testId => {
    const group = groups.get(testId);
    if (!group) return [];
    trackAbTest(testId, group);
    return `${testId}_${group}`;
  });
  return named.length > 0 ? { headers: { 'X-qv-product-reviews-test-groups': named.join(';') } } : {};
}
