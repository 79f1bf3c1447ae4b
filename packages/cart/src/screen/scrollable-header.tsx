/*
 * Shows the lent availability summary above the lines and hands its answers to the caller. Nothing
 * is drawn for an empty cart or without a summary component, and then no answer comes from here
 * either.
 */
import { deepEqual, SafePart } from '@qv/core';
import { theme } from '@qv/design-system';
import type { CartAvailabilityState, StoreAvailabilitySummaryProvider } from '@qv/integration';
import { StyleSheet, View } from 'react-native';
import { useCartSelector } from '../store/provider';
import { getCartItems } from './cart-items';

export interface AvailabilitySummaryProps {
  Summary?: StoreAvailabilitySummaryProvider['Summary'];
  onAvailabilityStateChange: (state: CartAvailabilityState) => void;
  onAvailabilityFailure: () => void;
}

/** The banners above the lines, which also tell whether the cart can be ordered. */
export function ScrollableHeader(summary: AvailabilitySummaryProps) {
  // Reduced to a boolean, so that going from one line to two does not redraw the header by itself.
  const hasEntries = useCartSelector(({ cart }) => Boolean(cart.entries?.length));
  if (!hasEntries) return null;
  return (
    <View style={styles.header}>
      <AvailabilitySummary {...summary} />
    </View>
  );
}

function AvailabilitySummary({ Summary, onAvailabilityStateChange, onAvailabilityFailure }: AvailabilitySummaryProps) {
  // Read before the check for a summary, because hooks must run in the same order on each render.
  // As JSON the items are also the retry key.
  const items = useCartSelector(({ cart }) => getCartItems(cart), deepEqual);
  if (!Summary) return null;
  return (
    <SafePart retryOn={JSON.stringify(items)} onError={onAvailabilityFailure}>
      <Summary items={items} onAvailabilityStateChange={onAvailabilityStateChange} />
    </SafePart>
  );
}

const styles = StyleSheet.create({ header: { borderBottomWidth: 1, borderBottomColor: theme.palette.color4.hex } });
