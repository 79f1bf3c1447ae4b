/*
 * Opens the details screen of an order: the screen gets only the id, while the date goes into its
 * title.
 */
import { LauncherParams, Navigator } from '@qv/core';
import { t } from '../texts/translations';
import type { OrderInfo } from './order';
import { OrderHistoryModules } from './screen-key';

export const openOrder = ({ orderId, localeDateStr }: Pick<OrderInfo, 'orderId' | 'localeDateStr'>) =>
  Navigator.navigateTo(
    OrderHistoryModules.ORDER_HISTORY_DETAILS,
    new LauncherParams(t('order.headline', { date: localeDateStr }), { orderId }),
  );
