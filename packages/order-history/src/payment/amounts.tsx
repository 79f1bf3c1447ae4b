/*
 * Shows what an order costs, what of it is still open, and the exchange rate between its two
 * currencies. PaymentAmountInfo writes the total and the open amount through one helper, so both
 * read alike, and hands the currencies on to ExchangeRate. The open amount with its banner appears
 * only above zero, the rate only if the order has both a second currency and a rate.
 */
import { Banner, ExclamationCircleIcon, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { buildCurrencyExchangeRate, formatOptionalPrice, formatPrice } from '../money/format-price';
import type { OrderInfo } from '../order/order';
import { t } from '../texts/translations';

interface ExchangeRateProps extends Pick<OrderInfo, 'currency' | 'secondaryCurrency'> {
  exchangeRate: string;
}

/** What one euro is worth in the other of the two currencies. */
export function ExchangeRate({ currency, exchangeRate, secondaryCurrency }: ExchangeRateProps) {
  // The rate is quoted for the side that is not the euro: BGN with EUR gives BGN, and so does EUR
  // with BGN.
  const quoted = secondaryCurrency && secondaryCurrency !== 'EUR' ? secondaryCurrency : currency;
  return (
    <Text>
      <Text weight="bold">{t('order.fixExchangeRate')} </Text>
      {buildCurrencyExchangeRate(quoted, exchangeRate)}
    </Text>
  );
}

export function PaymentAmountInfo({ order }: { order: OrderInfo }) {
  const { currency, secondaryCurrency, exchangeRate } = order;
  // The second amount follows after a bar, as in "39,12 лв. | 20,00 €". It is a parameter of its
  // own because the total and the open amount have different fields for it.
  const write = (amount: number, secondAmount?: number) =>
    formatPrice(currency, amount) + formatOptionalPrice(secondaryCurrency, secondAmount, ' | ');
  return (
    <View style={styles.amounts}>
      <View>
        <Text weight="bold">{t('order.totalAmount')}</Text>
        <Text testID="order-info-amount">{write(order.amount, order.amountSecondaryCurrency)}</Text>
      </View>
      {order.amountOpen > 0 && (
        <>
          <Text weight="bold" color="color8">
            {t('order.openAmount.label', { amount: write(order.amountOpen, order.amountOpenSecondaryCurrency) })}
          </Text>
          <Banner kind="error" icon={ExclamationCircleIcon} styles={{ container: styles.banner }}>
            <Text weight="bold">{t('order.openAmount.banner.title')}</Text>
            <Text>{t('order.openAmount.banner.description')}</Text>
          </Banner>
        </>
      )}
      {secondaryCurrency && exchangeRate ? <ExchangeRate {...{ currency, exchangeRate, secondaryCurrency }} /> : null}
    </View>
  );
}

const { xs, xxs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({ amounts: { gap: xs.value }, banner: { padding: xxs.value } });
