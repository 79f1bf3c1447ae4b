import { startCore } from '@qv/core';
import { customers, passTime, startHost } from '@qv/host-simulator/testing';
import { screen, userEvent } from '@testing-library/react-native';
import { registerLumenoComponent } from '../index';

jest.useFakeTimers();

beforeAll(() => {
  startCore();
  registerLumenoComponent();
});
afterEach(() => jest.restoreAllMocks());

const press = async (name: string) => userEvent.press(await screen.findByRole('button', { name }));

test('a guest is asked to log in, in German in every country, and is then offered the registration', async () => {
  const host = startHost({ locale: 'cs-CZ' });
  host.show('LumenoScreen');
  expect(await screen.findByText('Jetzt mit qv-Konto teilnehmen')).toBeOnTheScreen();
  await press('Jetzt anmelden');
  expect(host.calls('Login', 'startLogin')).toEqual([[]]);

  host.logIn(customers.bela);
  await press('Jetzt lumeno freischalten');
  expect(screen.getByText('Informative Newsletter')).toBeOnTheScreen();
  expect(screen.queryByText('Jetzt mit qv-Konto teilnehmen')).toBeNull();
  expect(host.calls('RaZavoDuridid', 'openAuthenticated')).toEqual([
    ['https://www.qv.example/lumeno?target=registration', 'lumeno'],
  ]);
});

test('a member gets an error', async () => {
  startHost({ customer: customers.anna }).show('LumenoScreen');
  expect(await screen.findByText(/ \(91-43\)$/)).toBeOnTheScreen();
});

test.each([
  ['knows no address', () => Promise.resolve({ endpoints: { qv: { base: 'https://qv.example' } } })],
  ['fails', () => Promise.reject(new Error('no configuration'))],
])('where the host %s, even a guest sees it loading', async (_, answer) => {
  const host = startHost();
  jest.spyOn(host.modules.Environment, 'currentCountryConfig').mockImplementation(answer);
  host.show('LumenoScreen');
  await passTime(1000);
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});
