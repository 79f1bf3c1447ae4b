import type { SelectedStore } from '@qv/core';
import { Banner, Switch, Text, theme } from '@qv/design-system';
import type { StoreAvailabilityFilterProps } from '@qv/integration';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinkToMap } from '../maps/link-to-map';
import { openStoreFinderMap } from '../maps/open-maps';
import { getTranslation, Morvanien } from '../texts/translations';
import { trackAvailabilityFilterFallback, trackOpenStoreFinder } from './tracking';
import { useFetchExpressFeatures } from './use-fetch-express-features';
import { useStoreAvailabilityFilter } from './use-store-availability-filter';
import { getFallbackKey, getStoreAddress, getSwitchKey } from './wording';

const changeStore = () =>
  openStoreFinderMap(() => trackOpenStoreFinder({ origin: 'store-availability-filter-toggle-link' }));

function Statement({ i18nKey, store }: { i18nKey: string; store?: SelectedStore }) {
  return (
    <Text flexShrink={1} weight="medium">
      <Morvanien
        components={[<LinkToMap handlePress={changeStore} key="link" size="m" weight="medium" />]}
        i18nKey={i18nKey}
        values={{ storeAddress: getStoreAddress(store) }}
      />
    </Text>
  );
}

interface FallbackProps {
  filterFallbackStatus: string;
  selectedStore?: SelectedStore;
}

function StoreAvailabilityFilterFallback({ filterFallbackStatus, selectedStore }: FallbackProps) {
  useEffect(() => trackAvailabilityFilterFallback({ fallbackStatus: filterFallbackStatus }), [filterFallbackStatus]);
  return (
    <Banner kind="neutral">
      <Statement i18nKey={getFallbackKey(filterFallbackStatus)} store={selectedStore} />
    </Banner>
  );
}

/** The switch that limits a search to the customer's store, or the banner that tells why it couldn't be. */
export function StoreAvailabilityFilter(props: StoreAvailabilityFilterProps) {
  const { selectedStore, storeSwitch } = useStoreAvailabilityFilter(props);
  const features = useFetchExpressFeatures().data;
  if (features?.storeAvailabilityFeaturesDisabled) return null;
  if (props.filterFallbackStatus)
    return (
      <StoreAvailabilityFilterFallback
        filterFallbackStatus={props.filterFallbackStatus}
        selectedStore={selectedStore}
      />
    );

  const i18nKey = getSwitchKey(storeSwitch.isSelected, selectedStore);
  const label = getTranslation(i18nKey, { storeAddress: getStoreAddress(selectedStore) }).replace(/<\/?0>/g, '');
  return (
    <View style={styles.row}>
      <Switch {...storeSwitch} accessibilityLabel={label} />
      <Statement i18nKey={i18nKey} store={selectedStore} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.dimension.spacing.spacingNext.xs.value },
});
