/*
 * Fetches one page of purchases and turns its items into entries the list can draw. The service
 * sends receipts and orders in one shape; conversion splits them by purchaseType into two models
 * and keeps id and type outside, where the list finds its key and isReceipt its answer. Dates of
 * orders are formatted during conversion, in the locale set at that moment.
 */
import { getGlobalConfig } from '@qv/core';
import { fetch, formatReceivedDate, type ListedOrder, OrderType } from '@qv/order-history';
import type { EBonSummary } from '../receipt/ebon';

export interface PurchaseHistoryItem {
  /**
   * Stays a string as the list's key. For an order it must also read as a number: "4711" becomes
   * the orderId 4711.
   */
  id: string;
  /** "MARKET" for a receipt; everything else is an online order. */
  purchaseType: string;
  /**
   * Sent back unchanged as the cursor when the next page is asked for.
   */
  dateTimePlaced: string;
  currency: string;
  totalAmount: number;
  secondaryCurrency?: string;
  totalAmountSecondaryCurrency?: number;
  exchangeRate?: number;
  ebonData?: { followUpOrder?: boolean };
  /**
   * May be missing, in whole or in part. An order then gets the status UNKNOWN, nothing open to
   * pay and, as with an orderType that OrderType doesn't have, DIRECT_DELIVERY.
   */
  orderData?: {
    orderType?: string;
    shippingType?: string;
    deliveryState?: string;
    openAmount?: number;
    openAmountSecondaryCurrency?: number;
    parcelStatusHint?: string;
    fulfillmentTimeHint?: ListedOrder['fulfillmentTimeHint'];
  };
}

export interface SurveyLinks {
  ebonSurveyLink?: string;
  orderHistorySurveyLink?: string;
}

/** One page, the newest first. The service joins two sources, and says which of them it could not read. */
export interface PurchaseHistoryResponse extends SurveyLinks {
  purchaseHistoryItems: PurchaseHistoryItem[];
  hasMoreElements: boolean;
  ebonFailed?: boolean;
  orderHistoryFailed?: boolean;
}

interface Entry<Data> {
  id: string;
  purchaseType: string;
  purchaseData: Data;
}
export type PurchaseEntry = Entry<EBonSummary> | Entry<ListedOrder>;

const IN_STORE = 'MARKET';

/**
 * Also narrows the type, so that purchaseData is known as a receipt on one side and as an order on
 * the other.
 */
export const isReceipt = (entry: PurchaseEntry): entry is Entry<EBonSummary> => entry.purchaseType === IN_STORE;

/**
 * Without a date the key is left out of the query and the service starts with the newest purchase.
 */
export async function fetchPurchases(backendUrl: string, untilDateTimePlaced?: string) {
  // The host encodes these, the "+" of the time's zone too.
  const queryParams = { size: '20', ...(untilDateTimePlaced && { untilDateTimePlaced }) };
  const { data } = await fetch(`${backendUrl}/v1/purchasehistory`, { method: 'get', queryParams });
  // The cast checks nothing at run time: an answer without purchaseHistoryItems passes through
  // here, and the caller has to notice.
  return data as PurchaseHistoryResponse;
}

const convertToEBonDTO = (item: PurchaseHistoryItem): EBonSummary => ({
  id: item.id,
  date: item.dateTimePlaced,
  followUpOrder: item.ebonData?.followUpOrder ?? false,
  totalAmount: item.totalAmount,
  currency: item.currency,
  secondaryCurrency: item.secondaryCurrency,
  totalAmountSecondaryCurrency: item.totalAmountSecondaryCurrency,
  exchangeRate: item.exchangeRate,
});

const convertToOrderInfo = ({ orderData = {}, ...item }: PurchaseHistoryItem): ListedOrder => ({
  orderId: Number(item.id),
  orderDate: item.dateTimePlaced,
  localeDateStr: formatReceivedDate(item.dateTimePlaced, getGlobalConfig().locale),
  status: orderData.deliveryState ?? 'UNKNOWN',
  orderType: Object.values(OrderType).find(type => type === orderData.orderType) ?? OrderType.DIRECT_DELIVERY,
  shippingType: orderData.shippingType,
  amount: item.totalAmount,
  amountOpen: orderData.openAmount ?? 0,
  currency: item.currency,
  secondaryCurrency: item.secondaryCurrency,
  amountSecondaryCurrency: item.totalAmountSecondaryCurrency,
  amountOpenSecondaryCurrency: orderData.openAmountSecondaryCurrency,
  exchangeRate: item.exchangeRate?.toString(),
  parcelStatusHint: orderData.parcelStatusHint,
  fulfillmentTimeHint: orderData.fulfillmentTimeHint,
});

export const convertToSpecificModel = (items: readonly PurchaseHistoryItem[]) =>
  items.map((item): PurchaseEntry => {
    // Builds new objects on each call. Rows are memoised by reference, so converting an item again
    // draws its row again.
    const { id, purchaseType } = item;
    return purchaseType === IN_STORE
      ? { id, purchaseType, purchaseData: convertToEBonDTO(item) }
      : { id, purchaseType, purchaseData: convertToOrderInfo(item) };
  });
