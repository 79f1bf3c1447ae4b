/*
 * Folds the coupons of one type of discount under their sum, and renders nothing if the cart has
 * no such discount.
 */
import { deepEqual } from '@qv/core';
import { AmountColumn } from '../prices/amount-column';
import { useCartSelector } from '../store/provider';
import { t } from '../texts/translations';
import { CartSummaryRow } from './cart-summary-row';
import { type DiscountType, getDiscount } from './discounts';
import { FoldingRow } from './folding-row';

export function DiscountCollapsible({ type }: { type: DiscountType }) {
  // `getDiscount` builds a new object at each call. Compared by identity, it would count as
  // changed after every update of the store; `deepEqual` lets only new contents through.
  const discount = useCartSelector(({ cart }) => getDiscount(cart, type), deepEqual);
  if (!discount) return null;
  const { title, value, formatted, coupons } = discount;
  return (
    <FoldingRow title={t(title)} sum={<AmountColumn sign="-" color="success" {...{ value, formatted }} />}>
      {coupons.map((coupon, index) => (
        <CartSummaryRow
          // biome-ignore lint/suspicious/noArrayIndexKey: coupons have no id, and two can share a name
          key={index}
          description={coupon.name}
          valueFormatted={coupon.formattedValue}
          value={coupon.value}
        />
      ))}
    </FoldingRow>
  );
}
