/*
 * Shows the parcels of an order as nothing, as one open parcel or as a list that folds out.
 * `getParcelInfoViewType` makes that choice, and `ParcelInfo` only turns its answer into
 * components. Both visible forms draw their parcels with `ParcelElement`, so a parcel looks the
 * same in either.
 */
import { Collapsible, Text, theme, View } from '@qv/design-system';
import { StyleSheet } from 'react-native';
import { Spacer } from '../details/layout';
import type { OrderDetails } from '../order/order';
import { trackOrderAction } from '../order/track';
import { Trans } from '../texts/trans';
import { t } from '../texts/translations';
import { ParcelElement } from './parcel-element';
import { getParcelInfoViewType } from './view-type';

interface ParcelListProps extends Pick<OrderDetails, 'parcels' | 'orderType'> {
  /** No more parcels are to come. */
  isComplete?: boolean;
}

/**
 * `isComplete` switches two things at once: a complete list shows its count, as in "(2)", and an
 * incomplete one shows no count but ends with the hint that more parcels follow. Left out, it
 * means incomplete, so no count is shown that may still grow.
 */
export const ParcelList = ({ parcels, orderType, isComplete = false }: ParcelListProps) => (
  <Collapsible
    backgroundColorHeader={theme.palette.backgroundInfo.hex}
    onClick={() => trackOrderAction('order_parcel_list_opened')}
    renderCustomHeader={() => (
      <Text testID="parcel-list-collapsible-header" style={styles.header}>
        <Trans i18nKey="order.packageInfo.packagesSummaryMultiple">
          <Text weight="bold" />
        </Trans>
        {isComplete && <Text weight="bold"> ({parcels.length})</Text>}
      </Text>
    )}
  >
    {parcels.map((parcel, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a parcel is known by its number
      <ParcelElement key={index} parcel={parcel} orderType={orderType} index={index} />
    ))}
    {!isComplete && (
      <View noPadding testID="parcel-info-further-packages-hint">
        <Spacer />
        <Text weight="bold">{t('order.packageInfo.furtherPackagesHint')}</Text>
      </View>
    )}
  </Collapsible>
);

export function ParcelInfo({ order }: { order: OrderDetails }) {
  const { parcels, orderType } = order;
  const [first] = parcels;
  const viewType = getParcelInfoViewType(order);
  // An empty list has no `first`, and the single view below could not draw a parcel without it.
  if (!first || viewType === 'HIDDEN') return null;
  if (viewType === 'SINGLE_PARCEL')
    return (
      <View>
        <ParcelElement parcel={first} orderType={orderType} isSingleParcelOrder />
      </View>
    );
  // Only the two list types are left here. The number of parcels does not matter: a lone parcel of
  // a pending list arrives here too.
  return <ParcelList parcels={parcels} orderType={orderType} isComplete={viewType === 'PARCEL_LIST_COMPLETE'} />;
}

const styles = StyleSheet.create({ header: { paddingVertical: theme.dimension.spacing.spacingNext.s.value } });
