/*
 * Runs the cart store against a simulated host and checks lines, amounts, badge, messages and
 * requests. A test usually loads a cart, replaces the answers of some routes, dispatches changes
 * and lets faked time pass before it reads the state. Many tests make answers overlap, since an
 * old answer must not undo a newer change, whether or not the stream of events is available. The
 * later groups cover unknown articles, the change of customer and tracking.
 */
import {
  cartExamples,
  complete,
  customers,
  passTime,
  refuse,
  type ServiceRequest,
  type SimulatedHost,
  slowly,
  startHost,
} from '@qv/host-simulator/testing';
import { registerRecoTracking } from '@qv/integration';
import { validateCart } from '../service/calls';
import { addCartHint, forgetCartAction, updateCartEntryAction } from './actions';
import { initialCartState } from './cart-slice';
import { getPlainHintText } from './hint-text';
import { isUnsettled } from './order-of-answers';
import {
  add,
  change,
  dispatch,
  getLines,
  getState,
  late,
  load,
  loadAnnasCart,
  routes,
  SCARCE,
  SHAMPOO,
  startShop,
  TEA,
  TOOTHPASTE,
  watch,
} from './shop.test.setup';
import { deleteCartEntryThunk, getCartThunk, setLoyaltyCardThunk } from './thunks';

// With faked timers a delayed answer arrives only once a test has let enough time pass.
jest.useFakeTimers();
beforeAll(startShop);
beforeEach(() => jest.spyOn(console, 'warn').mockImplementation(() => {}));

const TECHNICAL_ERROR = 'Es ist ein technischer Fehler aufgetreten.';
/**
 * Pairs of product id and quantity in the order of display; 2 + 1 makes the 3 expected in the
 * badge.
 */
const annasLines = [
  [SHAMPOO, 2],
  [TEA, 1],
];
/**
 * Without the stream, the state can only come from the answers to the app's own calls.
 */
const noStream = { [routes.stream]: refuse(503) };
/**
 * Doesn't wait for the answer, so a test has to pass time before it looks at the result.
 */
const remove = (...productIds: string[]) => void dispatch(deleteCartEntryThunk({ productIds }));

/**
 * The usual answer of the product service with tea left out. Its GTINs are numbers while TEA is
 * text, hence the conversion.
 */
const withoutTea = async ({ usually }: ServiceRequest) =>
  ((await usually()) as { gtin: number }[]).filter(({ gtin }) => String(gtin) !== TEA);

describe('loading', () => {
  test('brings the lines newest first, with their products, and the badge', async () => {
    // Reverses the lines in the answer, so that the expected order can't simply be the order in
    // which they came.
    const backwards = async ({ usually }: ServiceRequest) => {
      const [cart] = (await usually()) as { entries: unknown[] }[];
      return [{ ...cart, entries: cart?.entries.reverse() }];
    };
    const lookUp = jest.fn(({ usually }: ServiceRequest) => usually());
    const { getBadge } = await loadAnnasCart({ routes: { [routes.load]: backwards, [routes.products]: lookUp } });
    // One request has to fetch the products of both lines.
    expect(lookUp).toHaveBeenCalledTimes(1);
    expect(getLines()).toEqual(annasLines);
    expect(getState().cart.entries?.map(entry => entry.productInfo?.wob)).toEqual([649007, 1289074]);
    // The goods come to 2 × 3.95 + 2.75 = 10.65, and the expected total lies 4.95 above them, as
    // do the other totals in these tests.
    expect(getState().cart.totals?.total).toBe(15.6);
    expect(getBadge()).toBe(3);
  });

  // A load can fail because the host refuses the call, because it completes with a failing status,
  // or because the body is no cart. A failed product lookup counts as a failed load too.
  test.each([
    [routes.load, refuse(500)],
    [routes.load, complete(500, { error: 'down' })],
    [routes.load, complete(200, '<html>')],
    [routes.products, refuse(500)],
  ])('a failure of %s keeps the cart and says so', async (route, failure) => {
    const { host, getBadge, getMessages } = await loadAnnasCart();
    host.answer({ [route]: failure });
    await load();
    expect([getLines(), getBadge(), getMessages()]).toEqual([annasLines, 3, [TECHNICAL_ERROR]]);
    // The flag has to fall after a failure as well, or the list would count as loading for good.
    expect(getState()['cart/loading'].entryListLoading).toBe(false);
  });

  // The load is sent first but answered 2000 ms later, when the change has already been made.
  // Merging its line would put tea back to 1.
  test('an answer that is older than a change is dropped', async () => {
    const { host } = await loadAnnasCart();
    host.answer({ [routes.load]: late(2000) });
    await load();
    change(TEA, 3);
    await passTime(3000);
    expect(getLines()?.[1]).toEqual([TEA, 3]);
  });

  test('without a stream too, it neither loses a new line nor brings a removed one back', async () => {
    const { host } = await loadAnnasCart({ routes: noStream });
    host.answer({ [routes.load]: late(1000) });
    // Each change is made while a load sent before it is still under way. That load doesn't know
    // the toothpaste yet and still contains the tea.
    for (const act of [() => add(TOOTHPASTE), () => remove(TEA)]) {
      await load();
      act();
      await passTime(2000);
    }
    expect(getLines()?.map(([productId]) => productId)).toEqual([TOOTHPASTE, SHAMPOO]);
  });

  // The delay of 600 ms hits either the cart or its products, and the calculation for the
  // toothpaste comes in between. The total is 10.65 + 1.45 + 4.95 = 17.05.
  test.each([routes.load, routes.products])('a slow %s takes back no calculation that came meanwhile', async route => {
    const { host } = await loadAnnasCart();
    add(TOOTHPASTE);
    await passTime(100);
    host.answer({ [route]: late(600) });
    await load();
    await passTime(2000);
    expect(getState().cart).toMatchObject({ calculationState: 'CALCULATED', totals: { total: 17.05 } });
  });

  test('a first load that is older than an addition does not pass for the cart', async () => {
    startHost({ customer: customers.anna, routes: { ...noStream, [routes.load]: late(1000) } });
    await load();
    add(TEA);
    await passTime(2000);
    // The only load so far was sent before the addition, so it can't settle the cart. The second
    // one is sent afterwards and brings tea with 1 + 1 = 2.
    expect(isUnsettled(getState())).toBe(true);
    await load();
    await passTime(2000);
    expect([getLines()?.[1], isUnsettled(getState())]).toEqual([[TEA, 2], false]);
  });

  test('a slow answer neither brings an ordered cart back nor empties the next one', async () => {
    const { host, service, getBadge } = await loadAnnasCart();
    host.answer({ [routes.load]: late(3000) });
    await load();
    // The order is placed while the load of the old cart is still out. The toothpaste then starts
    // a new cart, and the 4000 ms outlast the delay of the load.
    service.order();
    await passTime(100);
    add(TOOTHPASTE);
    await passTime(4000);
    expect([getLines(), getBadge()]).toEqual([[[TOOTHPASTE, 1]], 1]);
  });

  // An empty product answer is no reason to drop what is already attached to the lines.
  test('lines keep their products while the product service knows none', async () => {
    const { host } = await loadAnnasCart();
    host.answer({ [routes.products]: [] });
    await load();
    expect(getState().cart.entries?.map(entry => entry.productInfo?.wob)).toEqual([649007, 1289074]);
  });
});

describe('changes', () => {
  test('a new quantity shows at once, its amounts when the service has calculated them', async () => {
    const { getBadge, getMessages } = await loadAnnasCart();
    change(TEA, 3);
    // Read without passing time: the line has to be marked as soon as the change is dispatched.
    expect(getState()['cart/loading'].entriesLoading).toEqual([TEA]);
    await passTime(100);
    // The line already has its new amount, 3 × 2.75 = 8.25, while the cart as a whole is still
    // waiting for its calculation.
    expect(getState().cart).toMatchObject({
      calculationState: 'PENDING',
      entries: [{}, { quantity: 3, totalprice: 8.25 }],
    });
    expect(getState()['cart/loading'].entriesLoading).toEqual([]);
    await passTime(1000);
    // The total is now 7.90 + 8.25 + 4.95 = 21.10.
    expect(getState().cart).toMatchObject({ calculationState: 'CALCULATED', totals: { total: 21.1 } });
    expect(getState().cart.entries?.map(entry => entry.productInfo?.wob)).toEqual([649007, 1289074]);
    // The badge counts 2 + 3 articles, but the message names only the difference, 3 - 1 = 2.
    expect([getBadge(), getMessages()]).toEqual([5, ['2 Artikel zum Warenkorb hinzugefügt.']]);
  });

  // Runs with and without the stream. Inside the test, the parameter hides the imported routes.
  test.each([{}, noStream])(
    'adding several gives each line its own price, and a new one the top (%#)',
    async routes => {
      await loadAnnasCart({ routes });
      add(SHAMPOO, TEA, TOOTHPASTE);
      await passTime(100);
      expect(getState().cart.entries).toMatchObject([
        { productId: TOOTHPASTE, quantity: 1, totalprice: 1.45, productInfo: { wob: 544481 } },
        { productId: SHAMPOO, quantity: 3, totalprice: 11.85 },
        { productId: TEA, quantity: 2, totalprice: 5.5 },
      ]);
    },
  );

  // The service accepts the toothpaste, but its product can't be looked up. The addition stays
  // unsettled until a later load has fetched the product.
  test('an addition is settled when its line can be drawn', async () => {
    const { host } = await loadAnnasCart();
    host.answer({ [routes.products]: refuse(500) });
    add(TOOTHPASTE);
    await passTime(1500);
    expect(isUnsettled(getState())).toBe(true);
    host.answerAsUsual();
    await load();
    expect(isUnsettled(getState())).toBe(false);
  });

  test('removing two lines removes both', async () => {
    const { getBadge } = await loadAnnasCart({ routes: noStream });
    remove(SHAMPOO, TEA);
    await passTime(100);
    // An empty cart has no badge at all, not one with 0.
    expect([getLines(), getBadge()]).toEqual([[], undefined]);
  });

  // The answer to the change arrives about two seconds after the removal and still speaks of three
  // teas. What remains is the shampoo: 7.90 for the goods and 12.85 in total.
  test('a late answer brings back neither a removed line nor its amounts', async () => {
    const { getBadge } = await loadAnnasCart({ routes: { [routes.change]: late(2000) } });
    change(TEA, 3);
    await passTime(100);
    remove(TEA);
    await passTime(3000);
    expect([getLines(), getBadge()]).toEqual([[[SHAMPOO, 2]], 2]);
    expect(getState().cart).toMatchObject({ calculationState: 'CALCULATED', cartValue: 7.9, totals: { total: 12.85 } });
  });

  // Each row gives a name, the route whose answer gets lost, the action, the lines expected
  // afterwards and the message of success.
  test.each<[string, string, () => void, [string, number][], string]>([
    [
      'an addition',
      routes.add,
      () => add(TEA),
      [
        [SHAMPOO, 2],
        [TEA, 2],
      ],
      '1 Artikel zum Warenkorb hinzugefügt.',
    ],
    [
      'a new quantity',
      routes.change,
      () => change(TEA, 3),
      [
        [SHAMPOO, 2],
        [TEA, 3],
      ],
      '2 Artikel zum Warenkorb hinzugefügt.',
    ],
    ['a removal', routes.remove, () => remove(TEA), [[SHAMPOO, 2]], '1 Artikel aus dem Warenkorb entfernt.'],
  ])('whether %s has failed whose answer is lost, one load tells', async (_, route, act, lines, success) => {
    // Lets the service carry out the request and then refuses the call, so that the app sees a
    // failure although the cart has changed.
    const loseAnswer = async ({ usually }: ServiceRequest) => {
      await usually();
      return refuse(904);
    };
    const { host, countLoads, getMessages } = await loadAnnasCart({ routes: { ...noStream, [route]: loseAnswer } });
    // Only the first round changes the cart; the other two are refused before the service acts.
    // The lines must therefore be the same after each round.
    for (const answer of [loseAnswer, refuse(904), refuse(400)]) {
      host.answer({ [route]: answer });
      act();
      await passTime(100);
      expect(getLines()).toEqual(lines);
    }
    // The first round ends with the message of success, because the cart does hold the change in
    // spite of the failed call.
    expect(getMessages()).toEqual([success, TECHNICAL_ERROR, TECHNICAL_ERROR]);
    expect(countLoads()).toBe(3);
  });

  test('the cart holds what the service gave, not what was asked for', async () => {
    const { host } = await loadAnnasCart();
    add(SCARCE);
    await passTime(100);
    change(SCARCE, 5);
    await passTime(100);
    // Five were asked for and the service gave 2, so the line shows 2 and the message carries a
    // warning.
    expect(getLines()?.[0]).toEqual([SCARCE, 2]);
    expect(host.messages.at(-1)).toMatchObject({ style: 'Failure', text: expect.stringMatching(/^Die verfügbare/) });
  });

  // Tea is in the cart, so the sentence can name it; toothpaste isn't, so the wording stays
  // general. In the third row errorTranslation picks the text instead of the key, and a key
  // without a text gets the general error.
  test.each([
    ['cart.cartHint.unavailable', undefined, TEA, /^Der Artikel Ingwer-Zitronen-Tee ist leider nicht mehr lieferbar/],
    ['cart.cartHint.unavailable', { errorTranslation: '' }, TOOTHPASTE, /^Ein oder mehrere Artikel sind leider/],
    ['stock', { errorTranslation: 'cart.cartHint.lowStock' }, TEA, /^Die Verfügbarkeit eines oder mehrerer/],
    ['cart.warning.somethingNew', undefined, TEA, /^Es ist ein Fehler aufgetreten\.$/],
  ])(
    'a refusal with %s is told in a whole sentence (%#)',
    async (errorKey, errorHandlingInformation, productId, sentence) => {
      const error = { errorKey, errorDetails: { productId }, errorHandlingInformation };
      // With no modifications, buildMessageConfig yields no message, so the single one expected
      // here must be made from the error itself.
      const refusal = { cart: { errors: [error] }, cartEntryModifications: [] };
      const { getMessages } = await loadAnnasCart({ routes: { [routes.add]: refusal } });
      add(productId);
      await passTime(100);
      expect(getMessages()).toEqual([expect.stringMatching(sentence)]);
      expect(getLines()).toEqual(annasLines);
    },
  );
});

test('a failed validation corrects its line and the badge, and names the article that is gone', async () => {
  const { getBadge } = await loadAnnasCart({ customer: customers.bela });
  // Awaited only after time has passed: the faked clock stands still during an await, and the
  // answer might never come.
  const validating = validateCart();
  await passTime(100);
  const validated = (await validating) ?? {};
  // The extra error in front must not become a hint; only two hints are expected below.
  dispatch(addCartHint({ ...validated, errors: [{ errorKey: 'ZRT_DOWN' }, ...(validated.errors ?? [])] }));
  dispatch(updateCartEntryAction(validated));
  // The corrected quantity has to be there right after the dispatch, before any further answer.
  expect(getState().cart.entries?.find(entry => entry.productInfo?.wob === cartExamples.runsLow)?.quantity).toBe(1);

  await passTime(1000);
  const { validationHints, productNames } = getState()['cart/cartHints'];
  expect([getLines()?.length, getBadge()]).toEqual([3, 5]);
  // The names come from productNames, so an article can still be named when its line has gone.
  expect(validationHints.map(hint => getPlainHintText(hint, productNames))).toEqual([
    expect.stringMatching(/^Der Artikel Zahnputztabletten Minze ist leider/),
    expect.stringMatching(/^Die Verfügbarkeit/),
  ]);
});

describe('an article that the product service does not know', () => {
  // Fails only requests that ask for tea, with its GTIN in the message. Requests for the other
  // articles are answered as usual, so the shampoo keeps its product.
  const namingTea = (fail: typeof refuse) => (request: ServiceRequest) =>
    request.params.gtins?.includes(TEA) ? fail(404, { message: `Unknown product ${TEA}` }) : request.usually();

  test.each([namingTea(refuse), namingTea((_, body) => complete(404, body))])(
    'leaves the cart when a failure names it (%#)',
    async products => {
      const { getRequests } = await loadAnnasCart({ routes: { [routes.products]: products } });
      await passTime(2000);
      expect(getLines()).toEqual([[SHAMPOO, 2]]);
      expect(getRequests('DELETE', /./)).toHaveLength(1);
    },
  );

  test('leaves the cart when a second answer lacks it too, some seconds later', async () => {
    const { getRequests } = await loadAnnasCart({ routes: { [routes.products]: withoutTea } });
    await load();
    // A second answer straight after the first isn't enough to remove the line; the one after five
    // more seconds is.
    expect(getLines()).toEqual(annasLines);
    await passTime(5000);
    await load();
    await passTime(100);
    expect(getLines()).toEqual([[SHAMPOO, 2]]);
    expect(getRequests('DELETE', /./)).toHaveLength(1);
  });

  // An empty answer says nothing about a single article, and neither do the numbers in a message
  // of failure. Even the GTIN of tea doesn't count when it comes with status 500 instead of the
  // 404 used above.
  test.each([
    [[]],
    [refuse(504, { message: 'Timeout after 3000 ms' })],
    [refuse(500, { message: 'Error 42' })],
    [refuse(500, { message: `Request ${TEA} timed out` })],
  ])('is not inferred from a service that is down (%#)', async products => {
    const { getRequests } = await loadAnnasCart({ routes: { [routes.products]: products } });
    await passTime(5000);
    await load();
    expect(getRequests('DELETE', /./)).toEqual([]);
  });

  test('is removed once only, also if that fails', async () => {
    const { getRequests } = await loadAnnasCart({
      routes: { [routes.products]: namingTea(refuse), [routes.remove]: refuse(500) },
    });
    await passTime(5000);
    // The refused removal has left the tea in the cart, so this load finds it again, yet it must
    // not send a second request.
    void dispatch(getCartThunk({ isSilent: true }));
    await passTime(100);
    expect(getRequests('DELETE', /./)).toHaveLength(1);
  });
});

describe.each([
  ['a logout', (host: SimulatedHost) => host.logOut()],
  ['the next login', (host: SimulatedHost) => host.logIn(customers.bela)],
  ['a change of country', (host: SimulatedHost) => host.setLocale('de-AT')],
  ['a screen that learns of another customer', () => dispatch(forgetCartAction())],
])('after %s', (_, handOver) => {
  test('nothing of the cart is left, and nothing that was under way arrives', async () => {
    const { host, service, getBadge, getMessages } = await loadAnnasCart();
    // A load, an addition and a change are all still out at the handover, and the change is going
    // to fail.
    host.answer({ [routes.load]: late(300), [routes.add]: late(300), [routes.change]: slowly(300, refuse(500)) });
    add(TOOTHPASTE);
    change(TEA, 2);
    await load();
    dispatch(addCartHint({ failedValidations: [{ errorKey: 'changed' }] }));
    handOver(host);
    const handedOver = getState();
    await passTime(10_000);

    // Compares identity, not content: during the ten seconds no late answer may produce even an
    // equal copy of the state.
    expect(getState()).toBe(handedOver);
    expect(handedOver).toMatchObject({
      'cart/loading': { entryListLoading: false, entriesLoading: [] },
      'cart/cartHints': { validationHints: [] },
    });
    expect(handedOver.cart).toEqual(initialCartState);
    // The failed change shows no message either, since it belonged to the former customer, and the
    // stream has to be closed.
    expect([getBadge(), getMessages(), service.stream.connections]).toEqual([undefined, [], 0]);
  });
});

test("a former customer's load neither ends the next one's nor removes a line of it", async () => {
  // Delays the product answer by 500 ms and leaves out tea, so that the first customer's load is
  // still busy when the next one logs in.
  const slowAndWithoutTea = async (request: ServiceRequest) => slowly(500, await withoutTea(request));
  const { host, getRequests } = await loadAnnasCart({ routes: { [routes.products]: slowAndWithoutTea } });
  host.logIn(customers.bela);
  host.answer({ [routes.load]: late(2000) });
  await load();
  await passTime(1500);
  // The old load would be over by now, but the new one still has to wait, so the flag must stay
  // up.
  expect([getLines(), getState()['cart/loading'].entryListLoading]).toEqual([[], true]);
  await passTime(2000);
  expect(getLines()).toHaveLength(4);
  expect(getRequests('DELETE', /./)).toEqual([]);
});

describe('tracking', () => {
  test('reports a change, a removal and the card, whatever the recommendations make of it', async () => {
    // The recommendations reject each report, which must not keep the event tracker from getting
    // its own.
    const addedToCart = jest.fn(() => Promise.reject(new Error('down')));
    registerRecoTracking({ addedToCart, addedToShoppingList() {}, removedFromShoppingList() {} });
    const { host } = await loadAnnasCart();
    change(SHAMPOO, 1);
    await passTime(100);
    void dispatch(deleteCartEntryThunk({ productIds: [TEA], product: getState().cart.entries?.[1] }));
    void dispatch(setLoyaltyCardThunk('1234567890'));
    await passTime(100);

    const cart = [getState().cart.cartId, 'shopping cart', 'cartview'];
    // A change is reported with its difference, 1 - 2 = -1, and a removal with the quantity that
    // was taken out. Both carry the price of a single article.
    expect(host.calls('EventTracker', 'trackCartEvent')).toEqual([
      ['update', SHAMPOO, 'Pflegeshampoo Hafermilch', '-1', '3.95', 'lindhag', '649007', ...cart],
      ['remove', TEA, 'Ingwer-Zitronen-Tee', '1', '2.75', 'morgenau', '1289074', ...cart],
    ]);
    expect(host.calls('EventTracker', 'trackUserAction').map(([type]) => type)).toEqual(['addPaybackCard']);
    expect(addedToCart).toHaveBeenCalledTimes(1);
    expect(getLines()).toEqual([[SHAMPOO, 1]]);
  });

  test('reports no card whose call failed', async () => {
    const { host } = watch(
      startHost({ customer: customers.anna, routes: { 'PUT /cart/cart/loyaltyCard': complete(500) } }),
    );
    void dispatch(setLoyaltyCardThunk('1234567890'));
    await passTime(100);
    // The failure shows no message either.
    expect([host.calls('EventTracker', 'trackUserAction'), host.messages]).toEqual([[], []]);
  });
});
