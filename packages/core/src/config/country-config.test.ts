/*
 * Checks that the answers of the host, complete or not, become a record with nothing but usable
 * addresses, by way of the hook and of the plain function.
 */
import { startHost } from '@qv/host-simulator/testing';
import { renderHook, waitFor } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { getCountryConfig, useCountryConfig } from './country-config';

const answerWith = (answer: () => Promise<unknown>) =>
  jest.spyOn(NativeModules.Environment, 'currentCountryConfig').mockImplementationOnce(answer);

test('a view has no addresses until the host has answered, and never an empty one', async () => {
  startHost();
  // `||` turns the empty `appLink` into undefined, and `toEqual` skips undefined properties, so
  // only `shopUrl` counts below.
  answerWith(async () => ({ endpoints: { qv: { base: 'https://qv.example' }, payback: { appLink: '' } } }));
  const { result } = renderHook(useCountryConfig);
  expect(result.current).toEqual({});
  await waitFor(() => expect(result.current).toEqual({ shopUrl: 'https://qv.example' }));
});

test.each([
  ['refuses', () => Promise.reject(new Error('no configuration'))],
  ['answers nothing', async () => null],
])('a host that %s gives no addresses', async (_, answer) => {
  // An answer of null throws at `.endpoints`, and so ends in the same catch as the refusal.
  startHost();
  answerWith(answer);
  expect(await getCountryConfig()).toEqual({});
});
