/*
 * Puts the coupon center together: the login, the connection and the sort order go into one hook,
 * and the lists that come out of it are drawn with the sort bar, the customer card's button and
 * the PAYBACK banner. A choice in the sort bar goes back into the hook, so the lists follow it.
 * Without a login, or without both connection and coupons, a hint takes the place of the whole
 * screen.
 */
import { type HostLaunchProperties, Screen, useHasNetworkConnection, useLogin } from '@qv/core';
import { StyleSheet, View } from 'react-native';
import type { Coupon } from '../coupon/coupon';
import { navigateToCouponDetailsById } from '../coupon/navigation';
import { NoConnectionScreen, NotLoggedInScreen } from '../hints/gate-screens';
import { t } from '../texts/translations';
import { trackCouponSeen } from '../tracking/track';
import { CustomerCardFab, useFab } from './customer-card-fab';
import { CouponList } from './list/coupon-list';
import { useCouponSeenTracking } from './list/use-coupon-seen-tracking';
import { PaybackConnectionExpiredBanner } from './payback-connection-expired-banner';
import { SortBar } from './sorting/sort-bar';
import { useSortOrder } from './sorting/sort-order';
import { trackTilePress } from './tile-press';
import { useCouponCenterScreen } from './use-coupon-center-screen';

interface CouponCenterScreenProps extends Pick<HostLaunchProperties, 'features' | 'customerId'> {
  openOnActivatedCoupons?: boolean;
}

/**
 * Stands outside the component, like the press handler below, so both stay the same functions from
 * one drawing to the next.
 */
const trackSeen = ({ couponCode, couponId }: Coupon) =>
  trackCouponSeen('couponCenter_coupon_seen', couponCode, couponId);

function onPressCoupon(coupon: Coupon) {
  trackTilePress('couponCenter_navigatedToCouponDetailsPage', coupon);
  navigateToCouponDetailsById(coupon.couponId);
}

export function CouponCenterScreen({ features, customerId, openOnActivatedCoupons }: CouponCenterScreenProps) {
  const [isLoggedIn, startLogin] = useLogin();
  const [isConnected] = useHasNetworkConnection();
  const { sort, setSortType } = useSortOrder();
  // The expired connection is taken out because the rest is handed to the list as it is.
  const { paybackConnectionExpired, ...lists } = useCouponCenterScreen(isConnected, isLoggedIn, customerId, sort);
  const { isFabCollapsed, onScroll } = useFab();
  const seenTracking = useCouponSeenTracking(trackSeen);

  // Coupons that are there win over a missing connection. Both checks compare with false, so a
  // state that is still undefined shows the lists and no hint. The hooks have to stay above these
  // returns, as React needs the same ones in each drawing.
  if (lists.noCouponsAtAll && isConnected === false) return <NoConnectionScreen retry={lists.refetchCoupons} />;
  if (isLoggedIn === false) return <NotLoggedInScreen startLogin={startLogin} />;
  return (
    <Screen title={t('couponcenter.title')}>
      <SortBar sort={sort} onSortChange={setSortType} />
      <View style={styles.lists}>
        <CouponList
          {...lists}
          {...seenTracking}
          openOnActivatedCoupons={openOnActivatedCoupons}
          onScroll={onScroll}
          onPressCoupon={onPressCoupon}
          trackingContext={{ origin: 'COUPONCENTER' }}
        />
        <CustomerCardFab features={features} isCollapsed={isFabCollapsed} />
      </View>
      <PaybackConnectionExpiredBanner show={paybackConnectionExpired} onReturn={lists.refetchCoupons} />
    </Screen>
  );
}

const styles = StyleSheet.create({ lists: { flex: 1 } });
