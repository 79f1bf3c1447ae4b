import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { createLoader, getCustomerSession } from '@qv/core';
import { type FetchedRenderConfig, loadRenderConfigAndFetchData } from './load-modules';
import type { ComposingModuleConfig, CustomerContext } from './modules';

interface Owner extends CustomerContext { session: number }
interface Loaded<Config extends ComposingModuleConfig> {
  entries: FetchedRenderConfig<Config>[];
  owner: Owner;
}

/** A page that a logged-in customer's data went into is for that customer only; any other page may stay while the next one loads. */
export function mayStillSee(owner: Owner, now: Owner): boolean {
  if (!owner.isLoggedIn) return true;
  if (!now.isLoggedIn) return false;
  return owner.customerId || now.customerId ? owner.customerId === now.customerId : owner.session === now.session;
}

export interface RenderConfigOptions<Config extends ComposingModuleConfig> {
  config: readonly Config[];
  loginState?: CustomerContext;
  /** Called at the start of every load. */
  onReload?: () => void;
}

const nothing: never[] = [];

/** The modules of a composed screen with their data, whether they are loading, and a function that loads them again. */
export function useRenderConfigWithFetchedData<Config extends ComposingModuleConfig>(
  { config, loginState = {}, onReload }: RenderConfigOptions<Config>,
): [entries: FetchedRenderConfig<Config>[], isLoading: boolean, reload: () => void] {
  const { isLoggedIn, customerId, tenantId, paybackAccountId, hasLumeno } = loginState;
  const customer = useMemo(
    () => ({ isLoggedIn, customerId, tenantId, paybackAccountId, hasLumeno }), [isLoggedIn, customerId, tenantId, paybackAccountId, hasLumeno],
  );
  const [loaded, setLoaded] = useState<Loaded<Config>>();
  const [isLoading, setIsLoading] = useState(true);
  const startLoad = useRef<() => void>(undefined);

  useEffect(() => {
    const loader = createLoader({
      load: () => {
        setIsLoading(true);
        onReload?.();
        return loadRenderConfigAndFetchData(config, customer);
      },
      onResult: entries => {
        setLoaded({ entries, owner: { ...customer, session: getCustomerSession() } });
        setIsLoading(false);
      },
      onError: error => {
        console.error('Failed to render start page module', error);
        setIsLoading(false);
      },
    });
    startLoad.current = loader.start;
    loader.start();
    return () => {
      startLoad.current = undefined;
      loader.stop();
    };
  }, [config, customer, onReload]);

  const reload = useCallback(() => startLoad.current?.(), []);
  const isTheirs = loaded && mayStillSee(loaded.owner, { ...customer, session: getCustomerSession() });
  return [isTheirs ? loaded.entries : nothing, isLoading, reload];
}
