import { AECPerformanceTracker } from '@qv/core';
import { type ComposingModule, type ComposingModuleConfig, type CustomerContext, getComposingModule } from './modules';

export interface FetchedRenderConfig<Config extends ComposingModuleConfig = ComposingModuleConfig> {
  config: Config;
  provider: ComposingModule;
}

/** A module whose data can't be had keeps what it held, or else the data of its entry: it must not cost the page. */
export async function callFetcherWithQueryAndMergeDataResult<Config extends ComposingModuleConfig>(
  entry: FetchedRenderConfig<Config>,
  index: number,
  customerContext: CustomerContext,
  held = entry,
): Promise<FetchedRenderConfig<Config>> {
  const { config, provider } = entry;
  if (!provider.fetcher) return entry;
  const duration = new AECPerformanceTracker('fetchData', `${config.type}-${index}`, true);
  try {
    const fetched = await provider.fetcher(config.query, customerContext);
    return { provider, config: { ...config, data: { ...config.data, ...fetched } } };
  } catch (error) {
    console.error('Error while fetching ', error);
    return held;
  } finally {
    duration.finishTracking();
  }
}

interface LoadOptions<Config extends ComposingModuleConfig> {
  /** What an earlier load of the same entries brought the same customer. */
  held?: readonly FetchedRenderConfig<Config>[];
  /** The id of the one module to load; the others stay as they are held. */
  only?: string;
  /** After so many milliseconds `show` gets the page as it is, and again with each answer that comes later. */
  patience?: number;
  show?: (page: FetchedRenderConfig<Config>[]) => void;
}

/** Loads all modules of a screen at once; entries whose module nobody registered are left out. */
export async function loadRenderConfigAndFetchData<Config extends ComposingModuleConfig>(
  configs: readonly Config[],
  customerContext: CustomerContext,
  { held = [], only, patience, show }: LoadOptions<Config> = {},
): Promise<FetchedRenderConfig<Config>[]> {
  const entries = configs.flatMap(config => {
    const provider = getComposingModule(config.type);
    return provider ? [{ config, provider }] : [];
  });
  const page = entries.map((entry, index) => held[index] ?? entry);
  let isShown = false;
  const showPage = () => {
    isShown = true;
    show?.([...page]);
  };
  const timer = patience === undefined ? undefined : setTimeout(showPage, patience);
  await Promise.all(
    entries.map(async (entry, index) => {
      if (only && only !== entry.config.type) return;
      page[index] = await callFetcherWithQueryAndMergeDataResult(entry, index, customerContext, page[index]);
      if (isShown) showPage();
    }),
  );
  clearTimeout(timer);
  return page;
}
