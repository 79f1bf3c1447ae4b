/*
 * Turns values of the order service into the app's own. Codes are checked against the known ones,
 * and an unknown code becomes a fallback, so that one new code doesn't cost the customer the whole
 * order. Dates are stricter: an unreadable one throws.
 */
import { readDate } from './dates';
import type { ServiceAddress, ServiceOrder, ServiceParcel } from './documents';
import {
  type Address,
  type FulfillmentTimeHint,
  isOneOf,
  isOrderStatusHintKey,
  isParcelStatus,
  isParcelStatusHint,
  type OrderStatus,
  OrderType,
  orderStatuses,
  type Parcel,
  type Payment,
  PaymentValues,
  ShippingType,
} from './order';

const otherNamesOfStatuses = new Map<unknown, OrderStatus>([
  ['OPEN_HOLD', 'OPEN'],
  ['ORDERED', 'OPEN'],
  ['PARTRETURN', 'PART_RETURN'],
]);

/**
 * Other names are translated before the check: PARTRETURN becomes PART_RETURN, which is known. The
 * log names the value as it came.
 */
export function convertToOrderStatus(value?: string): OrderStatus {
  const status = otherNamesOfStatuses.get(value) ?? value;
  if (isOneOf(orderStatuses, status)) return status;
  console.error(`Unknown order status ${value}`);
  return 'UNKNOWN';
}

/**
 * A missing type counts as unknown too, and is treated as a direct delivery.
 */
export function convertToOrderType(value?: string): OrderType {
  if (isOneOf(Object.values(OrderType), value)) return value;
  console.error('Unknown order type', value);
  return OrderType.DIRECT_DELIVERY;
}

export const convertToShippingType = (value?: string): ShippingType =>
  isOneOf(Object.values(ShippingType), value) ? value : ShippingType.UNKNOWN;

export const convertToParcelStatusHint = (value?: string) => (isParcelStatusHint(value) ? value : undefined);

/**
 * The fallback has an effect later: an unknown way of paying is neither gift card nor points, so
 * showGiftCardLink() says no.
 */
export function convertToPaymentType(value?: string): PaymentValues {
  if (isOneOf(Object.values(PaymentValues), value)) return value;
  console.error(`Unknown payment type ${value}`);
  return PaymentValues.UNK;
}

export const convertToPayment = ({ type }: { type?: string }): Payment => ({ type: convertToPaymentType(type) });
export const convertToPaymentList = (payments: readonly { type?: string }[]) => payments.map(convertToPayment);

function toUniversalTime(text?: string) {
  const date = readDate(text);
  if (!date) throw new RangeError(`"${text}" is no date`);
  return date.toISOString();
}

/** Fails for a date that can't be read. */
export function convertToFulfillmentTimeHint(
  hint: ServiceOrder['fulfillmentTimeHint'],
): FulfillmentTimeHint | undefined {
  // Checked before the dates are read, so a hint with an unknown key is dropped even if its date
  // is unreadable.
  if (!hint || !isOrderStatusHintKey(hint.orderStatusHint)) return undefined;
  return {
    orderStatusHint: hint.orderStatusHint,
    date: toUniversalTime(hint.date),
    ...(hint.untilDate && { untilDate: toUniversalTime(hint.untilDate) }),
  };
}

export const convertToAddress = (address: ServiceAddress): Address => ({
  salutation: address.salutation,
  firstName: address.firstName,
  lastName: address.lastName,
  streetWithNumber: address.street,
  suffix: address.suffix || '',
  postalCode: address.zipCode,
  city: address.city,
  country: address.country,
});

/**
 * Takes numbers as well: 123 becomes "123".
 */
const tidy = (text: number | string = '') => String(text).trim();

/**
 * Keeps each parcel, even one of unknown status. A reference or link that is missing or only
 * blanks gets no key at all.
 */
export const convertToParcels = (parcels: readonly ServiceParcel[]) =>
  parcels.map(
    ({ status, reference, link }): Parcel => ({
      status: isParcelStatus(status) ? status : 'UNKNOWN',
      ...(tidy(reference) && { reference: tidy(reference) }),
      ...(tidy(link) && { link: tidy(link) }),
    }),
  );
