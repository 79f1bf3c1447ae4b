import { customers } from '../../host/customers';

/** What is rare in a cart, by article number. */
export const cartExamples = {
  /** The cart takes two, and answers "LOW_STOCK" to a wish for more. */
  scarce: 731204,
  /** The last but one is gone by the time of the checkout: the validation fails once, and leaves one piece. */
  runsLow: 376208,
  /** The validation removes it. */
  soldOutAtCheckout: 530380,
  /** The card's service doesn't know it, nor any other number that begins with 0. */
  refusedCard: '0000000000',
};

interface SampleCoupon {
  name: string;
  wob: number;
  promotionType: 'GELD' | 'PUNKTE';
  /** Euro cents or points, once for each cart. */
  value: number;
  carriedByManufacturer?: boolean;
}

/** Each applies while its article is in the cart. */
export const sampleCoupons: readonly SampleCoupon[] = [
  { name: 'qv-Coupon: murmelo', wob: 1102320, promotionType: 'GELD', value: 200 },
  { name: 'qv-Coupon: murmelo Größe 4', wob: 969327, promotionType: 'GELD', value: 100 },
  { name: 'Coupon: morgenau', wob: 615624, promotionType: 'GELD', value: 50, carriedByManufacturer: true },
  { name: 'Extra: murmelo', wob: 1102320, promotionType: 'PUNKTE', value: 60 },
  { name: 'Extra: perlgrund', wob: 544481, promotionType: 'PUNKTE', value: 20 },
];

interface FirstCart {
  /** The oldest line first. */
  quantities: [wob: number, quantity: number][];
  cardId?: string;
}

/** Anna can order at once. Béla has a deposit, coupons and a typed card, and his first try at the checkout fails. */
const germanCarts: Record<string, FirstCart | undefined> = {
  [customers.anna.id]: {
    quantities: [
      [1289074, 1],
      [649007, 2],
    ],
  },
  [customers.bela.id]: {
    quantities: [
      [cartExamples.soldOutAtCheckout, 1],
      [cartExamples.runsLow, 2],
      [615624, 3],
      [1102320, 1],
    ],
    cardId: '4711002385',
  },
};

/** Elsewhere the newest line is another article, so that a German cart shows where it doesn't belong. */
const newestAbroad: Record<string, number | undefined> = { [customers.anna.id]: 544481, [customers.bela.id]: 969327 };

export function getFirstCart(customerId: string, country: string): FirstCart {
  const cart = germanCarts[customerId] ?? { quantities: [] };
  const wob = country !== 'DE' && newestAbroad[customerId];
  return wob ? { ...cart, quantities: [...cart.quantities.slice(0, -1), [wob, 1]] } : cart;
}
