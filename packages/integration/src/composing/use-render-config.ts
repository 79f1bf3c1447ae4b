import { createLoader, getCustomerSession, subscribeSession, useAskAgain } from '@qv/core';
import { useLatest } from '@qv/design-system';
import { useCallback, useEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react';
import { createModulePage, type FetchedRenderConfig, type LoadedModules } from './load-modules';
import { type ComposingModuleConfig, type CustomerContext, onModuleReload } from './modules';

/** Whose data a page holds. Nobody's when it was loaded for a guest: such a page may stay while the next one loads. */
type Owner = string | number | undefined;

function useOwner({ isLoggedIn, customerId }: CustomerContext): Owner {
  const session = useSyncExternalStore(subscribeSession, getCustomerSession);
  return isLoggedIn ? customerId || session : undefined;
}

export interface RenderConfigOptions<Config extends ComposingModuleConfig> {
  config: readonly Config[];
  loginState?: CustomerContext;
  /** Called at the start of every load. */
  onReload?: () => void;
  /** After so many milliseconds the screen does without the data that hasn't come; each joins when it comes. */
  patience?: number;
}

interface LoadedPage<Config extends ComposingModuleConfig> extends LoadedModules<Config> {
  /** The list that was loaded; each country has its own. */
  config: readonly Config[];
  owner: Owner;
}

const nothing: never[] = [];
const askNothing = () => {};

/**
 * The modules of a composed screen with their data, whether they are loading, and a function that loads them again. Those
 * that fail are asked for again by themselves, and join the others quietly.
 */
export function useRenderConfigWithFetchedData<Config extends ComposingModuleConfig>({
  config,
  loginState = {},
  onReload,
  patience,
}: RenderConfigOptions<Config>): [entries: FetchedRenderConfig<Config>[], isLoading: boolean, reload: () => void] {
  const { isLoggedIn, customerId, tenantId, paybackAccountId, hasLumeno } = loginState;
  const customer = useMemo(
    () => ({ isLoggedIn, customerId, tenantId, paybackAccountId, hasLumeno }),
    [isLoggedIn, customerId, tenantId, paybackAccountId, hasLumeno],
  );
  const owner = useOwner(customer);
  const [loaded, setLoaded] = useState<LoadedPage<Config>>();
  const latest = useLatest(loaded);
  const [isLoading, setIsLoading] = useState(true);
  const startLoad = useRef<() => void>(undefined);

  useEffect(() => {
    let reloadModule: ((id: string) => void) | undefined;
    const loader = createLoader<LoadedModules<Config>>({
      load: show => {
        setIsLoading(true);
        onReload?.();
        const shown = latest.current;
        const held = shown && shown.owner === owner && shown.config === config ? shown.entries : [];
        const page = createModulePage(config, customer, { held, patience, show });
        reloadModule = page.reload;
        return page.load();
      },
      onResult: page => {
        setLoaded({ ...page, config, owner });
        setIsLoading(false);
      },
      onError: error => {
        console.error('Failed to render start page module', error);
        setIsLoading(false);
      },
    });
    startLoad.current = loader.start;
    loader.start();
    const endReloads = onModuleReload(id => reloadModule?.(id));
    return () => {
      startLoad.current = undefined;
      endReloads();
      loader.stop();
    };
  }, [config, customer, owner, onReload, patience, latest]);

  const { isMissing = false, askAgain = askNothing } = loaded ?? {};
  useAskAgain(isMissing && !isLoading, askAgain, askAgain);

  const reload = useCallback(() => startLoad.current?.(), []);
  const mayStay = loaded && (loaded.owner === undefined || loaded.owner === owner);
  return [mayStay ? loaded.entries : nothing, isLoading, reload];
}
