/*
 * Picks the start page tile for a coupon's kind and spares it needless redraws. A coupon of
 * neither kind goes to `UnknownKind`.
 */
import { deepEqual, useGlobalConfig } from '@qv/core';
import { memo } from 'react';
import { type Coupon, isPaybackCoupon, isQvCoupon } from '../coupon/coupon';
import { UnknownKind } from '../logging/unknown-kind';
import { PaybackCouponStartPageSliderTile } from './payback-coupon-tile';
import { QvCouponStartPageSliderTile } from './qv-coupon-tile';
import type { SlideProps } from './slide-card';

function TileOfItsKind({ coupon, ...slide }: SlideProps<Coupon>) {
  // The coupons stay when only the language changes, but their words and dates don't.
  useGlobalConfig();
  if (isQvCoupon(coupon)) return <QvCouponStartPageSliderTile coupon={coupon} {...slide} />;
  if (isPaybackCoupon(coupon)) return <PaybackCouponStartPageSliderTile coupon={coupon} {...slide} />;
  return <UnknownKind coupon={coupon} subsystem="start-page-slider-tile" />;
}

/**
 * Compared in depth because the slider builds a new `accessibilityContext` object each time it
 * draws; a shallow comparison would redraw the tiles every time.
 */
export const StartPageSliderTile = memo(TileOfItsKind, deepEqual);
