/*
 * Shows the steps from the value of the articles to the invoice amount, and below it what
 * manufacturers take off. The amounts come from the store and the totals hook; nothing is added up
 * here. Rows without something to show, such as a deposit of 0, render nothing, so the frame needs
 * no conditions.
 */
import { Separator, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { useDeliveryCostGroup, useInvoiceTotalFormatted } from '../prices/totals';
import { useCartSelector } from '../store/provider';
import { t } from '../texts/translations';
import { box } from './box';
import { CartSummaryRow } from './cart-summary-row';
import { DeliveryCostRow } from './delivery-cost';
import { DiscountCollapsible } from './discount-collapsible';
import { DiscountType } from './discounts';
import { SummaryHintContainer } from './summary-hints';

function DepositCost() {
  // `totals` can be absent; the empty object then leads to no row.
  const { depositTotal = 0, formattedDepositTotal } = useCartSelector(({ cart }) => cart.totals) ?? {};
  // Both are needed: a text to show and an amount above 0.
  if (!formattedDepositTotal || depositTotal <= 0) return null;
  return (
    <CartSummaryRow description={t('cart.depositCost')} valueFormatted={formattedDepositTotal} value={depositTotal} />
  );
}

function SecondaryCurrencyRow() {
  const currency = useCartSelector(({ cart }) => cart.secondaryCurrency);
  if (!currency) return null;
  const { displayedFromCurrencySymbol: from, displayedToCurrencySymbol: to, exchangeRate } = currency;
  // A rate of '2.0' reads "1 € = 2,0 лв." The no-break spaces keep each number and its symbol on
  // one line.
  return (
    <Text style={styles.rate}>
      {`${t('cart.invoice.exchangeRate')}: 1\u00a0${from} = ${String(exchangeRate).replace('.', ',')}\u00a0${to}`}
    </Text>
  );
}

/** How the invoice amount comes about. */
export function CartSummary() {
  const { cartValue, formattedCartValue } = useCartSelector(({ cart }) => cart);
  // The delivery cost group decides which total this is: with a delivery cost of 3.95, an invoice
  // of 24.90 becomes 20.95 in a group that leaves it out.
  const { invoiceTotal, formattedInvoiceTotal } = useInvoiceTotalFormatted(useDeliveryCostGroup());
  return (
    <View style={box.frame}>
      <View style={styles.amounts}>
        <CartSummaryRow
          type="primary"
          description={t('cart.invoice.subTotal')}
          valueFormatted={formattedCartValue}
          value={cartValue}
        />
        <DiscountCollapsible type={DiscountType.qv} />
        <DepositCost />
        <DeliveryCostRow />
        <Separator style={styles.line} />
        <CartSummaryRow
          type="primary"
          description={t('cart.invoice.amount')}
          valueFormatted={formattedInvoiceTotal}
          value={invoiceTotal}
        />
        <SecondaryCurrencyRow />
        <DiscountCollapsible type={DiscountType.manufacturer} />
      </View>
      <SummaryHintContainer />
    </View>
  );
}

/**
 * Stands below the components that use it, which works because they read `styles` only when they
 * render.
 */
const { s, xs, xxs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  amounts: {
    paddingHorizontal: s.value,
    paddingVertical: xxs.value,
    backgroundColor: theme.palette.backgroundPage.hex,
  },
  line: { marginVertical: xxs.value },
  rate: { paddingBottom: xs.value },
});
