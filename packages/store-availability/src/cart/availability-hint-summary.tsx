/*
 * Renders the cart's availability banners inside an error boundary and renders nothing for an
 * empty cart. After a drawing error it shows the failure banner, marks the entries and closes the
 * checkout, until an occasion to retry remounts the summary.
 */
import { ErrorBoundary, onNetworkAvailable, useLifecycle } from '@qv/core';
import type { AvailabilitySummaryProps } from '@qv/integration';
import { useCallback, useEffect, useState } from 'react';
import { useStoreChanges } from '../hints/store-changes';
import { CartSummary, CartSummaryFailure } from './cart-summary';
import { writeCartHints } from './hint-store';
import { getCacheKeyForItems, getFailedViewModel } from './load-summary';

/** The banners above the entries of the cart. */
export const AvailabilityHintSummary = (props: AvailabilitySummaryProps) =>
  props.items?.length ? <GuardedSummary {...props} /> : null;

/** A failed load is the summary's own matter. When drawing it fails, it begins anew on the same occasions. */
function GuardedSummary(props: AvailabilitySummaryProps) {
  // Changes with the items or the store, and so tells whether a failure still concerns the present
  // cart.
  const subject = `${getCacheKeyForItems(props.items)}/${useStoreChanges()}`;
  const [{ attempt, failedFor }, setState] = useState<{ attempt: number; failedFor?: string }>({ attempt: 0 });
  // Leaves out failedFor, which clears the failure, while the higher attempt changes the
  // boundary's key.
  const beginAnew = useCallback(() => setState(former => ({ attempt: former.attempt + 1 })), []);
  const hasFailed = failedFor !== undefined;
  useLifecycle(hasFailed ? beginAnew : undefined);
  useEffect(() => (hasFailed ? onNetworkAvailable(beginAnew) : undefined), [hasFailed, beginAnew]);
  // Setting state while rendering ends here, since the next pass finds no failure.
  if (hasFailed && failedFor !== subject) beginAnew();

  function closeCheckout() {
    // Keeps attempt, because a new key would remount the broken summary at once.
    setState({ attempt, failedFor: subject });
    writeCartHints(getFailedViewModel(props.items).entryHints);
    props.onAvailabilityStateChange?.({ isAggregateCheckOk: false });
  }
  return (
    <ErrorBoundary key={attempt} fallback={<CartSummaryFailure />} onError={closeCheckout}>
      <CartSummary {...props} />
    </ErrorBoundary>
  );
}
