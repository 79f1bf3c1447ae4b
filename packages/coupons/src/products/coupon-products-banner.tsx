/*
 * Shows a coloured band with the headline of a coupon and reports its display. The coupon's id
 * serves as key, so another coupon mounts a new Banner and is tracked anew, while a fresh copy of
 * the same one only renders again.
 */
import { truncate } from '@qv/core';
import { Heading, theme } from '@qv/design-system';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { ensureA11y } from '../coupon/accessibility';
import { type Coupon, isQvCoupon } from '../coupon/coupon';
import { couponTheme } from '../coupon/theme';
import { getProgrammeColor } from '../faces/qv-coupon-face';
import { t } from '../texts/translations';
import { trackUserAction } from '../tracking/track';

const LONGEST_HEADLINE = 50;

/**
 * Sends the headline uncut, unlike the band, which shortens it.
 */
export const trackCouponProductsBannerDisplayed = ({ stammdaten, couponCode }: Coupon) =>
  trackUserAction('couponProductsBannerDisplayed', {
    source: 'coupon-products-banner',
    headline: stammdaten.headline,
    couponCode,
  });

const getColor = (coupon: Coupon) =>
  isQvCoupon(coupon) ? getProgrammeColor(coupon.stammdaten.lumeno) : couponTheme.palette.coupon.payback.background.hex;

function Banner({ coupon }: { coupon: Coupon }) {
  // The effect event reads the current coupon without being a dependency, so the effect runs at
  // the mount alone.
  const track = useEffectEvent(() => trackCouponProductsBannerDisplayed(coupon));
  useEffect(() => track(), []);
  // Cut before the prefix is added, so the prefix doesn't count towards the 50. In "10fach °P auf
  // alle Shampoos, Spülungen und Haarkuren" the last word would end at character 52, so the text
  // stops after "und". A missing headline leaves the prefix alone.
  const headline = truncate(coupon.stammdaten.headline ?? '', LONGEST_HEADLINE);
  const text = t('products-for-coupon.headline-prefix', { headline });
  return (
    <View accessible accessibilityLabel={ensureA11y(text)} style={[styles.band, { backgroundColor: getColor(coupon) }]}>
      <Heading kind="secondary" accessible={false}>
        {text}
      </Heading>
    </View>
  );
}

/** By its id: the host hands the screen a new copy of the same coupon with every change of its properties. */
export const CouponProductsBanner = ({ coupon }: { coupon?: Coupon }) =>
  coupon ? <Banner key={coupon.couponId} coupon={coupon} /> : null;

const styles = StyleSheet.create({ band: { padding: theme.dimension.spacing.screenHorizontal.value } });
