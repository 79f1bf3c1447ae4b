/*
 * Shows either a switch for the remembered delivery option or, in its place, a banner that says
 * why this option finds nothing. The choice is made anew on each render from the statuses of the
 * search result. No state is held here: whether the switch is on comes from the caller, and a
 * press goes back to it through toggleFilter. Both ways put their words through StoreText.
 */
import type { SelectedStore } from '@qv/core';
import { Banner, Switch, theme } from '@qv/design-system';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DeliveryOptionsResult } from '../results/search-result';
import { hasText, t } from '../texts/results/translations';
import { type DeliveryOptionKey, getPredictionNotAvailableStatus } from './options';
import { StoreText } from './store-text';
import { type NotAvailableStatuses, trackDeliveryFilterNotAvailableMessage } from './tracking';

function NotAvailableMessage({
  fallbackStatus,
  predictionNotAvailableStatus,
  selectedStore,
}: NotAvailableStatuses & { selectedStore?: SelectedStore }) {
  // An effect event sees the latest predictionNotAvailableStatus without making the effect depend
  // on it. So the message is reported on mount and when fallbackStatus changes, but not when the
  // prediction alone changes.
  const report = useEffectEvent((status?: string) =>
    trackDeliveryFilterNotAvailableMessage({ fallbackStatus: status, predictionNotAvailableStatus }),
  );
  useEffect(() => report(fallbackStatus), [fallbackStatus]);

  // The prediction wins when both are set: NO_RESULTS_OFFLINE gives a key that ends in
  // not-available-status.NO_RESULTS_OFFLINE. A status that has no text of its own falls back to
  // 'no-results'.
  const key = `delivery-options-filter.not-available-status.${predictionNotAvailableStatus ?? fallbackStatus}`;
  return (
    <Banner kind="neutral" styles={{ container: styles.message }}>
      <StoreText textKey={hasText(key) ? key : 'no-results'} store={selectedStore} />
    </Banner>
  );
}

interface DeliveryOptionsSwitchProps {
  deliveryOption: DeliveryOptionKey;
  store?: SelectedStore;
  deliveryOptions: DeliveryOptionsResult;
  isFilterSelected: boolean;
  toggleFilter: (isEnabled: boolean) => void;
}

/** The switch for the remembered option, or why that option finds nothing. */
export function DeliveryOptionsSwitch({
  deliveryOption,
  store,
  deliveryOptions: { options, fallbackStatus },
  isFilterSelected,
  toggleFilter,
}: DeliveryOptionsSwitchProps) {
  // With options ['parcel-delivery'] and 'in-store' remembered this is NO_RESULTS_OFFLINE. With
  // 'in-store' among the options it is undefined, and only a fallbackStatus can still replace the
  // switch.
  const predictionNotAvailableStatus = getPredictionNotAvailableStatus(options, deliveryOption);
  if (fallbackStatus || predictionNotAvailableStatus)
    return <NotAvailableMessage {...{ fallbackStatus, predictionNotAvailableStatus }} selectedStore={store} />;
  return (
    <View style={styles.row}>
      <Switch
        accessibilityLabel={t('delivery-options-filter.accessibility.switch')}
        isSelected={isFilterSelected}
        onChange={toggleFilter}
      />
      <StoreText
        textKey={`delivery-options-filter.filter-options.${deliveryOption}.${store ? 'store-selected' : 'store-not-selected'}`}
        store={store}
      />
    </View>
  );
}

const { s, xs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: s.value },
  // The box around it has the same ground, so its sign lines up with the title.
  message: { marginHorizontal: -xs.value + 2, marginVertical: xs.value },
});
