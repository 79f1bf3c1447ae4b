import { StatusDetailsEnum } from '../service/records';

export const isKnownDetail = (detail: string) => Object.values<string>(StatusDetailsEnum).includes(detail);

/** The first known detail names a hint: the service may list newer ones before it. */
export const findStoreDetail = (details: readonly string[] | undefined) => details?.find(isKnownDetail);

/** Whether the first known detail is on the list. */
export function checkKnownDetails(details: readonly string[] | undefined, list: readonly string[] = []) {
  const detail = findStoreDetail(details);
  return detail !== undefined && list.includes(detail);
}
