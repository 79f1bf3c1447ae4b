import { Storage, untilOwnerIsKnown } from '@qv/core';

/** Despite its name, true hides the card. */
const DO_NOT_SHOW_AGAIN = 'interests_show_form';
const FIRST_SEEN = 'interests_first_seen';

export async function isDoNotShowAgainInStorage() {
  await untilOwnerIsKnown();
  return (await Storage.read(DO_NOT_SHOW_AGAIN)) === true;
}
export const setDoNotShowAgainInStorage = () => Storage.store(DO_NOT_SHOW_AGAIN, true);

const isValidDateString = (value: unknown): value is string =>
  typeof value === 'string' && !Number.isNaN(Date.parse(value));

/** When the card could first be seen on this phone: now, if it never was. */
export async function getFirstSeenInStorage(): Promise<Date> {
  await untilOwnerIsKnown();
  const stored = await Storage.read(FIRST_SEEN);
  if (isValidDateString(stored)) return new Date(stored);
  const now = new Date();
  Storage.store(FIRST_SEEN, now.toISOString());
  return now;
}

export function clearStorage() {
  Storage.clear(DO_NOT_SHOW_AGAIN);
  Storage.clear(FIRST_SEEN);
}
