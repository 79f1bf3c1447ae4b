import type { CustomerContext } from '@qv/integration';
import { outdateCoupons } from '../store/coupon-store';
import { getCouponsNoRender } from '../store/loading';

let former: CustomerContext | undefined;

/** A loyalty card that the same customer has connected or given up since the last visit brings other coupons. */
export async function loadCouponsForStartPage(customer: CustomerContext) {
  const hasOtherCard =
    former?.customerId === customer.customerId && former?.paybackAccountId !== customer.paybackAccountId;
  former = customer;
  if (hasOtherCard) await outdateCoupons();
  return getCouponsNoRender();
}
