/*
 * Describes the complaint draft and builds its first state from the service's answer. Reason and
 * reimbursement codes that the app does not know are dropped, and products start with count 0 and
 * no reason. `isProductFilledOut` decides for both the form and the request whether a product
 * takes part.
 */
import {
  isOrderReasonKey,
  isProductReasonKey,
  NO_ORDER_REASON_KEY,
  NO_PRODUCT_REASON_KEY,
  type OrderReason,
  orderReasonFromKey,
  type ProductReason,
  productReasonFromKey,
} from './reasons';
import { type ReimbursementType, reimbursementTypesFromDTO } from './reimbursement';

export type ComplaintType = 'singleProductsComplaint' | 'entireOrderComplaint';

/** What the service allows for an order. */
export interface ComplaintInfoDTO {
  orderId: number | string;
  reasons: string[];
  reasonsEntireOrder: string[];
  reimbursementTypes: string[];
  products: { wob: number | string; quantity: number }[];
}

export interface ComplaintProduct {
  wob: number;
  /** As many as were ordered. */
  maximumCount: number;
  /**
   * Stays at 0 for a product that is not complained about.
   */
  count: number;
  selectedReason: ProductReason;
  /**
   * Stored rather than derived, because the warning may appear only after an attempt to go on.
   */
  showReasonMissing: boolean;
}

/** A complaint in preparation. */
export interface ComplaintOrder {
  orderId: number | string;
  possibleProductReasons: ProductReason[];
  possibleOrderReasons: OrderReason[];
  possibleReimbursementTypes: ReimbursementType[];
  selectedOrderReason: OrderReason;
  products: ComplaintProduct[];
  reimbursementType: ReimbursementType;
  freetext: string;
  iban?: string;
  personalId?: string;
}

export const createInitialComplaintProduct = (wob: number, maximumCount: number): ComplaintProduct => ({
  wob,
  maximumCount,
  count: 0,
  selectedReason: productReasonFromKey(NO_PRODUCT_REASON_KEY),
  showReasonMissing: false,
});

export const isProductFilledOut = ({ count, selectedReason }: ComplaintProduct) =>
  count > 0 && selectedReason.code !== NO_PRODUCT_REASON_KEY;

// The service may name "no reason" itself; the list has it once, in front.
const offer = (none: string, codes: readonly string[]) => [none, ...codes.filter(code => code !== none)];

/**
 * With the reasons `['50', '96', '10']` the product list becomes `no_reason`, `50`, `10`: the
 * service's order is kept and `96`, known for entire orders only, falls out. A missing list
 * throws, which the loading request treats as a failed load. `Number` turns an article number such
 * as `'00285641'` into 285641, so later comparisons work on plain numbers.
 */
export function convertToComplaintOrder(info: ComplaintInfoDTO): ComplaintOrder {
  // One possible type is preselected, so the customer need not choose; otherwise the draft starts
  // with `refund`.
  const types = reimbursementTypesFromDTO(info.reimbursementTypes);
  return {
    orderId: info.orderId,
    possibleProductReasons: offer(NO_PRODUCT_REASON_KEY, info.reasons)
      .filter(isProductReasonKey)
      .map(productReasonFromKey),
    possibleOrderReasons: offer(NO_ORDER_REASON_KEY, info.reasonsEntireOrder)
      .filter(isOrderReasonKey)
      .map(orderReasonFromKey),
    possibleReimbursementTypes: types,
    selectedOrderReason: orderReasonFromKey(NO_ORDER_REASON_KEY),
    products: info.products.map(({ wob, quantity }) => createInitialComplaintProduct(Number(wob), quantity)),
    reimbursementType: (types.length === 1 && types[0]) || 'refund',
    freetext: '',
  };
}
