/*
 * Turns the service's JSON into the records used by the module, filling in or converting fields
 * that are missing or of another type. A body that is no JSON makes the readers reject.
 */
import { type HostResponse, withoutNulls } from '@qv/core';
import { toPoints } from '../points/formats';
import type { AccountBindingDto, PaybackPointDto } from './records';

/**
 * `Partial` because the service's answer is not validated: each field may be absent.
 */
const read = async <T>(response: HostResponse) => withoutNulls(await response.json()) as Partial<T>;

export async function readAccountBinding(response: HostResponse): Promise<AccountBindingDto> {
  const sent = await read<AccountBindingDto>(response);
  // Only a real `true` counts as consent; a missing value or the string `"true"` gives `false`. A
  // card number sent as a number becomes a string.
  return {
    paybackCard: String(sent.paybackCard ?? ''),
    serviceAgreementVersion: sent.serviceAgreementVersion,
    thirdPartyEweAgreedTo: sent.thirdPartyEweAgreedTo === true,
    thirdPartyEweVersion: sent.thirdPartyEweVersion,
  };
}

/**
 * `toPoints` makes values that are no numbers 0, so sums and formatting need no checks.
 */
export async function readPoints(response: HostResponse): Promise<PaybackPointDto> {
  const sent = await read<PaybackPointDto>(response);
  return {
    totalPoints: toPoints(sent.totalPoints),
    availablePoints: toPoints(sent.availablePoints),
    blockedPoints: toPoints(sent.blockedPoints),
  };
}
