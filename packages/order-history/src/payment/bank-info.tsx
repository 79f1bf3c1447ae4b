/*
 * Lists the bank data for a transfer, each field in a row with an icon that copies its value.
 * BankInfo walks through the field names, and BankInfoElement derives label, test ids and copied
 * text from the name and its value. A press goes to copy, which writes to the clipboard and then
 * tells the customer how it went.
 */
import { ErrorMessage, TemporaryOverlayStyle } from '@qv/core';
import { CopyIcon, Text, theme, useLacksRoomFor } from '@qv/design-system';
import Clipboard from '@react-native-clipboard/clipboard';
import { StyleSheet, View } from 'react-native';
import type { BankInfoDetails } from '../order/order';
import { OrderHistoryModules } from '../order/screen-key';
import { t } from '../texts/translations';

const TEST_ID = 'order-history-details-bank-info';
/**
 * The order here is the order of the rows on screen. The names are also part of the translation
 * keys and test ids, so a new one needs a text under order.bankInfo.
 */
const fields = ['recipient', 'iban', 'bic', 'usagePurpose'] as const;

function copy(value: string, source: string) {
  // The outcome is part of the translation key, and source fills in the label, as in "IBAN wurde
  // erfolgreich kopiert".
  const tell = (outcome: 'success' | 'error', style: TemporaryOverlayStyle) =>
    ErrorMessage.displayTemporary(
      OrderHistoryModules.ORDER_HISTORY_DETAILS,
      t(`order.bankInfo.copy.${outcome}`, { source }),
      style,
    );
  try {
    Clipboard.setString(value);
  } catch {
    // Returning here keeps the success message from following the failure.
    return tell('error', TemporaryOverlayStyle.Failure);
  }
  tell('success', TemporaryOverlayStyle.Success);
}

interface BankInfoElementProps {
  bankInfoKey: keyof BankInfoDetails;
  bankInfoValue?: string;
}

/**
 * A missing value becomes an empty string: the row stays, and its icon copies that empty string.
 */
export function BankInfoElement({ bankInfoKey, bankInfoValue = '' }: BankInfoElementProps) {
  // Serves three times: as the visible label, as the name of the icon for screen readers, and as
  // the source in the message after copying.
  const label = t(`order.bankInfo.${bankInfoKey}`);
  // Half a row would break the BIC.
  const isStacked = useLacksRoomFor('twoColumns');
  return (
    <View style={styles.row}>
      <View style={[styles.texts, !isStacked && styles.halves]}>
        <Text size="s" weight="bold" testID={`${TEST_ID}-label-${bankInfoKey}`} style={!isStacked && styles.half}>
          {label}
        </Text>
        <Text testID={`${TEST_ID}-text-${bankInfoKey}`} style={!isStacked && styles.half}>
          {bankInfoValue}
        </Text>
      </View>
      <CopyIcon
        color={theme.palette.text.hex}
        testID={`${TEST_ID}-text-${bankInfoKey}-pressable`}
        accessibilityLabel={label}
        onPress={() => copy(bankInfoValue, label)}
      />
    </View>
  );
}

/** Where to transfer an open amount. */
export const BankInfo = ({ bankInfoDetails }: { bankInfoDetails: BankInfoDetails }) => (
  <View testID={TEST_ID} style={styles.block}>
    {fields.map(field => (
      <BankInfoElement key={field} bankInfoKey={field} bankInfoValue={bankInfoDetails[field]} />
    ))}
  </View>
);

/**
 * Stands below the components that use the styles. That works because they read them when they
 * render, after the module has run to its end.
 */
const { s, xs, xxs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  block: {
    paddingLeft: s.value,
    paddingRight: xs.value,
    paddingVertical: xxs.value,
    borderRadius: theme.radius.m.value,
    backgroundColor: theme.palette.backgroundAlternative.hex,
  },
  // As high as the touch area of its icon.
  row: { flexDirection: 'row', alignItems: 'center', gap: xxs.value, minHeight: 48, paddingVertical: xxs.value },
  texts: { flex: 1 },
  halves: { flexDirection: 'row', alignItems: 'center', gap: xxs.value },
  half: { flex: 1 },
});
