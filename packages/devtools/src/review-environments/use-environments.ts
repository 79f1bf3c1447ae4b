import { useEffect, useState } from 'react';
import { ALL_ORGS, type Environments, fetchEnvironments } from './environments';

const nothingYet: Environments = { environments: [], orgs: [ALL_ORGS] };

/** Not `useLoad`: the list is nobody's, and a login or another country is no reason to ask again. */
export function useEnvironments() {
  const [state, setState] = useState({ ...nothingYet, isLoading: false, isError: false });
  useEffect(() => {
    setState({ ...nothingYet, isLoading: true, isError: false });
    fetchEnvironments().then(
      loaded => setState({ ...loaded, isLoading: false, isError: false }),
      () => setState({ ...nothingYet, isLoading: false, isError: true }),
    );
  }, []);
  return state;
}
