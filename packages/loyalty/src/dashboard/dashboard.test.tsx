/*
 * Renders the page against a simulated host and checks what a customer with a bound card sees and
 * sets off. `openDashboard` waits for the loads and then makes the host forget what it received,
 * so `listDeeds` reports just what the test itself caused. A test changes the points service by
 * passing an answer under the `POINTS` route; without one the host's usual answer holds.
 */
import { complete, customers, passTime, refuse, type ServiceRequest, slowly } from '@qv/host-simulator/testing';
import { fireEvent, screen } from '@testing-library/react-native';
import { BINDING, listDeeds, openDashboard, press, settle } from './dashboard.test.setup';

jest.useFakeTimers();

/**
 * Method, space and path pattern form the key under which a test replaces the answer.
 */
const POINTS = `GET ${BINDING}/paybackpoints`;

test('shows the points, speaks them without the degree sign, and hides most of the card number', async () => {
  // A number, a text and a null: by the rule of `toPoints` they must come out as 1.234, 1.000 and
  // 0.
  await openDashboard({ routes: { [POINTS]: { totalPoints: 1234, availablePoints: '1000', blockedPoints: null } } });
  expect(screen.getByLabelText('1.234 P')).toHaveTextContent('1.234 °P');
  expect(screen.getByLabelText('1.000 P einlösbar')).toHaveTextContent('1.000 °P');
  expect(screen.getByLabelText('0 P vorgemerkt')).toBeOnTheScreen();
  expect(screen.getByText('Kundennummer: ******7891')).toBeOnTheScreen();
  expect(screen.getByText('aktiviert')).toHaveStyle({ fontFamily: 'DOVevorIZ-Bold' });
});

test("each link is tracked, then opens the operator's page, once for a double press", async () => {
  const host = await openDashboard();
  // Fired without waiting, so the second press follows before any simulated time has passed. The
  // list below still expects one tracking entry and one opened page for the pair.
  fireEvent.press(screen.getByRole('link', { name: 'Alle Transaktionen' }));
  await press('link', 'Alle Transaktionen');
  await press('link', 'Meine Daten auf payback.example verwalten');
  await press('link', 'Einwilligungserklärungen auf payback.example verwalten');
  expect(listDeeds(host)).toEqual([
    'payback_link_points',
    'open https://test.payback.example/punktekonto',
    'payback_link_data',
    'open https://test.payback.example/info/mein-payback/stammdaten',
    'payback_link_ewe',
    'open https://test.payback.example/info/mein-payback/einwilligungen',
  ]);
});

test('the help icon opens the help on points', async () => {
  const host = await openDashboard();
  await press('button', 'Erklärung zu den Punkten');
  expect(listDeeds(host)).toEqual(['payback_points_help']);
  expect(host.front).toMatchObject({ key: 'PaybackPointsHelpView', title: 'Meine PAYBACK °Punkte' });
});

// One of the buttons is the help.
test.each([
  ['de-AT', 3, 3],
  ['cs-CZ', 2, 3],
  ['ro-RO', 2, 0],
])('%s has %i buttons and %i links', async (locale, buttons, links) => {
  // The buttons fall from 3 to 2 where the third-party consent is left out. The links fall to 0
  // where the country has no operator URLs, since `OperatorLink` then draws nothing.
  await openDashboard({ locale });
  expect(screen.getAllByRole('button')).toHaveLength(buttons);
  expect(screen.queryAllByRole('link')).toHaveLength(links);
});

test('without points at the service, card number, links and settings stay', async () => {
  await openDashboard({ routes: { [POINTS]: refuse(404) } });
  expect(screen.getByText('Deine °Punkte können gerade nicht angezeigt werden.')).toBeOnTheScreen();
  // The `$` matters: the message above contains "°Punkte", and only a figure ends in "°P".
  expect(screen.queryByText(/°P$/)).toBeNull();
  expect(screen.getByText('Kundennummer: ******7891')).toBeOnTheScreen();
  expect(screen.getAllByRole('link')).toHaveLength(3);
});

test('failed points hide the whole page until they are loaded again', async () => {
  const host = await openDashboard({ routes: { [POINTS]: complete(500) } });
  expect(screen.getByText(/\(41-50\)$/)).toBeOnTheScreen();
  expect(screen.queryByText('Einstellungen')).toBeNull();
  // Has to come before the press, or the retry would meet the 500 again.
  host.answerAsUsual();
  await press('button', 'Erneut versuchen');
  // A single request: the retry loads the points and leaves the binding alone.
  expect(listDeeds(host)).toEqual(['GET paybackpoints']);
  expect(screen.getByText('1.234 °P')).toBeOnTheScreen();
});

test("a former customer's late points never show", async () => {
  const points = ({ customerId, usually }: ServiceRequest) =>
    customerId === customers.bela.id ? slowly(5000, { totalPoints: 777 }) : usually();
  const host = await openDashboard({ routes: { [POINTS]: points } });
  // Opening the page took 4 × 100 ms, so the answer that needs 5000 ms is still out and the page
  // is loading.
  expect(screen.queryByText('Einstellungen')).toBeNull();
  host.logIn(customers.anna);
  await settle();
  // Goes past the 5000 ms, so the late 777 points have arrived by the time the figures are
  // checked.
  await passTime(6000);
  expect(screen.getByText('2.860 °P')).toBeOnTheScreen();
  expect(screen.queryByText('777 °P')).toBeNull();
});
