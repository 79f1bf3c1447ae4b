import {
  Error as AppError,
  AuthorizationMode,
  type AuthorizationModeValue,
  ErrorCause,
  ErrorMessage,
  getFailureCode,
  getTenantId,
  type HostRequest,
  type HostResponseEnvelope,
  HttpError,
  isOnline,
  Network,
  Storage,
  withoutNulls,
} from '@qv/core';
import { rememberCartOwner } from './cart-owner';
import type { CartModificationResult } from './records';
import { buildMessageConfig } from './result-message';

export const MODULE_NAME = 'cart';
const ERROR_GROUP = '70';
const OUTDATED_CSRF_TOKEN = 409;

/** With the code of the failure behind it, which tells whether asking again can help. */
export const createCartError = (cause: string = ErrorCause.clientError, failure?: unknown) =>
  Object.assign(new AppError(ERROR_GROUP, cause), { code: getFailureCode(failure) });

/** Nothing was sent, and the host has told why, if the customer waits for it. */
export const isOfflineError = (failure: unknown) =>
  failure instanceof AppError && failure.cause === ErrorCause.noNetwork;

interface Call {
  url: string;
  requestMethod: 'get' | 'post' | 'put' | 'delete';
  body?: string;
  showResultMessage?: boolean;
  /** The customer hasn't asked for it: without a network nothing is said. */
  isSilent?: boolean;
  additionalHeaders?: Record<string, string>;
  authorizationMode?: AuthorizationModeValue;
}

/** The service's reply. The host reports a failure in the envelope as well as by refusing the call. */
function unwrap(text: string): unknown {
  const { success, code, data } = withoutNulls(JSON.parse(text)) as Partial<HostResponseEnvelope>;
  const status = code ? Number.parseInt(code, 10) : 200;
  if (success === 'false' || !(status >= 200 && status <= 299)) throw new HttpError(status);
  return data;
}

export function showResult(data: unknown) {
  const { message, style } = buildMessageConfig({ data: data as CartModificationResult | undefined });
  if (message && style) ErrorMessage.displayTemporary(MODULE_NAME, message, style);
}

/** Calls the cart service. Fails with an error of the cart, also when the cart changes hands before the answer. */
export async function perform<Data>({
  url,
  requestMethod,
  body = '',
  showResultMessage = true,
  isSilent = false,
  additionalHeaders,
  authorizationMode = AuthorizationMode.enforce,
}: Call): Promise<Data | undefined> {
  const headers = { domain: 'webshop', tenantId: getTenantId(), ...additionalHeaders };
  const request: HostRequest = { authorizationMode, body, headers };
  const stillTheirs = rememberCartOwner();

  async function send() {
    // The host adds the token of whoever is logged in by now.
    if (!stillTheirs()) throw createCartError();
    return unwrap(await Network[requestMethod](url, request));
  }
  function repeatAfterConflict(failure: unknown) {
    if (Number.parseInt(getFailureCode(failure) ?? '', 10) !== OUTDATED_CSRF_TOKEN) throw failure;
    Storage.storeCsrfToken('');
    return send();
  }

  if (!(await isOnline())) {
    if (stillTheirs() && !isSilent) ErrorMessage.displayOfflineMessage(MODULE_NAME);
    throw createCartError(ErrorCause.noNetwork);
  }
  const data = await send()
    .catch(repeatAfterConflict)
    .catch(failure => Promise.reject(createCartError(ErrorCause.clientError, failure)));
  if (!stillTheirs()) throw createCartError();
  if (showResultMessage) showResult(data);
  return data as Data | undefined;
}
