/*
 * Simulates the loyalty card: which customer has bound which card in which country, and the
 * requests that read or change it. The bindings live in a store that other services can share
 * through the back end, and whoever registers there is told of each change of state. The routes
 * reach a binding through a guard that compares the customer and turns unsuitable states into
 * error codes, so the handlers behind it can rely on a usable binding. Changes have to go through
 * the store's functions, or the listeners hear nothing.
 */
import { customers } from '../host/customers';
import { complete, type Routes, refuse, type ServiceRequest } from './routes';
import { type Backend, perShopper, type Shopper } from './services';

/** Where a customer can stand with the loyalty card. */
export const bindingStates = {
  consented: 'bound, with consent',
  bound: 'bound, without consent',
  unbound: 'not bound',
  expired: 'expired',
  forgotten: 'expired, no cached card',
};
export type BindingState = keyof typeof bindingStates;

/**
 * Changed in place and shared by everyone who asks for the same shopper. The card number stays
 * when the card is unbound, so it can be bound again without naming it.
 */
interface Binding {
  state: BindingState;
  /** The last ten digits of the card. */
  cardNumber: string;
  /** Outlasts an expiry. */
  hasConsent: boolean;
}

/** Customer numbers with the right check digit. Anna's is taken as long as she is bound. */
const cards: Record<string, [prefix: string, annas: string, free: string]> = {
  AT: ['904019', '1765432109', '1234567899'],
  BA: ['904019', '9076543217', '9012345677'],
  CZ: ['904019', '3765432105', '3123456788'],
  DE: ['308342', '2345678908', '1234567891'],
  HR: ['904019', '2765432107', '2123456780'],
  HU: ['904019', '4765432103', '4123456786'],
  PL: ['308359', '7654321040', '2345678908'],
  SI: ['904019', '6765432108', '6123456781'],
  SK: ['904019', '5765432100', '5123456783'],
};
/**
 * The country is the last two letters of the locale, 'AT' for 'de-AT'. A country that isn't listed
 * gets an empty prefix and numbers of its own.
 */
const getCards = (locale: string) => cards[locale.slice(-2)] ?? (['', '7654321046', '1234567897'] as const);

/** Each customer's binding in each country. Anna has bound her card, Béla hasn't. */
export function createBindings() {
  const of = perShopper<Binding>(({ customerId, locale }) => {
    const [, annas, free] = getCards(locale);
    return customerId === customers.anna.id
      ? { state: 'consented', cardNumber: annas, hasConsent: true }
      : { state: 'unbound', cardNumber: free, hasConsent: false };
  });

  const listeners: ((shopper: Shopper) => void)[] = [];
  const onChange = (listener: (shopper: Shopper) => void) => void listeners.push(listener);

  // Expiring leaves the consent alone; any other state sets it anew. So a consented card that
  // expires is consented again once confirmed, while one that was unbound comes back without
  // consent. The listeners run last and see the finished binding.
  function setState(shopper: Shopper, state: BindingState) {
    const binding = of(shopper);
    binding.state = state;
    if (state !== 'expired' && state !== 'forgotten') binding.hasConsent = state === 'consented';
    for (const listener of listeners) listener(shopper);
  }

  // An expired binding still holds its card, so nobody else can take it. Only customers in the
  // same country are compared.
  const findHolder = (cardNumber: string | undefined, locale: string) =>
    Object.values(customers).find(({ id }) => {
      const binding = of({ customerId: id, locale });
      return binding.state !== 'unbound' && binding.cardNumber === cardNumber;
    });

  /** What the account's page does: binds a card, or confirms an expired binding. */
  function bind(shopper: Shopper, cardNumber = of(shopper).cardNumber) {
    const holder = findHolder(cardNumber, shopper.locale);
    // Throws before anything is changed. A customer who already holds the card may pass, which is
    // how an expired binding gets confirmed.
    if (holder && holder.id !== shopper.customerId) throw new Error('The card is bound to another account.');
    // The number has to be in place before the state is set, because setting the state calls the
    // listeners.
    of(shopper).cardNumber = cardNumber;
    setState(shopper, of(shopper).hasConsent ? 'consented' : 'bound');
  }

  return { of, onChange, setState, findHolder, bind };
}

type Refusals = Partial<Record<BindingState, number>>;
/**
 * A state that isn't listed lets the request through.
 */
const liveRefusals: Refusals = { unbound: 404, expired: 424, forgotten: 424 };
/**
 * An expired binding can still be read from the cache. It is gone there only when it is forgotten,
 * and then counts as not found.
 */
const cacheRefusals: Refusals = { unbound: 404, forgotten: 404 };

const BINDING = 'tenants/:tenantId/customers/:customerId/accountbinding';

export function loyaltyCardService({ use }: Backend): Routes {
  const bindings = use(createBindings);

  // Compares the customers first, so a request for somebody else gets 403 whatever the state of
  // the binding. The writing routes use the live refusals too: an expired binding can't be unbound
  // by a request, but gives 424.
  const withBinding =
    (answer: (request: ServiceRequest) => unknown, refusals = liveRefusals) =>
    (request: ServiceRequest) => {
      if (request.params.customerId !== request.customerId) return refuse(403);
      const status = refusals[bindings.of(request).state];
      return status ? refuse(status) : answer(request);
    };

  function readBinding(request: ServiceRequest) {
    const { cardNumber, hasConsent } = bindings.of(request);
    const [prefix] = getCards(request.locale);
    return {
      paybackCard: prefix + cardNumber,
      serviceAgreementVersion: 1,
      thirdPartyEweAgreedTo: hasConsent,
      thirdPartyEweVersion: 1,
    };
  }

  function readPoints({ customer }: ServiceRequest) {
    const totalPoints = customer?.points ?? 0;
    // Capped at the total, so the available points don't drop below zero: with 50 points and 234
    // to block, 50 are blocked and 0 are available.
    const blockedPoints = Math.min(totalPoints, customer?.id === customers.anna.id ? 85 : 234);
    return { totalPoints, availablePoints: totalPoints - blockedPoints, blockedPoints };
  }

  function changeConsent(request: ServiceRequest) {
    const { thirdPartyEweAgreedTo } = request.body as { thirdPartyEweAgreedTo?: unknown };
    // Anything but a real boolean, such as the text 'true' or a missing field, is refused before
    // the binding is touched.
    if (typeof thirdPartyEweAgreedTo !== 'boolean') return refuse(400);
    bindings.setState(request, thirdPartyEweAgreedTo ? 'consented' : 'bound');
    return complete(204);
  }

  function unbind(request: ServiceRequest) {
    bindings.setState(request, 'unbound');
    return complete(204);
  }

  // The last route goes without the guard: it names a card and no customer, and asks whether any
  // customer in this country holds it.
  return {
    [`GET /loyalty-card/${BINDING}`]: withBinding(readBinding),
    [`GET /loyalty-card/cache/${BINDING}`]: withBinding(readBinding, cacheRefusals),
    [`GET /loyalty-card/${BINDING}/paybackpoints`]: withBinding(readPoints),
    [`PUT /loyalty-card/${BINDING}/entitlements`]: withBinding(changeConsent),
    [`DELETE /loyalty-card/${BINDING}`]: withBinding(unbind),
    'GET /loyalty-card/cache/tenants/:tenantId/cardnumbers/:cardNumber/accountbindingexistsrequest': ({
      params,
      locale,
    }: ServiceRequest) => (bindings.findHolder(params.cardNumber, locale) ? complete(204) : refuse(404)),
  };
}
