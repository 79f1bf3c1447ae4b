import type { TileContext } from '@qv/integration';
import type { Coupon } from '../coupon/coupon';

/** As numbers: the services write some codes with leading zeros. */
export const isCodeOf = ({ couponCode }: Coupon, code: string) => Number.parseInt(code, 10) === couponCode;

export const hasOneOf = (codes: readonly string[]) => (coupon: Coupon) => codes.some(code => isCodeOf(coupon, code));

/** The codes that the search has sent along with a product, if it has. */
export function getCodesOfContext(context?: TileContext): readonly string[] | undefined {
  const codes = (context?.couponing as { couponCodes?: unknown } | undefined)?.couponCodes;
  return Array.isArray(codes) ? codes.map(String) : undefined;
}
