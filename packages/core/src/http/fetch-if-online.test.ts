/*
 * Runs `fetchIfOnline` against a simulated host, checking which error class comes out and whether
 * the service's route was reached.
 */
import { complete, customers, refuse, startHost } from '@qv/host-simulator/testing';
import { startCore } from '../start';
import { HttpError, NetworkError, NoNetworkAvailableError } from './failures';
import { fetchIfOnline } from './fetch-if-online';

beforeAll(startCore);
const url = 'https://lists.qv.example/lists';

// A refusal rejects the host's call and is wrapped, keeping its code; a completed 409 resolves
// first and fails on `ok`.
test.each([
  [refuse('404'), NetworkError, { code: '404' }],
  [complete(409, { reason: 'taken' }), HttpError, { statusCode: 409, code: '409', data: { reason: 'taken' } }],
])('a failure keeps what the host told of it: %#', async (answer, kind, fields) => {
  startHost({ customer: customers.anna, routes: { 'GET /lists': answer } });
  const failure = await fetchIfOnline(url).catch(error => error);
  expect(failure).toBeInstanceOf(kind);
  expect(failure).toMatchObject(fields);
});

test('nothing is sent without a network, or for a customer who has left in the meantime', async () => {
  const list = jest.fn(() => complete(200, []));
  const host = startHost({ customer: customers.anna, routes: { 'GET /lists': list } });
  expect(await (await fetchIfOnline(url)).json()).toEqual([]);
  // Not awaited on purpose: the customer is noted at once, so the logout falls before the second
  // check, which follows `isOnline`.
  const overtaken = fetchIfOnline(url);
  host.logOut();
  await expect(overtaken).rejects.toBeInstanceOf(NetworkError);
  host.setOnline(false);
  await expect(fetchIfOnline(url)).rejects.toBeInstanceOf(NoNetworkAvailableError);
  // Just the first call got through; the other two threw before `fetch`.
  expect(list).toHaveBeenCalledTimes(1);
});
