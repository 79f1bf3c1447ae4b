/*
 * Reads the cart's totals from the store and, for groups b and c, takes the delivery cost off.
 * Both hooks go through totalFor, which returns the number together with its text, so a reduced
 * total is also formatted anew.
 */
import { deepEqual, useAbTest } from '@qv/core';
import type { ServerCart } from '../service/records';
import { useCartSelector } from '../store/provider';
import type { Amount } from './amount-lines';
import { formatPrice } from './format-price';

/** The test of whether the cart's totals should include the delivery cost. */
export const useDeliveryCostGroup = () => useAbTest('ab_test_VOSK_6606').group;

export const leavesDeliveryCostOut = (group: string) => group === 'b' || group === 'c';

function totalFor(group: string, { shippingCost = 0, currencyCode }: ServerCart, total: Amount): Amount {
  if (!leavesDeliveryCostOut(group)) return total;
  // Without a total there is nothing to subtract from; the sum would be NaN.
  if (total.value === undefined) return {};
  // Rounded to cents because binary fractions leave traces: 0.3 - 0.1 is 0.19999999999999998,
  // which becomes 0.2.
  const value = Math.round((total.value - shippingCost) * 100) / 100;
  return { value, formatted: formatPrice(value, currencyCode) };
}

export function useInvoiceTotalFormatted(group: string) {
  // The selector builds a new object on each run; deepEqual keeps equal amounts from counting as a
  // change.
  const { value, formatted } = useCartSelector(
    ({ cart }) =>
      totalFor(group, cart, { value: cart.totals?.invoiceTotal, formatted: cart.totals?.formattedInvoiceTotal }),
    deepEqual,
  );
  return { invoiceTotal: value, formattedInvoiceTotal: formatted };
}

/** The amount to pay. */
export function useTotalFormatted(group: string) {
  const { value, formatted } = useCartSelector(
    ({ cart }) => totalFor(group, cart, { value: cart.totals?.total, formatted: cart.totals?.formattedTotal }),
    deepEqual,
  );
  return { total: value, formattedTotal: formatted };
}
