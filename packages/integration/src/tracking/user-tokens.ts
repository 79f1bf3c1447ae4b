import {
  AuthorizationMode,
  getLoginState,
  loadJson,
  rememberSession,
  Storage,
  UrlProvider,
  untilOwnerIsKnown,
} from '@qv/core';
import { APP_TRACKING_INFRA_SERVICE } from './tracking-service';

const PERSONALIZED_TOKEN = 'personalizedToken_od';
const TOKEN_LENGTH = 32;
const CHARACTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

const storageKey = (tokenId: string) => `bq_userToken_${tokenId}`;

/** Tokens by their storage key; the phone keeps them across restarts. An empty one is known to be cleared or absent. */
export const inMemoryTokenCache = new Map<string, string>();

const getHeldToken = (tokenId: string) => inMemoryTokenCache.get(storageKey(tokenId)) ?? '';

/** Takes what the phone stored into memory, unless the token was cleared or made anew in the meantime. */
async function loadToken(tokenId: string) {
  const key = storageKey(tokenId);
  if (inMemoryTokenCache.has(key)) return;
  const stored = await Storage.read<string>(key);
  if (!inMemoryTokenCache.has(key)) inMemoryTokenCache.set(key, stored ?? '');
}

function writeToken(tokenId: string, token: string) {
  inMemoryTokenCache.set(storageKey(tokenId), token);
  Storage.store(storageKey(tokenId), token);
  return token;
}

export function clearToken(tokenId: string) {
  inMemoryTokenCache.set(storageKey(tokenId), '');
  Storage.clear(storageKey(tokenId));
}

const createRandomToken = () =>
  Array.from({ length: TOKEN_LENGTH }, () => CHARACTERS.charAt(Math.floor(Math.random() * CHARACTERS.length))).join('');

/** A token that says nothing about the customer; empty when there is none and none is to be made. */
export async function getRandomizedToken({
  tokenId,
  createIfMissing = false,
}: {
  tokenId: string;
  createIfMissing?: boolean;
}): Promise<string> {
  await loadToken(tokenId);
  return getHeldToken(tokenId) || (createIfMissing ? writeToken(tokenId, createRandomToken()) : '');
}
export const resetRandomizedToken = clearToken;

async function fetchUserToken(): Promise<string> {
  const answer = await loadJson(`${UrlProvider.readUrl(APP_TRACKING_INFRA_SERVICE)}/auth/user-token`, {
    authorizationMode: AuthorizationMode.conditional,
  });
  return (answer as { userToken?: string }).userToken ?? '';
}

/** The token under which a logged-in customer's advertisements are chosen; empty for everybody else, and on every failure. */
export async function getPersonalizedToken(): Promise<string> {
  const isTheirs = rememberSession();
  try {
    if (!(await getLoginState())) {
      resetPersonalizedToken();
      return '';
    }
    await untilOwnerIsKnown();
    await loadToken(PERSONALIZED_TOKEN);
    const held = getHeldToken(PERSONALIZED_TOKEN);
    if (held) return held;
    const token = await fetchUserToken();
    return token && isTheirs() ? writeToken(PERSONALIZED_TOKEN, token) : '';
  } catch (error) {
    console.warn('Could not fetch userId, error: ', error);
    return '';
  }
}
export const resetPersonalizedToken = () => clearToken(PERSONALIZED_TOKEN);
