import { AuthorizationMode, getCustomerSession, getLoginState, loadJson, UrlProvider, withTimeout } from '@qv/core';
import { isConsentGivenFor } from './consent';
import { getTrackingPartnerConfig } from './partner-config';
import { APP_TRACKING_INFRA_SERVICE } from './tracking-service';
import { getRandomizedToken } from './user-tokens';

export const ALGOLIA_TEMPLATE_ID = 'ILbYohTj-';

export interface AlgoliaApiKey {
  key: string;
  applicationID: string;
  /** Goes into every event, and personalises the search. */
  userToken: string;
  validUntil: string;
  /** "personal" when it was issued to a logged-in customer. */
  type: 'personal' | 'randomized';
}
type IssuedKey = Omit<AlgoliaApiKey, 'type'>;

let cached: { key: AlgoliaApiKey; session: number } | undefined;
let running: { isLoggedIn: boolean; session: number; key: Promise<AlgoliaApiKey | null> } | undefined;

/** A key ends with the session that it was issued in: a guest's must not hide what the search knows of the customer who logs in. */
const getCachedKey = () => (cached?.session === getCustomerSession() ? cached.key : undefined);

export function deleteCachedAlgoliaApiKey(key: AlgoliaApiKey) {
  if (cached?.key === key) cached = undefined;
}

async function requestKey(isLoggedIn: boolean): Promise<AlgoliaApiKey> {
  const service = UrlProvider.readUrl(APP_TRACKING_INFRA_SERVICE);
  const issued = (await (isLoggedIn
    ? loadJson(`${service}/auth/keys/algolia`, { authorizationMode: AuthorizationMode.conditional })
    : loadJson(`${service}/keys/algolia`, {
        headers: { al_token: await getRandomizedToken({ tokenId: 'phone', createIfMissing: true }) },
        authorizationMode: AuthorizationMode.none,
      }))) as IssuedKey;
  return { ...issued, type: isLoggedIn ? 'personal' : 'randomized' };
}

async function loadKey(isLoggedIn: boolean, session: number): Promise<AlgoliaApiKey | null> {
  try {
    const key = await requestKey(isLoggedIn);
    if (session !== getCustomerSession()) return null;
    cached = { key, session };
    return key;
  } catch (error) {
    console.warn('Could not fetch algolia API KEY ', error);
    return null;
  }
}

/** Search and tracking ask at the same time: one request serves them all. */
function shareKeyRequest(isLoggedIn: boolean): Promise<AlgoliaApiKey | null> {
  const session = getCustomerSession();
  if (running?.isLoggedIn === isLoggedIn && running.session === session) return running.key;
  const request = {
    isLoggedIn,
    session,
    key: loadKey(isLoggedIn, session).finally(() => {
      if (running === request) running = undefined;
    }),
  };
  running = request;
  return request.key;
}

/** The key for the current customer; none without their consent, or when it can't be had: the search goes on without. */
export async function getApiKey(): Promise<AlgoliaApiKey | null> {
  if (!getTrackingPartnerConfig()?.trackingPartners.algolia.enabled) return null;
  let isLoggedIn: boolean;
  try {
    if (!(await isConsentGivenFor(ALGOLIA_TEMPLATE_ID))) return null;
    isLoggedIn = await getLoginState();
  } catch {
    return null;
  }
  const key = getCachedKey();
  // An unreadable date counts as valid: the service refuses the key when it is not.
  const isUsable = key && !(Date.parse(key.validUntil) <= Date.now()) && (key.type === 'personal' || !isLoggedIn);
  return isUsable ? key : shareKeyRequest(isLoggedIn);
}

/** The token that is at hand; without one it is sent for, so that the next search has it. */
export function getUserTokenSync(): string | null {
  const token = getCachedKey()?.userToken;
  if (token) return token;
  void getApiKey();
  return null;
}

/** How long a search is held back for the token that personalises it. */
const LONGEST_WAIT = 2000;

let wait: { session: number; token: Promise<string | null> } | undefined;

/** Searches wait together: one that comes later than that doesn't wait again for the same request. */
export async function getUserTokenAsync(): Promise<string | null> {
  const token = getCachedKey()?.userToken;
  if (token) return token;
  const session = getCustomerSession();
  if (wait?.session === session) return wait.token;
  const request = getApiKey().then(key => key?.userToken || null);
  const begun = { session, token: withTimeout(request, LONGEST_WAIT, () => undefined).catch(() => null) };
  wait = begun;
  void request.finally(() => {
    if (wait === begun) wait = undefined;
  });
  return begun.token;
}
