/*
 * Runs `fetch` against a simulated host that answers a single route, then checks the body of a
 * success and how each failure is classified.
 */
import { HttpError, NetworkError, NoNetworkAvailableError } from '@qv/core';
import { complete, customers, refuse, startHost } from '@qv/host-simulator/testing';
import { fetch, isNotFoundError } from './fetch';

function ask(answer: object, isOnline = true) {
  startHost({ customer: customers.anna, isOnline, routes: { 'GET /receipt': answer } });
  return fetch('https://services.qv.example/receipt');
}

// `toStrictEqual` also rejects a key that is there but undefined, so `points` must be gone
// altogether.
test('an answer carries its body', async () => {
  expect((await ask({ id: '7', points: null })).data).toStrictEqual({ id: '7' });
});

test.each([
  ['a completed 404', complete(404), true, HttpError, true],
  ['a refused 404', refuse(404), true, NetworkError, true],
  ['a completed 500', complete(500), true, HttpError, false],
  ['a refused 500', refuse(500), true, NetworkError, false],
  ['an empty body', complete(200), true, SyntaxError, false],
  ['no network', {}, false, NoNetworkAvailableError, false],
])('%s fails in its own way', async (_, answer, isOnline, kind, isNotFound) => {
  // Had the call succeeded, `failure` would be the answer, which has no `name`, and the comparison
  // below would fail.
  const failure = await ask(answer, isOnline).catch(error => error);
  expect([failure.name, isNotFoundError(failure)]).toEqual([kind.name, isNotFound]);
});
