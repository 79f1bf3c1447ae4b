import { type Address, customers, stores } from '../../host/customers';

export interface SampleReceipt {
  wobs: number[];
  /** In euro cents. */
  discount?: number;
  points?: number;
  /** The till sent the amounts and the articles, but neither a document nor the store. */
  isBare?: boolean;
  isRegisteredLate?: boolean;
  /** Bought on a journey, in that country's money. */
  abroad?: { country: string; address: Address };
}

export interface SampleShopper {
  /** The number of the newest receipt; the older ones count down from it. */
  newestId: number;
  store: Address;
  daysBetweenVisits: number;
  /** The newest first. The older receipts are everyday ones, made of `usual`. */
  latest: SampleReceipt[];
  usual: number[];
}

export const sampleShoppers: Record<string, SampleShopper | undefined> = {
  [customers.anna.id]: {
    newestId: 73019538,
    store: stores[0].address,
    daysBetweenVisits: 4,
    latest: [
      // One article twice, and one that is no longer sold.
      { wobs: [649007, 1000000, 544481, 649007, 1322022], discount: 285, points: 1234 },
      { wobs: [807011, 493979], isBare: true },
      { wobs: [1289074, 265610, 778020], discount: 90, points: 14, isRegisteredLate: true },
      {
        wobs: [350418, 930766],
        discount: 120,
        abroad: { country: 'BG', address: { street: 'bul. Vitosha 48', zip: '1000', city: 'Sofia' } },
      },
    ],
    usual: [1218164, 479787, 839357, 454268, 1263285, 1291306, 222406, 282037, 528618, 169052, 955029],
  },
  [customers.bela.id]: {
    newestId: 86402177,
    store: stores[1].address,
    daysBetweenVisits: 6,
    latest: [
      { wobs: [1102320, 432569, 615624], discount: 150 },
      { wobs: [1216163], isRegisteredLate: true },
      { wobs: [858830, 1100262], isBare: true },
    ],
    usual: [1102320, 333598, 432569, 1100262, 1216163, 615624, 858830],
  },
};
