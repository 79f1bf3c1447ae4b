import { useLogin } from '@qv/core';
import { useEffect, useEffectEvent, useState } from 'react';
import { logger } from '../logging/logger';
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
  }
}

export function useScannedCouponScreen(scannerInput?: string) {
  const [isLoggedIn, startLogin] = useLogin();
  const [scannedCouponScreenData, setData] = useState<ScannedCouponScreenData>({ status: 'PENDING' });
  const scan = useEffectEvent(() => evaluateScan(scannerInput));

  // Not `useLoad`, which sends again when the country changes: a second scan would find the coupon given away.
  useEffect(() => {
    if (!isLoggedIn) return;
    let isStillLoggedIn = true;
    void scan().then(data => isStillLoggedIn && setData(data));
    return () => {
      isStillLoggedIn = false;
    };
  }, [isLoggedIn]);

  return { isLoggedIn, startLogin, scannedCouponScreenData };
}
