/*
 * Checks how the service client turns the host's answers into values or failures, and which paths
 * it builds. The host is simulated and answers each loyalty route alike, so a test picks one
 * answer and calls the client directly, with no screen involved.
 */
import { startCore } from '@qv/core';
import { complete, customers, refuse, startHost } from '@qv/host-simulator/testing';
import { initPaybackModule } from '../start';
import {
  fetchAccountBinding,
  fetchAccountBindingExists,
  fetchPaybackPoints,
  requestDeleteAccountBinding,
} from './client';

beforeAll(() => {
  startCore();
  initPaybackModule();
});

/**
 * Gives every GET and DELETE of the loyalty service the same answer, whatever the path.
 */
const answering = (answer: object) =>
  startHost({ customer: customers.anna, routes: { 'GET /loyalty-card/*': answer, 'DELETE /loyalty-card/*': answer } });

describe.each([
  ['refuses', refuse],
  ['completes', complete],
])('a host that %s an error status', (_, fail) => {
  // One 404 has two readings: no binding gives `null`, while the check for a taken card gives
  // `false`.
  test('makes "404" nothing, and the card free', async () => {
    answering(fail(404));
    expect(await fetchAccountBinding('100', '1')).toBeNull();
    expect(await fetchAccountBindingExists('1234567891', '100')).toBe(false);
  });

  // Neither call looks at the body, so a completed 424 would pass as success if the status were
  // not checked beforehand.
  test('makes any other a failure, also where the body is not read', async () => {
    answering(fail(424));
    await expect(fetchAccountBindingExists('1234567891', '100')).rejects.toMatchObject({ code: '424' });
    await expect(requestDeleteAccountBinding('1', '100')).rejects.toMatchObject({ code: '424' });
  });
});

// The check needs only the status, so an empty 200 gives `true`. Reading a binding needs JSON; the
// parsing fails without a status, which is reported as 500.
test('an empty success is a taken card, but no binding', async () => {
  answering(complete(200));
  expect(await fetchAccountBindingExists('1234567891', '100')).toBe(true);
  await expect(fetchAccountBinding('100', '1')).rejects.toMatchObject({ code: '500' });
});

test('points that are no numbers count as none', async () => {
  answering({ totalPoints: 12, availablePoints: 'many', blockedPoints: null });
  expect(await fetchPaybackPoints('1', '100')).toEqual({ totalPoints: 12, availablePoints: 0, blockedPoints: 0 });
});

// The login changes while the call still waits for the connection check, so the request is dropped
// before it reaches the network.
test("a request is not sent with the next customer's login", async () => {
  const host = startHost({ customer: customers.anna });
  const revoking = requestDeleteAccountBinding(customers.anna.id, '100');
  host.logIn(customers.bela);
  await expect(revoking).rejects.toMatchObject({ code: expect.any(String) });
  expect(host.calls('Network', 'DELETE')).toHaveLength(0);
});

// Slashes, question marks and hashes are escaped: `a/b` becomes `a%2Fb` and stays one segment of
// the path.
test('tenant, customer and card number cannot change the path', async () => {
  const host = answering({});
  await fetchPaybackPoints('a/b', '1?x');
  await fetchAccountBindingExists('1/2#', '100');
  expect(host.calls('Network', 'GET').map(([url]) => String(url).split('/loyalty-card')[1])).toEqual([
    '/tenants/1%3Fx/customers/a%2Fb/accountbinding/paybackpoints',
    '/cache/tenants/100/cardnumbers/1%2F2%23/accountbindingexistsrequest',
  ]);
});
