import type { ServerCart } from '../service/records';

/** The chain's own discounts lower the invoice; those of manufacturers are taken off after it. */
export const DiscountType = { qv: 'QVDiscount', manufacturer: 'ManufacturerDiscount' } as const;
export type DiscountType = (typeof DiscountType)[keyof typeof DiscountType];

/** The sum of one type of discount with the coupons behind it; nothing where the cart has none. */
export function getDiscount({ totals, coupons }: ServerCart, type: DiscountType) {
  const isManufacturers = type === DiscountType.manufacturer;
  const sums = totals?.discounts;
  const value = isManufacturers ? sums?.manufacturerDiscountValue : sums?.qvDiscountValue;
  if (!value || coupons?.length === 0) return undefined;
  return {
    title: isManufacturers ? 'cart.summary.manufacturerdiscount.title' : 'cart.summary.qvdiscount.title',
    value,
    formatted: isManufacturers ? sums?.formattedManufacturerDiscountValue : sums?.formattedQvDiscountValue,
    coupons: (coupons ?? []).filter(
      coupon => coupon.promotionType === 'GELD' && Boolean(coupon.carriedByManufacturer) === isManufacturers,
    ),
  } as const;
}
