/*
 * Lets the customer start a complaint about an order from its details. The button opens a layer in
 * which the process view works on the order through a context. Finishing the process and closing
 * the layer by hand both end in the same close function.
 */
import { useToggleState } from '@qv/core';
import { Button, Layer, LayerContent, LayerHeader, Text, View } from '@qv/design-system';
import { Spacer } from '../details/layout';
import { useKeepOrderShown } from '../details/open-layers';
import type { OrderDetails } from '../order/order';
import { t } from '../texts/translations';
import { ComplaintContextProvider } from './complaint-context';
import { ComplaintProcessView } from './complaint-process-view';
import { trackStartingOrderComplaint } from './tracking';

export function OrderDetailsComplaintArea({ order }: { order: OrderDetails }) {
  const [isOpen, open, close] = useToggleState();
  // Tells the order's screen that a layer depends on it, for as long as the layer is open.
  useKeepOrderShown(isOpen);

  // Tracked on the press and not in the layer, so redrawing an open layer doesn't count as another
  // start.
  function start() {
    open();
    trackStartingOrderComplaint();
  }

  const label = t('order.complaint.startComplaintLink');
  return (
    <View>
      <Text weight="bold">{t('order.complaint.startComplaintPrompt')}</Text>
      <Spacer />
      <Button kind="secondary" accessibilityLabel={label} onPress={start}>
        {label}
      </Button>
      <ComplaintLayer order={order} open={isOpen} onClose={close} />
    </View>
  );
}

interface ComplaintLayerProps {
  order: OrderDetails;
  open: boolean;
  onClose: () => void;
}

/**
 * The provider sits inside the layer's content, so what it holds lasts no longer than that
 * content. The layer makes room for the keyboard by moving its position.
 */
export const ComplaintLayer = ({ order, open, onClose }: ComplaintLayerProps) => (
  <Layer open={open} onClose={onClose} avoidKeyboard keyboardAvoidingViewBehaviour="position">
    <LayerHeader headline={t('order.complaint.startComplaintLink')} />
    <LayerContent fillsLayer noPadding>
      <ComplaintContextProvider order={order}>
        <ComplaintProcessView onFinish={onClose} />
      </ComplaintContextProvider>
    </LayerContent>
  </Layer>
);
