/*
 * Sends requests through the simulated host and checks both directions: what `fetch` fills in for
 * the caller, and how envelopes become responses, errors or plain data. A refusal rejects, while a
 * completed call resolves even with an error status; `loadJson` evens out that difference.
 */
import { complete, customers, refuse, startHost } from '@qv/host-simulator/testing';
import { fetch, initFetchPolyfill, loadJson, transformResponse } from './fetch';

const address = 'https://services.test.qv.example/parcel';

test('a request carries what the caller gives and the usual rest, and lists as repeated parameters', async () => {
  const host = startHost({
    customer: customers.anna,
    routes: { 'PUT /parcel': ({ query, body, customerId }) => ({ sizes: query.getAll('size'), body, customerId }) },
  });
  // The method is matched in lower case, so "Put" finds `put`.
  const response = await fetch(address, {
    method: 'Put',
    body: '{"a":1}',
    queryParams: { size: ['s', 'm'], other: undefined },
  });
  expect(await response.json()).toEqual({ sizes: ['s', 'm'], body: { a: 1 }, customerId: customers.anna?.id });
  expect(response.headers.get('content-type')).toBe('application/json');
  // `headers` and `authorizationMode` were not given: these are the defaults.
  expect(host.calls('Network', 'PUT')[0]?.[1]).toMatchObject({ headers: {}, authorizationMode: 'enforce' });
});

test('a refused call fails with its code, a completed one tells its status', async () => {
  initFetchPolyfill();
  startHost({
    customer: customers.anna,
    routes: {
      'GET /parcel': refuse(409),
      'DELETE /parcel': complete(500, { reason: 'lost' }),
      'POST /parcel': complete(204),
    },
  });
  await expect(globalThis.fetch(address)).rejects.toMatchObject({ code: '409' });
  expect(await fetch(address, { method: 'DELETE' })).toMatchObject({ status: 500, ok: false });
  // PATCH is not among the four operations and falls back to `post`, so the POST route answers
  // with 204.
  const empty = await fetch(address, { method: 'PATCH' });
  expect([empty.ok, await empty.text()]).toEqual([true, '']);
  // What is thrown is the bare string "closed", not an Error; `toThrow` without an argument
  // accepts that too.
  expect(() => transformResponse({ success: 'false', code: '200', errorMessage: 'closed' })).toThrow();
});

test('for who only wants the data, an error status fails like a refusal', async () => {
  startHost({
    customer: customers.anna,
    routes: { 'GET /parcel': complete(503), 'GET /parcel/1': refuse(404), 'GET /parcel/2': { id: 2 } },
  });
  // The 503 arrives as a completed call and becomes an `HttpError`, the 404 below as a rejection;
  // both carry the status as text in `code`.
  await expect(loadJson(address)).rejects.toMatchObject({ code: '503' });
  await expect(loadJson(`${address}/1`)).rejects.toMatchObject({ code: '404' });
  expect(await loadJson(`${address}/2`)).toEqual({ id: 2 });
});

test('what is null is absent, but an empty cell keeps its place in a table', async () => {
  const sizes = {
    caption: null,
    notes: ['', null, 'cotton'],
    rows: [
      ['Size', 'Age', 'Weight'],
      ['3', null, '6 kg'],
    ],
  };
  startHost({ customer: customers.anna, routes: { 'GET /parcel': sizes } });
  // Strict equality tells a missing `caption` from one that is `undefined`. In the row, "6 kg"
  // must stay at index 2, under "Weight".
  expect(await loadJson(address)).toStrictEqual({
    notes: ['', 'cotton'],
    rows: [
      ['Size', 'Age', 'Weight'],
      ['3', undefined, '6 kg'],
    ],
  });
});
