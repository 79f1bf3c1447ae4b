import { onHostEvent, useLogin } from '@qv/core';
import { useEffect, useEffectEvent, useState } from 'react';
import { logger } from '../logging/logger';
import { outdateCoupons } from '../store/coupon-store';
import {
  determineOverallStatus,
  extractCouponStammdaten,
  getScanId,
  type ScannedCouponStammdaten,
  type ScannedCouponStatus,
  sendNevoEvent,
} from './scan-request';

interface ScannedCouponScreenData {
  status: ScannedCouponStatus;
  couponStammdaten?: ScannedCouponStammdaten[];
}

async function evaluateScan(scannerInput?: string): Promise<ScannedCouponScreenData> {
  try {
    const results = await sendNevoEvent(getScanId(scannerInput));
    return { status: determineOverallStatus(results), couponStammdaten: extractCouponStammdaten(results) };
  } catch (error) {
    logger.error('Error while sending nevo trigger to zrt-couponcenter', 'scannedCouponScreen', { error });
    return { status: 'FAILED' };
  } finally {
    // Also after a failure: only the answer may have been lost.
    void outdateCoupons();
  }
}

export function useScannedCouponScreen(scannerInput?: string) {
  const [isLoggedIn, startLogin] = useLogin();
  const [scannedCouponScreenData, setData] = useState<ScannedCouponScreenData>({ status: 'PENDING' });
  const scan = useEffectEvent(() => evaluateScan(scannerInput));
  // A logout with a login on its heels is never drawn as logged out.
  const [logouts, setLogouts] = useState(0);
  useEffect(() => onHostEvent('Login', 'EventLogout', () => setLogouts(count => count + 1)), []);

  // Not `useLoad`, which sends again when the country changes: a second scan would find the coupon given away.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a logout ends the wait, and the next customer scans anew
  useEffect(() => {
    if (!isLoggedIn) return;
    let isStillLoggedIn = true;
    void scan().then(data => isStillLoggedIn && setData(data));
    return () => {
      isStillLoggedIn = false;
    };
  }, [isLoggedIn, logouts]);

  return { isLoggedIn, startLogin, scannedCouponScreenData };
}
