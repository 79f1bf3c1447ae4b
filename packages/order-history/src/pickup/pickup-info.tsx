/*
 * Shows how to collect an order: the barcode and, for a known way of picking up, a pictogram with
 * a text. PickupInfo checks the option against the list of known ones, and PickupText builds its
 * translation key from it. The text may hold a link to the store's page, which needs both the
 * store's id and the loaded address of the shop.
 */
import { RaZavoDuridid } from '@qv/core';
import { Link, Text, theme, VIEW_PADDING } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { isOneOf, type OrderDetails } from '../order/order';
import { trackOrderAction } from '../order/track';
import { useLoadedShopUrl } from '../service/address';
import { Trans } from '../texts/trans';
import { PickupBarcode } from './pickup-barcode';
import { SvgPickupStationServiceIcon, SvgQvEmployeeServiceIcon } from './pictograms';

/** From the staff, at a station during opening hours, at a station at any time. */
const pickupOptions = ['EMPTY', 'STANDARD', '24_7'] as const;

/**
 * Narrower than the order's own pickupOption, so that each value has a text under
 * order.barcode.info.
 */
interface PickupTextProps extends Pick<OrderDetails, 'storeId'> {
  pickupOption: (typeof pickupOptions)[number];
}

export function PickupText({ pickupOption, storeId }: PickupTextProps) {
  const shopUrl = useLoadedShopUrl();
  const Pictogram = pickupOption === 'EMPTY' ? SvgQvEmployeeServiceIcon : SvgPickupStationServiceIcon;

  // A press is tracked even if the address of the shop has not loaded; then no page opens.
  function openStore(id: number | string) {
    trackOrderAction('orderhistory_storefinder');
    // The id may be any text, so it is encoded: "../7" becomes "..%2F7" and can't change the path.
    if (shopUrl) RaZavoDuridid.openExternally(`${shopUrl}/store/${encodeURIComponent(id)}`);
  }

  // Trans puts the linked words into its child. Without a store id a plain Text takes the place of
  // the Link, so the words stay readable but can't be pressed.
  return (
    <View style={styles.row}>
      <Pictogram width={40} height={40} />
      <Text style={styles.words}>
        <Trans i18nKey={`order.barcode.info.${pickupOption}`}>
          {storeId ? <Link linkAction={() => openStore(storeId)} /> : <Text />}
        </Trans>
      </Text>
    </View>
  );
}

interface PickupInfoProps extends Pick<OrderDetails, 'pickupOption' | 'storeId'> {
  orderId: number | string;
}

/**
 * An option outside the list leaves the barcode alone, without a text.
 */
export const PickupInfo = ({ orderId, pickupOption, storeId }: PickupInfoProps) => (
  <View style={styles.block}>
    <PickupBarcode orderId={orderId} />
    {isOneOf(pickupOptions, pickupOption) && <PickupText pickupOption={pickupOption} storeId={storeId} />}
  </View>
);

const { xs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  block: { gap: xs.value, paddingHorizontal: VIEW_PADDING },
  row: { flexDirection: 'row', alignItems: 'center', gap: xs.value },
  words: { flex: 1 },
});
