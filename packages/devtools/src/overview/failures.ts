import { AuthorizationMode, fetch } from '@qv/core';
import { UNREACHABLE_URL } from './sample-addresses';

export const EXPECTED_ERROR = 'This is an expected error to test sending an error via the ErrorBoundary to Datadog';

export function failToDraw(): never {
  throw new Error(EXPECTED_ERROR);
}

export function writeConsoleErrors() {
  console.error('Some message');
  console.error(new Error('error object test'));
  console.error(1);
  console.error(true);
  console.error('This is an error with parameters', new Error('Error Message'));
}

/** A rejection is reported and the app goes on; thrown straight from a press, the error would end it. */
export const crashApp = () => Promise.reject(new Error('Test crash of the script layer'));

export const callUnreachableHost = () =>
  fetch(UNREACHABLE_URL, { method: 'GET', authorizationMode: AuthorizationMode.none });
