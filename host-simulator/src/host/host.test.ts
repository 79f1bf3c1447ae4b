/*
 * Exercises the simulated host as the app would, through loadJson, XMLHttpRequest and EventSource,
 * and checks what comes back. The core starts once for the file, while tests that need a host
 * build a fresh one with their own customer, routes and connection. The stream tests share one
 * source, which connect fills and afterEach closes.
 */
import { getCustomerSession, loadJson, startCore } from '@qv/core';
import { waitFor } from '@testing-library/react-native';
import EventSource from 'react-native-sse';
import type { SampleService } from '../backend/services';
import { createBackend, perShopper } from '../backend/services';
import { complete, createEventStream, customers, refuse, type ServiceRequest, startHost } from '../testing';
import { createHost } from './host';

const { anna, bela } = customers;
const SERVICES = 'https://services.qv.example';
const INTERESTS = `${SERVICES}/interests/fieldofinterest`;

beforeAll(startCore);

test('the next test finds nothing of the last: storage, services and session are new', async () => {
  const { NativeStorage } = startHost({ customer: anna }).modules;
  // Both are taken before anything is written, as the baseline for the second host.
  const [session, untouched] = [getCustomerSession(), await loadJson(INTERESTS)];
  NativeStorage.store('key', 'text');
  await NativeStorage.storeValueOnDisk('key', 'text');
  await loadJson(INTERESTS, { method: 'put', body: '[{"key":"food","selected":true}]' });
  // Proves that the put took effect; otherwise the last comparison would pass even if nothing were
  // reset.
  expect(await loadJson(INTERESTS)).not.toEqual(untouched);

  startHost({ customer: anna });
  expect(getCustomerSession()).not.toBe(session);
  expect(await NativeStorage.read('key')).toBeNull();
  await expect(NativeStorage.readValueFromDisk('key')).rejects.toThrow();
  expect(await loadJson(INTERESTS)).toEqual(untouched);
});

test('two services that claim one route are an error, however they name its placeholders', () => {
  expect(() => createBackend([() => ({ 'GET /a/:id': 1 }), () => ({ 'GET /a/:wob': 2 })])).toThrow('GET /a/:id');
});

test('services and pages of the host share their state, for each customer and country', async () => {
  const createOrders = () => perShopper((): unknown[] => []);
  // The same createOrders is given to use here and below; that shared function is what leads both
  // sides to one state.
  const checkout: SampleService = ({ use }) => ({
    'POST /checkout': (request: ServiceRequest) => use(createOrders)(request).push(request.body),
  });
  const host = createHost({ emit() {}, services: [checkout], surroundings: { customer: anna } });
  await host.post('/checkout', { cart: 1 });

  const ordersOf = host.use(createOrders);
  // The post carried the host's initial locale, so this line also relies on that being de-DE.
  expect(ordersOf({ customerId: anna.id, locale: 'de-DE' })).toEqual([{ cart: 1 }]);
  expect(ordersOf({ customerId: anna.id, locale: 'de-AT' })).toEqual([]);
  expect(ordersOf({ customerId: bela.id, locale: 'de-DE' })).toEqual([]);
});

// A refused reply rejects in the network module, while a completed 404 arrives as an ordinary
// envelope. Either way loadJson has to reject with the same code and data.
test.each([refuse, complete])('a failure carries its body: %p', async fail => {
  startHost({ customer: anna, routes: { 'GET /gone': fail(404, { message: 'Unknown 7' }) } });
  await expect(loadJson(`${SERVICES}/gone`)).rejects.toMatchObject({ code: '404', data: { message: 'Unknown 7' } });
});

test.each([
  ['a document', '/quote', true, ['load', 200, '{"text":"Gut"}']],
  ['no document', '/other', true, ['load', 404, '']],
  ["a customer's data without a token", '/api/customer/addresses', true, ['load', 401, '']],
  ['no network', '/quote', false, ['error', 0, '']],
])('a web request for %s', async (_, path, isOnline, expected) => {
  startHost({ customer: anna, isOnline, routes: { 'GET /quote': { text: 'Gut' } } });
  const request = new XMLHttpRequest();
  // Whichever event comes first settles the promise. An answer with a failure status still counts
  // as load; only the missing network gives error.
  const { type } = await new Promise<{ type: string }>(resolve => {
    request.onload = resolve;
    request.addEventListener('error', resolve);
    request.open('GET', SERVICES + path);
    request.send();
  });
  expect([type, request.status, request.responseText]).toEqual(expected);
});

describe('a stream of events', () => {
  let source: EventSource<'changed'>;
  afterEach(() => source.close());

  async function connect() {
    const stream = createEventStream();
    const host = startHost({
      customer: anna,
      routes: { 'GET /events': ({ customerId }: ServiceRequest) => (customerId === anna.id ? stream : refuse(403)) },
    });
    // The token is read once and stays in the headers, so a reconnect after 300 ms sends the old
    // one again.
    const headers = { Authorization: `Bearer ${await host.modules.Login.accessToken()}` };
    source = new EventSource(`${SERVICES}/events`, { headers, timeoutBeforeConnection: 0, pollingInterval: 300 });
    const heard: unknown[] = [];
    source.addEventListener('changed', ({ data }) => heard.push(data));
    // Statuses land in the same list as the data, so a test can check their order.
    source.addEventListener('error', event => heard.push(event.type === 'error' && event.xhrStatus));
    await waitFor(() => expect(stream.connections).toBe(1));
    return { host, stream, heard };
  }

  test('stays open until its client closes it', async () => {
    const { stream, heard } = await connect();
    stream.send('changed', { count: 1 });
    stream.send('changed', { count: 2 });
    await waitFor(() => expect(heard).toEqual(['{"count":1}', '{"count":2}']));
    source.close();
    expect(stream.connections).toBe(0);
  });

  test('refuses the token of a former customer when the client connects again', async () => {
    const { host, stream, heard } = await connect();
    // The source still sends the token of 100001 while the host now expects that of 100002. Ending
    // the stream forces the reconnect that gets the 401.
    host.logIn(bela);
    stream.end();
    await waitFor(() => expect(heard).toContain(401));
  });

  test('breaks with the network', async () => {
    const { host, stream, heard } = await connect();
    host.setOnline(false);
    // The stream that had opened reports its break with 200; 0 is the status of a request without
    // a network.
    await waitFor(() => expect(heard).toEqual([200, 0]));
    expect(stream.connections).toBe(0);
  });
});
