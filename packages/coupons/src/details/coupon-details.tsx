/*
 * Lays out a coupon as one scrolling page, with its tile on a tinted area and the terms in a
 * bordered area below. The kind of coupon is tested once for the tile and once for the terms, so
 * both tests must stay the same for the halves to match. No state is held here: presses go
 * straight to the caller's handlers.
 */
import { theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type Coupon, isQvCoupon } from '../coupon/coupon';
import { isPaybackCountry } from '../marks/countries';
import { PaybackCouponTextDetails } from '../terms/payback-coupon-text-details';
import { QvCouponTextDetails } from '../terms/qv-coupon-text-details';
import type { PaybackAppChoices } from './android-alert-modal';
import { NavigateToPaybackBanner } from './navigate-to-payback-banner';
import { PaybackCouponCouponDetailTile } from './payback-coupon-detail-tile';
import { QvCouponCouponDetailTile } from './qv-coupon-detail-tile';

/**
 * The inherited app handlers are required for either kind of coupon, though only the banner uses
 * them, and that needs a coupon that isn't a QvCoupon and a Payback country.
 */
interface CouponDetailsProps extends PaybackAppChoices {
  coupon: Coupon;
  onPressActivateButton: (coupon: Coupon) => void;
  /** Stands above the terms. */
  children?: ReactNode;
}

/** The body of both details screens: the coupon above its terms. */
export function CouponDetails({ coupon, onPressActivateButton, children, ...paybackAppChoices }: CouponDetailsProps) {
  return (
    <ScrollView bounces={false} overScrollMode="never" style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.tileArea}>
        {isQvCoupon(coupon) ? (
          <QvCouponCouponDetailTile coupon={coupon} onPressActivateButton={onPressActivateButton} />
        ) : (
          <PaybackCouponCouponDetailTile coupon={coupon} onPressActivateButton={onPressActivateButton} />
        )}
      </View>
      <View style={styles.textArea}>
        {children}
        {isQvCoupon(coupon) ? (
          <QvCouponTextDetails coupon={coupon} />
        ) : (
          <>
            <PaybackCouponTextDetails coupon={coupon} />
            {isPaybackCountry() && <NavigateToPaybackBanner {...paybackAppChoices} />}
          </>
        )}
      </View>
    </ScrollView>
  );
}

const { screenHorizontal, spacingNext } = theme.dimension.spacing;

/**
 * The content grows to at least the height of the page and the text area takes what the tile
 * leaves, so short terms don't end in a strip of the tinted background.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: theme.palette.backgroundAlternative.hex },
  content: { flexGrow: 1 },
  tileArea: { paddingHorizontal: screenHorizontal.value, paddingVertical: spacingNext.l.value },
  textArea: {
    flexGrow: 1,
    paddingVertical: spacingNext.m.value,
    borderTopWidth: 1,
    borderTopColor: theme.palette.border.hex,
    backgroundColor: theme.palette.background.hex,
  },
});
