/*
 * Writes the line of text that dates an order, preferring the delivery hint to the order date.
 */
import { getGlobalConfig } from '@qv/core';
import { Text, type TextProps } from '@qv/design-system';
import { formatReceivedDate } from '../order/dates';
import type { ListedOrder } from '../order/order';
import { t } from '../texts/translations';
import { useFormatFulfillmentHint } from './fulfillment-hint';

/** When the order comes or came, else when it was placed. */
export function OrderDescription({ order, ...text }: TextProps & { order: ListedOrder }) {
  // The hook runs for every order, with or without a hint; its undefined makes `??` fall back to
  // the order date.
  const hint = useFormatFulfillmentHint(order.fulfillmentTimeHint);
  return (
    <Text {...text}>
      {hint ?? t('order.defaultDescription', { date: formatReceivedDate(order.orderDate, getGlobalConfig().locale) })}
    </Text>
  );
}
