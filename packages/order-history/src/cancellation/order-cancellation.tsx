/*
 * Puts the cancel button under an order, opens the layer for the reason and sees the request
 * through to its outcome. A submitted reason closes the layer, marks the order as running and goes
 * to requestOrderCancellation, which ends in a success message with reloads or in a failure
 * message. The running orders are kept outside the component, so the button stays disabled even if
 * the order is closed and opened again. Nothing is shown once the session has changed.
 */
import { ErrorMessage, rememberSession, TemporaryOverlayStyle } from '@qv/core';
import { Button, View } from '@qv/design-system';
import { useRef, useState } from 'react';
import { create } from 'zustand';
import { useKeepOrderShown } from '../details/open-layers';
import { reloadOrderLists } from '../details/order-lists';
import { OrderNoNetworkError } from '../order/errors';
import { OrderHistoryModules } from '../order/screen-key';
import { trackOrderAction } from '../order/track';
import { useOrderDetails } from '../service/use-order-details';
import { t } from '../texts/translations';
import { OrderCancellationModal } from './order-cancellation-modal';
import { requestOrderCancellation } from './request-order-cancellation';

/**
 * Part of the text for failures other than a missing network, whatever their cause.
 */
const FAILURE_CODE = '91-88';

/** The orders whose cancellation is on its way, also when their screen has been closed. */
const useRunningCancellations = create<readonly number[]>(() => []);

const tell = (message: string, style: TemporaryOverlayStyle) =>
  ErrorMessage.displayTemporary(OrderHistoryModules.ORDER_HISTORY_DETAILS, message, style);

/**
 * OrderNoNetworkError also covers a lost answer whose order couldn't be looked up, so the offline
 * message doesn't prove that nothing was sent.
 */
function tellFailure(failure: unknown) {
  if (failure instanceof OrderNoNetworkError)
    ErrorMessage.displayOfflineMessage(OrderHistoryModules.ORDER_HISTORY_DETAILS);
  else tell(t('order.cancellation.generalError.mobile', { code: FAILURE_CODE }), TemporaryOverlayStyle.Failure);
}

interface OrderCancellationProps {
  orderId: number;
  cancellationReasons: readonly string[];
  /** The service has taken the request. */
  updateOrderDetails: () => void;
}

export function OrderCancellation({ orderId, cancellationReasons, updateOrderDetails }: OrderCancellationProps) {
  const [isOpen, setIsOpen] = useState(false);
  // A second press can come before the next drawing, and on iOS while the layer slides out.
  const maySubmit = useRef(false);
  // Selects a boolean, so requests for other orders don't redraw this button.
  const isRunning = useRunningCancellations(orderIds => orderIds.includes(orderId));
  const { reload } = useOrderDetails(orderId);
  // A refresh may bring an order that can no longer be cancelled, or fail; neither may take the
  // layer away while the customer is choosing.
  useKeepOrderShown(isOpen);

  function open() {
    if (isOpen) return;
    trackOrderAction('order_cancellation');
    // Each opening allows one submission.
    maySubmit.current = true;
    setIsOpen(true);
  }

  function close() {
    // The ref changes at once, while the state waits for the next drawing; a second press in
    // between finds it false and is dropped.
    maySubmit.current = false;
    setIsOpen(false);
  }

  // The open order, its parent and the lists each hold the old status, so each is told to renew
  // it.
  function showAccepted() {
    tell(t('order.cancellation.notification'), TemporaryOverlayStyle.Success);
    void reload();
    updateOrderDetails();
    reloadOrderLists();
  }

  function submit(reason: string) {
    if (!maySubmit.current) return;
    close();
    trackOrderAction('order_send_cancellation', reason);
    // Taken before the request, so that the check afterwards compares with the session that sent
    // it.
    const stillTheirs = rememberSession();
    // The true replaces the state. Without it zustand would merge the array into a plain object,
    // which has no includes.
    useRunningCancellations.setState(orderIds => [...orderIds, orderId], true);
    // The order leaves the list first, whatever the outcome or session: [41872954] becomes [] and
    // the button is free again. Handing both callbacks to one then keeps an error thrown in
    // showAccepted from being reported as a failed cancellation.
    requestOrderCancellation(orderId, reason)
      .finally(() => useRunningCancellations.setState(orderIds => orderIds.filter(id => id !== orderId), true))
      .then(
        () => stillTheirs() && showAccepted(),
        failure => stillTheirs() && tellFailure(failure),
      );
  }

  const label = t('order.cancellation.link');
  return (
    <View>
      <OrderCancellationModal
        isVisible={isOpen}
        cancellationReasons={cancellationReasons}
        onClose={close}
        onSubmit={submit}
      />
      <Button
        kind="secondary"
        accessibilityLabel={label}
        testID="order-history-cancel-order-button"
        disabled={isRunning}
        onPress={open}
      >
        {label}
      </Button>
    </View>
  );
}
