import { OvzStatusDetailsEnum } from '../service/records';

export const isKnownDetail = (detail: string) => Object.values<string>(OvzStatusDetailsEnum).includes(detail);

/** The first known detail names a hint: the service may list newer ones before it. */
export const findOnlineDetail = (details: readonly string[] | undefined) => details?.find(isKnownDetail);
