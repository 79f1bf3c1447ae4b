/*
 * Runs the registered LumenoScreen against a simulated host and checks which of its faces shows:
 * the login hint, the registration, the error or the loading sign. The core and the component are
 * set up once, while each test starts a host of its own. Spies replace single functions of that
 * host and are restored after each test.
 */
import { startCore } from '@qv/core';
import { customers, passTime, type SimulatedHost, startHost } from '@qv/host-simulator/testing';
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
  const host = startHost({ customer: customers.anna });
  host.show('LumenoScreen');
  expect(await screen.findByText(/ \(91-43\)$/)).toBeOnTheScreen();
  // Somebody who was a member when the screen opened is not led on, because useWayIn compares with
  // the membership of the first render.
  expect(host.calls('Navigation', 'navigateToLumeno')).toHaveLength(0);
});

test.each<[string, Parameters<typeof startHost>[0], (host: SimulatedHost) => void]>([
  ['has just joined', { customer: customers.bela }, host => host.changeCustomer({ hasLumeno: true })],
  ['logs in as a member', {}, host => host.logIn(customers.anna)],
])('whoever %s is led on into the programme, once the page above is gone', async (_, surroundings, join) => {
  const host = startHost(surroundings);
  const deeds: string[] = [];
  // Both spies write into one list, so the test sees the order across the two functions and not
  // only that each was called.
  for (const deed of ['navigateBack', 'navigateToLumeno'] as const)
    jest.spyOn(host.modules.Navigation, deed).mockImplementation(() => void deeds.push(deed));
  host.show('LumenoScreen');
  await passTime(100);
  // The page on top hides LumenoScreen before the customer becomes a member. The effect has to
  // wait, so the list stays empty until the page closes.
  host.open('WebPage');
  join(host);
  await passTime(100);
  expect(deeds).toEqual([]);
  host.close();
  expect(deeds).toEqual(['navigateBack', 'navigateToLumeno']);
  // useWayIn goes on answering true after it has led the customer on, so the loading sign stays
  // and the error does not flash up.
  expect(screen.queryByText(/91-43/)).toBeNull();
});

// Either way the registration address stays absent: the first answer holds none for lumeno, the
// second is a rejection.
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
