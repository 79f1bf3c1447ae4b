/*
 * Draws the two kinds of tile in the slider. An order's tile shows its progress picture, status
 * and date, and opens that order; the teaser leads to all purchases. Both build on `Tile` and
 * differ in colour, content and target.
 */
import { LauncherParams, Navigator } from '@qv/core';
import { Heading, PackageOpenIcon, theme } from '@qv/design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { openOrder } from '../order/open-order';
import type { OrderInfo, OrderStatus, ParcelStatusHint } from '../order/order';
import { OrderDescription } from '../status/order-description';
import { describeStatus, OrderProgressVisualization } from '../status/order-progress-visualization';
import { useShownOrder } from '../status/shown-orders';
import { isDestroyed } from '../status/status-info';
import { t } from '../texts/translations';
import { Tile } from './card';

const { color4, color11, backgroundError } = theme.palette;

/**
 * A cancellation outranks the parcel's fate: a cancelled order with a destroyed parcel gets
 * `color4`, not the error colour.
 */
export function getBackgroundColor(status: OrderStatus, parcelStatusHint?: ParcelStatusHint): string {
  if (status === 'CANCEL' || status === 'CANCEL_PENDING') return color4.hex;
  return isDestroyed(parcelStatusHint) ? backgroundError.hex : color11.hex;
}

/**
 * `memo` compares the order by identity, so an order changed in place would not redraw its tile
 * from the slider.
 */
export const OrderTile = memo(function OrderTile({ order }: { order: OrderInfo }) {
  useShownOrder(order);
  const { text, picture } = describeStatus(order);
  return (
    <Tile
      testID={`order-tile-${order.orderId}`}
      backgroundColor={getBackgroundColor(order.status, order.parcelStatusHint)}
      onPress={() => openOrder(order)}
    >
      <OrderProgressVisualization {...picture} size={56} />
      <View style={styles.words}>
        <Heading kind="tertiary">{text}</Heading>
        <OrderDescription order={order} color="color3" />
      </View>
    </Tile>
  );
});

/**
 * The headline is looked up at the press, not on import, when the texts may not be registered yet.
 */
const openPurchases = () => Navigator.navigateTo('PurchaseScreen', new LauncherParams(t('startPage.screenHeadline')));

export const TeaserTile = () => (
  <Tile testID="order-tile-teaser" backgroundColor={color4.hex} onPress={openPurchases}>
    <Heading kind="tertiary" style={styles.words}>
      {t('startPage.teaser.heading')}
    </Heading>
    <PackageOpenIcon width={40} height={40} />
  </Tile>
);

/**
 * Lets the words take the width that the picture leaves, so long texts wrap instead of pushing it
 * out.
 */
const styles = StyleSheet.create({ words: { flex: 1 } });
