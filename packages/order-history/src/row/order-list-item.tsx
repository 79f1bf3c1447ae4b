/*
 * Makes a row for an online order that opens it when pressed. Each render passes the order to
 * `useShownOrder`; a press first tracks the action with the order's status and then opens the
 * order. The content is left to `OrderSummary`.
 */
import { Pressable, theme } from '@qv/design-system';
import { StyleSheet } from 'react-native';
import { openOrder } from '../order/open-order';
import type { ListedOrder } from '../order/order';
import { trackOrderAction } from '../order/track';
import { useShownOrder } from '../status/shown-orders';
import { OrderSummary } from './order-summary';

/** An online order in the purchase list. */
export function OrderListItem({ order }: { order: ListedOrder }) {
  useShownOrder(order);
  function open() {
    trackOrderAction('order_details', order.status);
    openOrder(order);
  }
  return (
    <Pressable accessibilityRole="link" onPress={open}>
      <OrderSummary order={order} style={styles.summary} testID={`order-list-item-${order.orderId}`} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ summary: { paddingLeft: theme.dimension.spacing.s.value } });
