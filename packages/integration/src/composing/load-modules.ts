import { AECPerformanceTracker } from '@qv/core';
import { type ComposingModule, type ComposingModuleConfig, type CustomerContext, getComposingModule } from './modules';

export interface FetchedRenderConfig<Config extends ComposingModuleConfig = ComposingModuleConfig> {
  config: Config;
  provider: ComposingModule;
}

/** A module whose data can't be had keeps the data of its entry: it must not cost the page. */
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

/** Loads all modules of a screen at once; entries whose module nobody registered are left out. */
export function loadRenderConfigAndFetchData<Config extends ComposingModuleConfig>(
  configs: readonly Config[],
  customerContext: CustomerContext,
): Promise<FetchedRenderConfig<Config>[]> {
  const entries = configs.flatMap(config => {
    const provider = getComposingModule(config.type);
    return provider ? [{ config, provider }] : [];
  });
  return Promise.all(
    entries.map((entry, index) => callFetcherWithQueryAndMergeDataResult(entry, index, customerContext)),
  );
}
