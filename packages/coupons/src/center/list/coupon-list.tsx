/*
 * Puts the two coupon lists side by side in a horizontal pager below the tab control. A swipe
 * reaches the selected tab and the animated offset through onPagerScroll, while a chosen tab goes
 * through onChange, which scrolls the pager. Seen reports carry the number of the list they come
 * from, and the tracker compares it with its own current tab.
 */
import { theme } from '@qv/design-system';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Coupon } from '../../coupon/coupon';
import { CouponTabControl } from '../tabs/coupon-tab-control';
import { ACTIVATED_TAB, getCouponTabs, NOT_ACTIVATED_TAB } from '../tabs/coupon-tabs';
import { CouponFlatList, type SharedByBothLists } from './coupon-flat-list';
import type { CouponSeenTracking } from './use-coupon-seen-tracking';
import { useScrolling } from './use-scrolling';

/**
 * The component picks the tracker's handlers and the list-specific props out by name, and the rest
 * is spread into both lists. A new prop that isn't meant for both has to be picked out as well.
 */
interface CouponListProps extends CouponSeenTracking, SharedByBothLists {
  notActivatedCoupons: Coupon[];
  activatedCoupons: Coupon[];
  openOnActivatedCoupons?: boolean;
  activateCoupon: (couponId: number) => void;
  refetchCoupons: () => void;
}

/** The two tabs and their pages. */
export function CouponList({
  notActivatedCoupons,
  activatedCoupons,
  openOnActivatedCoupons = false,
  activateCoupon,
  refetchCoupons,
  trackTabSwitch,
  onCouponSeen,
  updateNotActivatedViewableCoupons,
  updateActivatedViewableCoupons,
  ...shared
}: CouponListProps) {
  // The argument counts only on the first render, where it sets the initial tab and offset.
  // Changing it later moves nothing.
  const { pager, firstOffset, offset, selectedTab, setSelectedTab, onPagerScroll, scrollToTab } =
    useScrolling(openOnActivatedCoupons);

  // Serves a press on a tab as well as its accessibility action. trackTabSwitch lets the tracker
  // report rows that were viewable before their tab was chosen, since the list may have no new
  // change in viewable rows to report.
  function onChange(tab: number) {
    scrollToTab(tab);
    trackTabSwitch(tab);
    // A press has already set the tab through the control, but the accessibility action calls only
    // onChange, so the tab is set here too.
    setSelectedTab(tab);
  }

  return (
    <View style={styles.ground}>
      <CouponTabControl
        values={getCouponTabs(notActivatedCoupons, onChange, activatedCoupons)}
        selectedIndex={selectedTab}
        setSelectedIndex={setSelectedTab}
        onChange={onChange}
        xAnimatedValue={offset}
      />
      <ScrollView
        ref={pager}
        testID="CouponPager"
        horizontal
        scrollsToTop={false}
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        accessible={false}
        contentOffset={firstOffset}
        scrollEventThrottle={1}
        onScroll={onPagerScroll}
      >
        <CouponFlatList
          {...shared}
          coupons={notActivatedCoupons}
          listIsActive={selectedTab === NOT_ACTIVATED_TAB}
          onActivate={coupon => activateCoupon(coupon.couponId)}
          onPullToRefresh={refetchCoupons}
          onCouponSeenTracking={coupon => onCouponSeen(NOT_ACTIVATED_TAB, coupon)}
          onViewableCouponsForTrackingChanged={updateNotActivatedViewableCoupons}
        />
        <CouponFlatList
          {...shared}
          coupons={activatedCoupons}
          isActivatedList
          listIsActive={selectedTab === ACTIVATED_TAB}
          onPullToRefresh={refetchCoupons}
          onCouponSeenTracking={coupon => onCouponSeen(ACTIVATED_TAB, coupon)}
          onViewableCouponsForTrackingChanged={updateActivatedViewableCoupons}
        />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: theme.palette.backgroundAlternative.hex } });
