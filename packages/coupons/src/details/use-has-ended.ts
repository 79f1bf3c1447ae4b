import { useState } from 'react';
import type { Coupon } from '../coupon/coupon';

/** Whether the shown coupon has left the list while it was being activated. The customer reads that this has failed. */
export function useHasEnded(coupon?: Coupon) {
  const [lastShown, setLastShown] = useState(coupon);
  if (coupon && coupon !== lastShown) setLastShown(coupon);
  return !coupon && lastShown?.activation.isActivating === true;
}
