import { mutate, SWRConfig, unstable_serialize } from 'swr';
import { isSameFailure } from '../asking-again/use-ask-again';
import { getGlobalConfig } from '../config/global-config';
import { deepEqual } from '../deep-equal';
import { NetworkError } from '../http/failures';
import { once } from '../once';
import { getSessionKey, subscribeSession } from '../session/session';
import { isStillAwaited, isYoungerThan } from '../timing/is-younger-than';

/**
 * Compared by content. Customer and country need not be part of it, but whatever else the load reads must: a screen
 * gets `isLoggedIn` and `customerId` only after the login has begun the next customer's load.
 */
export type SharedKey = string | readonly unknown[] | Readonly<Record<string, unknown>>;

export interface SharedScope {
  /** The entry outlives a login or logout, though not a change of country. Say it at every use of the key. */
  sameForEveryCustomer?: boolean;
}

// Both are wrapped because swr takes `undefined` for "not there yet", and a load may answer or fail with it.
export interface Answer<Data = unknown> {
  data: Data;
}
export interface Failure {
  error: unknown;
}

/** What swr can't keep: it knows only the loads of mounted views, and lets an overtaken one write its failure. */
interface Load {
  answer: Promise<Answer>;
  startedAt: number;
  answeredAt?: number;
  isAwaited: boolean;
}

export const DEFAULT_FRESH_FOR = 2000;

const loads = new Map<string, Load>();
const getCache = () => SWRConfig.defaultValue.cache;

export const getOwner = ({ sameForEveryCustomer }: SharedScope = {}) =>
  `shared ${sameForEveryCustomer ? getGlobalConfig().localeCountry : getSessionKey()} `;
export const getEntryId = (key: SharedKey, scope?: SharedScope) => getOwner(scope) + unstable_serialize([key]);
const isCurrent = (id: string) => id.startsWith(getOwner()) || id.startsWith(getOwner({ sameForEveryCustomer: true }));

export const getAnswer = <Data>(id: string): Answer<Data> | undefined => getCache().get(id)?.data;
export const getFailure = (id: string): Failure | undefined => getCache().get(id)?.error;
/** swr never ends a load that was overtaken while no view was open; only a new one does. */
export const isLeftWaiting = (id: string) => Boolean(getCache().get(id)?.isValidating);
export function isRunning(id: string) {
  const load = loads.get(id);
  return load !== undefined && load.answeredAt === undefined && isStillAwaited(load.startedAt);
}

/** Somebody has asked for the load that runs, and waits to see it end. */
export const isAwaited = (id: string) => isRunning(id) && loads.get(id)?.isAwaited === true;

export const isFresh = (id: string, millis: number) => isYoungerThan(millis, loads.get(id)?.answeredAt);
/** When the answer that is held came; long ago if a later load has failed. */
export const getAnsweredAt = (id: string) => (getAnswer(id) ? (loads.get(id)?.answeredAt ?? 0) : undefined);

const publish = (id: string, answer: Answer | undefined) => void mutate(id, answer, { revalidate: false });

function dropEntries(shallGo: (id: string) => boolean) {
  for (const id of new Set([...loads.keys(), ...getCache().keys()])) {
    if (!id.startsWith('shared ') || !shallGo(id)) continue;
    loads.delete(id);
    // Makes swr discard the answers that are still on their way.
    publish(id, undefined);
    getCache().delete(id);
  }
}

const followSession = once(() => subscribeSession(() => dropEntries(id => !isCurrent(id))));

/** Starts a load that overtakes the running one: whoever waits for that gets the outcome of this. */
function startLoad(id: string, loadData: () => Promise<unknown>, isAwaited = false): Promise<Answer> {
  followSession();
  const load: Load = {
    isAwaited,
    startedAt: Date.now(),
    answer: new Promise(resolve => {
      resolve(loadData());
    }).then(
      data => {
        if (loads.get(id) !== load) return loads.get(id)?.answer ?? { data };
        const former = getAnswer(id);
        const answer = former && deepEqual(former.data, data) ? former : { data };
        load.answeredAt = Date.now();
        publish(id, answer);
        return answer;
      },
      error => {
        const newest = loads.get(id);
        if (newest && newest !== load) return newest.answer;
        loads.delete(id);
        const former = getFailure(id)?.error;
        throw {
          error: (!isAwaited && isSameFailure(former, error) ? former : error) ?? new NetworkError(),
        } satisfies Failure;
      },
    ),
  };
  // Every view may have gone by the time that it fails.
  load.answer.catch(() => {});
  loads.set(id, load);
  return load.answer;
}

/** The load that runs or has just answered, whoever started it; else a new one. */
export function joinLoad(id: string, loadData: () => Promise<unknown>, freshFor: number): Promise<Answer> {
  const load = loads.get(id);
  return load && (isRunning(id) || isFresh(id, freshFor)) ? load.answer : startLoad(id, loadData);
}

/** Makes the views that show the entry join its load, or start one. */
export async function refreshViews(id: string) {
  await mutate(id);
}

export function writeEntry(id: string, data: unknown) {
  if (!isCurrent(id)) return;
  followSession();
  const answer = { data };
  loads.set(id, { answer: Promise.resolve(answer), isAwaited: false, startedAt: Date.now(), answeredAt: Date.now() });
  publish(id, answer);
}

export async function reloadEntry(id: string, loadData: () => Promise<unknown>, isAwaited = true) {
  if (!isCurrent(id)) return;
  void startLoad(id, loadData, isAwaited);
  await refreshViews(id);
}

/** Loads an entry before a view needs it, or joins its load. Never fails: after a failure the view asks again. */
export async function preloadShared(
  key: SharedKey,
  load: () => Promise<unknown>,
  { freshFor = DEFAULT_FRESH_FOR, ...scope }: SharedScope & { freshFor?: number } = {},
): Promise<void> {
  await joinLoad(getEntryId(key, scope), load, freshFor).catch(() => {});
}

/** What the cache holds for the current customer and country; loads nothing. */
export const readShared = <Data>(key: SharedKey, scope?: SharedScope) => getAnswer<Data>(getEntryId(key, scope))?.data;

/** Replaces the current customer's entry, and discards its running load. After an `await`, ask `rememberSession` first. */
export const writeShared = (key: SharedKey, data: unknown, scope?: SharedScope) =>
  writeEntry(getEntryId(key, scope), data);

/** The entry is out of date: views that show it load it now and keep it meanwhile, others when they appear. */
export function reloadShared(key: SharedKey, scope?: SharedScope): Promise<void> {
  const id = getEntryId(key, scope);
  loads.delete(id);
  return refreshViews(id);
}

/** Like `reloadShared`, but what the entry held is shown no more. */
export function dropShared(key: SharedKey, scope?: SharedScope): Promise<void> {
  publish(getEntryId(key, scope), undefined);
  return reloadShared(key, scope);
}

/** For tests of entries that are the same for every customer, which outlive a new host: call it while no view is open. */
export const clearSharedCache = () => dropEntries(() => true);
