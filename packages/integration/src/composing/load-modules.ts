import { AECPerformanceTracker, withTimeout } from '@qv/core';
import { type ComposingModule, type ComposingModuleConfig, type CustomerContext, getComposingModule } from './modules';

export interface FetchedRenderConfig<Config extends ComposingModuleConfig = ComposingModuleConfig> {
  config: Config;
  provider: ComposingModule;
}

/** A module whose data can't be had keeps its entry as it is: it must not cost the page. */
export async function callFetcherWithQueryAndMergeDataResult<Config extends ComposingModuleConfig>(
  entry: FetchedRenderConfig<Config>,
  index: number,
  customerContext: CustomerContext,
): Promise<FetchedRenderConfig<Config>> {
  const { config, provider } = entry;
  if (!provider.fetcher) return entry;
  const duration = new AECPerformanceTracker('fetchData', `${config.type}-${index}`, true);
  try {
    const fetched = await provider.fetcher(config.query, customerContext);
    return { provider, config: { ...config, data: { ...config.data, ...fetched } } };
  } catch (error) {
    console.error('Error while fetching ', error);
    return entry;
  } finally {
    duration.finishTracking();
  }
}

interface PageOptions<Config extends ComposingModuleConfig> {
  /** What an earlier load of the same entries brought the same customer. */
  held?: readonly FetchedRenderConfig<Config>[];
  /** For so many milliseconds the page waits for a module that names no time of its own; without it, until the answer. */
  patience?: number;
  /** Gets the page with each answer that comes after the load. */
  show?: (page: FetchedRenderConfig<Config>[]) => void;
}

/**
 * The modules of a screen; entries whose module nobody registered are left out. Each place belongs to the newest question
 * for it, and keeps what it holds when that fails.
 */
export function createModulePage<Config extends ComposingModuleConfig>(
  configs: readonly Config[],
  customerContext: CustomerContext,
  { held = [], patience, show }: PageOptions<Config> = {},
) {
  const entries = configs.flatMap(config => {
    const provider = getComposingModule(config.type);
    return provider ? [{ config, provider }] : [];
  });
  const page = entries.map((entry, place) => held[place] ?? entry);
  const newest: unknown[] = [];
  let isLoaded = false;

  const ask = async (entry: FetchedRenderConfig<Config>, place: number) => {
    const question = callFetcherWithQueryAndMergeDataResult(entry, place, customerContext);
    newest[place] = question;
    const answer = await question;
    if (newest[place] !== question || answer === entry) return;
    page[place] = answer;
    if (isLoaded) show?.([...page]);
  };

  const askWithPatience = (entry: FetchedRenderConfig<Config>, place: number) => {
    const answer = ask(entry, place);
    const limit = entry.provider.patience ?? patience;
    return limit === undefined ? answer : withTimeout(answer, limit, () => undefined).catch(() => {});
  };

  return {
    /** Asks for all modules at once, and ends when each has answered or taken too long. */
    load: async () => {
      await Promise.all(entries.map(askWithPatience));
      isLoaded = true;
      return [...page];
    },
    reload: (id: string) => {
      for (const [place, entry] of entries.entries()) if (entry.config.type === id) void ask(entry, place);
    },
  };
}

export const loadRenderConfigAndFetchData = <Config extends ComposingModuleConfig>(
  configs: readonly Config[],
  customerContext: CustomerContext,
) => createModulePage(configs, customerContext).load();
