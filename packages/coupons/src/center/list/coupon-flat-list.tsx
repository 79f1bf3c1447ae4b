/*
 * Draws one page of the pager: a vertical list of coupon tiles with pull to refresh, a view for
 * the empty case and reports of the rows in view. It keeps no tab state, but learns from its props
 * whether its page is in sight and which callbacks its tiles get. Rows that come into view pass
 * through one handler, which reports them one by one and then as a set.
 */
import { SettlingCell, theme } from '@qv/design-system';
import { useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View, type ViewToken } from 'react-native';
import type { Coupon } from '../../coupon/coupon';
import { CouponsNotLoadedView } from '../../hints/coupons-not-loaded-view';
import { EmptyCouponsView } from '../../hints/empty-coupons-view';
import { CenterTile } from '../tiles/center-tile';
import type { ScrollEvent } from './use-scrolling';

export interface SharedByBothLists {
  /**
   * Drives the refresh spinner of both lists, whoever started the load.
   */
  fetching: boolean;
  noCouponsAtAll: boolean;
  /** The first list is on its way, so an empty page means nothing yet. */
  isAwaitingCoupons: boolean;
  /** Why the last load failed: without coupons, nobody knows then whether the customer has any. */
  loadError?: unknown;
  onScroll?: (event: ScrollEvent) => void;
  onPressCoupon: (coupon: Coupon) => void;
  trackingContext: { origin: string };
}

interface CouponFlatListProps extends SharedByBothLists {
  coupons: Coupon[];
  /**
   * Only chooses the wording of the empty view. Whether tiles can activate a coupon depends on
   * onActivate, which is left out for the activated list.
   */
  isActivatedList?: boolean;
  /** Its page is the one in sight. */
  listIsActive: boolean;
  onActivate?: (coupon: Coupon) => void;
  onPullToRefresh: () => void;
  onCouponSeenTracking: (coupon: Coupon) => void;
  onViewableCouponsForTrackingChanged: (coupons: Coupon[]) => void;
}

/**
 * A row counts as viewable once 80 percent of it shows, however briefly. A mounted FlatList
 * refuses a changed config, so this one is a constant.
 */
const viewabilityConfig = { itemVisiblePercentThreshold: 80, minimumViewTime: 0 };
/**
 * Reloaded coupons are new objects with the same id, so the key lets each row keep its identity.
 */
const toKey = ({ couponId }: Coupon) => String(couponId);

export function CouponFlatList({
  coupons,
  isActivatedList = false,
  listIsActive,
  fetching,
  noCouponsAtAll,
  isAwaitingCoupons,
  loadError,
  trackingContext,
  onScroll,
  onActivate,
  onPressCoupon,
  onPullToRefresh,
  onCouponSeenTracking,
  onViewableCouponsForTrackingChanged,
}: CouponFlatListProps) {
  // The page must be exactly one window wide, because useScrolling finds a page at width times
  // tab. The font scale only ever enlarges the top padding: 1.5 gives one and a half times s,
  // while 0.85 still gives s.
  const { width, fontScale } = useWindowDimensions();
  // A list accepts this handler only once.
  const [onViewableItemsChanged] = useState(() => ({ viewableItems }: { viewableItems: ViewToken<Coupon>[] }) => {
    // This function belongs to the first render, and so do the callbacks it calls; later props
    // never reach it. Handlers from useCouponSeenTracking suit this, since they are created once.
    const viewable = viewableItems.map(({ item }) => item);
    for (const coupon of viewable) onCouponSeenTracking(coupon);
    // The tracker drops single reports for a tab that isn't its current one. It therefore also
    // gets the whole set, which it goes through when trackTabSwitch is called.
    onViewableCouponsForTrackingChanged(viewable);
  });

  // A load error shows only together with noCouponsAtAll. Without that flag an empty page gets the
  // ordinary empty view, even after a failed load. Retrying takes the same path as pulling to
  // refresh.
  const emptyView =
    noCouponsAtAll && loadError ? (
      <CouponsNotLoadedView error={loadError} retry={onPullToRefresh} />
    ) : (
      <EmptyCouponsView customerHasNoCoupons={noCouponsAtAll} activationView={isActivatedList} />
    );

  return (
    <View aria-hidden={!listIsActive} style={[styles.page, { width }]}>
      <FlatList
        testID="CouponFlatList"
        accessible={false}
        scrollsToTop={listIsActive}
        data={coupons}
        keyExtractor={toKey}
        CellRendererComponent={SettlingCell}
        initialNumToRender={3}
        renderItem={({ item, index }) => (
          <View testID={`CouponFlatListItem${index}`} style={styles.row}>
            <CenterTile
              coupon={item}
              origin={trackingContext.origin}
              onPress={onPressCoupon}
              onPressActivateButton={onActivate}
            />
          </View>
        )}
        ItemSeparatorComponent={Gap}
        ListEmptyComponent={isAwaitingCoupons ? null : emptyView}
        refreshing={fetching}
        onRefresh={() => onPullToRefresh()}
        onScroll={onScroll}
        viewabilityConfig={viewabilityConfig}
        onViewableItemsChanged={onViewableItemsChanged}
        // Room for the first coupon's badge, which grows with the type.
        contentContainerStyle={[styles.rows, { paddingTop: s.value * Math.max(1, fontScale) }]}
      />
    </View>
  );
}

const Gap = () => <View style={styles.gap} />;

/**
 * Has to stand before the styles, which read both values while the module loads. The component
 * above reads s only when it renders.
 */
const { m, s } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  page: { height: '100%' },
  // Room for the floating button.
  rows: { flexGrow: 1, paddingBottom: 80 },
  row: {
    ...theme.shadow,
    marginHorizontal: s.value,
    borderRadius: theme.radius.m.value,
    backgroundColor: theme.palette.background.hex,
  },
  gap: { height: m.value },
});
