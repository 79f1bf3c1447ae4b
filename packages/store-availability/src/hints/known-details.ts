import { OvzStatusDetailsEnum, StatusDetailsEnum } from '../service/records';

type Details = readonly string[] | undefined;

const isOneOf = (known: Record<string, string>, detail: string) => Object.values(known).includes(detail);

export const isKnownStoreDetail = (detail: string) => isOneOf(StatusDetailsEnum, detail);
export const isKnownOnlineDetail = (detail: string) => isOneOf(OvzStatusDetailsEnum, detail);

// The first known detail names a hint: the service may list newer ones before it.
export const findStoreDetail = (details: Details) => details?.find(isKnownStoreDetail);
export const findOnlineDetail = (details: Details) => details?.find(isKnownOnlineDetail);

/** Whether the first known detail of a store's status is on the list. */
export function checkKnownDetails(details: Details, list: readonly string[] = []) {
  const detail = findStoreDetail(details);
  return detail !== undefined && list.includes(detail);
}

/** No text has the name "UNKNOWN": the view then looks for a stand-in within the group. */
export const toKey = (group: string, name = 'UNKNOWN') => `${group}.codes.${name}`;
