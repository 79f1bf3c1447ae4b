import { AuthorizationMode, loadJson, serviceAddresses } from '@qv/core';
import type { FeedbackBannerTileConfig } from '@qv/integration';
import useSWR from 'swr';
import { answerOptions, loadOnce } from '../data/shared-answers';
import { useCountry } from '../data/use-country';

/** Under this key the product page remembers that its own question was answered. */
export const STORAGE_KEY = 'feedbackBox-v1';

const configKey = 'tileFeedbackBox';

// The same file in every environment.
const loadConfig = () =>
  loadJson(`${serviceAddresses['static-assets'].prodUrl}product/feedbackBox/tile/prod/de.json`, {
    authorizationMode: AuthorizationMode.none,
  }) as Promise<FeedbackBannerTileConfig>;

export const preFetchFeedbackBoxConfig = () => loadOnce(configKey, loadConfig);

/** The question is asked in Germany only. */
export const useTileFeedbackBoxConfig = () =>
  useSWR(useCountry() === 'DE' ? configKey : null, preFetchFeedbackBoxConfig, answerOptions).data;
