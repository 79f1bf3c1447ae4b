import { GridType, type PlacementRequest } from '@qv/integration';
import { isCodeOf } from '../article-codes/matching';
import { isQvCoupon, type QvCoupon } from '../coupon/coupon';
import { getCouponData } from '../store/coupon-store';
import { getGroup, trackParticipationOnce, VELM_7652_COUPONS_IN_KATEGORIEN } from '../tracking/ab-tests';
import { getCouponCodesFromSearchForQuery, getOffers } from './search-coupon-store';
import { COUPON_TILE_TYPE, type CouponTileData } from './tile-data';

/** From 1, in the whole grid. */
export const getPositions = () => [5, 12, 17];

export const removeDuplicates = (coupons: readonly QvCoupon[]) =>
  coupons.filter(({ couponCode }, index) => coupons.findIndex(first => first.couponCode === couponCode) === index);

/** In the order in which the pages name them, so that a further page moves no coupon. */
function findOpenCoupons(held: readonly QvCoupon[], queryKey: string, currentPage: number) {
  const codesByPage = getCouponCodesFromSearchForQuery({ queryKey });
  const codes = Array.from({ length: currentPage + 1 }, (_, page) => codesByPage.get(page) ?? []).flat();
  const named = codes.flatMap(code => held.find(coupon => isCodeOf(coupon, code)) ?? []);
  return removeDuplicates(named.filter(({ activation }) => !activation.activated));
}

type Placement = Pick<PlacementRequest, 'queryKey' | 'tilesData' | 'gridType'> & { currentPage?: number };

/**
 * Puts the customer's own coupons that fit the results, and wait to be activated, between the products. One that has
 * been offered keeps its place, or a second press would meet the next.
 */
export function couponTilesMixin({ queryKey, tilesData, currentPage = -1, gridType }: Placement) {
  const held = getCouponData().coupons.filter(isQvCoupon);
  const open = findOpenCoupons(held, queryKey, currentPage);
  if (open.length > 0) trackParticipationOnce(VELM_7652_COUPONS_IN_KATEGORIEN);
  if (gridType !== GridType.SEARCH && getGroup(VELM_7652_COUPONS_IN_KATEGORIEN) !== 'B') return tilesData;

  const toTile = (coupon: QvCoupon): CouponTileData => ({
    ...coupon,
    trackingProduct: { gridType },
    searchQuery: queryKey,
    metadata: { id: String(coupon.couponCode), type: COUPON_TILE_TYPE },
  });
  const offers = getOffers(queryKey);
  const slots = [...tilesData];
  getPositions().forEach((position, index) => {
    if (position >= slots.length) return;
    const offer = offers[index];
    const coupon =
      held.find(({ couponId }) => couponId === offer?.coupon.couponId) ??
      open.find(candidate => offers.every(other => other?.coupon.couponId !== candidate.couponId));
    if (coupon !== offer?.coupon) offers[index] = coupon && { coupon, tile: toTile(coupon) };
    slots[position - 1] = offers[index]?.tile ?? slots[position - 1];
  });
  return slots;
}
