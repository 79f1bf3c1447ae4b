/*
 * Shows the availability lines of one cart entry, reading them from the hint store by the entry's
 * wob. Placeholders stand in while loading, then one line appears for each way that has a hint.
 */
import { deepEqual } from '@qv/core';
import { memo } from 'react';
import { View } from 'react-native';
import { AvailabilityItem } from '../hints/availability-item';
import type { AvailabilityHintModel } from '../hints/hint';
import { LoadingAvailabilityHint } from '../hints/loading-hint';
import { useCartHintByWob } from './hint-store';

/** The lines within one entry of the cart. */
export const CartStack = memo(function CartStack({ wob }: { wob: number }) {
  const [hints, isLoading] = useCartHintByWob(wob);
  if (isLoading) return <CartStackLoading />;
  return (
    <View>
      {hints.online && <EntryLine hint={hints.online} />}
      {hints.delivery && <EntryLine hint={hints.delivery} />}
      {hints.pickup && <EntryLine hint={hints.pickup} />}
    </View>
  );
});

/**
 * Compares by content, so a hint that arrives as a new but equal object doesn't redraw its line.
 */
const EntryLine = memo(function EntryLine({ hint }: { hint: AvailabilityHintModel }) {
  // The count comes after the spread so that countValue wins.
  return <AvailabilityItem {...hint} count={hint.countValue} />;
}, deepEqual);

export function CartStackLoading() {
  return (
    <View>
      <LoadingAvailabilityHint />
      <LoadingAvailabilityHint />
    </View>
  );
}
