import { forgetCartAction } from './actions';
import { findProduct } from './entries';
import type { Reaction } from './state';
import { deleteCartEntryThunk, getAdditionalCartDataThunk } from './thunks';

/** So long after an answer that lacks an article another one can confirm it. */
const CONFIRMED_AFTER = 3000;

const missingSince = new Map<string, number>();

/** An article leaves the cart when two answers of the product service lack it: a single one can be odd. */
export const removeUnknownArticle: Reaction = (action, { dispatch }) => {
  if (forgetCartAction.match(action)) missingSince.clear();
  if (!getAdditionalCartDataThunk.fulfilled.match(action)) return;
  const { payload: products, meta } = action;
  const { entries = [] } = meta.arg;
  // A service that knows none of several articles is down: believing it would empty the cart line by line.
  if (products.length === 0 && entries.length > 1) return;

  for (const entry of entries) {
    const { productId } = entry;
    const since = missingSince.get(productId);
    if (findProduct(products, productId)) missingSince.delete(productId);
    else if (since === undefined) missingSince.set(productId, Date.now());
    else if (Date.now() - since >= CONFIRMED_AFTER) {
      missingSince.delete(productId);
      void dispatch(deleteCartEntryThunk({ product: entry, productIds: [productId], isSilent: true }));
    }
  }
};
