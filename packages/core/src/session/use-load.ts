import { type DependencyList, useCallback, useEffect, useState, useSyncExternalStore } from 'react';
import { getSessionKey, rememberSession, subscribeSession } from './session';

export interface LoadState<T> {
  data?: T;
  error?: unknown;
  loading: boolean;
  reload: () => void;
}

/** Loads for an open view, again for every new customer or country, and forgets what the former one saw. */
export function useLoad<T>(load: () => Promise<T>, dependencies: DependencyList): LoadState<T> {
  const session = useSyncExternalStore(subscribeSession, getSessionKey);
  const [attempt, setAttempt] = useState(0);
  const [state, setState] = useState<Omit<LoadState<T>, 'reload'> & { session?: string }>({ loading: true });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what its load depends on
  useEffect(() => {
    let open = true;
    const stillTheirs = rememberSession();
    const write = (result: { data?: T; error?: unknown }) => { if (open && stillTheirs()) setState({ ...result, loading: false, session }); };
    setState(former => ({ data: former.data, loading: true, session: former.session }));
    new Promise<T>(resolve => { resolve(load()); }).then(data => write({ data }), error => write({ error }));
    return () => { open = false; };
  }, [session, attempt, ...dependencies]);

  const reload = useCallback(() => setAttempt(count => count + 1), []);
  if (state.session !== session) return { loading: true, reload };
  return { data: state.data, error: state.error, loading: state.loading, reload };
}
