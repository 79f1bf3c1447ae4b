/*
 * Runs the checklist against a simulated host and compares the exact requests, tracking events and
 * messages that it receives. Most tests open the list with two open items and a done one, act as
 * the customer would, and move fake time past the answers they have slowed down. The later blocks
 * cover ticks made without a network, which wait and are sent afterwards, and changes of the
 * amount.
 */
import {
  complete,
  customers,
  passTime,
  refuse,
  type ServiceRequest,
  type SimulatedHost,
  slowly,
} from '@qv/host-simulator/testing';
import { registerMyProducts } from '@qv/integration';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import {
  comeBack,
  DELETE,
  drawn,
  events,
  LOOK_UP,
  messages,
  openList,
  PAGE,
  type Phone,
  press,
  requests,
  settle,
  startFeature,
  UPDATE,
  untilSettled,
} from '../list.test.setup';

// The three-second limit and the slow answers pass in fake time, so no test really waits.
jest.useFakeTimers();
beforeAll(() => {
  startFeature();
  registerMyProducts(() => null);
});

/**
 * Two open items and a done one, so the section starts at "Erledigt (1)". Each wob is a 1 followed
 * by the id, which put relies on.
 */
const content = [
  { id: 1, wob: '11', amount: 1, checked: false },
  { id: 2, wob: '12', amount: 25, checked: false },
  { id: 3, wob: '13', amount: 1, checked: true },
];
/**
 * The whole request as one string: the order of the JSON keys counts, and an update carries the
 * amount along with the tick.
 */
const put = (id: number, amount: number, checked: boolean) =>
  `PUT /managedlist/shoppinglist/list-100002/item/${id}?listType=DEFAULT ${JSON.stringify({ itemId: id, wob: `1${id}`, amount, checked })}`;

async function flipSwitch() {
  const control = screen.getByRole('switch', { name: 'Du bist im qv-Markt? Aktiviere hier Deine Einkaufsliste' });
  fireEvent(control, 'valueChange', !control.props.value);
  await settle();
}

/**
 * A test's own routes come last and replace the usual ones. What the start has logged is
 * forgotten, so a test sees nothing but its own calls.
 */
async function openChecklist(routes: Phone['routes'] = {}) {
  const host = await openList({
    abTestGroups: { 'NUBO-10759': 'b' },
    routes: { [PAGE]: { content, totalElements: 3, last: true }, [UPDATE]: {}, [DELETE]: complete(204), ...routes },
  });
  await flipSwitch();
  expect(events(host)).toEqual(['shoppinglist_storemode {"active":true}']);
  host.forget();
  return host;
}

/** What the service was asked to change. */
const changes = (host: SimulatedHost) => requests(host).filter(request => !request.startsWith('GET'));
/**
 * Found by pattern, since the count in the title changes. Pressing it opens or closes the section.
 */
const done = () => screen.getByText(/^Erledigt \(/);
/**
 * Waits until the rows have settled, because a press right after a row has moved is ignored.
 */
const tick = async (wob: number) => {
  await untilSettled();
  await press(screen.getByText(`Artikel ${wob}`));
};
/**
 * The name holds the saved amount and the accessibility value the chosen one: while 0 awaits its
 * confirmation, the button is still found by 25.
 */
const dropdown = (amount: number) => screen.getByRole('button', { name: `${amount} Mal in deiner Einkaufsliste` });
async function choose(from: number, to: number) {
  await press(dropdown(from));
  await press(screen.getByRole('radio', { name: String(to) }));
}
/**
 * Calls the handler of the pull gesture directly.
 */
async function refresh() {
  act(() => screen.getByTestId('checkable-list-open').props.refreshControl.props.onRefresh());
  await settle();
}
async function goOnline(host: SimulatedHost) {
  host.setOnline(true);
  await settle();
}

test('a tick moves its row, draws no other, and can be taken back', async () => {
  const host = await openChecklist();
  // Emptied in place, because an imported binding can't be assigned a new array.
  drawn.length = 0;
  await tick(11);
  // Meant for the row that has just left.
  await press(screen.getByText('Artikel 12'));
  expect(done()).toHaveTextContent('Erledigt (2)');
  expect(new Set(drawn)).toEqual(new Set([11]));

  await press(done());
  // Both lists keep the order of the items, so item 1 comes before item 3 here.
  await press(screen.getAllByRole('checkbox', { name: 'Erledigt', checked: true })[0]);
  await press(done());
  expect(done()).toHaveTextContent('Erledigt (1)');
  expect(changes(host)).toEqual([put(1, 1, true), put(1, 1, false)]);
  // The section was pressed twice, but only opening it is tracked.
  expect(events(host)).toEqual([
    'shoppinglist_check_item {"wob":"11","trigger":"tile"}',
    'shoppinglist_show_done_items',
    'shoppinglist_uncheck_item {"wob":"11","trigger":"checkbox"}',
  ]);
});

test('a tick shows while it is on its way, and is back when the service refuses it', async () => {
  const host = await openChecklist({ [UPDATE]: slowly(500, refuse(404)) });
  await tick(11);
  // This is the checkbox of row 11, still among the open rows. Item 3 is ticked too, but hidden in
  // the closed section.
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(1);
  await passTime(1000);
  expect(screen.queryByRole('checkbox', { checked: true })).toBeNull();
  expect(done()).toHaveTextContent('Erledigt (1)');
  expect(messages(host)).toEqual(['Leider konnte Dein Produkt nicht abgehakt werden.']);
  // A toggle is tracked only once the service has accepted it.
  expect(events(host)).toEqual([]);
});

test('what a second phone has removed leaves when its tick is refused', async () => {
  const host = await openChecklist({ [UPDATE]: refuse(404) });
  // The refusal makes the toggle refresh the list, and this page no longer holds item 1.
  host.answer({ [PAGE]: { content: content.slice(1), totalElements: 2, last: true } });
  await tick(11);
  expect(screen.queryByText('Artikel 11')).toBeNull();
});

test('quick ticks on a slow network ask nothing more of it', async () => {
  // One second is within the limit of three, so nothing counts as let down and catchUp has no
  // reason to send the queue. Comparing all requests also rules out a look-up or a new page.
  const host = await openChecklist({ [UPDATE]: slowly(1000, {}) });
  await tick(11);
  await tick(12);
  await passTime(1000);
  expect(requests(host)).toEqual([put(1, 1, true), put(2, 25, true)]);
});

test.each([
  ['gets no answer', slowly(60_000, {})],
  ["doesn't reach the service", refuse(904)],
  ['comes at a bad moment', complete(503)],
  ['comes too often', refuse(429)],
])('a tick that %s stays, and goes out again after the next that is accepted', async (_, failure) => {
  const host = await openChecklist({ [UPDATE]: failure });
  await tick(11);
  // Covers the limit of three seconds, after which the unanswered tick waits on instead of holding
  // its row.
  await passTime(3000);
  expect(done()).toHaveTextContent('Erledigt (2)');
  host.answer({ [UPDATE]: {} });
  host.forget();
  await tick(12);
  await comeBack(host);
  // Item 2 goes first: its acceptance is what sets off the sending of the older tick.
  expect(changes(host)).toEqual([put(2, 25, true), put(1, 1, true)]);
  expect(messages(host)).toEqual([]);
});

test('a tick that is accepted after its time takes only itself off the queue', async () => {
  // Answers come a second after the limit, so both ticks are already waiting when the service
  // accepts them.
  const host = await openChecklist({ [UPDATE]: slowly(4000, {}) });
  await tick(11);
  await tick(12);
  await passTime(3000);
  await press(done());
  host.setOnline(false);
  // Opens item 12 again while its first request is still out. The late answer then finds a newer
  // tick in the queue and leaves it there, while that of item 11 is dropped.
  await tick(12);
  await passTime(3000);
  host.forget();
  host.setOnline(true);
  await settle();
  expect(changes(host)).toEqual([put(2, 25, false)]);
});

test('a tick right after a change of the amount keeps that amount', async () => {
  const host = await openChecklist({ [UPDATE]: slowly(2000, {}) });
  await choose(25, 3);
  // Waits for the item's turn and reads the item only then, so it carries the 3 and not the 25
  // that the row was drawn with.
  await tick(12);
  await passTime(5000);
  expect(changes(host)).toEqual([put(2, 3, false), put(2, 3, true)]);
});

test('a page that was on its way undoes neither a tick nor a removal', async () => {
  const host = await openChecklist();
  // Holds the state before the tick and the removal, and arrives after both.
  host.answer({ [PAGE]: slowly(2000, { content, totalElements: 3, last: true }) });
  await refresh();
  await tick(11);
  await untilSettled();
  // A single button is found: row 12 is the last open one, and the done rows are not drawn.
  await press(screen.getByTestId('delete-action-button-testid'));
  await passTime(3000);
  expect(screen.getByText('Alles erledigt')).toBeVisible();
  expect(done()).toHaveTextContent('Erledigt (2)');
});

test('beyond a page of ticked items the open ones follow, and only the end of the list means that all is done', async () => {
  // Every page has 50 items that share one state. Starting the ids at 100, 200 and so on keeps
  // them apart.
  const page = (from: number, checked: boolean, last = false) => ({
    content: Array.from({ length: 50 }, (_, index) => ({ id: from + index, wob: String(from + index), checked })),
    last,
  });
  const pages = [page(100, true), page(200, true), refuse(500)];
  const host = await openList({
    abTestGroups: { 'NUBO-10759': 'b' },
    routes: { [PAGE]: ({ query }: ServiceRequest) => pages[Number(query.get('page'))] },
  });
  await flipSwitch();
  // All 100 loaded items are ticked, but the third page has failed, so open ones may still follow.
  expect(screen.queryByText('Alles erledigt')).toBeNull();
  // The route reads this array at each request, so replacing an entry changes the next answer.
  pages[2] = page(300, false);
  pages[3] = page(400, true, true);
  await comeBack(host);
  expect(screen.getByText('Artikel 300')).toBeVisible();
  // The 50 open rows are more than the 20 that suffice, so the fourth page is loaded only on
  // reaching the end. Its 50 ticked items make 150 with the first two pages.
  fireEvent(screen.getByTestId('checkable-list-open'), 'endReached');
  await settle();
  expect(done()).toHaveTextContent('Erledigt (150)');
});

describe('without a network', () => {
  // The network goes after the list has loaded, so there are rows to tick.
  async function tickOffline(...wobs: number[]) {
    const host = await openChecklist();
    host.setOnline(false);
    for (const wob of wobs) await tick(wob);
    return host;
  }

  test('ticks show at once and outlive the tab; the last state of each is sent once', async () => {
    const host = await tickOffline(11, 12);
    await refresh();
    expect(screen.getByText('Alles erledigt')).toBeVisible();
    await press(done());
    // Takes the first tick back. The queue holds one entry for each item, so this one replaces it.
    await tick(11);
    await press(screen.getByText('Bereits gekauft'));
    expect([changes(host), messages(host)]).toEqual([[], []]);

    host.forget();
    await goOnline(host);
    // By now the queue is empty, so a second return of the network must add neither a request nor
    // an event.
    await goOnline(host);
    // Item 1 was changed last but goes first, because setting an existing key of a Map keeps its
    // place.
    expect(changes(host)).toEqual([put(1, 1, false), put(2, 25, true)]);
    expect(events(host)).toEqual(['shoppinglist_device_state_online']);
  });

  test('a tick waits on, without a word, when the network is gone again at once', async () => {
    const host = await tickOffline(11);
    // Both happen before anything has settled, so the sending begins and then finds no network.
    host.setOnline(true);
    host.setOnline(false);
    await settle();
    expect([changes(host), messages(host)]).toEqual([[], []]);
    await goOnline(host);
    expect(changes(host)).toEqual([put(1, 1, true)]);
  });

  test('many ticks go out a few at a time, each with its own three seconds', async () => {
    const many = Array.from({ length: 9 }, (_, index) => ({ ...content[0], id: index, wob: String(11 + index) }));
    // Three lanes take nine ticks in three rounds of two seconds. The last round ends after six,
    // which works only because the three-second limit of a tick starts when it is sent.
    const host = await openChecklist({ [PAGE]: { content: many, last: true }, [UPDATE]: slowly(2000, {}) });
    host.setOnline(false);
    for (const { wob } of many) await tick(Number(wob));
    await goOnline(host);
    expect(changes(host)).toHaveLength(3);
    await passTime(7000);
    await goOnline(host);
    expect(changes(host)).toHaveLength(many.length);
    expect(messages(host)).toEqual([]);
  });

  test('waiting ticks also go out when the look-up of their amounts takes long', async () => {
    const host = await tickOffline(11, 12);
    host.answer({ [LOOK_UP]: slowly(4000, { content: [] }) });
    await goOnline(host);
    await passTime(5000);
    // No amount comes from the look-up, so each tick goes out with the one its item already has.
    expect(changes(host)).toEqual([put(1, 1, true), put(2, 25, true)]);
  });

  test('a waiting tick leaves the amount that another phone has set meanwhile', async () => {
    const host = await tickOffline(12);
    host.answer({ [LOOK_UP]: { content: [{ itemId: 2, wob: '12', amount: 7 }] } });
    await goOnline(host);
    // The 7 from the look-up wins over the 25 on the screen.
    expect(changes(host)).toEqual([put(2, 7, true)]);
  });

  test('ticks that the service refuses are given up with one message, and stay on the screen', async () => {
    const host = await tickOffline(11, 12);
    host.answer({ [UPDATE]: refuse(404) });
    await goOnline(host);
    // Refused ticks have left the queue, so this adds no third request.
    await goOnline(host);
    expect(changes(host)).toHaveLength(2);
    // Both sendings fail, but Promise.all rejects once, hence one message.
    expect(messages(host)).toEqual(['Deine Änderungen konnten leider nicht gespeichert werden.']);
    expect(done()).toHaveTextContent('Erledigt (3)');
  });

  test('a tick that is made while an older one is being sent has the last word', async () => {
    const host = await tickOffline(11);
    await press(done());
    host.answer({ [UPDATE]: slowly(1500, {}) });
    await goOnline(host);
    host.setOnline(false);
    // Queues up behind the request that is still out, and becomes the waiting tick only after that
    // one was accepted and dropped.
    await tick(11);
    await passTime(2000);
    expect(done()).toHaveTextContent('Erledigt (1)');
    await goOnline(host);
    await passTime(2000);
    expect(changes(host)).toEqual([put(1, 1, true), put(1, 1, false)]);
  });

  test("one customer's ticks are not sent for the next", async () => {
    const host = await tickOffline(11);
    host.logOut();
    host.logIn(customers.anna);
    await goOnline(host);
    await settle();
    // Checks the network calls themselves, whichever customer they would be for.
    expect(host.calls('Network', 'PUT')).toEqual([]);
  });

  /** The network is back, and the host has not said so. */
  function comeBackUnannounced(host: SimulatedHost) {
    // Set directly, since setOnline would also tell the app and start the sending.
    host.surroundings.isOnline = true;
  }

  test('a waiting tick outlives a refresh, and is sent when a list shows again', async () => {
    const host = await tickOffline(11);
    comeBackUnannounced(host);
    await refresh();
    // The fresh page still calls item 1 open; the waiting tick is laid over it.
    expect(done()).toHaveTextContent('Erledigt (2)');
    await flipSwitch();
    expect(changes(host)).toContain(put(1, 1, true));
  });

  test('a waiting tick is not sent after a newer change that is still on its way', async () => {
    const host = await tickOffline(11);
    await press(done());
    comeBackUnannounced(host);
    host.answer({ [UPDATE]: slowly(1500, {}) });
    await tick(11);
    // The queue now holds the newer tick. Its second sending waits for the item's turn, finds the
    // tick already dropped, and does nothing.
    await goOnline(host);
    await passTime(4000);
    expect(changes(host)).toEqual([put(1, 1, false)]);
  });

  test.each([
    ['a newer change', () => choose(25, 3), put(2, 3, true)],
    [
      'the removal',
      () => press(screen.getAllByTestId('delete-action-button-testid')[1]),
      'DELETE /v2/shopping-lists/items/2?listType=DEFAULT',
    ],
  ])('a waiting tick leaves when %s of its item is accepted', async (_, change, request) => {
    const host = await tickOffline(12);
    await press(done());
    comeBackUnannounced(host);
    await change();
    await goOnline(host);
    expect(changes(host)).toEqual([request]);
  });
});

describe('the amount', () => {
  // Shows no dialog but records the call, whose third argument holds the buttons that answerDialog
  // presses.
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  async function answerDialog(text: string) {
    alert.mock.lastCall?.[2]?.find(button => button.text === text)?.onPress?.();
    await settle();
  }

  test('is changed on the service, and falls back when that fails', async () => {
    const host = await openChecklist();
    expect(dropdown(25)).toHaveAccessibilityValue({ text: '25' });
    await choose(1, 30);
    host.answer({ [UPDATE]: complete(500) });
    await choose(30, 2);
    expect(dropdown(30)).toHaveAccessibilityValue({ text: '30' });
    expect(changes(host)).toEqual([put(1, 30, false), put(1, 2, false)]);
    // The failed change to 2 isn't tracked. The skip is the previous amount less the next: 1 - 30
    // = -29.
    expect(events(host)).toEqual([
      'shoppinglist_change_amount {"wob":"11","previousAmount":1,"nextAmount":30,"skip":-29}',
    ]);
    expect(messages(host)).toEqual(['Menge konnte nicht geändert werden']);
  });

  // The number counts the DELETE requests: declining sends none, accepting sends one that fails.
  test.each([
    ['Abbrechen', 0],
    ['Produkt löschen', 1],
  ])('is back after 0 and "%s" while the service deletes nothing', async (answer, attempts) => {
    const host = await openChecklist({ [DELETE]: refuse(500) });
    await choose(25, 0);
    expect(dropdown(25)).toHaveAccessibilityValue({ text: '0' });
    await answerDialog(answer);
    expect(dropdown(25)).toHaveAccessibilityValue({ text: '25' });
    expect(changes(host)).toHaveLength(attempts);
  });

  test('0 removes the item after a confirmation, and a swipe without one', async () => {
    const host = await openChecklist();
    await choose(25, 0);
    await answerDialog('Produkt löschen');
    await press(screen.getByTestId('delete-action-button-testid'));
    expect(screen.queryByText(/Artikel/)).toBeNull();
    // Removal by amount logs the swipe event too, as both ways share one delete function. The
    // store mode event comes from the swipe alone.
    expect(events(host)).toEqual([
      'shoppinglist_remove_item_swipe {"wob":"12"}',
      'shoppinglist_change_amount {"wob":"12","previousAmount":25,"nextAmount":0,"skip":25}',
      'shoppinglist_remove_item_storemode',
      'shoppinglist_remove_item_swipe {"wob":"11"}',
    ]);
  });
});
