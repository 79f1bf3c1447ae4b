/*
 * Looks up, compares and rewrites the lines of a cart. Lines are matched by productId, and no
 * helper changes the list it gets, so held state can be passed in. An undefined list is handed
 * back as undefined by the updating helpers, not as an empty cart.
 */
import type { FoundProduct } from '@qv/integration';
import type { CartEntry, CartEntryModification } from '../service/records';

type Entries = CartEntry[] | undefined;

export const findEntry = (entries: Entries, productId: string | undefined) =>
  entries?.find(entry => entry.productId === productId);

export const entryExistsInCart = (entries: Entries, productId: string | undefined) =>
  findEntry(entries, productId) !== undefined;

/**
 * The order of the lines doesn't matter, as long as no product has two of them: equal lengths and
 * a match for each line suffice.
 */
export const hasSameAmounts = (entries: readonly CartEntry[], held: Entries = []) =>
  entries.length === held.length &&
  entries.every(({ productId, quantity, totalprice }) => {
    const line = findEntry(held, productId);
    return line?.quantity === quantity && line.totalprice === totalprice;
  });

/**
 * Sorts a copy, because sort works in place and would throw on a frozen array of the state.
 */
export const sortEntriesDescending = (entries: readonly CartEntry[]) =>
  [...entries].sort((a, b) => b.position - a.position);

const getPrices = ({ singleprice, totalprice, formattedSingleprice, formattedTotalprice }: CartEntry) => ({
  singleprice,
  totalprice,
  formattedSingleprice,
  formattedTotalprice,
});

/** Applies one change; without a price source the line keeps its prices. */
export function updateCartEntries(entries: Entries, modification?: CartEntryModification, priceSource?: CartEntry) {
  if (!modification) return entries;
  const { productId, newQuantity: quantity } = modification;
  // A quantity of 0 takes the line out. With another quantity, a product that has no line changes
  // nothing: this function adds none.
  if (quantity === 0) return entries?.filter(entry => entry.productId !== productId);
  const prices = priceSource && getPrices(priceSource);
  return entries?.map(entry => (entry.productId === productId ? { ...entry, quantity, ...prices } : entry));
}

/** What has become of these articles between two states of the cart. */
export const compareQuantities = (productIds: readonly (string | number)[], before: Entries, now: Entries) =>
  productIds.map(String).flatMap((productId): CartEntryModification[] => {
    const newQuantity = findEntry(now, productId)?.quantity ?? 0;
    // A missing line counts as 0: from 2 to 5 gives a change of 3, from 2 to no line gives -2 with
    // a newQuantity of 0.
    const quantityChange = newQuantity - (findEntry(before, productId)?.quantity ?? 0);
    return quantityChange === 0 ? [] : [{ productId, quantityChange, newQuantity }];
  });

export const findProduct = (products: readonly FoundProduct[], productId: string) =>
  products.find(({ gtin }) => String(gtin) === productId);

/** Attaches the products to their lines. What a line knows already stays. */
export const addAdditionalInfoToCartEntries = (entries: Entries, products: readonly FoundProduct[]) =>
  entries?.map(entry => {
    const product = findProduct(products, entry.productId);
    return product ? { ...entry, productInfo: { ...product, ...entry.productInfo } } : entry;
  });

/** A line as the service sends it, with the product that the held line has. */
export function keepProductInfo(entry: CartEntry, held: Entries): CartEntry {
  const productInfo = findEntry(held, entry.productId)?.productInfo;
  return productInfo ? { ...entry, productInfo } : entry;
}
