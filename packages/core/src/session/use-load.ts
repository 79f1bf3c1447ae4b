import { type DependencyList, useCallback, useEffect, useMemo, useState } from 'react';
import { onNetworkAvailable } from '../connectivity/is-online';
import { rememberSession } from './session';
import { useSessionKey } from './use-session-key';

interface Answer<T> {
  /** Stays while it is loaded again, and when that fails. */
  data?: T;
  /** When `data` came. */
  loadedAt?: number;
  /** Why the last load failed. */
  error?: unknown;
  loading: boolean;
}
export interface LoadState<T> extends Answer<T> {
  reload: () => void;
}

/**
 * Loads for an open view. A new customer, country or dependency begins with nothing. A load that has failed is repeated
 * when the network comes back.
 */
export function useLoad<T>(load: () => Promise<T>, dependencies: DependencyList): LoadState<T> {
  const session = useSessionKey();
  const [attempt, setAttempt] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what its load depends on
  const question = useMemo(() => ({}), [session, ...dependencies]);
  const [{ question: answered, ...answer }, setAnswer] = useState<Answer<T> & { question?: object }>({ loading: true });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a load that is a new function asks the same question
  useEffect(() => {
    let isWanted = true;
    const stillTheirs = rememberSession();
    const write = (news: Partial<Answer<T>>) => {
      if (!isWanted || !stillTheirs()) return;
      setAnswer(({ question: former, data, loadedAt }) => ({
        ...(former === question && { data, loadedAt }),
        ...news,
        question,
        loading: false,
      }));
    };
    setAnswer(({ error, ...former }) => ({ ...former, loading: true }));
    new Promise<T>(resolve => {
      resolve(load());
    }).then(
      data => write({ data, loadedAt: Date.now() }),
      error => write({ error }),
    );
    return () => {
      isWanted = false;
    };
  }, [question, attempt]);

  const reload = useCallback(() => setAttempt(count => count + 1), []);
  const hasFailed = answer.error !== undefined;
  useEffect(() => (hasFailed ? onNetworkAvailable(reload) : undefined), [hasFailed, reload]);
  return answered === question ? { ...answer, reload } : { loading: true, reload };
}
