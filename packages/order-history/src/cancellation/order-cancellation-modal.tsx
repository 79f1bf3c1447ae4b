/*
 * Leads the customer through a cancellation in a layer with two steps: first the information, then
 * the choice of a reason. One button serves both, going on in the first step and handing the
 * chosen reason to the caller in the second. The layer sends nothing itself and doesn't close
 * itself after submitting; both are up to the caller.
 */
import { Button, Layer, LayerContent, LayerHeader } from '@qv/design-system';
import { useState } from 'react';
import { LayerPage } from '../details/layer-page';
import { t } from '../texts/translations';
import { OrderCancellationModalStep1, OrderCancellationModalStep2 } from './steps';

interface OrderCancellationModalProps {
  isVisible: boolean;
  cancellationReasons: readonly string[];
  onClose: () => void;
  /**
   * Gets the code of the reason, which is never empty, since the button stays disabled in the
   * second step until one is chosen.
   */
  onSubmit: (reason: string) => void;
}

export const OrderCancellationModal = ({ isVisible, onClose, ...steps }: OrderCancellationModalProps) => (
  <Layer open={isVisible} onClose={onClose}>
    <LayerHeader headline={t('order.cancellation.layer.header')} />
    <LayerContent fillsLayer noPadding>
      <Steps {...steps} />
    </LayerContent>
  </Layer>
);

// Exists only while the layer shows, so every opening begins anew.
function Steps({
  cancellationReasons,
  onSubmit,
}: Pick<OrderCancellationModalProps, 'cancellationReasons' | 'onSubmit'>) {
  // Step and reason live above the page, whose key changes with the step; kept inside it, they
  // would be lost on the way from 1 to 2.
  const [step, setStep] = useState<1 | 2>(1);
  const [reason, setReason] = useState('');

  return (
    <LayerPage
      // Each step begins at its top.
      key={step}
      button={
        <Button
          testID="order-history-request-cancel-order-button"
          accessibilityLabel={t('order.cancellation.layer.footer.button')}
          disabled={step === 2 && !reason}
          onPress={() => (step === 1 ? setStep(2) : onSubmit(reason))}
        >
          {t(step === 1 ? 'order.cancellation.layer.footer.nextStep' : 'order.cancellation.layer.footer.button')}
        </Button>
      }
    >
      {step === 1 ? (
        <OrderCancellationModalStep1 />
      ) : (
        <OrderCancellationModalStep2 {...{ cancellationReasons, reason, setReason }} />
      )}
    </LayerPage>
  );
}
