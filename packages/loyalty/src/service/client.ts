/*
 * Holds the calls to the loyalty service, each made of a path, a reader for the answer and, for
 * changes, the request options. `fetchFromGorse` supplies the base address, sends the request and
 * gives `null` on a 404, so callers must be ready for `null` as well as for a `PaybackError`.
 */
import { cardNumberWithoutPrefix } from '../card-form/card-number';
import { fetchFromGorse } from './fetch-from-gorse';
import { readAccountBinding, readPoints } from './mapping';
import type { ConsentVersion } from './records';

export const JSON_HEADERS = { Accept: 'application/json', 'Content-Type': 'application/json' };

/**
 * Ids are encoded here, so a slash or question mark in one cannot change the path.
 */
const tenantPath = (tenantId: string) => `/tenants/${encodeURIComponent(tenantId)}`;
const bindingPath = (tenantId: string, customerId: string) =>
  `${tenantPath(tenantId)}/customers/${encodeURIComponent(customerId)}/accountbinding`;

/**
 * For calls where the status says it all: the body is not read, so an empty one is no failure.
 */
const succeeded = () => true as const;

export const fetchAccountBinding = (tenantId: string, customerId: string) =>
  fetchFromGorse(base => base + bindingPath(tenantId, customerId), readAccountBinding);

/** The service's own copy, which still names the card when the binding has expired. */
export const fetchCachedAccountBinding = (tenantId: string, customerId: string) =>
  fetchFromGorse(base => `${base}/cache${bindingPath(tenantId, customerId)}`, readAccountBinding);

/**
 * Takes the customer first, unlike the two binding fetches above. Both ids are strings, so the
 * compiler does not notice when they are swapped.
 */
export const fetchPaybackPoints = (customerId: string, tenantId: string) =>
  fetchFromGorse(base => `${base}${bindingPath(tenantId, customerId)}/paybackpoints`, readPoints);

/** Whether any account of the shop is bound to this card. */
export async function fetchAccountBindingExists(cardNumber: string, tenantId: string) {
  // The prefix comes off before encoding, as the service is asked for the bare number.
  const card = encodeURIComponent(cardNumberWithoutPrefix(cardNumber));
  const path = `/cache${tenantPath(tenantId)}/cardnumbers/${card}/accountbindingexistsrequest`;
  // A 404 arrives as `null` and means that the card is free. Other failures are thrown, so they
  // are not mistaken for a free card.
  return (await fetchFromGorse(base => base + path, succeeded)) ?? false;
}

/**
 * Gives `true` once deleted and `null` if there was no binding to delete.
 */
export const requestDeleteAccountBinding = (customerId: string, tenantId: string) =>
  fetchFromGorse(base => base + bindingPath(tenantId, customerId), succeeded, { method: 'delete' });

/** Turns the marketing consent round: `agreedTo` is what holds now. */
export const requestUpdateAccountBinding = (
  customerId: string,
  tenantId: string,
  agreedTo: boolean,
  thirdPartyEweVersion?: ConsentVersion,
) =>
  fetchFromGorse(base => `${base}${bindingPath(tenantId, customerId)}/entitlements`, succeeded, {
    method: 'put',
    headers: JSON_HEADERS,
    body: JSON.stringify({ thirdPartyEweAgreedTo: !agreedTo, thirdPartyEweVersion }),
  });
