/*
 * Answers the requests for a shopper's predicted next basket, for matching products and for
 * reminders. The basket is the one piece of state: basketOf holds it per shopper, ignore removes
 * products from it, and both readNextBasket and readReminders look at what is left. Complementary
 * products and reminders come from fixed lists by customer id, and an unknown customer gets empty
 * data.
 */
import { customers } from '../host/customers';
import { complete, type Routes, type ServiceRequest } from './routes';
import { perShopper, type Shopper } from './services';

// The first is in Anna's cart.
const annasBasket = [
  649007, 544481, 1322022, 839357, 479787, 807011, 493979, 265610, 778020, 350418, 930766, 1263285, 222406, 169052,
  955029,
];
/**
 * Both stand among the first nine of Anna's basket, so they appear only where she gets the full
 * list.
 */
const [ALMOST_EMPTY, HIGHLIGHTED] = [544481, 839357];

/** Béla gets no predictions, so his start page offers his own products instead. */
function getFirstBasket({ customerId, locale }: Shopper) {
  if (customerId !== customers.anna.id) return [];
  // Outside Germany the first nine products fall away and the last six of the fifteen remain.
  return locale.endsWith('DE') ? annasBasket : annasBasket.slice(9);
}

const suggestions: Record<string, { complementary: number[]; reminders: number[] } | undefined> = {
  [customers.anna.id]: {
    complementary: [922067, 1102855, 954081, 722512, 1145775, 1301343],
    reminders: [544481, 807011, 493979, 778020, 222406, 169052, 955029],
  },
  [customers.bela.id]: {
    complementary: [326055, 1070063, 758453, 1234414],
    reminders: [432569, 1100262, 1216163, 858830, 664835],
  },
};

/**
 * A missing parameter yields [0], not an empty list, because Number('') is 0. No product in the
 * lists here has that number, so nothing gets filtered out.
 */
const getWobs = ({ query }: ServiceRequest, name: string) => (query.get(name) ?? '').split(',').map(Number);

/** The service says in which of its tests the customer has a group. */
const getAbTests = ({ query }: ServiceRequest) =>
  [...query].filter(([name, group]) => name.startsWith('RECO-') && group).map(([testId, group]) => ({ testId, group }));

/** What each customer will need again, what goes with it, and what the cart may lack. */
export function predictiveShoppingService(): Routes {
  // The wrapping object lets ignore put in a new array while annasBasket, which shoppers would
  // otherwise share, stays as it is.
  const basketOf = perShopper(shopper => ({ wobs: getFirstBasket(shopper) }));

  function readNextBasket(request: ServiceRequest) {
    // Without a size the slice ends at Number(null), which is 0, so data is empty and
    // hasPredictive false.
    const data = basketOf(request)
      .wobs.slice(0, Number(request.query.get('size')))
      .map(wob => ({
        wob,
        type: wob === ALMOST_EMPTY ? 'almost-empty' : 'bought-regularly',
        showInspireHighlighting: wob === HIGHLIGHTED,
      }));
    return { type: 'predictive-shopping', hasPredictive: data.length > 0, data, abTest: getAbTests(request) };
  }

  function readComplementary(request: ServiceRequest) {
    const wobs = suggestions[request.customerId ?? '']?.complementary ?? [];
    const data = wobs.map((wob, index) => ({ wob, technicalType: 'complementary', rank: index + 1 }));
    return { businessType: 'complementary-next-basket', data, abTest: getAbTests(request) };
  }

  function readReminders(request: ServiceRequest) {
    const inCart = getWobs(request, 'filterWobs');
    const wobs = suggestions[request.customerId ?? '']?.reminders ?? [];
    const data = wobs.filter(wob => !inCart.includes(wob)).map(wob => ({ wob, type: 'reminder' }));
    // Here hasPredictive speaks of the next basket, not of the reminders: it can be false while
    // data has entries, as for Béla.
    return { hasPredictive: basketOf(request).wobs.length > 0, data, abTest: getAbTests(request) };
  }

  function ignore(request: ServiceRequest) {
    const basket = basketOf(request);
    // Ignoring 544481 takes it out of later next baskets, but it stays among the reminders, which
    // have their own list.
    basket.wobs = basket.wobs.filter(wob => !getWobs(request, 'wobs').includes(wob));
    return complete(204);
  }

  // Adding to the cart is merely acknowledged with a 204; the basket keeps its products.
  return {
    'GET /predictive-shopping/public/v1/:country/recommendations/next-basket': readNextBasket,
    'GET /predictive-shopping/public/v2/:country/recommendations/complementary-next-basket': readComplementary,
    'GET /predictive-shopping/public/v1/:country/recommendations/reminder': readReminders,
    'POST /predictive-shopping/public/v1/:country/interaction/ignore': ignore,
    'POST /predictive-shopping/public/v1/:country/interaction/add-to-cart': complete(204),
  };
}
