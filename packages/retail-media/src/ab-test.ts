import { createAbTestTable } from '@qv/core';

/** Group "A" sees ads. For group "B" they are asked for and reported, but never shown. */
export const abTestKelt_5871_6151 = 'KELT-6586';

const table = createAbTestTable({ letterCase: 'upper' });

export const { getGroup, trackParticipationOnce, setGroupAndResetParticipating } = table;

export function initAbTests() {
  void table.load([abTestKelt_5871_6151]);
}

export const isTestGroupA = (testId: string) => getGroup(testId) === 'A';
export const isPartOfAbTest = (testId: string) => isTestGroupA(testId) || getGroup(testId) === 'B';
export const getParticipationCallback = (testId: string) => () => trackParticipationOnce(testId);
