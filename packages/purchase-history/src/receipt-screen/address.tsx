/*
 * Draws the address of the store on a receipt, with a map marker beside it and a separator above.
 */
import { MapsMarkerQvBrandIcon, View as PaddedView, Separator, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import type { EBon, StoreAddress } from '../receipt/ebon';
import { t } from '../texts/ebon/translations';

const AddressField = ({ address: { street, zip, city } }: { address: StoreAddress }) => (
  <>
    <Separator />
    <View style={styles.row}>
      <MapsMarkerQvBrandIcon size={36} />
      <View style={styles.lines}>
        <Text>{t('ebon.address')}</Text>
        <Text testID="ebon-address-street">{street}</Text>
        <Text testID="ebon-address-city">
          {zip} {city}
        </Text>
      </View>
    </View>
  </>
);

/**
 * Without an address the padded view stays but is empty, so the separator and the label go too.
 */
export const AddressSection = ({ eBon: { address } }: { eBon: EBon }) => (
  <PaddedView>{address && <AddressField address={address} />}</PaddedView>
);

/**
 * `flex: 1` gives the lines the width that the marker leaves, so a long street wraps.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.dimension.spacing.spacingNext.s.value },
  lines: { flex: 1 },
});
