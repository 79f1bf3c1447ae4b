/*
 * Draws the billing address of an order and, where there is one, the delivery address beneath it.
 * Each block is a bold heading followed by name, street, an optional suffix and the town.
 */
import { getGlobalConfig } from '@qv/core';
import { Text, theme, View } from '@qv/design-system';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { isNameFlipped } from '../order/countries';
import type { Address, OrderDetails } from '../order/order';
import { t } from '../texts/translations';

interface AddressInfoProps {
  address: Address;
  headerText: string;
  style?: StyleProp<ViewStyle>;
}

// What the service leaves out is left out here too.
const line = (...words: string[]) => words.join(' ').trim();

export function AddressInfo({ address, headerText, style }: AddressInfoProps) {
  // Names and town go through `line` in pairs, so trimming is enough: an empty postal code leaves
  // just the city. With three words, an empty one in the middle would leave a double blank.
  const { firstName, lastName, streetWithNumber, suffix, postalCode, city } = address;
  return (
    <View styles={style}>
      <Text weight="bold" accessibilityRole="header">
        {headerText}
      </Text>
      <Text>{isNameFlipped(getGlobalConfig().locale) ? line(lastName, firstName) : line(firstName, lastName)}</Text>
      <Text>{streetWithNumber}</Text>
      {suffix !== '' && <Text>{suffix}</Text>}
      <Text>{line(postalCode, city)}</Text>
    </View>
  );
}

export const AddressInfoView = ({
  billingAddress,
  deliveryAddress,
}: Pick<OrderDetails, 'billingAddress' | 'deliveryAddress'>) => (
  <>
    <AddressInfo address={billingAddress} headerText={t('order.invoiceAddress')} />
    {deliveryAddress && (
      <AddressInfo address={deliveryAddress} headerText={t('order.deliveryAddress')} style={styles.second} />
    )}
  </>
);

/**
 * Only the second block has the margin, so a lone billing address brings no extra gap.
 */
const styles = StyleSheet.create({ second: { marginTop: theme.dimension.spacing.spacingNext.m.value } });
