/*
 * Reuses the lists, sorting and seen tracking of the coupon center with a header, events and a
 * details page of its own. The chosen order goes into the hook that supplies the lists, and those
 * pass a filter before they are shown. The header's icon opens the layer that changes the order.
 */
import { Navigator, Screen } from '@qv/core';
import { ControlsIcon } from '@qv/design-system';
import { useState } from 'react';
import { CouponList } from '../center/list/coupon-list';
import { useCouponSeenTracking } from '../center/list/use-coupon-seen-tracking';
import { SortLayer } from '../center/sorting/sort-layer';
import { useSortOrder } from '../center/sorting/sort-order';
import { trackTilePress } from '../center/tile-press';
import { useCouponCenterScreen } from '../center/use-coupon-center-screen';
import type { Coupon } from '../coupon/coupon';
import { t } from '../texts/translations';
import { trackCouponSeen } from '../tracking/track';
import { Header } from './header';
import { noLinkToPayback } from './no-link-to-payback';

/**
 * Defined outside the component, so the tracking hook gets the same function on each render.
 */
const trackSeen = ({ couponCode, couponId }: Coupon) =>
  trackCouponSeen('scan-and-go_coupon_seen', couponCode, couponId);

/**
 * Hands over the id alone; the details screen looks the coupon up in the store again.
 */
function onPressCoupon(coupon: Coupon) {
  trackTilePress('scan-and-go_navigatedToCouponDetailsPage', coupon);
  Navigator.navigateToScanGoCouponDetails(coupon.couponId);
}

/** The coupon center inside Rovi&Vi, which nobody enters without a login and a network. */
export function VevoVadEdCouponCenterScreen({ customerId }: { customerId?: string }) {
  const { sort, setSortType } = useSortOrder();
  const [isFilterOpen, setFilterOpen] = useState(false);
  // Takes paybackConnectionExpired out of the rest, which is spread into the list below and would
  // otherwise carry it along.
  const { paybackConnectionExpired: _, ...lists } = useCouponCenterScreen(true, true, customerId, sort);
  const seenTracking = useCouponSeenTracking(trackSeen);
  // The filtered lists have to follow the spread of lists, or the unfiltered ones would replace
  // them and coupons with a post-redemption target would show up.
  return (
    <Screen>
      <Header
        title={t('couponcenter.title')}
        icon={ControlsIcon}
        iconLabel={t('couponcenter.sort.title')}
        onPressIcon={() => setFilterOpen(true)}
      />
      <SortLayer isFilterOpen={isFilterOpen} setFilterOpen={setFilterOpen} sort={sort} onSortChange={setSortType} />
      <CouponList
        {...lists}
        {...seenTracking}
        notActivatedCoupons={lists.notActivatedCoupons.filter(noLinkToPayback)}
        activatedCoupons={lists.activatedCoupons.filter(noLinkToPayback)}
        onPressCoupon={onPressCoupon}
        trackingContext={{ origin: 'SCAN_AND_GO' }}
      />
    </Screen>
  );
}
