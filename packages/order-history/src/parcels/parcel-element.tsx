/*
 * Draws one parcel: a header with its number and status, the row of progress steps, and the
 * tracking reference where `shouldShowParcelReference` allows it. Status text and steps come from
 * one call of `getParcelProgressInfo`, so they match each other and the type of order. A list
 * passes each parcel's index, while a single parcel keeps the default and asks for the summary
 * line above its header.
 */
import { RaZavoDuridid } from '@qv/core';
import { Link, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import type { OrderType, Parcel } from '../order/order';
import { trackOrderAction } from '../order/track';
import { Trans } from '../texts/trans';
import { t } from '../texts/translations';
import { getParcelProgressInfo } from './progress';
import { ProgressSteps } from './progress-steps';
import { shouldShowParcelReference } from './view-type';

function openTrackingLink(link: string) {
  // Reported before the page opens, so an error thrown here would keep the carrier's page shut;
  // `trackOrderAction` is built not to throw.
  trackOrderAction('orderhistory_order_track');
  RaZavoDuridid.openExternally(link);
}

/**
 * Without a link the reference stays readable as plain text. The link's accessible name is the
 * label and not the number, and the tests find it by that name.
 */
function Reference({ parcel: { reference, link } }: { parcel: Parcel }) {
  const label = t('order.packageInfo.trackingLink');
  return (
    <View testID="parcel-reference-info" style={styles.reference}>
      <Text size="s">{label} </Text>
      {link ? (
        <Link size="s" accessibilityLabel={label} linkAction={() => openTrackingLink(link)}>
          {reference}
        </Link>
      ) : (
        <Text size="s" testID="parcel-reference-plain-text">
          {reference}
        </Text>
      )}
    </View>
  );
}

interface ParcelElementProps {
  parcel: Parcel;
  orderType: OrderType;
  /**
   * Counts from 0, while the headline counts from 1: index 1 reads as parcel 2.
   */
  index?: number;
  isSingleParcelOrder?: boolean;
}

export function ParcelElement({ parcel, orderType, index = 0, isSingleParcelOrder }: ParcelElementProps) {
  const { textKey, steps } = getParcelProgressInfo(orderType, parcel.status);
  return (
    <View style={styles.parcel}>
      {isSingleParcelOrder && (
        <Text testID="single-parcel-summary-hint" style={styles.summary}>
          <Trans i18nKey="order.packageInfo.packagesSummaryCount">
            <Text weight="bold" />
          </Trans>
        </Text>
      )}
      <View testID="parcel-header" style={styles.header}>
        <Text weight="bold">{t('order.packageInfo.packageHeadline', { number: index + 1 })}</Text>
        <Text weight="bold" color="color2" style={styles.status}>
          {t(textKey)}
        </Text>
      </View>
      <ProgressSteps steps={steps} stepSize={35} gapWidth={32} />
      {shouldShowParcelReference(orderType, parcel.reference, parcel.status) && <Reference parcel={parcel} />}
    </View>
  );
}

/**
 * Standing below the components is fine, since they read `styles` only when they render, after the
 * module has loaded.
 */
const { s } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  parcel: { paddingTop: s.value, borderBottomWidth: 1, borderColor: theme.palette.color4.hex },
  summary: { marginBottom: s.value },
  header: { flexDirection: 'row', justifyContent: 'space-between', gap: s.value },
  status: { flex: 1, textAlign: 'right' },
  reference: { flexDirection: 'row', flexWrap: 'wrap', marginBottom: s.value },
});
