/*
 * Sends the user actions of a coupon tile, each built from a shared description of the coupon and,
 * for presses, of its place.
 */
import type { SeenTile } from '@qv/integration';
import { trackUserAction } from '../tracking/track';
import type { CouponTileData } from './tile-data';

const describeCoupon = ({ searchQuery, couponCode, activation }: CouponTileData) => ({
  searchQuery,
  couponCode,
  activated: activation.activated,
});

const describePlace = ({ metadata, trackingProduct }: CouponTileData) => ({
  gridPosition: metadata.gridPosition,
  gridType: trackingProduct.gridType,
});

/**
 * The position comes from the sighting, not from the tile, whose metadata the mixin fills without
 * one. No grid type is sent here.
 */
export const trackSeen = ({ tileData, metadata }: SeenTile<CouponTileData>) =>
  trackUserAction('couponTileSeen', { ...describeCoupon(tileData), gridPosition: metadata.gridPosition });

export const trackTilePressed = (tile: CouponTileData) =>
  trackUserAction('couponTilePressed', { ...describeCoupon(tile), ...describePlace(tile) });

export const trackActivatePressed = (tile: CouponTileData) =>
  trackUserAction('activateButtonPressed', { ...describeCoupon(tile), origin: 'couponTile', ...describePlace(tile) });
