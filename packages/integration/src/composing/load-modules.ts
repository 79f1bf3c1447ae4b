import { AECPerformanceTracker, mayHeal, NetworkError, withTimeout } from '@qv/core';
import { type ComposingModule, type ComposingModuleConfig, type CustomerContext, getComposingModule } from './modules';

export interface FetchedRenderConfig<Config extends ComposingModuleConfig = ComposingModuleConfig> {
  config: Config;
  provider: ComposingModule;
}

async function callFetcherWithQueryAndMergeDataResult<Config extends ComposingModuleConfig>(
  { config, provider }: FetchedRenderConfig<Config>,
  customerContext: CustomerContext,
): Promise<FetchedRenderConfig<Config>> {
  const fetched = await provider.fetcher?.(config.query, customerContext);
  return { provider, config: { ...config, data: { ...config.data, ...fetched } } };
}

export interface LoadedModules<Config extends ComposingModuleConfig = ComposingModuleConfig> {
  /** Stays the same list until one of them has got other data. */
  entries: FetchedRenderConfig<Config>[];
  /** A module's data couldn't be had, and may come when it is asked for again. */
  isMissing: boolean;
  /** Asks for what is missing alone, and says nothing of it. One function for each load. */
  askAgain: () => Promise<unknown>;
}

interface PageOptions<Config extends ComposingModuleConfig> {
  /** What an earlier load of the same entries brought the same customer. */
  held?: readonly FetchedRenderConfig<Config>[];
  /** For so many milliseconds the page waits for a module that names no time of its own; without it, until the answer. */
  patience?: number;
  /** Gets the page with each answer that comes after the load. */
  show?: (page: LoadedModules<Config>) => void;
}

/**
 * The modules of a screen; entries whose module nobody registered are left out. Each place belongs to the newest question
 * for it, and keeps what it holds when that fails: it must not cost the page.
 */
export function createModulePage<Config extends ComposingModuleConfig>(
  configs: readonly Config[],
  customerContext: CustomerContext,
  { held = [], patience, show }: PageOptions<Config> = {},
) {
  const asked = configs.flatMap(config => {
    const provider = getComposingModule(config.type);
    return provider ? [{ config, provider }] : [];
  });
  let entries = asked.map((entry, place) => held[place] ?? entry);
  const newest: unknown[] = [];
  const failures: unknown[] = [];
  let isLoaded = false;
  const getPage = () => ({ entries, isMissing: failures.some(mayHeal), askAgain });

  const ask = async (entry: FetchedRenderConfig<Config>, place: number) => {
    const question = {};
    newest[place] = question;
    let answer: FetchedRenderConfig<Config> | undefined;
    let failure: unknown;
    try {
      answer = await callFetcherWithQueryAndMergeDataResult(entry, customerContext);
    } catch (error) {
      failure = error ?? new NetworkError();
    }
    if (newest[place] === question) {
      failures[place] = failure;
      if (answer) entries = Object.assign([...entries], { [place]: answer });
      if (isLoaded) show?.(getPage());
    }
    return failure;
  };

  const askAgain = () => Promise.all(asked.map((entry, place) => mayHeal(failures[place]) && ask(entry, place)));

  /** Logs how long it took, and why it failed. */
  const askAloud = async (entry: FetchedRenderConfig<Config>, place: number) => {
    if (!entry.provider.fetcher) return;
    const duration = new AECPerformanceTracker('fetchData', `${entry.config.type}-${place}`, true);
    const failure = await ask(entry, place);
    duration.finishTracking();
    if (failure) console.error('Error while fetching ', failure);
  };

  const askWithPatience = (entry: FetchedRenderConfig<Config>, place: number) => {
    const answer = askAloud(entry, place);
    const limit = entry.provider.patience ?? patience;
    return limit === undefined ? answer : withTimeout(answer, limit, () => undefined).catch(() => {});
  };

  return {
    /** Asks for all modules at once, and ends when each has answered or taken too long. */
    load: async () => {
      await Promise.all(asked.map(askWithPatience));
      isLoaded = true;
      return getPage();
    },
    reload: (id: string) => {
      for (const [place, entry] of asked.entries()) if (entry.config.type === id) void askAloud(entry, place);
    },
  };
}

export const loadRenderConfigAndFetchData = async <Config extends ComposingModuleConfig>(
  configs: readonly Config[],
  customerContext: CustomerContext,
) => (await createModulePage(configs, customerContext).load()).entries;
