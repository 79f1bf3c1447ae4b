/*
 * Drives the predictive shopping screen against a simulated host, covering loading, adding all,
 * deleting, failures, a change of customer and the pinned summary. Each case opens the screen
 * through one helper, then changes the host's answers, presses something and lets time pass. It
 * checks the rows on the screen as well as the requests and events that reached the host. Time is
 * faked, so the order of presses and waits decides which answer arrives first.
 */
import {
  complete,
  customers,
  passTime,
  refuse,
  type ServiceRequest,
  slowly,
  startHost,
} from '@qv/host-simulator/testing';
import { notifyStoreAvailabilities, resetStoreAvailabilities } from '@qv/integration';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Animated, View } from 'react-native';
import { getEvents, getRequests, getWobs, onTileDrawn, startShop } from '../shop.test.setup';

jest.useFakeTimers();
beforeAll(startShop);
// Puts back the methods of View and Animated.Value that the last case replaces on their
// prototypes.
afterEach(() => jest.restoreAllMocks());

const NEXT_BASKET = 'GET /predictive-shopping/public/v1/:country/recommendations/next-basket';
const IGNORE = 'POST /predictive-shopping/public/v1/:country/interaction/ignore';

// The shampoo is in Anna's cart.
const [SHAMPOO, TOOTHPASTE, COFFEE, SHOWER_GEL] = [649007, 544481, 1322022, 839357];
/**
 * The coffee's number comes as text and the others as numbers, so both forms go through the
 * mapping.
 */
const basket = {
  data: [
    { wob: SHAMPOO },
    { wob: TOOTHPASTE, type: 'almost-empty' },
    { wob: String(COFFEE) },
    { wob: SHOWER_GEL, showInspireHighlighting: true },
  ],
  abTest: [{ testId: 'RECO-1', group: 'b' }],
};

/**
 * Routes are merged, so a case can replace one and keep the basket. The rest is spread last, which
 * lets `customer: undefined` override the default customer.
 */
async function open({ routes, ...surroundings }: Parameters<typeof startHost>[0] = {}) {
  const host = startHost({
    customer: customers.anna,
    abTestGroups: { 'VOSK-8003': 'a', 'RECO-1': 'b' },
    routes: { [NEXT_BASKET]: basket, ...routes },
    ...surroundings,
  });
  // Keeps availabilities that an earlier case gave out from reaching this one.
  resetStoreAvailabilities();
  host.show('PredictiveShoppingScreen');
  await passTime(300);
  // The first wait brings the answer; the second leaves time for what it sets off, such as the 100
  // ms fade of the spinner.
  await passTime(300);
  return host;
}

/**
 * `row` counts from 0 among the rows on the screen now, so after a delete the same number means
 * the next product.
 */
const pressDelete = (row: number) =>
  fireEvent.press(screen.getAllByRole('button', { name: 'Produkt entfernen' })[row] as never);

test('lists the predictions that are not in the cart, asked for once and with the groups', async () => {
  const host = await open();
  expect(getWobs('row')).toEqual([TOOTHPASTE, COFFEE, SHOWER_GEL]);
  // `getByText` fails on two matches, so this also shows that the pinned summary starts out
  // hidden.
  expect(screen.getByText('3 Empfehlungen')).toBeOnTheScreen();
  expect(screen.getAllByText('Inspiration für Dich')).toHaveLength(1);
  expect(screen.queryByTestId('predictiveShoppingListLoading')).toBeNull();
  // The size is the list's basket size. Groups the customer is not in are sent empty, and a test
  // that is not for recommendations is left out.
  expect(getRequests(host, '/next-basket')).toEqual([
    '/predictive-shopping/public/v1/de/recommendations/next-basket?size=15&RECO-1=b&RECO-2=&RECO-3=&RECO-4=',
  ]);
  expect(host.calls('TrackingApi', 'trackAbTestParticipation')).toContainEqual(['RECO-1', 'b']);

  fireEvent.press(screen.getByLabelText(String(TOOTHPASTE)));
  // The shampoo came first and keeps rank 1 although it has no row, so the toothpaste has rank 2.
  expect(getEvents(host, 'recommendation.clicked')).toMatchObject([{ recommendation: { wob: TOOTHPASTE, rank: 2 } }]);
});

test('a prediction without an article number gets no row and is not counted', async () => {
  const host = await open({ routes: { [NEXT_BASKET]: { data: [{ wob: null }, { wob: TOOTHPASTE }] } } });
  expect(getWobs('row')).toEqual([TOOTHPASTE]);
  expect(screen.getByText('1 Empfehlung')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText(String(TOOTHPASTE)));
  // The entry without a number still takes up rank 1.
  expect(getEvents(host, 'recommendation.clicked')).toMatchObject([{ recommendation: { rank: 2 } }]);
});

test('a guest sees nothing, and nothing is asked', async () => {
  const host = await open({ customer: undefined });
  expect(screen.queryByTestId('predictiveShoppingList')).toBeNull();
  expect(getRequests(host, '/predictive-shopping/')).toEqual([]);
});

test('adds all in one request; the slider then reports under the confirmation, without asking again', async () => {
  const host = await open();
  const offer = { isPurchasable: true };
  act(() => notifyStoreAvailabilities({ [TOOTHPASTE]: offer, [COFFEE]: offer, [SHOWER_GEL]: offer }));
  fireEvent.press(screen.getByRole('button', { name: 'Alles in den Warenkorb' }));
  await passTime(300);

  expect(screen.getByText('Alle Produkte hinzugefügt')).toBeOnTheScreen();
  expect(getRequests(host, '/cart/entries', 'POST')).toHaveLength(1);
  expect(getEvents(host, 'addMultiple2cart:recommendations')).toHaveLength(1);
  expect(getEvents(host, 'addMultiple-predictive-shopping-summary')).toHaveLength(1);
  // Each product is reported with its own rank from the answer, not with its place among those
  // added.
  expect(getEvents(host, 'recommendation.addedToCart').map(({ recommendation }) => recommendation.rank)).toEqual([
    2, 3, 4,
  ]);
  // The toothpaste is the one article in the basket with a `type`, and the one expected here.
  expect(getRequests(host, '/interaction/add-to-cart', 'POST')).toEqual([
    expect.stringContaining(`wobs=${TOOTHPASTE}`),
  ]);

  fireEvent.press(screen.getAllByTestId('tall tile')[0] as never);
  expect(getEvents(host, 'recommendation.clicked')).toEqual([
    {
      recommendation: { wob: 922067, rank: 1, technicalType: 'complementary' },
      context: { businessType: 'complementary-next-basket', pageType: 'predictive-shopping:confirmation' },
    },
  ]);
  // The page type has changed to the confirmation, yet the slider's answer is shared under its
  // address alone.
  expect(getRequests(host, '/v2/DE/')).toHaveLength(1);
});

test('deletes that overlap remove their own rows, and draw no other row again', async () => {
  // The toothpaste's answer takes 500 ms and the coffee's none, so the second delete finishes
  // first.
  const firstIsSlow = ({ query }: ServiceRequest) =>
    slowly(query.get('wobs') === String(TOOTHPASTE) ? 500 : 0, complete(204));
  const host = await open({ routes: { [IGNORE]: firstIsSlow } });
  // Forgets the drawings made while opening, so that only those caused by the deletes count.
  onTileDrawn.mockClear();
  pressDelete(0);
  // The toothpaste still has its row while its answer is awaited, so row 1 is the coffee.
  pressDelete(1);
  await passTime(100);
  expect(getWobs('row')).toEqual([TOOTHPASTE, SHOWER_GEL]);
  await passTime(1000);

  expect(getWobs('row')).toEqual([SHOWER_GEL]);
  expect(screen.getByText('1 Empfehlung')).toBeOnTheScreen();
  // Holds as long as the row's item and callbacks keep their identity through both deletes.
  expect(onTileDrawn).not.toHaveBeenCalledWith('row', SHOWER_GEL);
  expect(host.messages.at(-1)?.text).toBe('Das Produkt wurde entfernt.');
  expect(getEvents(host, 'recommendation.seen')).toHaveLength(2);
  expect(getEvents(host, 'recommendation.ignored')).toHaveLength(2);
  expect(getRequests(host, '/next-basket')).toHaveLength(1);

  // The shampoo is still predicted: it is only in the cart.
  pressDelete(0);
  await passTime(100);
  expect(screen.getByText('Alle Produkte hinzugefügt')).toBeOnTheScreen();
});

test('a double press deletes and reports once', async () => {
  const host = await open({ routes: { [IGNORE]: slowly(100, complete(204)) } });
  pressDelete(0);
  // Pressed before the answer at 100 ms, so row 0 is still the same product.
  pressDelete(0);
  await passTime(300);
  expect(getWobs('row')).toEqual([COFFEE, SHOWER_GEL]);
  expect(getRequests(host, '/interaction/ignore', 'POST')).toHaveLength(1);
  expect(getEvents(host, 'recommendation.seen')).toHaveLength(1);
  expect(getEvents(host, 'recommendation.ignored')).toHaveLength(1);
});

// Only 204 means deleted: even a 200 leaves the row in place and brings a message.
test.each([
  ['answers otherwise', complete(200), true, ['displayTemporary']],
  ['fails', refuse(500), true, []],
  ['is out of reach', complete(204), false, ['displayOfflineMessage']],
])('the row stays when the service %s', async (_, answer, isOnline, messages) => {
  const host = await open({ routes: { [IGNORE]: answer } });
  // The network goes after the list has loaded, so it is the delete that fails and not the
  // opening.
  host.setOnline(isOnline);
  pressDelete(0);
  await passTime(100);
  expect(getWobs('row')).toHaveLength(3);
  expect(host.received.filter(({ module }) => module === 'ErrorMessage').map(({ name }) => name)).toEqual(messages);
  expect(getEvents(host, 'recommendation.ignored')).toEqual([]);
});

// A refused request and a completed one with status 500 must end in the same view.
test.each([refuse(500), complete(500)])(
  'a failure shows the error and no slider, unless there are predictions: %j',
  async failure => {
    const host = await open({ routes: { [NEXT_BASKET]: failure } });
    expect(screen.getByText('Ein Fehler ist aufgetreten')).toBeOnTheScreen();
    expect(screen.queryByText('Das passt dazu')).toBeNull();

    host.answer({ [NEXT_BASKET]: basket });
    fireEvent.press(screen.getByRole('button', { name: 'Erneut laden' }));
    await passTime(300);
    host.answer({ [NEXT_BASKET]: failure });
    // Calls the handler of the refresh control in place of a pull. This reload fails too, but the
    // rows already loaded stay, and the slider with them.
    act(() => void screen.getByTestId('predictiveShoppingList').props.refreshControl.props.onRefresh());
    await passTime(300);
    expect(getWobs('row')).toHaveLength(3);
    expect(screen.getByText('Das passt dazu')).toBeOnTheScreen();
  },
);

test('a delete whose answer is lost has the predictions asked for again', async () => {
  const ignored: string[] = [];
  const host = await open({
    routes: {
      // The service carries out the delete, but the app gets a failure and cannot know that.
      [IGNORE]: ({ query }: ServiceRequest) => {
        ignored.push(String(query.get('wobs')));
        return refuse(904);
      },
      [NEXT_BASKET]: () => ({ data: basket.data.filter(({ wob }) => !ignored.includes(String(wob))) }),
    },
  });
  pressDelete(0);
  await passTime(300);
  expect(getWobs('row')).toEqual([COFFEE, SHOWER_GEL]);
  // One request from opening and one after the lost answer; the row goes because the new
  // predictions lack it.
  expect(getRequests(host, '/next-basket')).toHaveLength(2);
});

test('opened without a network, it says so, and loads when it is back', async () => {
  const host = await open({ isOnline: false });
  expect(screen.getByText('Keine Internetverbindung')).toBeOnTheScreen();
  host.setOnline(true);
  await passTime(300);
  expect(getWobs('row')).toHaveLength(3);
});

test("the next customer sees nothing of the former's, and loses no row to the former's delete", async () => {
  const host = await open({ routes: { [IGNORE]: slowly(1000, complete(204)) } });
  pressDelete(0);
  await passTime(10);
  // The next customer is predicted the very article whose delete is still open for the former one.
  host.answer({ [NEXT_BASKET]: slowly(200, { data: [{ wob: TOOTHPASTE }] }) });
  host.logIn(customers.bela);
  // Checked before any time passes, so not even the first drawing after the login may hold old
  // rows or slider tiles.
  expect([...getWobs('row'), ...getWobs('tall tile')]).toEqual([]);
  await passTime(500);
  // The former customer's delete is answered 1000 ms after the press, when the new row, due after
  // 200 ms, is already there.
  await passTime(1000);
  expect(getWobs('row')).toEqual([TOOTHPASTE]);
});

test('the summary sticks to the bottom edge while the one in the list is out of sight', async () => {
  await open();
  function countSummariesWith(top: number) {
    jest.spyOn(View.prototype as View, 'measureInWindow').mockImplementation(function (this: View, answer) {
      // Only the list's frame may not be flattened.
      if (this.props.collapsable === false) answer(0, 100, 390, 600);
      else answer(0, top, 390, 100);
    });
    // The event alone has both views measured again; nothing really changes size.
    fireEvent(screen.getByTestId('predictiveShoppingList'), 'contentSizeChange', 390, 2000);
    return screen.getAllByText('3 Empfehlungen').length;
  }
  const move = jest.spyOn(Animated.Value.prototype, 'setValue');
  // The frame reaches from 100 to 700 and the summary is 100 high. At 900 it lies below and at 650
  // it is cut off by the bottom edge, so the pinned one shows too. At 600 it just fits, at 50 its
  // lower half is in view, and at 0 it ends where the frame begins.
  expect([900, 650, 600, 50, 0].map(countSummariesWith)).toEqual([2, 2, 1, 1, 2]);
  // Five measurements move the value three times, as 650 and 50 change nothing.
  expect(move.mock.calls).toEqual([[1], [0], [1]]);
});
