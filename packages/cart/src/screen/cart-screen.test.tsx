/*
 * Drives the registered cart screen on a simulated host and checks what the customer sees, what is
 * requested and what is tracked. Stubs for the tile, the summary, the slider and the product
 * lookup are registered once; openCart resets their records and starts a fresh host. Timers are
 * faked, so passTime decides which answers have arrived, and tests change the routes between steps
 * to fail or delay the next ones. Shared variables such as checkAvailability and summary steer the
 * stubs without registering them again.
 */
import { startCore } from '@qv/core';
import {
  complete,
  customers,
  expectConsoleError,
  passTime,
  refuse,
  type ServiceRequest,
  slowly,
  startHost,
} from '@qv/host-simulator/testing';
import {
  type AvailabilitySummaryProps,
  type CartTileProps,
  registerCartRecosSlider,
  registerCartTile,
  registerGetProductsByGtins,
  registerStoreAvailabilitySummaryProvider,
} from '@qv/integration';
import { act, fireEvent, screen, userEvent, within } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { cartStore, registerCartScreen } from '../index';
import { addToCartAction } from '../store/actions';
import { late, TOOTHPASTE } from '../store/shop.test.setup';
import { addToCartThunk } from '../store/thunks';

jest.useFakeTimers();

const LOAD = 'GET /cart/cart';
const VALIDATE = 'GET /cart/cart/validate';
/**
 * With the event stream refused, new amounts have to come by loading the cart, so those loads can
 * be counted.
 */
const noStream = { 'GET /cart/cart/eventSource': refuse(503) };
const NOT_AVAILABLE = 'Bitte prüfe die Verfügbarkeit der Produkte in Deinem Warenkorb.';

// The other features: articles are numbered in the order in which the cart first asks for them.
let gtins: string[] = [];
/**
 * Gets a number on each render of a Tile, which shows whether a change drew lines that it doesn't
 * concern.
 */
let drawnLines: number[] = [];
/**
 * `starts` counts how often Summary was mounted, not how often it rendered; `fails` makes its next
 * render throw.
 */
let summary = { starts: 0, fails: false };
let checkAvailability: () => boolean | Promise<boolean>;

function Tile({ wob, topRight, center, bottomLeft, bottomRight }: CartTileProps) {
  drawnLines.push(wob);
  return (
    <View testID={`line ${wob}`}>
      {topRight}
      {center}
      {bottomLeft}
      <Text>{bottomRight}</Text>
    </View>
  );
}

/**
 * Plays the availability feature: it reports a state after mounting and whenever `items` or the
 * callback changes, so an unstable `items` would cause needless checks.
 */
function Summary({ items, onAvailabilityStateChange }: AvailabilitySummaryProps) {
  useEffect(() => {
    summary.starts += 1;
  }, []);
  useEffect(() => {
    // The choices are out of order and lack 0; the test of a new quantity expects the picker to
    // offer 0, 1, 2, 3, 10.
    const quantitySelectionsByWob = Object.fromEntries(items.map(({ wob }) => [wob, [10, 1, 2, 3]]));
    // Promise.resolve accepts a plain boolean as well as a promise, so a test can delay the
    // answer.
    void Promise.resolve(checkAvailability()).then(isAggregateCheckOk =>
      onAvailabilityStateChange?.({ isAggregateCheckOk, quantitySelectionsByWob }),
    );
  }, [items, onAvailabilityStateChange]);
  // Thrown during rendering, so it takes an error boundary above to keep the rest of the screen
  // alive.
  if (summary.fails) throw new Error('No availability');
  return <Text>Lieferbar</Text>;
}

beforeAll(() => {
  startCore();
  registerCartScreen();
  registerCartTile(Tile);
  registerCartRecosSlider(({ wobs }) => <Text>Passt zu {wobs.join()}</Text>);
  registerStoreAvailabilitySummaryProvider({ Summary, AvailabilityHints: () => null });
  registerGetProductsByGtins(async asked =>
    asked.map(String).map(gtin => {
      // The first gtin asked for becomes wob 1, the second wob 2. One that is asked for again
      // keeps its number.
      if (!gtins.includes(gtin)) gtins.push(gtin);
      const wob = gtins.indexOf(gtin) + 1;
      // The & and the angle brackets would give away a text that escapes the name or reads it as
      // markup.
      const trackingProduct = { productId: gtin, sku: `${wob}`, name: `Milch & Honig <${wob}>`, unitPrice: 1 };
      return { wob, gtin: Number(gtin), trackingProduct };
    }),
  );
});

// Set before each test, because a check that one test has replaced would otherwise last into the
// next.
beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  checkAvailability = () => true;
});

/**
 * Opens the cart for Anna and leaves 100 ms for the first load. An option given as undefined
 * counts too: `customer: undefined` replaces Anna, since a spread copies the key.
 */
async function openCart(options: Parameters<typeof startHost>[0] = {}) {
  [gtins, drawnLines, summary] = [[], [], { starts: 0, fails: false }];
  const host = startHost({ customer: customers.anna, ...options });
  host.show('CartScreen');
  await passTime(100);
  return {
    host,
    // Comparing the end keeps '/cart/cart' apart from '/cart/cart/validate'; without a path, any
    // request of the method counts.
    requests: (method: string, path = '') =>
      host.calls('Network', method).filter(([url]) => String(url).endsWith(path)),
    actions: (type: string) => host.calls('EventTracker', 'trackUserAction').filter(([sent]) => sent === type),
  };
}

const line = (wob: number) => within(screen.getByTestId(`line ${wob}`));
const lineCount = () => screen.queryAllByTestId(/^line /).length;
const quantityOf = (wob: number) => line(wob).getByRole('button', { name: 'Menge' });
const checkout = () => screen.getByRole('button', { name: 'Zur Kasse' });
const amountToPay = () => screen.getByTestId('totalPrice-value');
/**
 * Calls the refresh handler directly instead of simulating the gesture. The async act lets the
 * updates that follow at once be applied before the test goes on.
 */
const pull = () => act(async () => screen.getByTestId('cart-list').props.refreshControl.props.onRefresh());

/**
 * Just 10 ms pass at the end, so a delayed request is still under way when this returns; callers
 * wait for its answer themselves.
 */
async function choose(wob: number, quantity: number) {
  await userEvent.press(quantityOf(wob));
  await userEvent.press(screen.getByRole('radio', { name: `${quantity}` }));
  await passTime(10);
}
/**
 * 400 ms are enough for an undelayed validation to answer and for the checkout to open.
 */
async function goToCheckout() {
  await userEvent.press(checkout());
  await passTime(400);
}
/**
 * A key that the app has no text of its own for. Under `failedValidations` it bars the checkout
 * with a general message, under `errors` it doesn't.
 */
const unknownProblem = {
  errorKey: 'cart.warning.somethingNew',
  errorHandlingInformation: { errorLocation: 'HEADER' },
};
/**
 * Lays the given fields over the cart that the simulator would usually send. A field given as
 * undefined removes the usual value, which is how a cart without an id is made.
 */
const changed = (fields: object) => async (request: ServiceRequest) => {
  const [cart] = (await request.usually()) as object[];
  return [{ ...cart, ...fields }];
};

describe('loading', () => {
  test('asks for nothing until somebody logs in', async () => {
    const { host, requests } = await openCart({ customer: undefined });
    expect(requests('GET')).toEqual([]);
    expect(host.calls('TabBarBadge', 'clearCartBadge')).not.toEqual([]);
    await userEvent.press(screen.getByRole('button', { name: 'Jetzt anmelden' }));
    expect(host.calls('Login', 'startLogin')).toHaveLength(1);
  });

  test('shows the lines, and leaves one without its article number out of what others are told', async () => {
    const { host, requests, actions } = await openCart();
    expect(amountToPay()).toHaveTextContent('15,60 €');
    expect(screen.getByText('inkl. MwSt. & Versandkosten')).toBeOnTheScreen();
    expect(screen.getByLabelText('Visa')).toBeOnTheScreen();
    expect(requests('GET', '/cart')).toHaveLength(1);
    expect(host.calls('EventTracker', 'trackSystemAction')).toHaveLength(1);
    expect(actions('EMPTY_CART_VIEWED')).toEqual([]);

    // This line has no productInfo and so no article number: the count stays at 2 and the slider
    // still gets 1,2.
    act(
      () =>
        void cartStore.dispatch(addToCartAction({ cart: { entries: [{ productId: '7', quantity: 1, position: 9 }] } })),
    );
    expect(lineCount()).toBe(2);
    expect(screen.getByText('Passt zu 1,2')).toBeOnTheScreen();
  });

  test('a part of a cart is completed at once, and without a flood of requests while that fails', async () => {
    const { requests } = await openCart({ routes: { [LOAD]: refuse(500) } });
    act(
      () =>
        void cartStore.dispatch(addToCartAction({ cart: { entries: [{ productId: '7', quantity: 1, position: 1 }] } })),
    );
    // Short separate waits give a loop of immediate repeats the chance to show. One load from
    // opening and one for the added part make 2; the third may come only later.
    for (const wait of [100, 100, 1000]) await passTime(wait);
    expect(requests('GET', '/cart')).toHaveLength(2);
    await passTime(6000);
    expect(requests('GET', '/cart')).toHaveLength(3);
  });

  type Host = ReturnType<typeof startHost>;
  test.each<[string, (host: Host) => void]>([
    ['another login', host => [host.logOut(), host.logIn(customers.bela)]],
    ['another country', host => host.setLocale('de-AT')],
    ['another id alone', host => host.changeCustomer({ id: customers.bela.id })],
  ])('%s takes the former lines away at once, and loads the new ones', async (_, change) => {
    const { host, actions } = await openCart();
    const formerId = cartStore.getState().cart.cartId;
    // The delay opens a gap between the clearing and the new lines: at 100 ms the list must be
    // empty, and after 500 ms more it is filled.
    host.answer({ [LOAD]: late(500) });
    change(host);
    await passTime(100);
    expect(lineCount()).toBe(0);
    await passTime(500);
    expect(lineCount()).toBeGreaterThan(0);
    expect(cartStore.getState().cart.cartId).not.toBe(formerId);
    // The list was empty for a moment, but that must not be tracked as an empty cart.
    expect(actions('EMPTY_CART_VIEWED')).toEqual([]);
  });

  test('a cart that was opened offline comes with the connection', async () => {
    const { host, actions } = await openCart({ isOnline: false });
    host.setOnline(true);
    await passTime(100);
    expect(lineCount()).toBe(2);
    expect(actions('EMPTY_CART_VIEWED')).toEqual([]);
  });

  test('a cart that cannot be loaded is not called empty, and can be asked for again', async () => {
    const { host, actions } = await openCart({ routes: { [LOAD]: refuse(500) } });
    expect(screen.getByText('Es ist ein technischer Fehler aufgetreten.')).toBeOnTheScreen();
    expect(screen.queryByText('Du hast keine Artikel im Warenkorb.')).toBeNull();
    // The page itself shows the error here, so no message may come on top.
    expect(host.messages).toEqual([]);
    expect(actions('EMPTY_CART_VIEWED')).toEqual([]);
    host.answerAsUsual();
    await userEvent.press(screen.getByRole('button', { name: 'Seite neu laden' }));
    await passTime(100);
    expect(lineCount()).toBe(2);
  });

  test('a full cart that is opened again without a network says so once', async () => {
    const { host } = await openCart();
    // Another screen in front lets the cart be opened again by closing it, this time without a
    // network.
    act(() => host.open('SearchScreen'));
    host.setOnline(false);
    act(() => host.close());
    await passTime(100);
    expect(host.messages.map(({ text }) => text)).toEqual(['Du bist offline.']);
  });

  test('a cart is empty when its last line has gone, also after a failed load', async () => {
    const { host } = await openCart({ routes: noStream });
    // The failed pull leaves the loaded lines in place. Removing both must still end in the empty
    // view, not in the error page.
    host.answer({ [LOAD]: refuse(500) });
    await pull();
    await choose(1, 0);
    await passTime(400);
    await choose(2, 0);
    await passTime(100);
    expect(screen.getByText('Du hast keine Artikel im Warenkorb.')).toBeOnTheScreen();
  });

  test('a logout loads nothing', async () => {
    const { host, requests } = await openCart();
    // Drops the calls recorded so far, so that the loads from opening the cart don't count.
    host.forget();
    host.logOut();
    await passTime(100);
    expect(requests('GET')).toEqual([]);
  });
});

describe('lines', () => {
  test('a new quantity hides the amounts until they are worked out, and draws no other line', async () => {
    const { host, actions } = await openCart();
    host.forget();
    // Emptied after the first drawing, so only lines drawn because of the new quantity are
    // recorded.
    drawnLines = [];
    await userEvent.press(quantityOf(2));
    expect(screen.getAllByRole('radio').map(({ props }) => props.accessibilityLabel)).toEqual([
      '0',
      '1',
      '2',
      '3',
      '10',
    ]);
    await userEvent.press(screen.getByRole('radio', { name: '3' }));
    await passTime(10);
    expect(amountToPay()).toHaveTextContent('---');
    expect(checkout()).toBeDisabled();
    await passTime(1000);
    // Two more pieces at 2,75 € raise 15,60 € to 21,10 €.
    expect(amountToPay()).toHaveTextContent('21,10 €');
    expect(checkout()).toBeEnabled();
    expect(actions('goToCheckoutDisabled')).toHaveLength(1);
    expect(drawnLines).not.toContain(1);
    expect(summary.starts).toBe(1);
  });

  test('after a refused change the line shows its own quantity again', async () => {
    // Refused only after a second, which leaves time to see the chosen 3 on the disabled line
    // before it falls back to 1.
    await openCart({ routes: { 'PUT /cart/cart/entries': slowly(1000, refuse(500)) } });
    await choose(2, 3);
    expect(quantityOf(2)).toHaveAccessibilityValue({ text: '3' });
    expect(quantityOf(2)).toBeDisabled();
    await passTime(1000);
    expect(quantityOf(2)).toHaveAccessibilityValue({ text: '1' });
    expect(quantityOf(2)).toBeEnabled();
  });

  test('0 removes a line, two quick presses remove it once, and the last leaves an empty cart', async () => {
    const { requests, actions } = await openCart();
    await choose(1, 0);
    // fireEvent lets no time pass between the presses, so the second comes before the first
    // request can be answered.
    const pressTwice = () => {
      for (const _ of [1, 2]) fireEvent.press(line(2).getByRole('button', { name: 'Produkt entfernen' }));
    };
    // The line has just moved to where the other one was.
    pressTwice();
    await passTime(400);
    expect(lineCount()).toBe(1);
    pressTwice();
    await passTime(1000);
    expect([requests('PUT').length, requests('DELETE').length]).toEqual([0, 2]);
    expect(actions('EMPTY_CART_VIEWED')).toHaveLength(1);
    expect(screen.queryByText(/Zur Kasse|Wir akzeptieren|Lieferbar/)).toBeNull();
  });

  test('stay while the list is pulled, without their swipe', async () => {
    const { host } = await openCart();
    const swipeActions = () => screen.queryAllByTestId('delete-action-button-testid').length;
    host.answer({ [LOAD]: late(500) });
    await pull();
    // While the load is pending both lines stay but lose their swipe actions, which return once it
    // has finished.
    expect([lineCount(), swipeActions()]).toEqual([2, 0]);
    await passTime(600);
    expect([lineCount(), swipeActions()]).toEqual([2, 2]);
  });
});

describe('while the stream is silent', () => {
  // The change itself brings no amounts, so '---' has to stay until a load does. This holds for a
  // change that fails as well, which ends at the former 15,60 €.
  test.each<[string, string, (host: Awaited<ReturnType<typeof openCart>>['host']) => unknown]>([
    ['a removal', '12,85 €', () => choose(2, 0)],
    [
      'a change that fails',
      '15,60 €',
      host => {
        host.answer({ 'PUT /cart/cart/entries': refuse(500) });
        return choose(2, 3);
      },
    ],
  ])('the amount after %s comes by one load', async (_, amount, change) => {
    const { host, requests } = await openCart({ routes: noStream });
    host.forget();
    await change(host);
    await passTime(1000);
    expect(amountToPay()).toHaveTextContent('---');
    expect(checkout()).toBeDisabled();
    await passTime(20_000);
    expect(amountToPay()).toHaveTextContent(amount);
    expect(checkout()).toBeEnabled();
    // The load from opening the cart was forgotten before the change, so this counts just the one
    // that fetched the amount.
    expect(requests('GET', '/cart')).toHaveLength(1);
  });

  test('the next amount comes as soon as the first, also when that came while it was asked for', async () => {
    const { host } = await openCart({ routes: noStream });
    await choose(2, 3);
    // Slow enough that this load is still under way for most of the 7 seconds, and the amounts may
    // arrive while another request for them is open.
    host.answer({ [LOAD]: late(6000) });
    await passTime(7000);
    host.answer({ [LOAD]: late(0) });
    await pull();
    await passTime(100);
    expect(checkout()).toBeEnabled();

    // The same 7 seconds must do for the second change: a wait that grew during the first must not
    // carry over.
    await choose(2, 2);
    await passTime(7000);
    expect(checkout()).toBeEnabled();
  });

  test('a failed load is repeated without a word, ever less often, and at once with the network', async () => {
    const { host, requests } = await openCart({ routes: noStream });
    host.forget();
    host.answer({ [LOAD]: refuse(500) });
    await choose(2, 0);
    await passTime(60_000);
    // A minute of failures may cost four loads at most, so the pauses between them have to grow or
    // be long.
    expect(requests('GET', '/cart').length).toBeLessThanOrEqual(4);
    expect(host.messages).toHaveLength(1);

    host.answer({ [LOAD]: ({ usually }: ServiceRequest) => usually() });
    // Going offline and online again stands for the return of the network. The load must then
    // follow within 100 ms instead of waiting for the next repeat.
    host.setOnline(false);
    host.setOnline(true);
    await passTime(100);
    expect(amountToPay()).toHaveTextContent('12,85 €');
  });

  test('a card that was removed goes by one load, however often that is pressed', async () => {
    const { host, requests } = await openCart({ customer: customers.bela, routes: noStream });
    host.forget();
    for (const _ of [1, 2]) await userEvent.press(screen.getByRole('button', { name: 'Entfernen' }));
    await passTime(20_000);
    expect(screen.getByTestId('Payback-Input')).toBeOnTheScreen();
    expect([requests('DELETE').length, requests('GET', '/cart').length]).toEqual([1, 1]);
  });
});

describe('checkout', () => {
  test('waits for the availability without a warning; a pull checks a cart again only if it was refused', async () => {
    // setTimeout hands its third argument to the callback, so the promise resolves to false after
    // a second of simulated time.
    checkAvailability = () => new Promise(answer => setTimeout(answer, 1000, false));
    await openCart();
    expect(checkout()).toBeDisabled();
    expect(screen.queryByText(NOT_AVAILABLE)).toBeNull();
    await passTime(1000);
    expect(screen.getByRole('alert')).toHaveTextContent(NOT_AVAILABLE);

    checkAvailability = () => true;
    await pull();
    await passTime(100);
    expect(checkout()).toBeEnabled();
    await pull();
    await passTime(100);
    // One start from opening and one from the first pull, when the cart was refused. The second
    // pull found it available and added none.
    expect(summary.starts).toBe(2);
  });

  test.each([
    ['a change', () => choose(1, 1)],
    ['a pull', pull],
  ])('is barred by a failed availability check, which %s repeats', async (_, repeat) => {
    expectConsoleError('No availability');
    await openCart();
    // Takes effect when the summary renders next, which the new quantity brings about by changing
    // its items.
    summary.fails = true;
    await choose(2, 3);
    await passTime(1000);
    // The failure stays within the header: the lines remain, and only the checkout is barred.
    expect(lineCount()).toBe(2);
    expect(screen.getByText(NOT_AVAILABLE)).toBeOnTheScreen();
    expect(checkout()).toBeDisabled();

    summary.fails = false;
    await repeat();
    await passTime(1000);
    expect(screen.queryByText(NOT_AVAILABLE)).toBeNull();
    expect(checkout()).toBeEnabled();
  });

  // The bar can come from the cart's own flag or from a failed validation, whether that is placed
  // at the summary, the header or an entry. The unknown key gets a general text.
  test.each([
    [{ checkoutDisabled: true }, /Online-System/],
    [
      {
        failedValidations: [
          { errorKey: 'cart.cartHint.lowStock', errorHandlingInformation: { errorLocation: 'SUMMARY' } },
        ],
      },
      /^Die Verfügbarkeit/,
    ],
    [{ failedValidations: [unknownProblem] }, /^Es ist ein Fehler aufgetreten/],
    [
      {
        failedValidations: [
          { errorKey: 'cart.cartHint.lowStock', errorHandlingInformation: { errorLocation: 'ENTRY' } },
        ],
      },
      /^Die Verfügbarkeit/,
    ],
  ])('is barred by %j, and says why', async (fields, hint) => {
    await openCart({ routes: { [LOAD]: changed(fields) } });
    expect(screen.getByRole('alert')).toHaveTextContent(hint);
    expect(checkout()).toBeDisabled();
  });

  test('is not barred by a problem that the app does not know, which is then no news for the customer', async () => {
    // The same problem as in the table above, but listed under `errors`, where it neither bars the
    // checkout nor shows a hint.
    await openCart({ routes: { [LOAD]: changed({ errors: [unknownProblem] }) } });
    expect(screen.queryByRole('alert')).toBeNull();
    expect(checkout()).toBeEnabled();
  });

  test('opens once, in spite of coupons that fail, and the cart is loaded anew when it closes', async () => {
    const { host, actions } = await openCart({ routes: { [VALIDATE]: { errors: [{ errorKey: 'ZRT.down' }] } } });
    // Two presses with no time between them; they must lead to one opening and one tracked event.
    fireEvent.press(checkout());
    fireEvent.press(checkout());
    await passTime(400);
    expect(host.calls('RaZavoDuridid', 'openCheckout')).toEqual([[cartStore.getState().cart.cartId, '100']]);
    expect(actions('checkout')).toHaveLength(1);

    // The next load answers with an empty list after 500 ms. The lines go as soon as the checkout
    // closes, but the empty cart is tracked only when the answer confirms it.
    host.answer({ [LOAD]: slowly(500, []) });
    act(() => host.close());
    expect(lineCount()).toBe(0);
    await passTime(600);
    expect(actions('EMPTY_CART_VIEWED')).toHaveLength(1);
  });

  test.each<[string, string, () => unknown]>([
    ['a removal', 'DELETE', () => fireEvent.press(line(2).getByTestId('delete entry'))],
    ['a change of quantity', 'PUT', () => choose(1, 1)],
    [
      'an addition',
      'POST',
      () =>
        act(() => {
          void cartStore.dispatch(
            addToCartThunk({ data: [{ productId: TOOTHPASTE, requestedQuantity: 1 }], products: [] }),
          );
        }),
    ],
  ])('stays closed when %s begins during the check, until its amounts are there', async (_, method, change) => {
    // The validation takes 300 ms and the change 1000 ms, so the check ends while the change is
    // still under way.
    const { host } = await openCart({
      routes: { [VALIDATE]: late(300), [`${method} /cart/cart/entries`]: late(1000) },
    });
    await userEvent.press(checkout());
    await change();
    await passTime(500);
    expect(checkout()).toBeDisabled();
    await passTime(1500);
    // By now 2000 ms have passed and both answers are there, yet the first press must not open the
    // checkout belatedly; the customer has to press again.
    expect(host.calls('RaZavoDuridid', 'openCheckout')).toEqual([]);
    await goToCheckout();
    expect(host.calls('RaZavoDuridid', 'openCheckout')).toHaveLength(1);
  });

  test('stays closed after a check without an answer, which may have removed an article, until the cart tells', async () => {
    // The usual handler runs first, so its effects on the simulated cart take place; then its
    // answer is replaced by a refusal.
    const loseAnswer = async ({ usually }: ServiceRequest) => {
      await usually();
      return refuse(904);
    };
    const { host } = await openCart({ customer: customers.bela, routes: { ...noStream, [VALIDATE]: loseAnswer } });
    // Set after opening, so that the first load is quick and only the load after the check takes 2
    // seconds.
    host.answer({ ...noStream, [VALIDATE]: loseAnswer, [LOAD]: late(2000) });
    await userEvent.press(checkout());
    await passTime(1000);
    // The article may be gone already, but the screen can't know: it keeps 4 lines without amounts
    // until the load shows 3.
    expect([amountToPay().props.children, lineCount()]).toEqual(['---', 4]);
    expect(checkout()).toBeDisabled();
    await passTime(2000);
    expect(lineCount()).toBe(3);
  });

  test.each([
    ['before', ['tell', 'close']],
    ['after', ['close', 'tell']],
  ] as const)(
    'left without an order, the cart comes back by one load, if the host tells so %s the screen is in front',
    async (_, order) => {
      const { host, requests, actions } = await openCart();
      let tell: (() => void) | undefined;
      // Keeps the callback for the test to call, and puts a screen in front as the real checkout
      // would.
      jest.spyOn(host.modules.RaZavoDuridid, 'openCheckout').mockImplementationOnce((_cart, _tenant, onClose) => {
        tell = onClose;
        host.open('Checkout');
      });
      await goToCheckout();
      host.forget();
      host.answer({ [LOAD]: late(500) });
      for (const step of order) {
        // Looked up within the loop, since `tell` has its value only after the checkout was
        // opened. Between the two steps the list must stay empty, whichever comes first.
        act(() => void { tell, close: host.close }[step]?.());
        await passTime(50);
        expect(lineCount()).toBe(0);
      }
      await passTime(600);
      expect(lineCount()).toBe(2);
      // Both the callback and the return of the screen could start a load; together they may cause
      // just one.
      expect([requests('GET', '/cart').length, actions('EMPTY_CART_VIEWED')]).toEqual([1, []]);
    },
  );

  // The first four spoil the validation in different ways: a refusal, an error status, an empty
  // body and a body that isn't JSON. The last lets it pass but leaves no cart id to open the
  // checkout with.
  test.each([
    ['a refused validation', { [VALIDATE]: refuse(500) }],
    ['a failed validation call', { [VALIDATE]: complete(500, {}) }],
    ['a validation without an answer', { [VALIDATE]: complete(200) }],
    ['a validation that answers with a web page', { [VALIDATE]: complete(200, '<html>Wartung</html>') }],
    ['a cart without an id', { [LOAD]: changed({ cartId: undefined }) }],
  ])('stays closed after %s, and says so', async (_, routes) => {
    const { host, requests } = await openCart({ routes });
    await goToCheckout();
    expect(requests('GET', '/validate')).toHaveLength(1);
    expect(host.calls('RaZavoDuridid', 'openCheckout')).toEqual([]);
    expect(host.messages.map(({ text }) => text)).toEqual(['Es ist ein Fehler aufgetreten.']);
  });

  test('without a network nothing is said twice', async () => {
    const { host } = await openCart();
    // Offline for a single question only. The customer reads that the network is missing, without
    // the general error message after it.
    jest.spyOn(host.modules.Network, 'isNetworkAvailable').mockImplementationOnce(tell => tell(false));
    await goToCheckout();
    expect(host.messages.map(({ text }) => text)).toEqual(['Du bist offline.']);
  });

  test('shows that the cart is being checked, and stays closed when the customer has gone elsewhere', async () => {
    const { host } = await openCart({ routes: { [VALIDATE]: slowly(1000, {}) } });
    await userEvent.press(checkout());
    expect(checkout()).toBeDisabled();
    expect(screen.getByTestId('checkout-loading')).toBeOnTheScreen();
    // The customer leaves while the validation still has most of its second to go; its answer must
    // not open the checkout over the other screen.
    act(() => host.open('SearchScreen'));
    await passTime(2000);
    expect(host.calls('RaZavoDuridid', 'openCheckout')).toEqual([]);
    act(() => host.close());
    await passTime(100);
    // The abandoned check must not leave the button disabled for good.
    expect(checkout()).toBeEnabled();

    await userEvent.press(checkout());
    // The same with the screen gone altogether, where a late answer finds no component to update.
    screen.unmount();
    await passTime(2000);
    expect(host.calls('RaZavoDuridid', 'openCheckout')).toEqual([]);
  });

  // Runs once with the stream and once without it, when the new amounts have to come by a load; 8
  // seconds have to be enough for either.
  test.each([{}, noStream])(
    'says what the validation found, and opens once the new amounts are there (%#)',
    async routes => {
      const { host } = await openCart({ customer: customers.bela, routes });
      await goToCheckout();
      expect(amountToPay()).toHaveTextContent('---');
      expect(checkout()).toBeDisabled();
      await passTime(8000);
      expect(host.calls('RaZavoDuridid', 'openCheckout')).toEqual([]);
      // The validation removed the fourth article and lowered the quantity of the third to 1; the
      // hints below name both changes.
      expect([lineCount(), quantityOf(3).props.accessibilityValue.text]).toEqual([3, '1']);
      expect(screen.getByTestId('hint-cart.cartHint.unavailable')).toHaveTextContent(
        'Der Artikel Milch & Honig <4> ist leider nicht mehr lieferbar und wurde aus Deinem Warenkorb entfernt.',
      );
      expect(screen.getByTestId('hint-cart.warning.containsChangedQuantities')).toBeOnTheScreen();
      await goToCheckout();
      expect(host.calls('RaZavoDuridid', 'openCheckout')).toHaveLength(1);
    },
  );
});

test('a card number is sent when it has ten digits; a refused one is marked, an accepted one can be removed', async () => {
  const { host, requests } = await openCart();
  expect(screen.getByText('******8908')).toBeOnTheScreen();
  // Without a bound card the account no longer supplies a number, and the input field takes the
  // place of the masked one.
  act(() => host.account.setBindingState('unbound'));
  await passTime(1000);
  const field = () => screen.getByTestId('Payback-Input');
  // Ten characters, but the x is dropped, which leaves nine digits. Submitting them must send
  // nothing.
  await userEvent.type(field(), '0000x00000', { submitEditing: true });
  expect(field()).toHaveDisplayValue('000000000');
  expect(requests('PUT')).toEqual([]);

  // The tenth digit makes the number long enough to be sent. The refusal is shown at the field and
  // not as a hint of the cart.
  await userEvent.type(field(), '0', { submitEditing: true });
  expect(await screen.findByText('Bitte gib eine gültige PAYBACK Kundennummer ein.')).toBeOnTheScreen();
  expect(screen.queryByTestId('cart-hint-container')).toBeNull();

  // Focusing the field takes the error away before anything is typed.
  fireEvent(field(), 'focus');
  expect(screen.queryByText(/gültige/)).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'Entfernen' }));
  await userEvent.type(field(), '1234567890');
  await userEvent.press(screen.getByRole('button', { name: 'PAYBACK Kundennummer speichern' }));
  await passTime(1000);
  // Once accepted, the number shows only its last four digits.
  expect(screen.getByText('******7890')).toBeOnTheScreen();
  expect(screen.getByText('Für diesen Einkauf erhältst Du 5 PAYBACK °Punkte von qv-tolvane.')).toBeOnTheScreen();

  await userEvent.press(screen.getByRole('button', { name: 'Entfernen' }));
  await passTime(1000);
  expect(field()).toHaveDisplayValue('');
});
