import useSWR from 'swr';
import { AuthorizationMode, fetch, serviceAddresses } from '@qv/core';
import type { FeedbackBannerTileConfig } from '@qv/integration';
import { answerOptions, loadOnce } from '../data/shared-answers';
import { useCountry } from '../data/use-country';

/** Under this key the product page remembers that its own question was answered. */
export const STORAGE_KEY = 'feedbackBox-v1';

const configKey = 'tileFeedbackBox';

async function loadConfig(): Promise<FeedbackBannerTileConfig> {
  // The same file in every environment.
  const response = await fetch(`${serviceAddresses['static-assets'].prodUrl}product/feedbackBox/tile/prod/de.json`, { authorizationMode: AuthorizationMode.none });
  if (!response.ok) throw new Error(`The feedback configuration answered ${response.status}`);
  return response.json();
}

export const preFetchFeedbackBoxConfig = () => loadOnce(configKey, loadConfig);

/** The question is asked in Germany only. */
export const useTileFeedbackBoxConfig = () => useSWR(useCountry() === 'DE' ? configKey : null, preFetchFeedbackBoxConfig, answerOptions).data;
