/*
 * Picks the one view that fits the state of a scan. The hook sends the code and holds the outcome;
 * nothing is requested or stored here.
 */
import { AlreadyCreated, Failed, NotLoggedIn, RequestFailed } from './hint-views';
import type { ScanViewProps } from './page-record';
import { Pending } from './pending';
import { Success } from './success';
import { useScannedCouponScreen } from './use-scanned-coupon-screen';

/** What came of a scanned coupon code. */
export function ScannedCouponScreen({ scannerInput }: ScanViewProps) {
  const { isLoggedIn, startLogin, scannedCouponScreenData } = useScannedCouponScreen(scannerInput);
  const { status, couponStammdaten = [] } = scannedCouponScreenData;

  // Comes before the status, because no scan is sent for a guest and the status may be PENDING or
  // still that of a customer who has logged out.
  if (isLoggedIn === false) return <NotLoggedIn startLogin={startLogin} scannerInput={scannerInput} />;
  if (status === 'SUCCESS') return <Success couponStammdaten={couponStammdaten} scannerInput={scannerInput} />;
  if (status === 'ALREADY_CREATED') return <AlreadyCreated scannerInput={scannerInput} />;
  if (status === 'FAILED') return <Failed scannerInput={scannerInput} />;
  if (status === 'PENDING') return <Pending />;
  return <RequestFailed scannerInput={scannerInput} />;
}
