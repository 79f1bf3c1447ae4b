import { HttpError, UrlProvider, useCountryConfig } from '@qv/core';
import { OrderNotAvailableError } from '../order/errors';

export const getServiceUrl = (path: string) => UrlProvider.readUrl('orderHistory') + path;

/** An order id as a piece of a path. It may come from a link: what is not all digits is no order of ours, and fails. */
export function toOrderSegment(orderId: number | string | undefined): string {
  const segment = String(orderId);
  if (!/^\d+$/.test(segment)) throw new OrderNotAvailableError(new HttpError(404));
  return segment;
}

/** The shop's web address in the current country, once the host has told it. */
export const useShopUrl = () => useCountryConfig().shopUrl;
export const useLoadedShopUrl = useShopUrl;
