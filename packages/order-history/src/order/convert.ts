/*
 * Maps what the order service sends onto the app's records for lists and details. One shared
 * mapping fills the fields that both have, and its callers hand it the status, which a list entry
 * and a document carry under different names. Codes, hints, addresses, payments and parcels pass
 * through `convert-values`, while amounts and currencies are taken over as they come. Errors are
 * caught for each entry of a list, but reach the caller for a document.
 */
import { getGlobalConfig } from '@qv/core';
import {
  convertToAddress,
  convertToFulfillmentTimeHint,
  convertToOrderStatus,
  convertToOrderType,
  convertToParcelStatusHint,
  convertToParcels,
  convertToPaymentList,
  convertToPaymentType,
  convertToShippingType,
} from './convert-values';
import { formatReceivedDate } from './dates';
import type { OrderDocument, OrderListEntry, ServiceOrder } from './documents';
import type { OrderDetails, OrderInfo } from './order';

/**
 * The locale is read at each conversion, so `localeDateStr` does not follow a later change of
 * locale. `?.` skips only a missing rate: 0 still becomes '0'.
 */
const convertOrder = (order: ServiceOrder, status?: string): OrderInfo => ({
  orderId: order.orderId,
  orderDate: order.orderTimePlaced,
  localeDateStr: formatReceivedDate(order.orderTimePlaced, getGlobalConfig().locale),
  status: convertToOrderStatus(status),
  orderType: convertToOrderType(order.orderType),
  shippingType: convertToShippingType(order.shippingType),
  amount: order.totalPrice,
  amountOpen: order.openAmount,
  currency: order.currency,
  parcelStatusHint: convertToParcelStatusHint(order.parcelStatusHint),
  fulfillmentTimeHint: convertToFulfillmentTimeHint(order.fulfillmentTimeHint),
  secondaryCurrency: order.secondaryCurrency,
  exchangeRate: order.exchangeRate?.toString(),
  amountSecondaryCurrency: order.totalPriceSecondaryCurrency,
  amountOpenSecondaryCurrency: order.openAmountSecondaryCurrency,
});

/**
 * Throws for a known hint whose date can't be read; `convertToOrderList` relies on that to drop
 * the entry.
 */
export const convertToOrderInfo = (entry: OrderListEntry) => convertOrder(entry, entry.deliverState);

/** An entry that can't be read costs that entry. */
export const convertToOrderList = (entries: readonly OrderListEntry[]) =>
  entries.flatMap(entry => {
    try {
      return [convertToOrderInfo(entry)];
    } catch {
      // `flatMap` flattens the empty array away, so a bad second entry of 7, 8, 9 leaves 7, 9
      // without a gap.
      return [];
    }
  });

/** Fails for what lacks one of its three lists or the billing address: that is no order. */
export const convertToOrderDetails = (order: OrderDocument): OrderDetails => ({
  payments: convertToPaymentList(order.payments),
  parcels: convertToParcels(order.parcels),
  productInfos: order.products.map(product => ({ ...product })),
  billingAddress: convertToAddress(order.billingAddress),
  ...convertOrder(order, order.status),
  orderPayment: convertToPaymentType(order.orderPayment),
  deliveryAddress: order.shippingAddress && convertToAddress(order.shippingAddress),
  parcelListComplete: order.parcelListComplete,
  cancellationPossible: order.cancellationPossible,
  returnLinkUrl: order.returnLinkUrl,
  cancellationReasons: order.cancellationReasons ?? [],
  invoiceAvailable: order.invoiceAvailable,
  fiscalReceiptAvailable: order.fiscalReceiptAvailable ?? false,
  pickupOption: order.pickupOption,
  storeId: order.storeId,
  bankInfoDetails: order.bankInfoDetails,
  complaintPossible: order.complaintPossible,
});
