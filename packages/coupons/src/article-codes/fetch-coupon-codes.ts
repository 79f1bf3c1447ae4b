import { AuthorizationMode, fetch, getCustomerSession, HttpError, UrlProvider } from '@qv/core';
import DataLoader from 'dataloader';
import { logger } from '../logging/logger';
import { COUPON_CENTER_URL_KEY } from '../service/url-keys';
import { isLoggedIn } from '../store/loading';
import { useProductStore } from './product-store';

const MOST_ARTICLES_PER_REQUEST = 48;

/** An article that was asked for and isn't named has no codes. */
function mapCodes(answer: unknown, wobs: readonly number[]) {
  if (typeof answer !== 'object' || answer === null || Array.isArray(answer))
    throw new Error('The answer names no articles.');
  const codesByArticle = new Map<number, string[]>(wobs.map(wob => [wob, []]));
  for (const [wob, codes] of Object.entries(answer))
    if (/^\d+$/.test(wob) && Array.isArray(codes)) codesByArticle.set(Number(wob), codes.map(String));
  return codesByArticle;
}

/** The customer session for which a failure has been logged since the last answer. */
let loggedFor: number | undefined;

async function askService(wobs: readonly number[]) {
  const articles = wobs.join(',');
  try {
    const url = `${UrlProvider.readUrl(COUPON_CENTER_URL_KEY)}/v1/couponcodes?articles=${articles}`;
    const response = await fetch(url, { authorizationMode: AuthorizationMode.conditional });
    if (response.status >= 400) throw new HttpError(response.status);
    const codesByArticle = mapCodes(await response.json(), wobs);
    loggedFor = undefined;
    return codesByArticle;
  } catch (error) {
    // It is asked again until it answers: one line tells of that.
    if (loggedFor !== getCustomerSession())
      logger.error(`Error fetching coupon codes for wobs [${articles}]`, 'couponing', { error });
    loggedFor = getCustomerSession();
    throw error;
  }
}

/** A guest's articles have no codes, but nothing is stored: they will be asked for after the login. */
export async function fetchCouponCodes(wobs: readonly number[]): Promise<string[][]> {
  if (!(await isLoggedIn())) return wobs.map(() => []);
  const codesByArticle = await askService(wobs);
  useProductStore.getState().setCouponCodesForArticles(codesByArticle);
  return wobs.map(wob => codesByArticle.get(wob) ?? []);
}

const loader = new DataLoader(fetchCouponCodes, { maxBatchSize: MOST_ARTICLES_PER_REQUEST, cache: false });

// A product page's badge and its slider ask for the same article, a moment apart.
const running = new Map<string, Promise<string[]>>();

/** Asks together with the other articles that appear now, and fails with them. The store is the only cache: look there first. */
export function fetchCouponCodesForWob(wob: number) {
  const key = `${getCustomerSession()}/${wob}`;
  const codes = running.get(key) ?? loader.load(wob).finally(() => running.delete(key));
  running.set(key, codes);
  return codes;
}
