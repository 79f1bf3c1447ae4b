import { AngleRightIcon, ExclamationCircleIcon, Text, theme } from '@qv/design-system';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatOptionalPrice, formatPrice } from '../money/format-price';
import type { ListedOrder } from '../order/order';
import { OrderDescription } from '../status/order-description';
import { describeStatus, OrderProgressVisualization } from '../status/order-progress-visualization';
import { t } from '../texts/translations';

interface OrderSummaryProps {
  order: ListedOrder;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const SIGN_SIZE = theme.typography.fontSize.l.value;

export const OrderSummary = memo(function OrderSummary({ order, style, testID }: OrderSummaryProps) {
  const { text, picture } = describeStatus(order);
  const secondaryAmount = formatOptionalPrice(order.secondaryCurrency, order.amountSecondaryCurrency);
  return (
    <View style={[styles.row, style]} testID={testID}>
      <OrderProgressVisualization {...picture} size={56} />
      <View style={styles.words}>
        <Text weight="bold" color="color2" testID="order-info-status">
          {text}
        </Text>
        <OrderDescription order={order} testID="order-info-description" />
      </View>
      <View style={styles.price}>
        {order.amountOpen > 0 && (
          <ExclamationCircleIcon
            size={SIGN_SIZE}
            color={theme.palette.error.hex}
            accessibilityLabel={t('order.openAmount.banner.title')}
            testID="open-amount-warning-sign"
          />
        )}
        <View style={styles.amounts}>
          <Text weight="bold" color="color2" testID={`order-info-amount-${order.orderId}`}>
            {formatPrice(order.currency, order.amount)}
          </Text>
          {secondaryAmount !== '' && (
            <Text weight="bold" color="color2" testID={`order-info-secondary-currency-${order.orderId}`}>
              {secondaryAmount}
            </Text>
          )}
        </View>
        <AngleRightIcon size={SIGN_SIZE} />
      </View>
    </View>
  );
});

const { s, xs, xxs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: xs.value, paddingVertical: s.value, paddingRight: s.value },
  words: { flex: 1 },
  price: { flexDirection: 'row', alignItems: 'center', gap: xxs.value },
  amounts: { alignItems: 'flex-end' },
});
