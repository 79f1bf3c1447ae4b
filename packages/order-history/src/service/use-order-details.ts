import { dropShared, type SharedOptions, useOpenedScreen, useShared } from '@qv/core';
import { useEffect } from 'react';
import type { OrderDetails } from '../order/order';
import { fetchOrderDetails } from './fetch-order-details';

type OrderId = number | string | undefined;

// A screen shares its order with no other: each begins empty.
const keyOf = (screenTag: string, orderId: OrderId) => ['order', screenTag, String(orderId)];

const takesWhatIsShown: SharedOptions = { freshFor: Number.POSITIVE_INFINITY };
const isPartial = ({ isCopy }: OrderDetails) => Boolean(isCopy);

/** The order that the views of one screen share. Only one of them names a `refreshInterval`: each would run its own. */
export function useOrderDetails(orderId: OrderId, options = takesWhatIsShown) {
  const key = keyOf(useOpenedScreen().tag, orderId);
  const { data, error, isLoading, reload } = useShared(key, () => fetchOrderDetails(String(orderId)), {
    ...options,
    isPartial,
  });
  return { order: data, error, isLoading, reload };
}

/** For the view that owns the screen's order. */
export function useDiscardOrderOnClose(orderId: OrderId) {
  const { tag } = useOpenedScreen();
  useEffect(() => () => void dropShared(keyOf(tag, orderId)), [tag, orderId]);
}
