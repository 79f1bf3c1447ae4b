/*
 * Types the raw answers of the order service, which `convert.ts` turns into the app's records.
 * Statuses, order types and hints are plain strings here, because the service may send codes that
 * the app does not know.
 */
import type { BankInfoDetails, ListedOrder, ProductInfo } from './order';

// What the order service sends.

export interface ServiceAddress {
  salutation?: string;
  firstName: string;
  lastName: string;
  street: string;
  suffix?: string;
  zipCode: string;
  city: string;
  country?: string;
}

export interface ServiceParcel {
  status?: string;
  /**
   * Arrives as a number or a text; the conversion makes a trimmed text of either.
   */
  reference?: number | string;
  link?: string;
}

export interface ServiceOrder {
  orderId: number;
  orderTimePlaced: string;
  orderType?: string;
  shippingType?: string;
  totalPrice: number;
  openAmount: number;
  currency: string;
  parcelStatusHint?: string;
  fulfillmentTimeHint?: ListedOrder['fulfillmentTimeHint'];
  secondaryCurrency?: string;
  exchangeRate?: number;
  totalPriceSecondaryCurrency?: number;
  openAmountSecondaryCurrency?: number;
}

export interface OrderListEntry extends ServiceOrder {
  /**
   * Becomes the `status` of the app's record; a document uses its own `status` instead.
   */
  deliverState?: string;
}

export interface OrderDocument extends ServiceOrder {
  status?: string;
  orderPayment?: string;
  payments: { type?: string }[];
  /**
   * Required, like the three lists: the conversion throws without it, whereas a missing
   * `shippingAddress` merely leaves the delivery address undefined.
   */
  billingAddress: ServiceAddress;
  shippingAddress?: ServiceAddress;
  parcelListComplete: boolean;
  parcels: ServiceParcel[];
  cancellationPossible: boolean;
  cancellationReasons?: string[];
  returnLinkUrl?: string;
  products: ProductInfo[];
  invoiceAvailable?: boolean;
  fiscalReceiptAvailable?: boolean;
  pickupOption?: string;
  storeId?: number | string;
  bankInfoDetails?: BankInfoDetails;
  complaintPossible: boolean;
}
