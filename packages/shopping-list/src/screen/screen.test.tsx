/*
 * Tests the whole screen against a simulated host. Each test opens the list with its own customer,
 * routes, locale or test group, acts through visible texts and roles, and then checks what is
 * drawn and which calls have reached the host.
 */
import { complete, customers, expectConsoleError, passTime, refuse, slowly } from '@qv/host-simulator/testing';
import { registerMyProducts } from '@qv/integration';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { comeBack, count, LISTS, openList, PAGE, press, requests, settle, startFeature } from '../list.test.setup';

// Time passes only when a test lets it, so an answer that takes seconds costs no waiting.
jest.useFakeTimers();
beforeAll(startFeature);

const NOT_AVAILABLE = 'Die Merkliste steht gerade nicht zur Verfügung';
const showTab = (label: string) => press(screen.getByText(label));

test('a guest is told what the list is good for, and can log in', async () => {
  const host = await openList({ customer: undefined });
  expect(screen.getByText('Lieblingsprodukte merken')).toBeVisible();
  await press(screen.getByRole('button', { name: 'Jetzt anmelden' }));
  expect(host.calls('Login', 'startLogin')).toHaveLength(1);
  // Without a customer not one request may go out, neither for the lists nor for a page.
  expect(requests(host)).toEqual([]);
});

// Neither answer is the empty array on which `getListsOrCreate` creates a list: the first has one
// entry, and the second is read as an empty record, on which `readList` throws.
test.each([
  ['none of the right type', [{ id: 1, type: 'WISHES' }]],
  ['an empty body', complete(200)],
])('lists with %s end in the error view, and none is created', async (_, lists) => {
  const host = await openList({ routes: { [LISTS]: lists } });
  expect(screen.getByText(NOT_AVAILABLE)).toBeVisible();
  expect(host.calls('Network', 'POST')).toEqual([]);
});

test.each([LISTS, PAGE])('coming back to the screen tries again after a failed %s', async route => {
  const host = await openList({ routes: { [route]: refuse(500) } });
  expect(screen.getByText(NOT_AVAILABLE)).toBeVisible();
  host.answerAsUsual();
  await comeBack(host);
  // The blank after the 6 keeps a count such as 60 from passing.
  expect(count()).toHaveTextContent(/^6 /);
});

// In the last two cases the phone counts as online, yet the failed request has to lead to the same
// hint.
test.each([
  ['without a network', { isOnline: false }],
  ['on one that lets nothing through', { routes: { [LISTS]: refuse(904) } }],
  ['on one that lets no page through', { routes: { [PAGE]: refuse(904) } }],
])('opened %s, the screen says so, and its button tries again', async (_, phone) => {
  const host = await openList(phone);
  expect(screen.getByText('Keine Internetverbindung')).toBeVisible();
  // Network and routes are both put right, whichever of them the case had broken.
  host.surroundings.isOnline = true;
  host.answerAsUsual();
  await press(screen.getByRole('button', { name: /erneut/i }));
  expect(count()).toHaveTextContent(/^6 /);
});

test('the list of a new customer is created once, also when its button is pressed while the app asks by itself', async () => {
  const host = await openList({ customer: { ...customers.bela, id: 'new' }, routes: { [LISTS]: refuse(904) } });
  // The answer takes 4 seconds. If the app asks by itself after second 3 of the 7 below, its
  // request is still out when the button is pressed.
  host.answer({ [LISTS]: slowly(4000, []) });
  await passTime(7000);
  await press(screen.getByRole('button', { name: /erneut/i }));
  await passTime(4000);
  await settle();
  expect(screen.getByText('Bisher hast Du noch keine Produkte hinzugefügt')).toBeVisible();
  // Two attempts that run side by side would both find no list and send two of these.
  expect(host.calls('Network', 'POST')).toHaveLength(1);
});

test('only group "b" has the switch, which is off again after the second tab', async () => {
  registerMyProducts(({ customerId, isActive }) => <Text>{`Gekauft von ${customerId}, ${isActive}`}</Text>);
  const host = await openList({ abTestGroups: { 'NUBO-10759': 'a' } });
  expect(screen.queryByRole('switch')).toBeNull();
  await act(async () => host.setAbTestGroups({ 'NUBO-10759': 'b' }));
  fireEvent(screen.getByRole('switch'), 'valueChange', true);
  expect(screen.getByText('Erledigt (1)')).toBeVisible();

  // The second press on the same tab must not be tracked: the four views of a tab give three
  // entries below.
  await showTab('Bereits gekauft');
  await showTab('Bereits gekauft');
  expect(screen.getByText('Gekauft von 100002, true')).toBeVisible();
  await showTab('Gemerkt');
  expect(count()).toBeVisible();
  expect(host.calls('EventTracker', 'trackPageMetaInfo')).toEqual(
    ['Gemerkt', 'Bereits gekauft', 'Gemerkt'].map(label => ['shopping_list', '', null, label]),
  );
  // The last "b" comes from the return to the first tab, which mounts the mode selection anew and
  // so also turns the switch off.
  expect(host.calls('TrackingApi', 'trackAbTestParticipation').map(([, group]) => group)).toEqual(['a', 'b', 'b']);
});

test('a second tab that fails costs that tab, for as long as the screen is open', async () => {
  const fallback = () => screen.queryByText('Deine Produkte stehen gerade nicht zur Verfügung');
  expectConsoleError('broken');
  registerMyProducts(() => {
    throw new Error('broken');
  });
  await openList();
  await showTab('Bereits gekauft');
  await showTab('Gemerkt');
  expect(fallback()).toBeNull();
  expect(count()).toBeVisible();
  // This one would draw without an error, so a fallback that is still there proves that the
  // failure has been remembered.
  registerMyProducts(() => null);
  await showTab('Bereits gekauft');
  expect(fallback()).toBeVisible();
});

test.each([
  ['de-AT', '6 Produkte auf Ihrer Merkliste'],
  ['sr-Latn-RS', '6 proizvoda na Vašoj listi želja'],
  ['mk-MK', '6 Produkte auf Deiner Merkliste'],
])('an open list follows the change to %s', async (locale, text) => {
  // Opened in a language that none of the cases expects, so the text can only come from the
  // change.
  const host = await openList({ locale: 'it-IT' });
  await act(async () => host.setLocale(locale));
  await settle();
  expect(count()).toHaveTextContent(text);
});
