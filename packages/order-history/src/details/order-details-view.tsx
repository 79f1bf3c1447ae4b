/*
 * Lays out one loaded order as a single scrolling page. The order comes in as a prop and is handed
 * on to the sections; what the customer may do, such as fetch a pickup, return or cancel, is
 * decided here by the order's flags and by the rules for its status, and a section that doesn't
 * apply is left out together with its separator or spacer. The only thing kept between drawings is
 * where the link targets lie, so that the banner and the link above the products can scroll down
 * to them.
 */
import { Separator, Text, theme, VIEW_PADDING } from '@qv/design-system';
import { ScrollView, StyleSheet, View } from 'react-native';
import { OrderCancellation } from '../cancellation/order-cancellation';
import { OrderDetailsComplaintArea } from '../complaint/complaint-area';
import { ReturnButton } from '../documents/buttons';
import { FAQView } from '../help/faq-view';
import { isBarcodeAllowed, isReturnAllowed } from '../order/allowed';
import type { OrderDetails } from '../order/order';
import { ParcelInfo } from '../parcels/parcel-info';
import { InvoiceInfo } from '../payment/invoice-info';
import { PickupInfo } from '../pickup/pickup-info';
import { PriceLegend } from '../products/price-legend';
import { NotAvailableProductsBanner, ProductInfoView } from '../products/product-info';
import { useNewDayOnReturn } from '../status/today';
import { t } from '../texts/translations';
import { AddressInfoView } from './address-info';
import { Header } from './header';
import { Spacer } from './layout';
import { ScrollToDetailsLink } from './scroll-to-details-link';
import { useScrollLinks } from './use-scroll-links';

/** The sections of an order, from top to bottom. Each keeps its own distance from the screen's edges. */
export function OrderDetailsView({ order }: { order: OrderDetails }) {
  useNewDayOnReturn();
  // A target reports its position through onLayout, and again whenever it moves, so a link follows
  // the latest one: if the products push the lower part from 600 to 900, the next press scrolls to
  // 900. The view around the lower sections must therefore stay a direct child of the scroll view,
  // and be drawn even if the first sections in it are missing. A press before the first layout is
  // tracked but moves nothing.
  const { scrollView, scrollToTop, moreDetails, notAvailable } = useScrollLinks();
  return (
    // The layers' fields lie inside this view: without the setting, the first press beside a keyboard would only close it.
    <ScrollView ref={scrollView} style={styles.page} keyboardShouldPersistTaps="handled">
      <Header order={order} />
      <NotAvailableProductsBanner productInfos={order.productInfos} onBannerClick={notAvailable.follow} />
      <ParcelInfo order={order} />

      {isBarcodeAllowed(order) && (
        <>
          <Spacer />
          <PickupInfo orderId={order.orderId} pickupOption={order.pickupOption} storeId={order.storeId} />
        </>
      )}

      {order.productInfos.length > 0 && (
        <>
          <Spacer />
          <ScrollToDetailsLink linkAction={moreDetails.follow} amountOpen={order.amountOpen} />
          <Spacer />
          <ProductInfoView
            productInfos={order.productInfos}
            onNotAvailableProductsLayout={notAvailable.onTargetLayout}
          />
          <Separator />
        </>
      )}

      <View onLayout={moreDetails.onTargetLayout}>
        {order.complaintPossible && (
          <>
            <OrderDetailsComplaintArea order={order} />
            <Separator />
          </>
        )}

        {isReturnAllowed(order.status) && (
          <>
            <View style={styles.inset}>
              <Text weight="bold" accessibilityRole="header">
                {t('order.returnLabel.header')}
              </Text>
              <Spacer />
              <ReturnButton orderId={order.orderId} returnLinkUrl={order.returnLinkUrl} />
            </View>
            <Separator />
          </>
        )}

        <InvoiceInfo order={order} />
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
      <PriceLegend />
    </ScrollView>
  );
}

/**
 * Only the return section uses the inset: its header and button are laid out right here, with no
 * component around them that brings the distance.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.palette.background.hex },
  inset: { paddingHorizontal: VIEW_PADDING },
});
