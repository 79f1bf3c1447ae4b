import { Separator, theme } from '@qv/design-system';
import { ScrollView, StyleSheet, View } from 'react-native';
import { OrderCancellation } from '../cancellation/order-cancellation';
import { OrderDetailsComplaintArea } from '../complaint/complaint-area';
import { FAQView } from '../help/faq-view';
import type { OrderDetails } from '../order/order';
import { AddressInfoView } from './address-info';
import { Header } from './header';
import { Spacer } from './layout';
import { useScrollLinks } from './use-scroll-links';

/** The sections of an order, from top to bottom. Each keeps its own distance from the screen's edges. */
export function OrderDetailsView({ order }: { order: OrderDetails }) {
  const { scrollView, scrollToTop, moreDetails } = useScrollLinks();
  return (
    // The layers' fields lie inside this view: without the setting, the first press beside a keyboard would only close it.
    <ScrollView ref={scrollView} style={styles.page} keyboardShouldPersistTaps="handled">
      <Header order={order} />

      <View onLayout={moreDetails.onTargetLayout}>
        {order.complaintPossible && (
          <>
            <OrderDetailsComplaintArea order={order} />
            <Separator />
          </>
        )}

        <Separator />
        <AddressInfoView billingAddress={order.billingAddress} deliveryAddress={order.deliveryAddress} />
        <Separator />

        {order.cancellationPossible && (
          <>
            <OrderCancellation
              orderId={order.orderId}
              cancellationReasons={order.cancellationReasons}
              updateOrderDetails={scrollToTop}
            />
            <Separator />
          </>
        )}

        <FAQView />
        <Spacer />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.palette.background.hex } });
