import { Button, Layer, LayerContent, LayerHeader } from '@qv/design-system';
import { useState } from 'react';
import { LayerPage } from '../details/layer-page';
import { t } from '../texts/translations';
import { OrderCancellationModalStep1, OrderCancellationModalStep2 } from './steps';

interface OrderCancellationModalProps {
  isVisible: boolean;
  cancellationReasons: readonly string[];
  onClose: () => void;
  onSubmit: (reason: string) => void;
}

export const OrderCancellationModal = ({ onClose, ...steps }: OrderCancellationModalProps) => (
  <Layer open={steps.isVisible} onClose={onClose}>
    <LayerHeader headline={t('order.cancellation.layer.header')} />
    <LayerContent fillsLayer noPadding>
      <Steps {...steps} />
    </LayerContent>
  </Layer>
);

// Exists only while the layer shows, so every opening begins anew.
function Steps({ isVisible, cancellationReasons, onSubmit }: Omit<OrderCancellationModalProps, 'onClose'>) {
  const [step, setStep] = useState<1 | 2>(1);
  const [reason, setReason] = useState('');

  function goOn() {
    if (step === 1) setStep(2);
    // On iOS the button can be pressed again while the layer slides out.
    else if (isVisible) onSubmit(reason);
  }

  return (
    <LayerPage
      button={
        <Button
          testID="order-history-request-cancel-order-button"
          accessibilityLabel={t('order.cancellation.layer.footer.button')}
          disabled={step === 2 && !reason}
          onPress={goOn}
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
