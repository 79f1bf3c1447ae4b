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

/** Thrown from a press, the error would end the app on a phone: it goes to the same handler, but not as fatal. */
export function crashApp() {
  const error = new Error('Test crash of the script layer');
  // A browser has no such handler, and goes on by itself.
  if (typeof ErrorUtils === 'undefined') throw error;
  ErrorUtils.getGlobalHandler()(error, false);
}

export const callUnreachableHost = () =>
  fetch(UNREACHABLE_URL, { method: 'GET', authorizationMode: AuthorizationMode.none });
