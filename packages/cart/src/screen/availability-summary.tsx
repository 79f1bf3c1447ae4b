/*
 * Hands the cart's lines to the availability summary of another feature and passes its reports on
 * to the caller. The summary runs inside LentPart, which receives the failure callback.
 */
import { deepEqual } from '@qv/core';
import type { CartAvailabilityState, StoreAvailabilitySummaryProvider } from '@qv/integration';
import { useCartSelector } from '../store/provider';
import { getCartItems } from './cart-items';
import { LentPart } from './lent-part';

export interface AvailabilitySummaryProps {
  Summary?: StoreAvailabilitySummaryProvider['Summary'];
  onAvailabilityStateChange: (state: CartAvailabilityState) => void;
  onAvailabilityFailure: () => void;
}

/** The banners above the lines, which also tell whether the cart can be ordered. */
export function AvailabilitySummary({
  Summary,
  onAvailabilityStateChange,
  onAvailabilityFailure,
}: AvailabilitySummaryProps) {
  // getCartItems builds a new array each time; deepEqual keeps the former one while articles and
  // quantities are the same.
  const items = useCartSelector(({ cart }) => getCartItems(cart), deepEqual);
  const hasEntries = useCartSelector(({ cart }) => Boolean(cart.entries?.length));
  if (!Summary || !hasEntries) return null;
  // As text, retryOn differs only when the content does: a new quantity gives another string, a
  // mere copy of the lines doesn't.
  return (
    <LentPart retryOn={JSON.stringify(items)} onFailure={onAvailabilityFailure}>
      <Summary items={items} onAvailabilityStateChange={onAvailabilityStateChange} />
    </LentPart>
  );
}
