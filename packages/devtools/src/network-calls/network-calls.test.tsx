/*
 * Drives the network view by its labels against a simulated host, and reads the results from the
 * log field. The core and the view are registered once, while each test starts a host with the
 * routes it needs.
 */
import { startCore } from '@qv/core';
import { complete, customers, passTime, slowly, startHost } from '@qv/host-simulator/testing';
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { registerNetworkCalls } from '../index';

jest.useFakeTimers();

beforeAll(() => {
  startCore();
  registerNetworkCalls();
});

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
/**
 * The log is an editable input, so its text is in the `value` prop and not in child elements.
 */
const getLog = () => screen.getByLabelText('Log').props.value;

/**
 * Passes only 10 ms after the press, so a slower answer is still on its way when this returns.
 */
async function call(path: string) {
  fireEvent.changeText(screen.getByLabelText('Path'), path);
  await press('Make an unauthenticated call');
  await passTime(10);
}

test('the path that stands there at first answers with the imprint, in its raw envelope', async () => {
  startHost().show('NetworkCalls');
  expect(getLog()).toBe('Network Output Log:');
  await press('Make an unauthenticated call');
  await passTime(10);
  expect(JSON.parse(getLog())).toMatchObject({ success: 'true', code: '200', data: { title: 'Impressum' } });
});

// The spaces around the path show that nothing trims it.
test.each([
  ['GET', 'Make an unauthenticated call', { authorizationMode: 'none' }],
  ['POST', 'Make an authenticated call', { authorizationMode: 'enforce', body: '' }],
  ['PUT', 'Make an unauthenticated call', { authorizationMode: 'none', body: '' }],
] as const)('%s hands the host the path as typed, and no more than it needs', async (method, button, request) => {
  const host = startHost({ customer: customers.anna, routes: { [`${method} /ping`]: 'pong' } });
  // A spy still calls the real operation, so the route answers as usual.
  const operation = jest.spyOn(host.modules.Network, method.toLowerCase() as Lowercase<typeof method>);
  host.show('NetworkCalls');
  await press('Method');
  await userEvent.press(screen.getByRole('radio', { name: method }));
  fireEvent.changeText(screen.getByLabelText('Path'), ' /ping ');
  await press(button);
  // Strict equality also rejects a key whose value is undefined: a GET must have no `body` key at
  // all.
  expect(operation.mock.calls).toStrictEqual([[' /ping ', request]]);
  operation.mockRestore();
});

test('the answer that comes last stays, also one of an error', async () => {
  const routes = { 'GET /slow': slowly(1000, complete(500)), 'GET /quick': 'quick' };
  startHost({ routes }).show('NetworkCalls');
  // The slow call is sent first but answers last, after the quick one has been shown. Its 500
  // arrives as a normal envelope and replaces the log.
  await call('/slow');
  await call('/quick');
  expect(getLog()).toContain('quick');
  await passTime(1000);
  expect(getLog()).toBe('{"success":"true","code":"500","data":null}');
});
