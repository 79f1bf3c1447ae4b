import { type HostResponse, withoutNulls } from '@qv/core';

/** Fails for any other body, such as a maintenance page: read as an empty record, it would be kept as a "no". */
export async function readRecord(response: HostResponse) {
  const body = await response.json();
  if (typeof body !== 'object' || body === null || Array.isArray(body)) throw new Error('The answer is no record.');
  return withoutNulls(body);
}
