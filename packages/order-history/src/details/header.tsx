/*
 * Draws the head of the order details: a progress picture beside the status text and a
 * description. Picture and status text come from one `describeStatus` call and so from the same
 * order.
 */
import { Text, theme } from '@qv/design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrderDetails } from '../order/order';
import { OrderDescription } from '../status/order-description';
import { describeStatus, OrderProgressVisualization } from '../status/order-progress-visualization';

/**
 * Drawn again when it is given another order object; a change made inside the same object would
 * not show.
 */
export const Header = memo(function Header({ order }: { order: OrderDetails }) {
  const { text, picture } = describeStatus(order);
  return (
    <View style={styles.header}>
      <OrderProgressVisualization {...picture} />
      <View style={styles.words}>
        <Text size="l" weight="bold" color="color2" accessibilityRole="header" testID="order-info-status">
          {text}
        </Text>
        <OrderDescription order={order} size="l" color="color2" testID="order-info-description" />
      </View>
    </View>
  );
});

const { m, s } = theme.dimension.spacing.spacingNext;
/**
 * `flexShrink` lets long words wrap beside the picture instead of running out of the row.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: m.value,
    paddingHorizontal: s.value,
    paddingVertical: m.value,
  },
  words: { flexShrink: 1 },
});
