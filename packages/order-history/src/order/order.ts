const enumeration = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map(name => [name, name])) as { readonly [Member in Name]: Member };

export const orderStatuses = [
  'OPEN',
  'IN_LVS',
  'PICK',
  'SENT',
  'DELIVERED',
  'IN_STORE',
  'SENT_STORE',
  'RETURN',
  'PART_RETURN',
  'RETURN_STORE',
  'CANCEL',
  'CANCEL_PENDING',
] as const;
export type OrderStatus = (typeof orderStatuses)[number] | 'UNKNOWN';

/** How the order reaches the customer. */
export const OrderType = enumeration('STORE_PICKUP', 'EXPRESS_PICKUP', 'DIRECT_DELIVERY', 'EXPRESS_DELIVERY');
export type OrderType = keyof typeof OrderType;

/** The carrier. */
export const ShippingType = enumeration(
  'POS',
  'HLG',
  'GEI',
  'SPR',
  'FIE',
  'DPD',
  'OPT',
  'EEP',
  'DEP',
  'SPY',
  'INP',
  'KUR',
  'MPO',
  'PCK',
  'UNKNOWN',
);
export type ShippingType = keyof typeof ShippingType;

const parcelStatuses = [
  'SENT',
  'IN_STORE',
  'SENT_STORE',
  'UNKNOWN',
  'SENT_STORE_KUR',
  'IN_STORE_KUR',
  'CLOSED',
  'TRANSPORTDAMAGE',
  'RETURN_KEP',
  'IN_DELIVERY',
  'DELIVERED',
] as const;
export type ParcelStatus = (typeof parcelStatuses)[number];

export const parcelStatusHint = ['DELAYED', 'DELAYED_PART', 'DESTROYED', 'DESTROYED_PART'] as const;
export type ParcelStatusHint = (typeof parcelStatusHint)[number];

export const ORDER_STATUS_HINT_KEYS = [
  'ESTIMATED_PICKUP',
  'ESTIMATED_EXPRESS_PICKUP',
  'PICKUP_UNTIL',
  'ESTIMATED_DELIVERY',
  'ESTIMATED_EXPRESS_DELIVERY',
  'FINISHED',
  'RETURNED',
] as const;
export type OrderStatusHintKey = (typeof ORDER_STATUS_HINT_KEYS)[number];

export const PaymentValues = enumeration(
  'AKK',
  'AMX',
  'BAR',
  'BKM',
  'CAB',
  'DEB',
  'GEK',
  'GIC',
  'HCO',
  'IDL',
  'KAS',
  'MAK',
  'MAS',
  'MGS',
  'NAC',
  'OFF',
  'PAY',
  'PBX',
  'PDR',
  'PMD',
  'PBP',
  'PYB',
  'PYU',
  'UNK',
  'VIS',
  'VOK',
  'DIN',
  'KLA',
  'BLK',
  'OBT',
  'LAS',
);
export type PaymentValues = keyof typeof PaymentValues;

export const isOneOf = <Member>(members: readonly Member[], value: unknown): value is Member =>
  members.includes(value as Member);

export const isOrderStatusHintKey = (value: unknown) => isOneOf(ORDER_STATUS_HINT_KEYS, value);
export const isParcelStatusHint = (value: unknown) => isOneOf(parcelStatusHint, value);
export const isParcelStatus = (value: unknown) => isOneOf(parcelStatuses, value);

/** When the order is expected, ready or finished. */
export interface FulfillmentTimeHint {
  orderStatusHint: OrderStatusHintKey;
  date: string;
  untilDate?: string;
}

export interface Address {
  salutation?: string;
  firstName: string;
  lastName: string;
  streetWithNumber: string;
  suffix: string;
  postalCode: string;
  city: string;
  country?: string;
}

export interface Parcel {
  status: ParcelStatus;
  /** The carrier's tracking number. */
  reference?: string;
  link?: string;
}

export interface Payment {
  type: PaymentValues;
}

export interface ProductInfo {
  wob: number | string;
  /** 0 for a product that could not be delivered. */
  quantity?: number;
}

/** The account to which an open amount is transferred. */
export interface BankInfoDetails {
  recipient: string;
  iban: string;
  bic: string;
  usagePurpose: string;
}

/** An order in a list. The device keeps these records as they are: the field names are a stored format. */
export interface OrderInfo {
  orderId: number;
  orderDate: string;
  /** `orderDate` as the locale wrote it when the order was loaded. */
  localeDateStr: string;
  status: OrderStatus;
  orderType: OrderType;
  shippingType: ShippingType;
  amount: number;
  amountOpen: number;
  currency: string;
  parcelStatusHint?: ParcelStatusHint;
  fulfillmentTimeHint?: FulfillmentTimeHint;
  secondaryCurrency?: string;
  /** A text, so that its decimal places can be counted. */
  exchangeRate?: string;
  amountSecondaryCurrency?: number;
  amountOpenSecondaryCurrency?: number;
}

/** What a row can draw: the purchase list hands over the service's codes and dates unchecked. */
export interface ListedOrder
  extends Omit<OrderInfo, 'status' | 'shippingType' | 'parcelStatusHint' | 'fulfillmentTimeHint'> {
  status: string;
  shippingType?: string;
  parcelStatusHint?: string;
  fulfillmentTimeHint?: { orderStatusHint?: string; date?: string; untilDate?: string };
}

export interface MaybeCopy {
  /** It comes from the device, and the service may know better. */
  isCopy?: boolean;
}

export interface OrderDetails extends OrderInfo, MaybeCopy {
  orderPayment: PaymentValues;
  payments: Payment[];
  billingAddress: Address;
  deliveryAddress?: Address;
  parcelListComplete: boolean;
  parcels: Parcel[];
  cancellationPossible: boolean;
  returnLinkUrl?: string;
  productInfos: ProductInfo[];
  cancellationReasons: string[];
  invoiceAvailable?: boolean;
  fiscalReceiptAvailable: boolean;
  /** "EMPTY", "STANDARD" or "24_7", unless the service has learnt another. */
  pickupOption?: string;
  storeId?: number | string;
  bankInfoDetails?: BankInfoDetails;
  complaintPossible: boolean;
}
