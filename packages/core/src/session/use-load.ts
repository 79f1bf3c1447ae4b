import { type DependencyList, useCallback, useEffect, useMemo, useState } from 'react';
import { rememberSession } from './session';
import { useSessionKey } from './use-session-key';

export interface LoadState<T> {
  data?: T;
  error?: unknown;
  loading: boolean;
  reload: () => void;
}

/** Loads for an open view. A reload keeps what is shown; a new customer, country or dependency begins with nothing. */
export function useLoad<T>(load: () => Promise<T>, dependencies: DependencyList): LoadState<T> {
  const session = useSessionKey();
  const [attempt, setAttempt] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what its load depends on
  const question = useMemo(() => ({}), [session, ...dependencies]);
  const [answer, setAnswer] = useState<{ question?: object; data?: T; error?: unknown; loading: boolean }>({
    loading: true,
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a load that is a new function asks the same question
  useEffect(() => {
    let isWanted = true;
    const stillTheirs = rememberSession();
    const write = (result: { data?: T; error?: unknown }) => {
      if (isWanted && stillTheirs()) setAnswer({ ...result, question, loading: false });
    };
    setAnswer(({ question: former, data }) => ({ question: former, data, loading: true }));
    new Promise<T>(resolve => {
      resolve(load());
    }).then(
      data => write({ data }),
      error => write({ error }),
    );
    return () => {
      isWanted = false;
    };
  }, [question, attempt]);

  const reload = useCallback(() => setAttempt(count => count + 1), []);
  if (answer.question !== question) return { loading: true, reload };
  return { data: answer.data, error: answer.error, loading: answer.loading, reload };
}
