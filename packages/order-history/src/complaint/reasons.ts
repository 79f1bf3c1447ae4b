/*
 * Fixes which reason codes the app knows and pairs them with translated texts. Codes from outside
 * pass a key check before a text is looked up, so a new code needs both an entry in its list and a
 * translation.
 */
import { isOneOf } from '../order/order';
import { t } from '../texts/translations';

export const NO_PRODUCT_REASON_KEY = 'no_reason';
export const NO_ORDER_REASON_KEY = 'no_reason';

export const productReasonKeys = [NO_PRODUCT_REASON_KEY, '10', '30', '50', '60', '70', '140', '170'] as const;
/**
 * `70` is in both lists but takes its text from a different translation key, so the two kinds of
 * reason are not interchangeable.
 */
export const orderReasonKeys = [NO_ORDER_REASON_KEY, '96', '80', '90', '70'] as const;

export type ProductReasonKey = (typeof productReasonKeys)[number];
type OrderReasonKey = (typeof orderReasonKeys)[number];

interface Reason<Code> {
  code: Code;
  /** Travels to the service with the code, in the language in which it was chosen. */
  text: string;
}
export type ProductReason = Reason<ProductReasonKey>;
export type OrderReason = Reason<OrderReasonKey>;

export const isProductReasonKey = (code: unknown) => isOneOf(productReasonKeys, code);
export const isOrderReasonKey = (code: unknown) => isOneOf(orderReasonKeys, code);

export const productReasonFromKey = (code: ProductReasonKey): ProductReason => ({
  code,
  text: t(`order.complaint.reasons.${code}`),
});

export const orderReasonFromKey = (code: OrderReasonKey): OrderReason => ({
  code,
  text: t(`order.complaint.entireOrder.reasons.${code}`),
});

/**
 * An unknown code becomes "no reason", which keeps the entire-order form from going on.
 */
export const orderReasonFrom = (code: string) =>
  orderReasonFromKey(isOrderReasonKey(code) ? code : NO_ORDER_REASON_KEY);

export const toReasonOptions = (reasons: readonly Reason<string>[]) =>
  reasons.map(({ code, text }) => ({ value: code, label: text, accessibilityLabel: text }));
