import { useCallback, useEffect, useLayoutEffect, useMemo, useReducer, useRef, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import useSWR from 'swr';
import { mayHeal, useAskAgain } from '../asking-again/use-ask-again';
import { useOpenedScreen } from '../screens/screen-context';
import { useReloadOnReturn } from '../screens/use-reload-on-return';
import { subscribeSession } from '../session/session';
import {
  type Answer,
  DEFAULT_FRESH_FOR,
  type Failure,
  getAnswer,
  getAnsweredAt,
  getEntryId,
  getFailure,
  getOwner,
  isAwaited,
  isFresh,
  isLeftWaiting,
  isRunning,
  joinLoad,
  refreshViews,
  reloadEntry,
  type SharedKey,
  type SharedScope,
  writeEntry,
} from './entries';

/** Without options an entry loads when a view appears, and by itself only what has failed. All times are milliseconds. */
export interface SharedOptions extends SharedScope {
  /** For so long after an answer nothing but `reload` asks again: 2000 unless told. */
  freshFor?: number;
  /** Shows the former key's data while a new key loads; never that of another customer or country. */
  keepPreviousData?: boolean;
  /** Loads again when the app comes to the front; with a number, only an answer that is at least so old. */
  reloadOnFocus?: boolean | number;
  /** Loads again when the screen or the app comes to the front with an answer that is over an hour old. */
  reloadOnReturn?: boolean;
  /** Once there is an answer, loads again at this interval while the screen is in front, and when it comes back later. */
  refreshInterval?: number;
}

export interface EntryOptions<Data> extends SharedOptions {
  /** Whether an answer lacks something: it is asked for again, and never takes the place of a whole one. */
  isPartial?: (data: Data) => boolean;
}

export interface Shared<Data> {
  /** Stays while it is loaded again and when that fails; stays the same object when the answer is the same. */
  data: Data | undefined;
  /** Why the last load failed, until one succeeds. Absent while `isLoading`; a view that appears later asks anew. */
  error: unknown;
  /** This key has no answer yet, and one is on its way. */
  isLoading: boolean;
  /** A load runs that somebody waits for, and not one that the entry has begun by itself. Only a view that reads this is drawn again for it. */
  isFetching: boolean;
  /** Asks again, overtaking a running load. Ends with the load and never fails. */
  reload: () => Promise<void>;
  /** Replaces the data for all views and discards a running load; does nothing once its customer has left. */
  write: (data: Data) => void;
}

const swrOptions = {
  // The entries decide what is fresh and what is the same; the app's state and the host tell when to ask again.
  compare: Object.is,
  dedupingInterval: 0,
  loadingTimeout: 0,
  revalidateOnFocus: false,
  revalidateOnReconnect: false,
  shouldRetryOnError: false,
  isOnline: () => true,
  isVisible: () => AppState.currentState !== 'background',
};

function useReloadByItself(
  id: string | undefined,
  { refreshInterval, reloadOnFocus = false, reloadOnReturn }: SharedOptions,
) {
  const { isVisible } = useOpenedScreen();
  useReloadOnReturn(
    id && (reloadOnReturn || refreshInterval) ? () => getAnsweredAt(id) : undefined,
    () => void (id && refreshViews(id)),
    refreshInterval,
  );

  useEffect(() => {
    if (!id || !refreshInterval || !isVisible) return;
    // swr's own interval ends with the first load that fails or is never answered.
    const timer = setInterval(() => {
      if (getAnswer(id) && AppState.currentState !== 'background') void refreshViews(id);
    }, refreshInterval);
    return () => clearInterval(timer);
  }, [id, refreshInterval, isVisible]);

  useEffect(() => {
    if (!id || reloadOnFocus === false) return;
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active' && (reloadOnFocus === true || !isFresh(id, reloadOnFocus))) void refreshViews(id);
    });
    return () => subscription.remove();
  }, [id, reloadOnFocus]);
}

/** What the two hooks of the cache have in common. */
export function useEntry<Data>(
  key: SharedKey | undefined,
  loadData: () => Promise<Data>,
  options: EntryOptions<Data>,
  /** For a list, of which a further page may be missing. */
  askAgain: (id: string) => Promise<unknown> = refreshViews,
) {
  const { refreshInterval, keepPreviousData, isPartial = () => false } = options;
  const owner = useSyncExternalStore(subscribeSession, () => getOwner(options));
  const id = key === undefined ? undefined : getEntryId(key, options);
  const isHeldInPart = () => {
    const held = id && getAnswer<Data>(id);
    return held ? isPartial(held.data) : undefined;
  };
  const freshFor = Math.min(options.freshFor ?? DEFAULT_FRESH_FOR, refreshInterval || Number.POSITIVE_INFINITY);
  async function load() {
    const data = await loadData();
    if (isHeldInPart() === false && isPartial(data)) throw new Error('Only a part of the answer came');
    return data;
  }

  const swr = useSWR<Answer<Data> | undefined, Failure>(
    id,
    // swr may call the newest function for a key that the view has just left.
    (asked: string) =>
      asked === id
        ? (joinLoad(id, load, isHeldInPart() ? 0 : freshFor) as Promise<Answer<Data>>)
        : getAnswer<Data>(asked),
    {
      ...swrOptions,
      revalidateIfStale: !id || !isFresh(id, freshFor) || isLeftWaiting(id),
    },
  );
  useReloadByItself(id, options);

  const failureOfOthers = useMemo(() => id && getFailure(id), [id]);
  useEffect(() => {
    if (!id) return;
    // Back in a country, swr would wait for the load that was dropped on leaving it.
    const isUnasked = !getAnswer(id) && !getFailure(id) && !isRunning(id);
    if (failureOfOthers || isUnasked) void refreshViews(id);
  }, [id, failureOfOthers]);
  const failure = swr.error === failureOfOthers ? undefined : swr.error;
  useAskAgain(Boolean(id && (isHeldInPart() || mayHeal(failure?.error))), () => id && askAgain(id), id ?? '');

  const previous = useRef<{ owner: string; answer?: Answer<Data> }>(undefined);
  const mayKeep = id && keepPreviousData && previous.current?.owner === owner;
  const answer = swr.data ?? (mayKeep ? previous.current?.answer : undefined);
  // A `reload` that was kept from an earlier drawing asks for what the view shows now.
  const newest = useRef({ id, load });
  useLayoutEffect(() => {
    previous.current = { owner, answer };
    newest.current = { id, load };
  });

  // swr doesn't tell of a load that overtakes another.
  const [, drawAnew] = useReducer((count: number) => count + 1, 0);
  const reload = useCallback(async () => {
    if (!newest.current.id) return;
    const end = reloadEntry(newest.current.id, newest.current.load);
    drawAnew();
    await end;
  }, []);
  const write = useCallback((data: Data) => void (id && writeEntry(id, data)), [id]);

  const isLoading = Boolean(id) && !swr.data && (!failure || (swr.isValidating && isAwaited(id as string)));
  const shared: Shared<Data> = {
    data: answer?.data,
    error: isLoading ? undefined : failure?.error,
    isLoading,
    get isFetching() {
      return isLoading || (swr.isValidating && id !== undefined && isAwaited(id));
    },
    reload,
    write,
  };
  return { shared, id };
}

/**
 * Data that all views with the same key share; without a key nothing is loaded. An entry belongs to the customer and
 * country that it was loaded for: when they change it is dropped, and open views begin with nothing and load again.
 *
 *     const { data, error, isLoading, reload } = useShared(['order', id], () => loadOrder(id), { refreshInterval: 30_000 });
 */
export const useShared = <Data>(
  key: SharedKey | undefined,
  load: () => Promise<Data>,
  options: EntryOptions<Data> = {},
) => useEntry(key, load, options).shared;
