/*
 * Writes the amounts of a receipt as lines of key and value: the total under the title, then the
 * discount, the exchange rate and the points. The locale comes from the tenant context, and the
 * wording of the amounts from the shared formatters.
 */
import { StoreIcon, Text, theme } from '@qv/design-system';
import { formatExchangeRate, formatPaybackPoints, useTenantContext } from '@qv/order-history';
import { StyleSheet, View } from 'react-native';
import { formatDiscount, formatTotalAmount, isValidNumberOfPaybackPoints } from '../receipt/amounts';
import type { EBon } from '../receipt/ebon';
import { t } from '../texts/ebon/translations';

/**
 * Adds the colon itself, so the texts handed over must not end in one.
 */
const KeyValueTextLine = ({ leftText, rightText }: { leftText: string; rightText: string }) => (
  <View style={styles.line}>
    <Text weight="bold" flexShrink={1} testID="ebon-key-value-text-left">{`${leftText}:`}</Text>
    <Text flexShrink={1} testID="ebon-key-value-text-right">
      {rightText}
    </Text>
  </View>
);

export function EBonHeader({ eBon }: { eBon: EBon }) {
  const { locale } = useTenantContext();
  return (
    <>
      <View style={styles.heading}>
        <StoreIcon size={62} color={theme.palette.color6.hex} />
        <Text size="l" weight="bold" color="color2" flexShrink={1} accessibilityRole="header" testID="ebon-item-title">
          {t('ebon.title')}
        </Text>
      </View>
      <KeyValueTextLine leftText={t('ebon.total')} rightText={formatTotalAmount(eBon, locale)} />
    </>
  );
}

/**
 * The discount always has a line, if only with a dash. The rate needs a second currency as well,
 * since it is written between the two. Points have a line only above 0.
 */
export function BenefitsField({ eBon }: { eBon: EBon }) {
  const { locale } = useTenantContext();
  // `points` is a local constant, so the check below narrows it to a number for the formatter.
  const { currency, secondaryCurrency, exchangeRate, totalPaybackPoints: points } = eBon;
  return (
    <View style={styles.benefits}>
      <KeyValueTextLine leftText={t('ebon.discount')} rightText={formatDiscount(eBon, locale)} />
      {secondaryCurrency && exchangeRate !== undefined ? (
        <KeyValueTextLine
          leftText={t('ebon.fixExchangeRate')}
          rightText={formatExchangeRate(currency, secondaryCurrency, exchangeRate, locale)}
        />
      ) : null}
      {isValidNumberOfPaybackPoints(points) && (
        <KeyValueTextLine leftText={t('ebon.paybackPoints')} rightText={formatPaybackPoints(points, locale)} />
      )}
    </View>
  );
}

/**
 * The gap within a line is a column gap, so a value that wraps below its key gets no extra space
 * above it.
 */
const { m, s, xxs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: s.value, paddingVertical: m.value },
  benefits: { gap: xxs.value },
  // A value that doesn't fit beside its key goes below it whole.
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
});
