import { AuthorizationMode, loadJson, preloadShared, readShared, serviceAddresses, useShared } from '@qv/core';
import type { FeedbackBannerTileConfig } from '@qv/integration';
import { useCountry } from '../data/use-country';

/** Under this key the product page remembers that its own question was answered. */
export const STORAGE_KEY = 'feedbackBox-v1';

const configKey = 'tileFeedbackBox';
const sharing = { sameForEveryCustomer: true, freshFor: 60_000 };

// The same file in every environment.
const loadConfig = () =>
  loadJson(`${serviceAddresses['static-assets'].prodUrl}product/feedbackBox/tile/prod/de.json`, {
    authorizationMode: AuthorizationMode.none,
  }) as Promise<FeedbackBannerTileConfig>;

/** Never fails; without an answer it gives the former one, if there is any. */
export async function preFetchFeedbackBoxConfig() {
  await preloadShared(configKey, loadConfig, sharing);
  return readShared<FeedbackBannerTileConfig>(configKey, sharing);
}

/** The question is asked in Germany only. */
export const useTileFeedbackBoxConfig = () =>
  useShared(useCountry() === 'DE' ? configKey : undefined, loadConfig, sharing).data;
