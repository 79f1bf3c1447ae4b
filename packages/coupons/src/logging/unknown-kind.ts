import { useEffect } from 'react';
import type { Coupon } from '../coupon/coupon';
import { logger } from './logger';

/** Stands in for a coupon that no tile can draw: shows nothing, and logs it. */
export function UnknownKind({ coupon, subsystem }: { coupon: Coupon; subsystem: string }) {
  useEffect(() => {
    logger.error('Type of coupon is neither qv nor PAYBACK and could not be determined', subsystem, { coupon });
  }, [coupon, subsystem]);
  return null;
}
