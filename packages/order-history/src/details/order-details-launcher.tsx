/*
 * Loads an order, refreshes it regularly and shows it, or else a loading or error view. Open
 * layers report through the context provided here, and while one is open the order drawn stays the
 * same.
 */
import { Error as AppError, createErrorHintView, createNoConnectionHintView, ErrorCause } from '@qv/core';
import { Loading } from '@qv/design-system';
import { OrderNoNetworkError } from '../order/errors';
import { useDiscardOrderOnClose, useOrderDetails } from '../service/use-order-details';
import { OpenLayersContext, useOrderUnderLayers } from './open-layers';
import { OrderDetailsView } from './order-details-view';
import { useNewsForLists } from './order-lists';

const ERROR_GROUP = '91';
const REFRESH_INTERVAL = 30_000;

export function OrderHistoryDetailsLauncher({ orderId }: { orderId?: number | string }) {
  const { order, error, isLoading, reload } = useOrderDetails(orderId, { refreshInterval: REFRESH_INTERVAL });
  useDiscardOrderOnClose(orderId);
  useNewsForLists(order);
  const { shown, countLayer } = useOrderUnderLayers(order);

  if (isLoading) return <Loading />;
  // Asked before the error: as long as there is an order to show, a failed refresh does not
  // replace it with an error view.
  if (shown)
    return (
      <OpenLayersContext value={countLayer}>
        <OrderDetailsView order={shown} />
      </OpenLayersContext>
    );
  if (error instanceof OrderNoNetworkError) return createNoConnectionHintView(reload);
  return createErrorHintView(new AppError(ERROR_GROUP, ErrorCause.serverError), reload);
}
