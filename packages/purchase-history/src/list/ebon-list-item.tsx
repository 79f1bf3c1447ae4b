/*
 * Draws a store receipt as a row that opens the receipt's details when pressed. The title from
 * useEBonTitle serves twice, as the row's text and as the title of the screen that opens, so the
 * two agree. Amounts are built first and handed to PurchaseFacts, which gets the words as its
 * children.
 */
import { LauncherParams, Navigator } from '@qv/core';
import { AngleRightIcon, Pressable, StoreIcon, Text, theme } from '@qv/design-system';
import { formatCurrency, PurchaseFacts, useTenantContext } from '@qv/order-history';
import { StyleSheet } from 'react-native';
import type { EBonSummary } from '../receipt/ebon';
import { useEBonTitle } from '../receipt/use-ebon-title';
import { t } from '../texts/ebon/translations';

/**
 * Formats in the tenant's locale but in the currency passed in, so one row can show two
 * currencies, as in 12,50 € above 24,45 лв.
 */
const Amount = ({ amount, currency }: { amount: number; currency: string }) => (
  <Text weight="bold" color="color2" testID="ebon-key-value-text-right">
    {formatCurrency(amount, currency, useTenantContext().locale)}
  </Text>
);

/** A purchase in a store. */
export function EBonListItem({ eBon }: { eBon: EBonSummary }) {
  // The second amount needs both its currency and a value other than zero: BGN with 0 shows the
  // first amount alone.
  const { id, totalAmount, currency, secondaryCurrency, totalAmountSecondaryCurrency } = eBon;
  const title = useEBonTitle(eBon);
  const open = () => Navigator.navigateTo('EbonDetails', new LauncherParams(title, { ebonId: id }));
  const amounts = (
    <>
      <Amount amount={totalAmount} currency={currency} />
      {secondaryCurrency && totalAmountSecondaryCurrency ? (
        <Amount amount={totalAmountSecondaryCurrency} currency={secondaryCurrency} />
      ) : null}
    </>
  );
  return (
    <Pressable accessibilityRole="link" onPress={open} style={styles.row}>
      <StoreIcon size={56} color={theme.palette.color6.hex} />
      <PurchaseFacts alignAmounts="flex-end" amounts={amounts}>
        <Text weight="bold" color="color2" testID="ebons-item-heading">
          {t('ebon.title')}
        </Text>
        <Text testID="ebon-item-title">{title}</Text>
      </PurchaseFacts>
      <AngleRightIcon size={theme.typography.fontSize.l.value} />
    </Pressable>
  );
}

const { s } = theme.dimension.spacing.spacingNext;
// The same measures as an order's row, so that signs, words and amounts stand below each other.
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: s.value, paddingLeft: theme.dimension.spacing.s.value },
});
