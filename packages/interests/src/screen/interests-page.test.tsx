/*
 * Runs the interests screen against a simulated host and checks what the customer sees, what is
 * sent with PUT and which messages the host gets. Tests set the host's answers by route and move
 * the fake clock with passTime, so that taps, logouts and lost connections can fall before a slow
 * answer arrives.
 */
import { type HostRequest, startCore } from '@qv/core';
import { complete, customers, passTime, refuse, slowly, startHost } from '@qv/host-simulator/testing';
import { registerComposingModule } from '@qv/integration';
import { screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { initializeInterestsModule, startInterests } from '../index';

jest.useFakeTimers();

beforeAll(() => {
  startCore();
  startInterests();
  initializeInterestsModule();
});

/**
 * The orders fall from 9 to 6, so the tiles stand in reverse: makeup (7), hairs (8), food (9). The
 * app doesn't know the key garden, so it is filtered out on loading and missing from the saved
 * lists. The app doesn't use since, but has to send it back.
 */
const interests = ['food', 'hairs', 'makeup', 'garden'].map((key, index) => ({
  key,
  order: 9 - index,
  selected: key === 'makeup',
  since: 2024,
}));
const GET = 'GET /interests/fieldofinterest';
const PUT = 'PUT /interests/fieldofinterest';

/**
 * Chains the presses, so each checkbox is looked up only when its turn comes, in the tree as it is
 * by then.
 */
const tap = (...names: string[]) =>
  names.reduce(
    (before, name) => before.then(() => userEvent.press(screen.getByRole('checkbox', { name }))),
    Promise.resolve(),
  );
const marked = () => screen.getAllByRole('checkbox', { checked: true }).map(({ props }) => props.accessibilityLabel);

async function openScreen(routes: Record<string, unknown>) {
  // The routes of a test are spread last and so replace the default answer to GET.
  const host = startHost({ customer: customers.anna, routes: { [GET]: interests, ...routes } });
  host.show('InterestsScreen');
  await screen.findByText('Deine Interessen');
  const saved = () =>
    host.calls('Network', 'PUT').map(([, request]) => JSON.parse((request as HostRequest).body) as typeof interests);
  return {
    host,
    saved,
    // One entry for each PUT, with the keys in the order of the loaded list and not of the taps.
    choices: () => saved().map(list => list.filter(({ selected }) => selected).map(({ key }) => key)),
  };
}

test('quick taps are saved one after the other, in their order, and thanked for once', async () => {
  const { host, saved, choices } = await openScreen({ [PUT]: slowly(300, {}) });
  await tap('Haare', 'Ernährung', 'Make-up');
  expect(marked()).toEqual(['Haare', 'Ernährung']);
  // All three taps show at once, but only the first PUT is out; the others wait in the queue for
  // its answer, which takes 300 ms.
  expect(choices()).toEqual([['hairs', 'makeup']]);
  await passTime(1000);
  expect(choices()).toEqual([
    ['hairs', 'makeup'],
    ['food', 'hairs', 'makeup'],
    ['food', 'hairs'],
  ]);
  expect(saved()[0]?.[0]).toEqual({ key: 'food', order: 9, selected: false, since: 2024 });
  await passTime(1000);
  // Three saves give one message, because the thanks wait 500 ms and then count only for the
  // newest save.
  expect(host.messages).toEqual([
    { kind: 'temporary', feature: 'InterestsPage', text: 'Deine Interessen sind gespeichert.', style: 'Success' },
  ]);
});

test('only the newest save decides whether the choice counts as saved', async () => {
  // Handed out one for each PUT: the first pair of taps fails and then succeeds, the second pair
  // succeeds and then fails.
  const answers = [complete(500), {}, {}, complete(503)];
  const { host, choices } = await openScreen({ [PUT]: () => slowly(300, answers.shift()) });
  await tap('Haare', 'Ernährung');
  await passTime(1000);
  expect(marked()).toHaveLength(3);
  expect(host.messages).toHaveLength(1);

  await tap('Haare', 'Ernährung');
  expect(await screen.findByText(/\(94-50\)$/)).toBeOnTheScreen();
  await passTime(1000);
  // The first save of this pair succeeded, but a newer one had already been asked for, so there
  // are no thanks for it.
  expect(host.messages).toHaveLength(1);
  host.answer({ [PUT]: {} });
  await userEvent.press(screen.getByText('Erneut versuchen'));
  await passTime(1000);
  expect(marked()).toEqual(['Make-up']);
  // The failed save and its retry carry the same keys: taking hairs and food away again leaves
  // makeup.
  expect(choices().slice(-2)).toEqual([['makeup'], ['makeup']]);
  expect(host.messages).toHaveLength(2);
});

test('a choice that the network swallowed is saved when it is back, and stays marked meanwhile', async () => {
  const { host, choices } = await openScreen({ [PUT]: refuse(904) });
  await tap('Haare');
  await passTime(0);
  expect(screen.getByText(/\(94-50\)$/)).toBeOnTheScreen();
  host.setOnline(false);
  host.answer({ [PUT]: slowly(300, {}) });
  // The return of the network alone repeats the failed save, with no tap on the hint.
  host.setOnline(true);
  // The tiles are back before the answer, because update clears the failure as soon as a save
  // starts.
  expect(marked()).toEqual(['Make-up', 'Haare']);
  await passTime(1000);
  expect(choices()).toEqual([
    ['hairs', 'makeup'],
    ['hairs', 'makeup'],
  ]);
});

test.each([
  [
    'the customer hears',
    false,
    ['Deine Interessen konnten nicht gespeichert werden. Bitte versuche es später noch einmal.'],
  ],
  ['the next customer hears nothing', true, []],
])('of a choice that fails after the screen was closed, %s', async (_, isLeaving, texts) => {
  const { host } = await openScreen({ [PUT]: slowly(300, complete(500)) });
  await tap('Haare');
  // Unmounted before the 300 ms are over, so a temporary message is the only way left to tell of
  // the failure.
  screen.unmount();
  // Another login ends the session that the save belongs to, and its failure is then ignored.
  if (isLeaving) host.logIn(customers.bela as never);
  await passTime(1000);
  expect(host.messages.map(({ text }) => text)).toEqual(texts);
});

test("a customer's list, choice and waiting saves end with the login", async () => {
  const { host, choices } = await openScreen({ [PUT]: slowly(300, {}) });
  await tap('Haare', 'Ernährung');
  host.logOut();
  expect(screen.queryByRole('checkbox')).toBeNull();
  expect(await screen.findByText(/\(94-50\)$/)).toBeOnTheScreen();
  host.answer({ [GET]: interests.map(interest => ({ ...interest, selected: interest.key === 'food' })), [PUT]: {} });
  host.logIn(customers.bela as never);
  await passTime(2000);
  // The first PUT was already out at the logout. The second still waited and was dropped when its
  // turn came, as its session had ended.
  expect(choices()).toEqual([['hairs', 'makeup']]);
  // Read from the new customer's list; the earlier choice was tied to the old list and no longer
  // counts.
  expect(marked()).toEqual(['Ernährung']);
  expect(host.messages).toEqual([]);
  await tap('Haare');
  await passTime(0);
  expect(choices().at(-1)).toEqual(['food', 'hairs']);
});

test('a list that does not load can be asked for again', async () => {
  const host = startHost({ customer: customers.anna, routes: { [GET]: refuse(500) } });
  host.show('InterestsScreen');
  await screen.findByText(/\(94-50\)$/);
  host.answer({ [GET]: interests });
  await userEvent.press(screen.getByText('Erneut versuchen'));
  expect(await screen.findByRole('checkbox', { name: 'Haare' })).toBeOnTheScreen();
});

test.each([
  ['what editors wrote', { text: 'Wofür wir sie nutzen' }, 'Wofür wir sie nutzen'],
  ['an apology', null, 'Gerade nicht verfügbar'],
])('the layer on data usage shows %s', async (_, content, shown) => {
  registerComposingModule({
    id: 'ContentContainer',
    renderComponent: ({ moduleData }) => <Text>{moduleData.data.text}</Text>,
    // Any other identifier would show up as the text itself and fail the test, so this also checks
    // what the layer asks for.
    fetcher: async ({ identifier }) => (identifier === 'Interessen_dataUsage' ? content : { text: identifier }),
  });
  const { host } = await openScreen({});
  await userEvent.press(screen.getByRole('link'));
  await passTime(1000);
  expect(screen.getByText(shown)).toBeOnTheScreen();
  expect(host.calls('EventTracker', 'trackUserAction')).toEqual([
    ['interessen_dataUsage', null, null, undefined, false],
  ]);
  await userEvent.press(screen.getByText('Zurück zu Deinen Interessen'));
  await passTime(1000);
  expect(screen.queryByText(shown)).toBeNull();
});
