/*
 * Puts together the payment section of an order: its number, the ways it was paid, the amounts,
 * the bank data and the documents. The conditions for links and documents come from the order's
 * own rules in order/allowed, so this component only arranges the parts. Whatever does not apply
 * leaves no gap, as it renders nothing.
 */
import { Text, theme, VIEW_PADDING } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { InvoiceButton } from '../documents/buttons';
import { getPaymentTypes, showFiscalReceipt, showGiftCardLink, showInvoice, showKlarnaLink } from '../order/allowed';
import type { OrderDetails, Payment, PaymentValues } from '../order/order';
import { t } from '../texts/translations';
import { PaymentAmountInfo } from './amounts';
import { BankInfo } from './bank-info';
import { GiftCardLink, KlarnaLink } from './links';

/**
 * getPaymentTypes merges the payment of the order with the single payments, and its order is kept:
 * VIS with a payment KLA reads "VISA, Klarna". Each type it returns needs a text under
 * order.paymentType.
 */
export const concatPayments = (orderPayment: PaymentValues, payments: Payment[]) =>
  getPaymentTypes({ orderPayment, payments })
    .map(type => t(`order.paymentType.${type}`))
    .join(', ');

export const InvoiceInfo = ({ order }: { order: OrderDetails }) => (
  <View style={styles.section}>
    <View>
      <Text weight="bold">{t('order.orderId')}</Text>
      <Text>{order.orderId}</Text>
    </View>
    <View>
      <Text weight="bold">{t('order.paymentType.label')}</Text>
      <Text>{concatPayments(order.orderPayment, order.payments)}</Text>
      {showKlarnaLink(order) && <KlarnaLink />}
      {showGiftCardLink(order) && <GiftCardLink />}
    </View>
    <PaymentAmountInfo order={order} />
    {order.bankInfoDetails && <BankInfo bankInfoDetails={order.bankInfoDetails} />}
    {showInvoice(order) && <InvoiceButton orderId={order.orderId} type="INVOICE" />}
    {showFiscalReceipt(order) && <InvoiceButton orderId={order.orderId} type="FISCALRECEIPT" />}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: theme.dimension.spacing.spacingNext.m.value, paddingHorizontal: VIEW_PADDING },
});
