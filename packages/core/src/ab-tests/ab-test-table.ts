import { useSyncExternalStore } from 'react';
import { onHostEvent } from '../host/modules';
import { createListeners } from '../listeners';
import { once } from '../once';
import { TrackingApi } from '../tracking/tracking-api';
import { CUSTOMER_ENGAGEMENT_TESTS_CHANGED, getAbTestGroup } from './ab-test-group';

export interface AbTestTable {
  /** Asks the host for these groups, side by side, and follows their changes from then on. Never fails. */
  load: (testIds: readonly string[]) => Promise<void>;
  /** For a table that fills as it is read: asks unless the test has a group, is being asked for, or has failed. */
  loadIfMissing: (testId: string) => void;
  /** Absent until the host has answered, when it failed, and for a customer without a group. */
  getGroup: (testId: string) => string | undefined;
  /** `getGroup` for a view, which is drawn again when the group changes. It asks the host nothing. */
  useGroup: (testId: string) => string | undefined;
  /** Reports the participation once for each group that the customer is put into; without a group, nothing. */
  trackParticipationOnce: (testId: string) => void;
  setGroupAndResetParticipating: (testId: string, group: string | undefined) => void;
  /** Calls back after every change of a group; the answer ends the subscription. */
  subscribe: (listener: () => void) => () => void;
}

interface AbTestTableOptions {
  /** How groups are read and reported, whatever the host sends. */
  letterCase: 'upper' | 'lower';
  /**
   * Takes from the host's change event just the tests that it names. Without this, a test that it leaves out loses its
   * group, and one whose look-up failed stays without: it has been reported as excluded.
   */
  mergesChanges?: boolean;
}

/** A feature's A/B groups, readable at once. Making a table has no effects; it lasts across logins and countries. */
export function createAbTestTable({ letterCase, mergesChanges }: AbTestTableOptions): AbTestTable {
  const entries = new Map<string, { group?: string; participating: boolean }>();
  const lookUps = new Map<string, 'running' | 'answered' | 'failed'>();
  const listeners = createListeners();

  const spell = (group?: string) => (letterCase === 'upper' ? group?.toUpperCase() : group?.toLowerCase()) || undefined;
  const getGroup = (testId: string) => entries.get(testId)?.group;

  function setGroupAndResetParticipating(testId: string, group: string | undefined) {
    entries.set(testId, { group: spell(group), participating: false });
    listeners.tell();
  }

  function assign(testId: string, group: string | undefined) {
    if (spell(group) !== getGroup(testId)) setGroupAndResetParticipating(testId, group);
  }

  const followChanges = once(() =>
    onHostEvent('CustomerEngagement', CUSTOMER_ENGAGEMENT_TESTS_CHANGED, groups => {
      const answered = [...lookUps.keys()].filter(testId => lookUps.get(testId) === 'answered');
      for (const testId of mergesChanges ? Object.keys(groups) : answered) assign(testId, groups[testId]);
    }),
  );

  async function lookUp(testId: string) {
    followChanges();
    lookUps.set(testId, 'running');
    const group = await getAbTestGroup(testId).catch(() => undefined);
    lookUps.set(testId, group === undefined ? 'failed' : 'answered');
    assign(testId, group);
  }

  return {
    async load(testIds) {
      await Promise.all(testIds.map(lookUp));
    },
    loadIfMissing(testId) {
      const state = lookUps.get(testId);
      if (!getGroup(testId) && state !== 'running' && state !== 'failed') void lookUp(testId);
    },
    getGroup,
    useGroup: testId => useSyncExternalStore(listeners.add, () => getGroup(testId)),
    trackParticipationOnce(testId) {
      const entry = entries.get(testId);
      if (!entry?.group || entry.participating) return;
      entry.participating = true;
      TrackingApi.trackAbTestParticipation(testId, entry.group);
    },
    setGroupAndResetParticipating,
    subscribe: listeners.add,
  };
}
