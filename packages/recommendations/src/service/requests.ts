import {
  AuthorizationMode,
  fetch,
  getGlobalConfig,
  HttpError,
  mayHeal,
  type RequestOptions,
  UrlProvider,
  withoutNulls,
} from '@qv/core';

/** What the recommendation services want of a request whose answer may be personal. */
export const recoRequestOptions = {
  authorizationMode: AuthorizationMode.conditional,
  headers: { Accept: 'application/vnd.recommendations+json' },
} satisfies RequestOptions;

/** What a service recommends. Nothing when it has none, as a refusal for good says too; any other error status is a failure. */
export async function loadRecommendations<Answer>(url: string, options?: RequestOptions): Promise<Answer | undefined> {
  const response = await fetch(url, { ...recoRequestOptions, ...options });
  if (response.status === 200) return withoutNulls(await response.json()) as Answer;
  const failure = new HttpError(response.status);
  if (!response.ok && mayHeal(failure)) throw failure;
  return undefined;
}

export const getPredictiveShoppingUrl = (path: string, localeCountry = getGlobalConfig().localeCountry) =>
  `${UrlProvider.readUrl('predictive-shopping-service')}/public/v1/${localeCountry.toLowerCase()}${path}`;
