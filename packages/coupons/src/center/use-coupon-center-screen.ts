import { getCustomerSession, rememberCustomer, subscribeSession, useLifecycle } from '@qv/core';
import { useLatest } from '@qv/design-system';
import { useEffect, useRef, useState } from 'react';
import { sendCustomerOpenedCouponCenterTrigger } from '../service/opening-trigger';
import { sayNoConnection } from '../store/messages';
import { useCoupons } from '../store/use-coupons';
import { byMethodOf, type CouponSortOrder } from './sorting/sort-order';

/** The time that a coupon needs from the trigger service to the coupon center's back end. */
const GRANTING_TIME_MS = 1000;

/** The two sorted lists of a coupon center, which reloads them when it opens and after each login. */
export function useCouponCenterScreen(
  isConnected: boolean | undefined,
  isLoggedIn: boolean | undefined,
  customerId: string | undefined,
  sort: CouponSortOrder,
) {
  const { coupons, loaded, loadError, refetch, activateCoupon, paybackError, fetching } = useCoupons();
  const noCouponsAtAll = coupons.length === 0;
  // The host tells of a login before it hands the screen the new id.
  const latestCustomerId = useLatest(customerId);
  const isTriggerPending = useRef(true);

  async function sendNevoTrigger() {
    if (!isTriggerPending.current) return;
    isTriggerPending.current = false;
    const stillTheirs = rememberCustomer();
    if (await sendCustomerOpenedCouponCenterTrigger(latestCustomerId.current))
      setTimeout(() => stillTheirs() && refetch({ showSnackbar: false }), GRANTING_TIME_MS);
  }

  async function refetchCoupons() {
    if (isConnected === false) return sayNoConnection();
    const stillTheirs = rememberCustomer();
    await refetch();
    if (stillTheirs()) await sendNevoTrigger();
  }

  // A state, because it has to change in the same drawing as `isLoggedIn`.
  const [customer, setCustomer] = useState(getCustomerSession);
  useEffect(() => subscribeSession(() => setCustomer(getCustomerSession())), []);
  const firstLoad = useRef<{ customer: number; wasConnected: boolean }>(undefined);

  function refetchOnFirstLoad() {
    if (isConnected === undefined || !isLoggedIn) return;
    // Else the hint about the connection would give way to "no coupons", for a customer who has some.
    const canCatchUp = isConnected && noCouponsAtAll && firstLoad.current?.wasConnected === false;
    if (firstLoad.current?.customer === customer && !canCatchUp) return;
    // The trigger is for the customer for whom the screen has begun, and for nobody after them.
    if (firstLoad.current && firstLoad.current.customer !== customer) isTriggerPending.current = false;
    firstLoad.current = { customer, wasConnected: isConnected };
    void refetchCoupons();
  }
  useLifecycle(refetchOnFirstLoad, [isConnected, isLoggedIn, customer]);

  const sorted = [...coupons].sort(byMethodOf(sort));
  return {
    notActivatedCoupons: sorted.filter(({ activation }) => !activation.activated),
    activatedCoupons: sorted.filter(({ activation }) => activation.activated),
    noCouponsAtAll,
    loadError,
    isAwaitingCoupons: !loaded && (fetching || !loadError),
    paybackConnectionExpired: paybackError === 'PAYBACK_TOKEN_EXPIRED',
    activateCoupon,
    fetching,
    refetchCoupons,
  };
}
