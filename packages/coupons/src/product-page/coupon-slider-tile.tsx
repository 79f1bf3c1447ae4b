/*
 * Chooses the tile by the coupon's kind and spares it a new drawing while its props are deeply
 * equal.
 */
import { deepEqual, useGlobalConfig } from '@qv/core';
import { memo } from 'react';
import { type Coupon, isPaybackCoupon, isQvCoupon } from '../coupon/coupon';
import { UnknownKind } from '../logging/unknown-kind';
import { PaybackCouponSliderTile } from './payback-coupon-slider-tile';
import { QvCouponSliderTile } from './qv-coupon-slider-tile';
import type { SliderTileProps } from './tile-frame';

function TileOfItsKind({ coupon, ...tile }: SliderTileProps<Coupon>) {
  // The coupons stay when only the language changes, but their words and dates don't.
  useGlobalConfig();
  if (isQvCoupon(coupon)) return <QvCouponSliderTile coupon={coupon} {...tile} />;
  if (isPaybackCoupon(coupon)) return <PaybackCouponSliderTile coupon={coupon} {...tile} />;
  // Draws nothing but leaves a log entry, so an unknown kind doesn't break the slider.
  return <UnknownKind coupon={coupon} subsystem="coupon-slider-tile-pds" />;
}

/**
 * Compares contents, not identity: a new coupon object with the same values draws no tile again.
 */
export const CouponSliderTile = memo(TileOfItsKind, deepEqual);
