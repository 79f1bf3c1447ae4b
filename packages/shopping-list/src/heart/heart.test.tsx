/*
 * Shows hearts on a simulated host and checks what a press asks of the service, tracks and tells
 * the customer. It first covers a cold start, then presses, failures and lost answers, changes
 * from another phone, and late answers after a change of customer. Hearts of one article share
 * their state, which is why the usual screen shows the same article twice.
 */
import { registerComponent, unlistedScreen } from '@qv/core';
import {
  complete,
  customers,
  passTime,
  refuse,
  type ServiceRequest,
  slowly,
  startHost,
} from '@qv/host-simulator/testing';
import { getTileEmbedding, RNTrackingAPI, registerRecoTracking } from '@qv/integration';
import { screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import {
  DELETE,
  drawn,
  events,
  LISTS,
  LOOK_UP,
  messages,
  type Phone,
  press,
  requests,
  SAVE,
  settle,
  startFeature,
} from '../list.test.setup';
import { useManagedListsStore } from '../store/managed-lists-store';

jest.useFakeTimers();

const soap = {
  wob: 11,
  gtin: 4011,
  trackingProduct: { name: 'Seife', metadata: { productSearchQuery: 'seife', productSearchPosition: 3 } },
};
/**
 * The long article number, in contrast to the 11 of the soap, which gets logged.
 */
const cream = { wob: 1000000, gtin: 4012 };
const NOT_SAVED = 'Das Produkt konnte nicht gemerkt werden.';
/**
 * The id holds characters that would alter a path if they were not encoded. The service gives the
 * wob as a string, while products carry a number.
 */
const soapIsSaved = { [LOOK_UP]: { content: [{ itemId: '../a?b', wob: '11' }] } };

/**
 * Returns an empty array when nothing matches, so a test can also expect no hearts.
 */
const empty = () => screen.queryAllByRole('button', { name: 'Produkt merken' });
const filled = () => screen.queryAllByRole('button', { name: 'Produkt nicht merken' });

/**
 * By default the first and third heart are the soap's and the second is the cream's. The phone is
 * spread last, so even an explicit undefined customer replaces the default.
 */
async function showHearts(phone: Phone = {}, products = [soap, cream, soap]) {
  const host = startHost({ customer: customers.bela, ...phone });
  host.show('Hearts', { products });
  await settle();
  return host;
}

test('at a cold start, 120 hearts ask once for the list and once for each 50 articles', async () => {
  // The customer is logged in before the app listens.
  const host = startHost({ customer: customers.bela });
  startFeature();
  host.show('Hearts', { products: Array.from({ length: 120 }, (_, index) => ({ wob: index + 1, gtin: 1 })) });
  await settle();
  const [lists, ...lookUps] = requests(host);
  expect(lists).toBe('GET /managedlist');
  // The article numbers are joined by encoded commas, so the parts of a split count them: 120 make
  // 50, 50 and 20.
  expect(lookUps.map(request => request.split('%2C').length)).toEqual([50, 50, 20]);
});

describe('once started', () => {
  // Runs when this block begins, after the cold start above has started the feature in its own
  // order.
  beforeAll(startFeature);
  // Drops the requests of the start, so a test sees just what follows.
  const showAndForget = async (phone?: Phone) => {
    const host = await showHearts(phone);
    host.forget();
    return host;
  };

  test('a press saves the article for all its hearts and draws no other; the next removes it', async () => {
    const partners = jest.spyOn(RNTrackingAPI, 'trackAddToShoppingList');
    const recos = { addedToCart: jest.fn(), addedToShoppingList: jest.fn(), removedFromShoppingList: jest.fn() };
    registerRecoTracking(recos);
    const host = await showAndForget();
    drawn.length = 0;

    await press(empty()[0]);
    // One press fills both hearts of the soap.
    expect(filled()).toHaveLength(2);
    expect(new Set(drawn)).toEqual(new Set([soap.wob]));
    expect(requests(host)).toEqual([
      'POST /v2/shopping-lists/items?listType=DEFAULT {"wob":"11","amount":1}',
      'GET /v2/shopping-lists/items?listType=DEFAULT&wobs=11',
      'GET /managedlist/shoppinglist/list-100002/listeditems?page=0&pagesize=50',
    ]);
    // Partners get the gtin as productId and the wob as sku, both as strings.
    expect(partners).toHaveBeenCalledWith({ ...soap.trackingProduct, productId: '4011', sku: '11' });

    // The other heart of the same article, so the removal doesn't depend on which one saved it.
    await press(filled()[1]);
    expect(filled()).toHaveLength(0);
    expect(messages(host)).toEqual(['Produkt wurde gemerkt.', 'Das Produkt wird nicht mehr gemerkt.']);
    expect(events(host)).toEqual([
      'shoppinglist_add_item {"wob":"11","position":3,"query":"seife"}',
      'shoppinglist_remove_item_heart {"wob":"11","position":3,"query":"seife"}',
    ]);
    expect(recos.addedToShoppingList.mock.calls).toEqual([[soap]]);
    expect(recos.removedFromShoppingList.mock.calls).toEqual([[soap]]);
  });

  test('a heart that waits takes no second press, and only short article numbers are logged', async () => {
    const host = await showAndForget({ routes: { [SAVE]: slowly(2000, {}) } });
    // The first save is still out, so the second press on the soap is ignored and the hearts keep
    // their places. Two requests remain, one for each article.
    for (const place of [0, 0, 1]) await press(empty()[place]);
    expect(host.calls('Network', 'POST')).toHaveLength(2);
    expect(host.calls('Logger', 'info')).toEqual([
      [
        'Received NON-SHIFT WOB',
        'shoppinglist-button',
        expect.objectContaining({ team: 'nubo', wob: 11, locale: 'de-DE' }),
      ],
    ]);
    // Lets the slow saves end within this test.
    await passTime(2000);
  });

  // In the last row the save itself succeeds, hence the other message. The look-up answers "011",
  // which doesn't match the article "11", so no heart fills.
  test.each([
    ['the service refuses', { [SAVE]: refuse(500) }, NOT_SAVED],
    ['the service answers an error', { [SAVE]: complete(503) }, NOT_SAVED],
    ['no list is the shopping list', { [LISTS]: [{ id: 1, type: 'WISHES' }] }, NOT_SAVED],
    ['the look-up finds nothing', { [LOOK_UP]: { content: [{ itemId: 1, wob: '011' }] } }, 'Produkt wurde gemerkt.'],
  ])('the heart stays empty when %s', async (_, routes, message) => {
    const host = await showAndForget({ routes });
    await press(empty()[0]);
    expect(filled()).toHaveLength(0);
    expect(messages(host)).toEqual([message]);
  });

  test.each([
    ['a save arrives', SAVE, true, 2, 'Produkt wurde gemerkt.'],
    ['a save is lost', SAVE, false, 0, NOT_SAVED],
    ['a removal arrives', DELETE, true, 0, 'Das Produkt wird nicht mehr gemerkt.'],
    ['a removal is lost', DELETE, false, 2, 'Es ist ein Fehler aufgetreten.'],
  ])(
    'when %s, but no answer comes, the hearts show what the service holds',
    async (_, route, arrives, hearts, message) => {
      const host = await showAndForget();
      // A removal needs a saved article to begin with.
      if (route === DELETE) await press(empty()[0]);
      host.answer({
        async [route]({ usually }: ServiceRequest) {
          // The service carries the change out before the answer is lost, so the failure alone
          // doesn't tell whether it took place.
          if (arrives) await usually();
          return refuse(904);
        },
      });
      // Found by test ID, since the heart is empty in some rows and filled in others.
      await press(screen.getAllByTestId('shoppinglist_heart')[0]);
      expect(filled()).toHaveLength(hearts);
      expect(messages(host).at(-1)).toBe(message);
    },
  );

  test.each([LISTS, LOOK_UP])('a failed %s is made up for by itself', async route => {
    const host = await showAndForget({ routes: { ...soapIsSaved, [route]: refuse(500) } });
    expect(filled()).toHaveLength(0);
    host.answerAsUsual();
    // Set anew, because the line before has taken back all answers, including the saved soap.
    host.answer(soapIsSaved);
    // No press is needed: the hearts recover with time alone.
    await passTime(7000);
    await settle();
    expect(filled()).toHaveLength(2);
  });

  test("a failed removal leaves the hearts filled, and an item's id can't change the path", async () => {
    const host = await showAndForget({ routes: { ...soapIsSaved, [DELETE]: complete(500) } });
    await press(filled()[0]);
    // The slash and the question mark arrive encoded, so the id stays one segment of the path.
    expect(requests(host)).toEqual(['DELETE /v2/shopping-lists/items/..%2Fa%3Fb?listType=DEFAULT']);
    expect(filled()).toHaveLength(2);
    expect(messages(host)).toEqual(['Es ist ein Fehler aufgetreten.']);
  });

  test.each([refuse(409), complete(409)])(
    'what another phone has saved meanwhile counts as saved: %#',
    async conflict => {
      const host = await showAndForget({ routes: { [SAVE]: conflict } });
      // Answered only after the hearts were drawn, so they start empty and the look-up after the
      // conflict fills them.
      host.answer(soapIsSaved);
      await press(empty()[0]);
      expect(filled()).toHaveLength(2);
      expect(messages(host)).toEqual(['Produkt wurde gemerkt.']);
    },
  );

  test.each([
    ['removed', [], ['old']],
    ['removed and saved anew', [{ itemId: 'new', wob: '11' }], ['old', 'new']],
  ])('what another phone has %s meanwhile can be removed', async (_, content, deleted) => {
    // Only the old id is unknown to the service; a new one can be deleted.
    const remove = ({ params }: ServiceRequest) => (params.itemId === 'old' ? refuse(404) : complete(204));
    const host = await showAndForget({
      routes: { [LOOK_UP]: { content: [{ itemId: 'old', wob: '11' }] }, [DELETE]: remove },
    });
    host.answer({ [LOOK_UP]: { content } });
    await press(filled()[0]);
    // Reads the ids from the paths in order: after the refusal of "old", a second request follows
    // only if the look-up has found a new id.
    expect(host.calls('Network', 'DELETE').map(([url]) => /items\/(\w+)/.exec(String(url))?.[1])).toEqual(deleted);
    expect(filled()).toHaveLength(0);
    expect(messages(host)).toEqual(['Das Produkt wird nicht mehr gemerkt.']);
  });

  test('a guest is sent to the login, and nothing else happens', async () => {
    const host = await showAndForget({ customer: undefined });
    await press(empty()[0]);
    expect(host.calls('Login', 'startLogin')).toHaveLength(1);
    // The press isn't remembered as a save: no request, event or message comes of it.
    expect([requests(host), events(host), messages(host)]).toEqual([[], [], []]);
  });

  test('a customer without lists gets one', async () => {
    const host = await showHearts({ customer: { ...customers.bela, id: 'new' } });
    // An empty answer for the lists makes the app create one before anything is saved.
    expect(requests(host).slice(0, 2)).toEqual(['GET /managedlist', 'POST /managedlist {"type":"DEFAULT"}']);
    await press(empty()[1]);
    // The second heart is the cream's, which is shown once.
    expect(filled()).toHaveLength(1);
  });

  test('hearts that began without a network work when it is back', async () => {
    const host = await showAndForget({ isOnline: false, routes: soapIsSaved });
    await press(empty()[1]);
    expect(messages(host)).toEqual([NOT_SAVED]);
    host.setOnline(true);
    await settle();
    // The failed press was on the cream. The soap's two hearts fill because its look-up is made up
    // for.
    expect(filled()).toHaveLength(2);
  });

  test('after a failed load, the next hearts load the list again, once', async () => {
    const host = await showAndForget({ routes: { [LISTS]: refuse(503) } });
    host.answerAsUsual();
    host.show('Hearts', { products: [cream, soap] });
    await settle();
    // Two new hearts share one request for the list.
    expect(requests(host).filter(request => request === 'GET /managedlist')).toHaveLength(1);
    await press(empty()[0]);
    expect(filled()).toHaveLength(1);
  });

  test('hearts that come into sight one after the other ask a service that is down no more often than one', async () => {
    registerComponent(unlistedScreen('Grid'), () => {
      const [count, setCount] = useState(1);
      useEffect(() => {
        // Each new heart sets the timer for the next, so one appears about every half second.
        const timer = setTimeout(() => setCount(count + 1), 500);
        return () => clearTimeout(timer);
      }, [count]);
      return Array.from({ length: count }, (_, wob) => getTileEmbedding('topRight')[0]?.getEmbedding({ wob, gtin: 1 }));
    });
    const host = startHost({ customer: customers.bela, routes: { [LISTS]: refuse(503) } });
    host.show('Grid');
    // Time passes in small steps, so React can draw between them and set the next timer.
    for (let second = 0; second < 20; second += 1) await passTime(1000);
    expect(empty().length).toBeGreaterThan(15);
    expect(requests(host).length).toBeLessThan(5);
  });

  // Slow for one customer and refused for the next, so a heart that fills after the change could
  // only come from the first one's answer.
  const lateForBela = (answer: unknown) => (request: ServiceRequest) =>
    request.customerId === customers.bela.id ? slowly(2000, answer) : refuse(500);

  test("a late look-up or save of one customer doesn't reach the next", async () => {
    const host = await showAndForget({
      routes: { [LOOK_UP]: lateForBela(soapIsSaved[LOOK_UP]), [SAVE]: slowly(1500, {}) },
    });
    await press(empty()[1]);
    host.logOut();
    host.logIn(customers.anna);
    // Longer than both delays, so each late answer has arrived by now.
    await passTime(5000);
    expect(filled()).toHaveLength(0);
    expect(messages(host)).toEqual([]);
  });

  // The empty answer matters too: for a customer who is logged in it would create a list, and
  // after the logout no request may follow.
  test.each([[[{ id: 1, type: 'DEFAULT' }]], [[]]])(
    'lists that arrive after the logout are dropped: %j',
    async lists => {
      const host = await showAndForget({ routes: { [LISTS]: lateForBela(lists) } });
      host.logOut();
      await passTime(3000);
      expect(useManagedListsStore.getState()).toMatchObject({
        isLoggedIn: false,
        lists: [undefined],
        error: undefined,
      });
      expect(requests(host)).toEqual([]);
    },
  );
});
