import type { OrderDetails, OrderStatus } from './order';

// What the details of an order offer, by how far it has come and how it was paid.

const withReturn: OrderStatus[] = ['SENT', 'SENT_STORE', 'PART_RETURN', 'DELIVERED'];
const withInvoice: OrderStatus[] = [...withReturn, 'IN_STORE', 'RETURN_STORE', 'RETURN'];

export const isInvoiceAllowed = (status: OrderStatus) => withInvoice.includes(status);
export const isReturnAllowed = (status: OrderStatus) => withReturn.includes(status);

/** What waits in the store for the customer: a courier's order waits there too, but not for them. */
export const isBarcodeAllowed = ({ status, orderType }: OrderDetails) =>
  status === 'IN_STORE' ? orderType !== 'EXPRESS_DELIVERY' : status === 'DELIVERED' && orderType === 'EXPRESS_PICKUP';

export const showInvoice = ({ invoiceAvailable = false, status }: OrderDetails) =>
  invoiceAvailable && isInvoiceAllowed(status);
export const showFiscalReceipt = ({ fiscalReceiptAvailable, status }: OrderDetails) =>
  fiscalReceiptAvailable && isInvoiceAllowed(status);

type Paid = Pick<OrderDetails, 'orderPayment' | 'payments'>;

/** Each way of paying once, the main one first. Employee credit is kept on a gift card, and counts as one. */
export const getPaymentTypes = ({ orderPayment, payments }: Paid) => [
  ...new Set([orderPayment, ...payments.map(({ type }) => type)].map(type => (type === 'MAK' ? 'GEK' : type))),
];

export const showKlarnaLink = (order: Paid) => getPaymentTypes(order).includes('KLA');

/** Only where the card paid for everything but loyalty points may something be left on it. */
export function showGiftCardLink(order: Paid) {
  const types = getPaymentTypes(order);
  return types.includes('GEK') && types.every(type => type === 'GEK' || type === 'PYB');
}
