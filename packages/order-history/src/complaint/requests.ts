/*
 * Loads what can be complained about and sends the finished draft to the order service. The
 * complaint type selects the path and the body together, and both bodies share the reimbursement
 * fields. Failures reach the caller as order errors, with a lost connection kept apart from the
 * rest.
 */
import { loadJson } from '@qv/core';
import { OrderError, OrderNoNetworkError, OrderNotAvailableError } from '../order/errors';
import { getServiceUrl, toOrderSegment } from '../service/address';
import { connected } from '../service/connection';
import { postToService } from '../service/post';
import {
  type ComplaintInfoDTO,
  type ComplaintOrder,
  type ComplaintType,
  convertToComplaintOrder,
  isProductFilledOut,
} from './complaint-order';
import { buildReimbursementText, reimbursementTypeToDTO } from './reimbursement';

/** Fails with `OrderNoNetworkError` or `OrderNotAvailableError`. */
export async function fetchComplaintOrder(orderId: number): Promise<ComplaintOrder> {
  // Stands outside the `try`, or the missing network would be reported as an unavailable order.
  if (!(await connected())) throw new OrderNoNetworkError();
  try {
    const info = await loadJson(getServiceUrl(`/v2/order/${toOrderSegment(orderId)}/complaintinfo`));
    // The cast checks nothing. Converting inside the `try` turns an answer without the expected
    // lists into a failed load.
    return convertToComplaintOrder(info as ComplaintInfoDTO);
  } catch (failure) {
    throw new OrderNotAvailableError(failure);
  }
}

/**
 * `iban` and `personalId` may be undefined, and JSON leaves such fields out.
 */
const toReimbursementFields = ({ reimbursementType, iban, personalId }: ComplaintOrder) => ({
  reimbursementType: reimbursementTypeToDTO(reimbursementType),
  reimbursementText: buildReimbursementText(reimbursementType),
  iban,
  personalId,
});

/**
 * Counts and reasons of single products may still be in the draft, but they are not sent for an
 * entire order.
 */
export const convertToEntireOrderComplaintRequestDTO = (order: ComplaintOrder) => ({
  freetext: order.freetext.trim(),
  reason: order.selectedOrderReason.code,
  reasonText: order.selectedOrderReason.text,
  ...toReimbursementFields(order),
});
export type EntireOrderComplaintRequestDTO = ReturnType<typeof convertToEntireOrderComplaintRequestDTO>;

/**
 * Products without a count or a reason are left out: with three lines and one filled in,
 * `products` has one entry.
 */
export const convertToComplaintProductsRequestDTO = (order: ComplaintOrder) => ({
  products: order.products.filter(isProductFilledOut).map(({ wob, count, selectedReason }) => ({
    wob: String(wob),
    quantity: count,
    reason: selectedReason.code,
    reasonText: selectedReason.text,
  })),
  freetext: order.freetext.trim(),
  ...toReimbursementFields(order),
});
export type ComplaintProductsRequestDTO = ReturnType<typeof convertToComplaintProductsRequestDTO>;

const requests = {
  singleProductsComplaint: { path: 'complainproducts', toBody: convertToComplaintProductsRequestDTO },
  entireOrderComplaint: { path: 'complainorder', toBody: convertToEntireOrderComplaintRequestDTO },
};

/** Fails with `OrderNoNetworkError` or `OrderNotAvailableError`. */
export async function requestOrderComplaint(order: ComplaintOrder, type: ComplaintType): Promise<void> {
  const { path, toBody } = requests[type];
  try {
    await postToService(`/v3/order/${toOrderSegment(order.orderId)}/${path}`, toBody(order));
  } catch (failure) {
    // An `OrderError` already says what went wrong and passes unchanged; other failures, including
    // one from building the body, are wrapped.
    throw failure instanceof OrderError ? failure : new OrderNotAvailableError(failure);
  }
}
