import { useLatest } from '@qv/design-system';
import { type DependencyList, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { isSameFailure, mayHeal, useAskAgain } from '../asking-again/use-ask-again';
import { NetworkError } from '../http/failures';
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
 * Loads for an open view. A new customer, country or dependency begins with nothing. What has failed is asked for again,
 * while the view shows what it has.
 */
export function useLoad<T>(load: () => Promise<T>, dependencies: DependencyList): LoadState<T> {
  const session = useSessionKey();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what its load depends on
  const question = useMemo(() => ({}), [session, ...dependencies]);
  const [{ question: answered, ...answer }, setAnswer] = useState<Answer<T> & { question?: object }>({ loading: true });
  const latest = useLatest({ load, question });
  const newest = useRef<object>(undefined);

  const ask = useCallback(async () => {
    const { load, question } = latest.current;
    const stillTheirs = rememberSession();
    const run = {};
    newest.current = run;
    const write = (news: Partial<Answer<T>>) => {
      if (newest.current !== run || !stillTheirs()) return;
      setAnswer(former => {
        const { data, loadedAt, error } = former.question === question ? former : ({} as Partial<Answer<T>>);
        if ('error' in news && error !== undefined && isSameFailure(error, news.error)) return former;
        return { data, loadedAt, ...news, question, loading: false };
      });
    };
    try {
      write({ data: await load(), loadedAt: Date.now() });
    } catch (error) {
      write({ error: error ?? new NetworkError() });
    }
  }, [latest]);

  const reload = useCallback(() => {
    setAnswer(({ error, ...former }) => ({ ...former, loading: true }));
    void ask();
  }, [ask]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each question is asked once
  useEffect(() => {
    reload();
    return () => {
      newest.current = undefined;
    };
  }, [question, reload]);

  const isAnswered = answered === question;
  useAskAgain(isAnswered && mayHeal(answer.error), ask, question);
  return isAnswered ? { ...answer, reload } : { loading: true, reload };
}
