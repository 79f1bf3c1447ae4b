/*
 * Follows the start page messages from the request to the tap, against a simulated host whose
 * routes answer for the message service. The first tests render a page of three modules; later
 * ones call the fetching, the event reporting and the link handling directly. What the code did is
 * read back from the calls that the host recorded.
 */
import { registerComponent, Storage, startCore, unlistedScreen } from '@qv/core';
import { customers, passTime, refuse, startHost } from '@qv/host-simulator/testing';
import { followQvLink, useRenderConfigWithFetchedData } from '@qv/integration';
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { Linking, ScrollView } from 'react-native';
import { initializeStartPageMessageModule } from './index';
import { MessagingFetcherService } from './service/load-messages';
import { trackMessageEvents } from './tracking/message-events';

// The phone answers whether it shows notifications in a tick of its own.
jest.useFakeTimers({ doNotFake: ['nextTick'] });
// Replaced for the whole file, and also used to check that a refused address is not passed on to
// the phone by another way.
jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

const MESSAGES = 'GET /messages/public/:country/messages';
const EVENTS = 'POST /messages/public/:country/events';

const message = (id: string, more: object = {}) => ({
  id,
  type: 'ProgramTeaser',
  data: { headline: `Nachricht ${id}`, subHeadline: 'Mehr dazu', linkTarget: 'qvLink://payback' },
  ...more,
});
/**
 * This message and the next must not be drawn: the first carries a reason for hiding it, the
 * second a type that is not shown.
 */
const hidden = message('h', { hiddenReasons: ['seen too often'] });
const unknown = message('u', { type: 'Video' });
/**
 * Three modules, of which only PROGRAM has a heading. Most page tests fill programMessages alone,
 * which leaves the other two without content.
 */
const entries = ['TRANSACTIONAL', 'ADVERTISEMENT', 'PROGRAM'].map(messageType => ({
  type: 'MessagingContainer',
  data: { messageType, ...(messageType === 'PROGRAM' && { headline: 'Überschrift' }) },
}));

function Page(loginState: object) {
  const [modules] = useRenderConfigWithFetchedData({ config: entries, loginState });
  return modules.map(({ config, provider: { renderComponent: Module } }) => (
    <Module key={config.data.messageType} moduleData={config} />
  ));
}

beforeAll(() => {
  startCore();
  initializeStartPageMessageModule();
  registerComponent(unlistedScreen('Page'), Page);
});

type Host = ReturnType<typeof startHost>;
/**
 * A post carries a JSON list of events. Flattening joins the posts in order, so the result is the
 * same whether events went out together or one by one.
 */
const events = (host: Host) =>
  host
    .calls('Network', 'POST')
    .flatMap(([, request]) => JSON.parse((request as { body: string }).body) as { id: string; eventType: string }[])
    .map(({ id, eventType }) => `${id} ${eventType}`);
/**
 * Keeps the first argument, the type, and the fourth, which holds its details as JSON.
 */
const actions = (host: Host) =>
  host.calls('EventTracker', 'trackUserAction').map(([type, , , keyword]) => [type, JSON.parse(keyword as string)]);

/**
 * Waits for the first button, that is until the messages have been fetched and a card is drawn.
 */
async function openPage(programMessages: object[]) {
  const host = startHost({ customer: customers.anna, routes: { [MESSAGES]: { programMessages }, [EVENTS]: {} } });
  host.show('Page');
  await screen.findAllByRole('button');
  return host;
}

test('one message stands under its heading; a tap is reported and leads on', async () => {
  const host = await openPage([hidden, unknown, message('1')]);
  expect(screen.getByRole('header', { name: 'Überschrift' })).toBeOnTheScreen();
  expect(screen.getAllByRole('button')).toHaveLength(1);
  // The three modules share one request.
  expect(host.calls('Network', 'GET')).toHaveLength(1);

  await userEvent.press(screen.getByRole('button', { name: /Nachricht 1/ }));
  await passTime(0);
  expect(host.calls('Navigation', 'navigateToPayback')).toHaveLength(1);
  expect(events(host)).toEqual(['1 rendered', '1 clicked']);
  // The index counts among the messages shown: this one came third from the service, yet it stands
  // at 0.
  const entry = { id: '1', messageType: 'PROGRAM', index: 0 };
  expect(actions(host)).toEqual([
    ['startpage_messages_noContent', { messageType: 'TRANSACTIONAL' }],
    ['startpage_messages_noContent', { messageType: 'ADVERTISEMENT' }],
    ['startpage_messages_hidden', [{ id: 'h', messageType: 'PROGRAM', hiddenReasons: ['seen too often'], index: 0 }]],
    ['startpage_messages_rendered', [entry]],
    ['startpage_message_click', [entry]],
  ]);
});

test('several messages make a slider without a heading, and count as seen once they are in view', async () => {
  const host = await openPage([message('3'), message('4')]);
  expect(screen.queryByText('Überschrift')).toBeNull();

  // What the phone reports of a slider that shows one card at a time.
  const slider = screen.UNSAFE_getAllByType(ScrollView).find(({ props }) => props.horizontal) as ReturnType<
    typeof screen.getByText
  >;
  // Nothing is laid out in a test, so the sizes are reported by hand: cards of 300 at x = 0 and x
  // = 300 in a slider 300 wide, which leaves exactly one in view.
  const layout = (x: number) => ({ nativeEvent: { layout: { x, y: 0, width: 300, height: 100 } } });
  for (const [index, card] of screen.getAllByRole('button').entries()) fireEvent(card, 'layout', layout(index * 300));
  fireEvent(slider, 'layout', layout(0));
  fireEvent(slider, 'contentSizeChange', 600, 100);
  // Well beyond the 200 milliseconds for which a card has to stay in view.
  await passTime(1000);
  expect(events(host)).toEqual(['3 rendered', '4 rendered', '3 seen']);
  // Moves on by one card width: card 3 leaves and card 4 fills the slider.
  fireEvent.scroll(slider, {
    nativeEvent: {
      contentOffset: { x: 300, y: 0 },
      contentSize: { width: 600, height: 100 },
      layoutMeasurement: { width: 300, height: 100 },
    },
  });
  await passTime(1000);
  expect(events(host).at(-1)).toBe('4 seen');
  expect(actions(host).slice(-2)).toEqual(
    ['3', '4'].map((id, index) => ['startpage_message_seen', [{ id, messageType: 'PROGRAM', index }]]),
  );
});

test('an event of a message is reported again only after its pause, also when the service was down', async () => {
  // The service refuses each event here, so the pause has to count from the attempt and not from a
  // success.
  const host = startHost({ customer: customers.anna, routes: { [EVENTS]: refuse(500) } });
  // Each report lets 100 milliseconds pass. The first a goes out at 0; at 100 only b does, since a
  // is still pausing. At 600, b was sent 500 ago and still waits, while a was sent 600 ago and
  // goes out again.
  const report = async (...ids: string[]) => {
    const done = trackMessageEvents(ids, 'clicked', 'TRANSACTIONAL');
    await passTime(100);
    await done;
  };
  await report('a');
  await report('a', 'b');
  await passTime(400);
  await report('b', 'a');
  expect(events(host)).toEqual(['a clicked', 'b clicked', 'a clicked']);
  // The stored history has b before a, because reporting a again moved it to the end.
  expect(Object.keys((await Storage.read('cmsgStartpageMessagesTrackingHistory_TRANSACTIONAL_clicked')) ?? {})).toEqual(
    ['b', 'a'],
  );
});

// An empty account id counts as no account. The test group contains "&" and "=", which must arrive
// encoded so that it stays one value and adds no second hasLQ.
test.each([
  [
    'whoever is logged in',
    { isLoggedIn: true, hasLumeno: true, paybackAccountId: '' },
    undefined,
    'hasLQ=true&hasPB=false&hasPOI=true',
  ],
  [
    'a test group',
    { isLoggedIn: true, paybackAccountId: '7' },
    { abTestGroup: 'a&hasLQ=true' },
    'hasLQ=false&hasPB=true&hasPOI=true&abTestGroup=a%26hasLQ%3Dtrue',
  ],
  ['nobody', {}, undefined, undefined],
])('messages are asked for in the name of %s', async (_, customer, query, parameters) => {
  const host = startHost({
    customer: customers.anna,
    locale: 'sr-Latn-RS',
    routes: { [MESSAGES]: {} },
  });
  const answer = MessagingFetcherService(query, customer);
  await passTime(100);
  // Without a login the answer is null and no request goes out; an empty answer from the service
  // stays an empty object.
  expect(await answer).toEqual(parameters ? {} : null);
  expect(host.calls('Network', 'GET').map(([address]) => address)).toEqual(
    parameters ? [expect.stringMatching(new RegExp(`/public/rs/messages\\?${parameters}$`))] : [],
  );
});

test('a service that stays down is logged once, and again only after it has answered', async () => {
  const host = startHost({ customer: customers.anna });
  // The numbers are totals: the 503 adds nothing because the service is already known to be down,
  // the empty answer ends that state, and the next failure is logged as the second.
  for (const [answer, times] of [
    [refuse(500), 1],
    [refuse(503), 1],
    [{}, 1],
    [refuse(500), 2],
  ] as const) {
    host.answer({ [MESSAGES]: answer });
    // The fetching throws each failure on after logging it, so the rejection has to be caught
    // here.
    void MessagingFetcherService(undefined, { isLoggedIn: true }).catch(() => {});
    await passTime(100);
    expect(host.calls('Logger', 'error')).toHaveLength(times);
  }
});

test.each([
  ['https://www.qv.example/a?b=c', true],
  ['HTTP://www.qv.example', true],
  ['file:///data/secret', false],
  ['javascript:alert(1)//https://www.qv.example', false],
  ['konto/daten', false],
  ['https:///konto', false],
])('with the login of the customer, %s opens: %s', (address, opens) => {
  const host = startHost();
  followQvLink(`qvLink://loggedin/${address}`);
  // The recorded call holds the address and the empty title, but not the callback.
  expect(host.calls('RaZavoDuridid', 'openAuthenticatedContentLink')).toEqual(opens ? [[address, '']] : []);
  expect(Linking.openURL).not.toHaveBeenCalled();
});

test('lists and fields that are null count as absent', async () => {
  // Null stands here for a whole list, for an entry and for a field; only message a is left to
  // draw.
  const lists = { programMessages: null, advertisementMessages: [null, message('a', { hiddenReasons: null })] };
  startHost({ customer: customers.anna, routes: { [MESSAGES]: lists, [EVENTS]: {} } }).show('Page');
  expect(await screen.findByText('Nachricht a')).toBeOnTheScreen();
});
