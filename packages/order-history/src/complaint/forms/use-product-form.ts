/*
 * Holds the form's editable copy of the products and derives from it what the rows show. Reading
 * takes the first line with an article number, while a change goes to all lines with it, so equal
 * lines stay equal. The draft is untouched until the caller stores `products` itself.
 */
import { useState } from 'react';
import { type ComplaintProduct, isProductFilledOut } from '../complaint-order';
import { isProductReasonKey, NO_PRODUCT_REASON_KEY, productReasonFromKey } from '../reasons';

export const lacksReason = (product: ComplaintProduct) => product.count > 0 && !isProductFilledOut(product);

/** A change can end a product's warning; only the wish to go on begins one. */
function withChange(product: ComplaintProduct, change: Partial<ComplaintProduct>): ComplaintProduct {
  // The check needs the changed values: setting the count back to 0 ends a warning just as
  // choosing a reason does, and raising it again does not bring the warning back.
  const changed = { ...product, ...change };
  return { ...changed, showReasonMissing: changed.showReasonMissing && lacksReason(changed) };
}

/** The working copy of the form. Two lines of one article change together. */
export function useProductForm(initialProducts: ComplaintProduct[]) {
  const [products, setProducts] = useState(initialProducts);
  const find = (wob: number) => products.find(product => product.wob === wob);
  const update = (wob: number, change: Partial<ComplaintProduct>) =>
    setProducts(current => current.map(product => (product.wob === wob ? withChange(product, change) : product)));

  return {
    products,
    wobs: products.map(({ wob }) => wob),
    hasFilled: products.some(isProductFilledOut),
    getCount: (wob: number) => find(wob)?.count ?? 0,
    getReason: (wob: number) => find(wob)?.selectedReason.code ?? NO_PRODUCT_REASON_KEY,
    // The options include 0, so a maximum of 2 gives 0, 1 and 2; an unknown article gives only 0.
    getCounterOptions: (wob: number) => Array.from({ length: (find(wob)?.maximumCount ?? 0) + 1 }, (_, count) => count),
    getShowReasonMissing: (wob: number) => find(wob)?.showReasonMissing ?? false,
    countUpdater: (wob: number) => (count: number) => update(wob, { count }),
    reasonUpdater: (wob: number) => (code: string) => {
      if (isProductReasonKey(code)) update(wob, { selectedReason: productReasonFromKey(code) });
    },
    validate() {
      // The new state shows up with the next render, so the result below is computed from the same
      // `products` rather than from the flags set here.
      setProducts(products.map(product => ({ ...product, showReasonMissing: lacksReason(product) })));
      return !products.some(lacksReason);
    },
  };
}
