import { Link, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { useProductSearchStore } from '../results/search-stores';
import { MarkedText, t } from '../texts/results/translations';
import { DeliveryOptionsLayer } from './delivery-options-layer';
import { DeliveryOptionsSwitch } from './delivery-options-switch';
import { useStoreAvailabilityFeatures } from './features';
import { getAvailableDeliveryOptions } from './options';
import { useDeliveryFilter } from './use-delivery-filter';

const DeliveryOptionsFilterBanner = ({ openLayer }: { openLayer: () => void }) => (
  <View style={styles.titleRow}>
    <Text weight="bold" accessibilityLabel={t('delivery-options-filter.accessibility.title')}>
      {t('delivery-options-filter.title')}
    </Text>
    {/* A screen reader stops at the labelled text, not at the link in it. */}
    <Text
      size="s"
      weight="medium"
      accessibilityLabel={t('delivery-options-filter.accessibility.openLayer')}
      onPress={openLayer}
      style={styles.change}
    >
      <MarkedText
        textKey="delivery-options-filter.change-options"
        mark={<Link size="s" weight="medium" linkAction={openLayer} />}
      />
    </Text>
  </View>
);

/** Narrows a grid to the products that can be had in one way. */
export function DeliveryOptionsFilter() {
  const { data, isLoading = false } = useProductSearchStore(state => state.productSearchResponse) ?? {};
  const { featureFlags, expressDeliveryStatus, allDeliveryOptionsAvailable, isKnown } = useStoreAvailabilityFeatures();
  const { deliveryOption, openLayer, layer, ...filter } = useDeliveryFilter(
    isKnown ? expressDeliveryStatus.storeId : undefined,
  );
  if (!allDeliveryOptionsAvailable || !data?.deliveryOptions) return null;

  return (
    <View style={styles.box}>
      <DeliveryOptionsFilterBanner openLayer={openLayer} />
      {deliveryOption && (
        <>
          <DeliveryOptionsSwitch {...filter} deliveryOption={deliveryOption} deliveryOptions={data.deliveryOptions} />
          <DeliveryOptionsLayer
            {...layer}
            selectedOption={deliveryOption}
            options={data.deliveryOptions.options}
            count={data.count}
            isLoading={isLoading}
            availableDeliveryOptions={getAvailableDeliveryOptions({
              ...featureFlags,
              expressDeliveryStatus: expressDeliveryStatus.status,
            })}
            bannerDisabled={!featureFlags.storeAvailabilityFeaturesActive}
          />
        </>
      )}
    </View>
  );
}

const { s, xs, xxs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  box: {
    minHeight: 70,
    marginBottom: xs.value,
    paddingHorizontal: s.value,
    paddingTop: s.value,
    paddingBottom: xxs.value,
    borderRadius: theme.radius.s.value,
    backgroundColor: theme.palette.backgroundInfo.hex,
  },
  titleRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: s.value,
  },
  // More to touch than it takes in the layout.
  change: { flexShrink: 1, paddingVertical: s.value, marginVertical: -s.value },
});
