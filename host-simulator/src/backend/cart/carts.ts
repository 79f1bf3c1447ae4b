/*
 * Holds the shoppers' carts in memory and tells the app about changes, at once in the answer and
 * later through an event stream. A change edits the basket's lines and then calls touch, which
 * starts a delayed calculation. Until that timer fires, answers say PENDING and lack coupons and
 * totals; then a calculatedCart event brings them. The timer's handle, the basket and a few flags
 * are shared by all methods of a cart. Changes of the card bound to an account reach the cart
 * through the bindings.
 */
import type { CartErrorItem, CartHintLocation, CartModificationResult, ServerCart } from '@qv/cart';
import { getTenantId } from '../../host/tenants';
import { assortment } from '../../pictures';
import { createEventStream } from '../event-stream';
import { createBindings } from '../loyalty-card';
import { type Backend, perShopper, type Shopper } from '../services';
import { isStockExample } from '../stock';
import { type Basket, calculate, countArticles, getFirstAmounts, type Line, toEntry } from './amounts';
import { cartExamples, getFirstCart } from './examples';

const CALCULATION_TAKES = 500;
const MOST_OF_ONE_ARTICLE = 20;

/** What is short only online, or only in a store, may lie in the cart: the availability service objects to it. */
function getMostInCart(wob: number) {
  if (isStockExample('soldOut', wob)) return 0;
  // Infinity means that only the general limit for one article applies.
  return wob === cartExamples.scarce ? 2 : Number.POSITIVE_INFINITY;
}

/**
 * The error key also serves as the translation. The extra fields are spread last, so they win over
 * the defaults.
 */
const problem = (errorKey: string, errorLocation?: CartHintLocation, more?: Partial<CartErrorItem>): CartErrorItem => ({
  errorKey,
  errorHandlingInformation: { errorLocation, errorTranslation: errorKey },
  cartType: 'MAIN',
  type: 'BUSINESS_ERROR',
  prevented: false,
  timestamp: Date.now(),
  ...more,
});

function createCart({ customerId = '', locale }: Shopper, boundCard: string | undefined) {
  const country = locale.slice(-2);
  const { quantities, cardId } = getFirstCart(customerId, country);
  // Article numbers that aren't in the assortment drop out silently. Positions count from 1 for
  // the oldest line.
  const lines = quantities.flatMap(([wob, quantity], index) =>
    assortment.filter(article => article.wob === wob).map(article => ({ article, quantity, position: index + 1 })),
  );
  // Reversing puts the newest line first, where changeLine looks for the highest position. A bound
  // card goes before the sample cart's own.
  const basket: Basket = { country, lines: lines.reverse(), cardId: boundCard ?? cardId };
  let linked = boundCard !== undefined;
  const stream = createEventStream();
  // The id's number is left out, so owns also accepts the ids of this shopper's earlier carts.
  const idPrefix = `cart-${customerId}-${country}-`;
  let [number, exists, modifiedAt] = [1, lines.length > 0, Date.now()];
  let calculation: ReturnType<typeof setTimeout> | undefined;
  let isResultUnheard = false;

  const getHead = (): ServerCart => ({
    cartId: `${idPrefix}${number}`,
    tenantId: getTenantId(locale),
    calculationState: calculation ? 'PENDING' : 'CALCULATED',
    lastModified: new Date(modifiedAt).toISOString(),
    totalEntryCount: countArticles(basket),
    customerInfo: { loyaltyCard: basket.cardId ? { cardId: basket.cardId, valid: true, linked } : undefined },
    ...getFirstAmounts(basket),
  });
  const toEntries = (shown: Line[]) => shown.map(line => toEntry(line, country));
  const read = (): ServerCart => ({
    ...getHead(),
    entries: toEntries(basket.lines),
    errors: [],
    failedValidations: [],
    checkoutDisabled: false,
    ...(!calculation && calculate(basket)),
  });

  // Each call restarts the wait, so several quick changes end in one calculation, 500 ms after the
  // last.
  function calculateSoon() {
    clearTimeout(calculation);
    calculation = setTimeout(() => {
      // This must come before read(), which takes a set handle as a sign that the result is still
      // pending and would leave out the totals.
      calculation = undefined;
      // With nobody connected the event is lost; the flag lets connect() repeat the calculation.
      isResultUnheard = stream.connections === 0;
      stream.send('calculatedCart', { cart: read() });
    }, CALCULATION_TAKES);
  }
  function touch() {
    exists = true;
    // The time grows with every change, even within one millisecond: if the last was 1000 and the
    // clock still says 1000, it becomes 1001.
    modifiedAt = Math.max(Date.now(), modifiedAt + 1);
    calculateSoon();
  }

  /** Gives a line as much of the wished quantity as the shop allows. */
  function changeLine(productId: string, wish: (held: number) => number) {
    const article = assortment.find(({ gtin }) => String(gtin) === productId);
    const errorDetails = { productId };
    if (!article) {
      const error = problem('cart.modifyproduct.unknownProduct', undefined, { errorDetails });
      return { modification: { productId, quantityChange: 0, newQuantity: 0 }, error };
    }
    // Comparing by identity works because lines hold the very objects of the assortment.
    const held = basket.lines.find(line => line.article === article);
    const [before, stock] = [held?.quantity ?? 0, getMostInCart(article.wob)];
    const wished = Math.max(0, wish(before));
    // A wish for 25 of an ordinary article gives 20, and a wish for 5 of the scarce one gives 2.
    const quantity = Math.min(wished, stock, MOST_OF_ONE_ARTICLE);
    // A changed line keeps its position and place. A new one goes to the front with the next
    // number, or with 1 in an empty basket.
    const line = { article, quantity, position: held?.position ?? (basket.lines[0]?.position ?? 0) + 1 };
    const all = held ? basket.lines.map(other => (other === held ? line : other)) : [line, ...basket.lines];
    // A quantity of 0 removes the line, and also keeps out a new article of which nothing is to be
    // had.
    basket.lines = all.filter(kept => kept.quantity > 0);

    // For an article without a stock limit, stock is Infinity and never equals the quantity, so a
    // cut at 20 is reported as MAX_ORDER_QUANTITY_EXCEEDED.
    const cartModificationStatus = quantity === stock ? 'LOW_STOCK' : 'MAX_ORDER_QUANTITY_EXCEEDED';
    return {
      line: quantity > 0 ? line : undefined,
      modification: { productId, quantityChange: quantity - before, newQuantity: quantity },
      error:
        quantity < wished
          ? problem('cart.warning.lowStock', undefined, { cartModificationStatus, errorDetails })
          : undefined,
    };
  }

  return {
    stream,
    /** Nothing between an order and the next addition. */
    get: () => (exists ? read() : undefined),
    getQuantities: () => basket.lines.map(({ article, quantity }): [number, number] => [article.wob, quantity]),
    owns: (cartId: string) => cartId.startsWith(idPrefix),

    /** The first addition is calculated before the app can know which stream to open. */
    connect() {
      if (isResultUnheard) calculateSoon();
      return stream;
    },

    change(wishes: [productId: string, wish: (held: number) => number][]): CartModificationResult {
      const outcomes = wishes.map(([productId, wish]) => changeLine(productId, wish));
      // This comes after all lines have changed and before the answers are built, so that these
      // already say PENDING.
      touch();
      const answer = (told: typeof outcomes) => {
        const errors = told.flatMap(({ error }) => error ?? []);
        const entries = toEntries(told.flatMap(({ line }) => line ?? []));
        return {
          cart: { ...getHead(), entries, ...(errors.length > 0 && { errors }) },
          cartEntryModifications: told.map(({ modification }) => modification),
          totalEntryCount: countArticles(basket),
        };
      };
      // Each event holds the entry of one wish, but its total count is that of the whole cart
      // after all wishes.
      for (const outcome of outcomes) stream.send('quantityChangeCalculationPending', answer([outcome]));
      return answer(outcomes);
    },

    setCard(wished: string | undefined) {
      // A card number has ten digits and doesn't begin with 0. Undefined is no error: it removes
      // the card.
      const isRefused = wished !== undefined && !/^[1-9]\d{9}$/.test(wished);
      basket.cardId = isRefused ? undefined : wished;
      if (!isRefused) touch();
      const errors = isRefused ? [problem('cart.error.invalidLoyaltyCard', 'PAYBACK')] : [];
      const event = wished === undefined ? 'loyaltyCardRemoved' : 'loyaltyCardSet';
      stream.send(event, { cart: { customerInfo: getHead().customerInfo, errors } });
      return {};
    },

    /** The card that is bound to the account takes the place of a typed one. */
    linkCard(card: string | undefined) {
      // A typed card counts as no bound card here, so news that nothing is bound leaves it alone.
      if (card === (linked ? basket.cardId : undefined)) return;
      [basket.cardId, linked] = [card, card !== undefined];
      // touch would bring a cart back to life that has ended with an order.
      if (exists) touch();
      const event = linked ? 'loyaltyCardLinked' : 'loyaltyCardUnlinked';
      stream.send(event, { cart: { customerInfo: getHead().customerInfo } });
    },

    validate(): ServerCart {
      const cutDown = (wob: number, left: number) => {
        // Only a line with more than the allowed rest is cut, so each failure happens once: 2
        // pieces of runsLow become 1, and the next validation finds nothing to do.
        const line = basket.lines.find(({ article, quantity }) => article.wob === wob && quantity > left);
        if (!line) return [];
        changeLine(String(line.article.gtin), () => left);
        touch();
        return [String(line.article.gtin)];
      };
      const failedValidations = cutDown(cartExamples.runsLow, 1).map(productId =>
        problem('cart.warning.containsChangedQuantities', 'SUMMARY', {
          errorDetails: { additionalData: { quantities: { [productId]: 1 } } },
        }),
      );
      const errors = cutDown(cartExamples.soldOutAtCheckout, 0).map(productId =>
        problem('cart.cartHint.unavailable', 'HEADER', { errorDetails: { productId } }),
      );
      // read() runs after both cuts and so shows the reduced lines. Its empty error lists are
      // replaced by the two that follow it.
      return { ...read(), errors, failedValidations };
    },

    /** Ends this cart; the next one has another id. */
    order() {
      // read() leaves out the totals while a calculation is pending, so they are added here in any
      // case. This has to happen before the lines are emptied.
      const ordered = { ...read(), ...calculate(basket) };
      clearTimeout(calculation);
      [calculation, isResultUnheard, exists, basket.lines] = [undefined, false, false, []];
      // Raised only after the order was read, which therefore still carries the old id.
      number += 1;
      stream.send('deletedCart');
      return ordered;
    },
  };
}

/** One cart for each customer in each country. */
export function createCarts({ use }: Backend) {
  const bindings = use(createBindings);
  // Every state other than "unbound" counts as bound.
  function getBoundCard(shopper: Shopper) {
    const { state, cardNumber } = bindings.of(shopper);
    return state === 'unbound' ? undefined : cardNumber;
  }
  const cartOf = perShopper(shopper => createCart(shopper, getBoundCard(shopper)));
  bindings.onChange(shopper => cartOf(shopper).linkCard(getBoundCard(shopper)));
  return cartOf;
}
