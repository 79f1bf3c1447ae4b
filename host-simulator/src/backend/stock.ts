import { stores } from '../host/customers';

/** Whatever isn't named here can be had online and in every store. By article number. */
export const stockExamples = {
  /** One shampoo, and all that "pflanzenhaarfarbe" finds. */
  onlineOnly: [1117063, 989619, 972396, 401761],
  /** One shampoo, and all that "klumpstreu" finds. */
  storeOnly: [206579, 1146735],
  soldOut: [865067],
  /** Two are left, online and in each store. */
  lowStock: [586698],
  /** Each store has one piece left, and the service warns of high demand. */
  lastPiece: [896992],
  /** Each store has three pieces: with the first shampoo's five, enough for all plural forms. */
  threePieces: [328083],
  /** The availability service says nothing about it; the search takes it for available. */
  unmentioned: [617198],
};

/** What one store has run out of. The first store lacks all that "nagellack" finds. */
const gaps: Record<string, readonly number[]> = {
  [stores[0].storeId]: [648627, 1251991, 1443425, 1611577, 1661010],
  [stores[1].storeId]: [984906, 285641, 328083, 454268],
  [stores[2].storeId]: [253243, 896992, 839357],
  [stores[3].storeId]: [649007, 1218164],
};

const LOW_STOCK = 2;
const ONLINE_STOCK = 500;

export const isStockExample = (kind: keyof typeof stockExamples, wob: number) => stockExamples[kind].includes(wob);

/** How many pieces can be sent as a parcel. */
export function getOnlineStock(wob: number) {
  if (isStockExample('storeOnly', wob) || isStockExample('soldOut', wob)) return 0;
  return isStockExample('lowStock', wob) ? LOW_STOCK : ONLINE_STOCK;
}

/** How many pieces stand on a store's shelf: from 5 to 24 where nothing is amiss, 5 of the first shampoo. */
export function getStoreStock(wob: number, storeId: string) {
  if (isStockExample('onlineOnly', wob) || isStockExample('soldOut', wob) || gaps[storeId]?.includes(wob)) return 0;
  if (isStockExample('lastPiece', wob)) return 1;
  if (isStockExample('threePieces', wob)) return 3;
  return isStockExample('lowStock', wob) ? LOW_STOCK : 5 + ((wob + 13) % 20);
}
