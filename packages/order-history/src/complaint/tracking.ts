/*
 * Reports the steps of a complaint as order events, from its start to its submission. The
 * submission also carries a JSON text with the complaint type and the reasons; the other events
 * are bare names.
 */
import { trackOrderAction } from '../order/track';
import type { ComplaintOrder, ComplaintProduct, ComplaintType } from './complaint-order';
import { productReasonKeys } from './reasons';

export const trackStartingOrderComplaint = () => trackOrderAction('orderhistory_complaint_start');
export const trackUsingIndividualProductsComplaint = () =>
  trackOrderAction('orderhistory_complaint_individual_products');
export const trackUsingEntireOrderComplaint = () => trackOrderAction('orderhistory_complaint_entire_order');
export const trackNavigateToComplaintSummary = () => trackOrderAction('orderhistory_complaint_summary');
export const trackNavigateBackFromComplaintSummary = () => trackOrderAction('orderhistory_complaint_summary_go_back');
export const trackOpenNotComplainableView = () => trackOrderAction('orderhistory_complaint_not_complainable');
export const trackNavigateToContactForm = () => trackOrderAction('orderhistory_complaint_contact');

// Over every product of the order, also those that nobody complains about.
const countReasons = (products: readonly ComplaintProduct[]) =>
  Object.fromEntries(
    productReasonKeys.flatMap(code => {
      // Products with the codes 70, 70 and 170 give `reason_70_count` 2 and `reason_170_count` 1.
      const count = products.filter(({ selectedReason }) => selectedReason.code === code).length;
      // A reason that no product has yields an empty list, which `flatMap` drops, so zero counts
      // are not reported.
      return count > 0 ? [[`reason_${code}_count`, count]] : [];
    }),
  );

export function trackSubmittingOrderComplaint(order: ComplaintOrder, complaintOrderType: ComplaintType) {
  // Two shapes under one key: a single code for an entire order, an object of counts for single
  // products. Whoever evaluates the event has to look at `complaintOrderType` first.
  const complaintOrderReasons =
    complaintOrderType === 'entireOrderComplaint' ? order.selectedOrderReason.code : countReasons(order.products);
  trackOrderAction('orderhistory_complaint_submit', JSON.stringify({ complaintOrderType, complaintOrderReasons }));
}
