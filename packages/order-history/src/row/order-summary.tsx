/*
 * Lays out an order as a row: progress ring, status with description, amounts and an arrow. Text
 * and ring come from a single `describeStatus` call, so they describe the same state.
 */
import { AngleRightIcon, Text, theme } from '@qv/design-system';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatOptionalPrice, formatPrice } from '../money/format-price';
import type { ListedOrder } from '../order/order';
import { OpenAmountSign } from '../status/open-amount-sign';
import { OrderDescription } from '../status/order-description';
import { describeStatus, OrderProgressVisualization } from '../status/order-progress-visualization';
import { PurchaseFacts } from './purchase-facts';

interface OrderSummaryProps {
  order: ListedOrder;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * `memo` compares props by identity: an order changed in place isn't drawn again, and a style
 * object built anew on each render would defeat it.
 */
export const OrderSummary = memo(function OrderSummary({ order, style, testID }: OrderSummaryProps) {
  const { text, picture } = describeStatus(order);
  // An empty string means that there is no second amount to show, and its line is then left out
  // entirely.
  const secondaryAmount = formatOptionalPrice(order.secondaryCurrency, order.amountSecondaryCurrency);
  const amounts = (
    <>
      <Text weight="bold" color="color2" testID={`order-info-amount-${order.orderId}`}>
        {formatPrice(order.currency, order.amount)}
      </Text>
      {secondaryAmount !== '' && (
        <Text weight="bold" color="color2" testID={`order-info-secondary-currency-${order.orderId}`}>
          {secondaryAmount}
        </Text>
      )}
    </>
  );
  // With nothing open, `sign` is `false`, which React draws as nothing; an open amount of 0.01
  // already shows it.
  return (
    <View style={[styles.row, style]} testID={testID}>
      <OrderProgressVisualization {...picture} size={56} />
      <PurchaseFacts
        alignAmounts="center"
        amounts={amounts}
        sign={order.amountOpen > 0 && <OpenAmountSign testID="open-amount-warning-sign" />}
      >
        <Text weight="bold" color="color2" testID="order-info-status">
          {text}
        </Text>
        <OrderDescription order={order} testID="order-info-description" />
      </PurchaseFacts>
      <AngleRightIcon size={theme.typography.fontSize.l.value} />
    </View>
  );
});

const { s } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: s.value, paddingRight: s.value },
});
