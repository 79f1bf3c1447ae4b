/*
 * Plays both consent layers through the whole dashboard, from the press on a card to what the
 * simulated host has recorded: requests, tracking and messages. The texts come from a registered
 * module whose fetcher each test can change, and single routes can be replaced to delay, refuse or
 * lose an answer. Timers are fake, so a wait passes only through passTime.
 */
import {
  complete,
  customers,
  expectConsoleError,
  passTime,
  refuse,
  type ServiceRequest,
  slowly,
} from '@qv/host-simulator/testing';
import { registerComposingModule } from '@qv/integration';
import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { BINDING, listDeeds, openDashboard, press, settle } from '../dashboard/dashboard.test.setup';

jest.useFakeTimers();

const SERVICES = 'PAYBACK Services bei qv aktiviert';
const REJECTED = 'Marketing Einverständnis abgelehnt';
const ACCEPTED = 'Marketing Einverständnis zugestimmt';
const CHANGE = `PUT ${BINDING}/entitlements`;
const RELOAD = ['GET accountbinding', 'GET paybackpoints'];

const fetchText = jest.fn();
// The reset drops the answers an earlier test has set. By default the text is its own identifier,
// so a test can tell from the screen which version was asked for.
beforeEach(() => {
  fetchText.mockReset().mockImplementation(async ({ identifier }) => ({ text: identifier }));
  registerComposingModule({
    id: 'ContentContainer',
    renderComponent: ({ moduleData }) => <Text>{moduleData.data.text}</Text>,
    fetcher: fetchText,
  });
});

const button = (name: string) => screen.getByRole('button', { name });
/**
 * Replaces the whole answer: a version that isn't among the fields is absent from the binding.
 */
const withBinding = (fields: object) => ({ routes: { [`GET ${BINDING}`]: { paybackCard: '1234567891', ...fields } } });

test('the marketing consent is given and taken back', async () => {
  const host = await openDashboard();
  await press('button', REJECTED);
  await press('button', 'Zustimmen');
  await press('button', ACCEPTED);
  await press('button', 'Widerrufen');
  expect(button(REJECTED)).toBeOnTheScreen();
  // Two rounds of five deeds, first with true, then with false: the opening is tracked, then the
  // decision, then the change is sent and the dashboard loaded again. The decision stands before
  // its request because it is tracked without waiting for the answer.
  expect(listDeeds(host)).toEqual(
    [true, false].flatMap(isAgreed => [
      'payback_third_party_ewe',
      `payback_consent {"thirdPartyEweAgreedTo":${isAgreed}}`,
      `PUT entitlements {"thirdPartyEweAgreedTo":${isAgreed},"thirdPartyEweVersion":1}`,
      ...RELOAD,
    ]),
  );
  // Once for each opening, however often the layer is drawn.
  expect(fetchText).toHaveBeenCalledTimes(2);
});

test('revoking the services ends the binding', async () => {
  const host = await openDashboard();
  await press('button', SERVICES);
  await press('button', 'Widerrufen');
  // Points aren't fetched again here: once the reload finds no binding, the dashboard gives way to
  // the offer to link the accounts.
  expect(listDeeds(host)).toEqual([
    'payback_service_ewe',
    'payback_account_unbinding',
    'DELETE accountbinding',
    'GET accountbinding',
  ]);
  expect(button('Konten verknüpfen')).toBeOnTheScreen();
});

// Version 0 is a real version although it is falsy. In "2/.." the slash is encoded, so the version
// can't add a step to the path.
test.each([
  [SERVICES, 'payback_ewe_serviceagreement_v0'],
  [REJECTED, 'payback_ewe_3rdparty_v2%2F..'],
])('"%s" shows the text in the version of the binding, and cancelling changes nothing', async (card, text) => {
  const host = await openDashboard(withBinding({ serviceAgreementVersion: 0, thirdPartyEweVersion: '2/..' }));
  await press('button', card);
  expect(screen.getByText(text)).toBeOnTheScreen();
  // Drops the deeds of opening the dashboard and the layer, so that the empty list at the end
  // speaks of cancelling alone.
  host.forget();
  await press('button', 'Abbrechen');
  expect(screen.queryByText(text)).toBeNull();
  expect(listDeeds(host)).toHaveLength(0);
});

// The last column counts the fetches. Without a version there is no identifier, so nothing is
// asked for; the other rows ask once and get nothing that can be shown.
test.each([
  ['is missing', { thirdPartyEweVersion: 1 }, null, 1],
  ['is an empty page', { thirdPartyEweVersion: 1 }, { type: 'ContentContainer', data: { modules: [] } }, 1],
  [
    'holds nothing that this app knows',
    { thirdPartyEweVersion: 1 },
    { type: 'ContentContainer', data: { modules: [{ type: 'QVUnheardOf' }] } },
    1,
  ],
  ['has no version', {}, null, 0],
])('nobody can agree to a text that %s', async (_, fields, content, requests) => {
  fetchText.mockResolvedValue(content);
  await openDashboard(withBinding(fields));
  await press('button', REJECTED);
  expect(screen.getByText('Der Inhalt konnte nicht gefunden werden')).toBeOnTheScreen();
  expect(button('Zustimmen')).toBeDisabled();
  // A missing text blocks only the decision; the customer can still leave.
  expect(button('Abbrechen')).toBeEnabled();
  expect(fetchText).toHaveBeenCalledTimes(requests);
});

// The module puts the text straight into a Text element, where an object makes React throw. It has
// to end like a missing text, with the decision locked.
test('nobody can agree to a text that came damaged', async () => {
  expectConsoleError('not valid as a React child');
  fetchText.mockResolvedValue({ text: { damaged: true } });
  await openDashboard(withBinding({ thirdPartyEweVersion: 1 }));
  await press('button', REJECTED);
  expect(screen.getByText('Der Inhalt konnte nicht gefunden werden')).toBeOnTheScreen();
  expect(button('Zustimmen')).toBeDisabled();
});

test('a running change locks the buttons, and still counts when the layer is closed', async () => {
  // The change is carried out first and only its answer is held back for three seconds.
  const change = async ({ usually }: ServiceRequest) => slowly(3000, await usually());
  await openDashboard({ routes: { [CHANGE]: change } });
  await press('button', REJECTED);
  await press('button', 'Zustimmen');
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  expect(button('Zustimmen')).toBeDisabled();
  expect(button('Abbrechen')).toBeDisabled();

  // Closing works while the two buttons are locked, and doesn't cancel the request. The card shows
  // the old state until the answer arrives and its success loads the binding.
  await press('button', 'Schließen');
  expect(button(REJECTED)).toBeOnTheScreen();
  await passTime(3000);
  await settle();
  expect(button(ACCEPTED)).toBeOnTheScreen();
});

/**
 * The service has made the change, but the app is told that it failed.
 */
const loseAnswer = async ({ usually }: ServiceRequest) => {
  await usually();
  return refuse(904);
};

test.each([
  [REJECTED, 'Zustimmen', ACCEPTED],
  [SERVICES, 'Widerrufen', 'Konten verknüpfen'],
])(
  'whoever presses "%s" and "%s" finds what holds when the layer closes, though the answer was lost',
  async (card, decision, result) => {
    await openDashboard({ routes: { [CHANGE]: loseAnswer, [`DELETE ${BINDING}`]: loseAnswer } });
    await press('button', card);
    await press('button', decision);
    // While the failure is on show nothing has been loaded yet, so the new state can't be seen.
    // Closing after a failure reloads instead of merely closing, and that brings it up.
    expect(screen.queryByRole('button', { name: result })).toBeNull();
    await press('button', 'Schließen');
    await settle();
    expect(button(result)).toBeOnTheScreen();
  },
);

// Leaving the screen moves the failure from the layer to a passing message. That message is for
// the customer who revoked, so a login before the answer silences it.
test.each([
  ['the customer hears', false, ['PAYBACK ist gerade nicht erreichbar.']],
  ['the next customer hears nothing', true, []],
])('of a revoke that fails after the screen was closed, %s', async (_, isLeaving, texts) => {
  const host = await openDashboard({ routes: { [`DELETE ${BINDING}`]: slowly(3000, refuse(500)) } });
  await press('button', SERVICES);
  await press('button', 'Widerrufen');
  // Has to happen while the answer is still on its way: with the layer in front, the failure would
  // be shown inside it.
  screen.unmount();
  if (isLeaving) host.logIn(customers.anna);
  await passTime(3000);
  expect(host.messages.map(({ text }) => text)).toEqual(texts);
});

// Only the first fetch fails, and later ones get the default answer. Nothing is pressed in
// between, so the text must have come by a repeated load, and the button unlocks when it takes the
// place of the missing text.
test('a text that failed to load comes by itself, and only then can be agreed to', async () => {
  expectConsoleError('down');
  fetchText.mockRejectedValueOnce(new Error('down'));
  await openDashboard(withBinding({ thirdPartyEweVersion: 1 }));
  await press('button', REJECTED);
  expect(button('Zustimmen')).toBeDisabled();
  await passTime(7000);
  expect(button('Zustimmen')).toBeEnabled();
});

test.each([
  ['is refused', refuse(403), true, /\(40-43\)$/],
  ['completes with an error', complete(500), true, /\(40-50\)$/],
  ['finds no network', {}, false, 'Keine Internetverbindung'],
])('a change that %s says so, and the retry only loads the binding', async (_, answer, isOnline, message) => {
  const host = await openDashboard({ routes: { [CHANGE]: answer } });
  await press('button', REJECTED);
  // Goes offline only now, because the dashboard and the layer have to load first.
  host.setOnline(isOnline);
  await press('button', 'Zustimmen');
  expect(screen.getByText(message)).toBeOnTheScreen();
  // Neither button is left after a failure, so the same change can't be sent again from here.
  expect(screen.queryByRole('button', { name: /Zustimmen|Abbrechen/ })).toBeNull();

  host.setOnline(true);
  host.forget();
  await press('button', 'Erneut versuchen');
  // No PUT is among these: the customer first sees what holds, and can then decide anew.
  expect(listDeeds(host)).toEqual(RELOAD);
  expect(screen.queryByText(message)).toBeNull();
});
