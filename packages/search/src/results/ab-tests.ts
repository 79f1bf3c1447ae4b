import { createAbTestTable } from '@qv/core';

export const abTestIdKelt4804 = 'KELT-4804';
export const abTestIdKelt5118 = 'KELT-5118';
export const abTestIdKelt5189 = 'KELT-5189';
export const abTestIdKelt5190 = 'KELT-5190';
export const abTestIdKelt5191 = 'KELT-5191';
/** Group "b" gets the delivery options in place of the switch for the customer's store. */
export const abTestIdKelt2579 = 'KELT-2579';

/** Group "b" gets another ranking of full-text searches. */
export const RELEVANCE_TESTS = [abTestIdKelt4804, abTestIdKelt5118];
/** Group "b" gets other static results. */
export const STATIC_SEARCH_TESTS = [abTestIdKelt5189, abTestIdKelt5190, abTestIdKelt5191];

const table = createAbTestTable({ letterCase: 'lower' });

export const { load: initProductSearchAbTests, getGroup, useGroup, trackParticipationOnce } = table;
export const isB = (testId: string) => getGroup(testId) === 'b';

export function initAbTests() {
  void initProductSearchAbTests([...RELEVANCE_TESTS, ...STATIC_SEARCH_TESTS, abTestIdKelt2579]);
}
