import type { SelectedStore } from '@qv/core';
import { Button, Heading, Layer, LayerHeader, MapsMarkerHeartIcon, theme } from '@qv/design-system';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { t } from '../texts/results/translations';
import { DeliveryOption } from './delivery-option';
import { type DeliveryOptionKey, DeliveryOptions } from './options';
import { askForStore, useStore } from './selected-store';
import { StoreText } from './store-text';

interface DeliveryOptionsLayerProps {
  open: boolean;
  selectedOption: DeliveryOptionKey;
  availableDeliveryOptions: readonly DeliveryOptionKey[];
  /** Those in which the query has results. */
  options: readonly string[];
  count: number;
  isLoading: boolean;
  bannerDisabled: boolean;
  onChange: (option: DeliveryOptionKey, pickedStore?: SelectedStore) => void;
  onApply: (option: DeliveryOptionKey) => void;
  onClose: () => void;
  /** The layer is no longer drawn, and so reports no closing. */
  onGone: () => void;
}

const StoreSelectionBanner = ({ store }: { store?: SelectedStore }) => (
  <View style={styles.banner}>
    <MapsMarkerHeartIcon width={35} height={30} />
    <StoreText textKey={`delivery-options-filter.store.${store ? 'selected' : 'not-selected'}`} store={store} />
  </View>
);

function Spinner() {
  const { fontScale } = useWindowDimensions();
  // As high as the words that it stands in for.
  const minHeight = 16 * Math.floor(fontScale) * fontScale;
  return <ActivityIndicator color={theme.palette.text.hex} style={{ minHeight }} />;
}

function getFilterApplyButtonMessage(count: number, isButtonDisabled: boolean, showCount: boolean) {
  if (!isButtonDisabled && !showCount) return t('delivery-options-filter.layer.unapplyFilters');
  return t('delivery-options-filter.layer.applyFilters', { count: isButtonDisabled ? 0 : count });
}

export function DeliveryOptionsLayer({
  open,
  selectedOption,
  availableDeliveryOptions,
  options,
  count,
  isLoading,
  bannerDisabled,
  onChange,
  onApply,
  onClose,
  onGone,
}: DeliveryOptionsLayerProps) {
  const store = useStore();
  const [showCount, setShowCount] = useState(false);
  const isButtonDisabled = !options.includes(selectedOption);
  const buttonText = getFilterApplyButtonMessage(count, isButtonDisabled, showCount);

  const reportGone = useEffectEvent(onGone);
  useEffect(() => () => reportGone(), []);

  function pick(option: DeliveryOptionKey, pickedStore?: SelectedStore) {
    setShowCount(true);
    onChange(option, pickedStore);
  }

  /** Where a store has to be found first, the customer gets to see its count before anything is applied. */
  function chooseToOpenStoreFinderAndHandleActionIfStoreIsSelected(
    option: DeliveryOptionKey,
    action: (option: DeliveryOptionKey) => void,
  ) {
    if (store || !DeliveryOptions[option].needsStore) action(option);
    else askForStore('delivery-options-filter-layer', option, picked => pick(option, picked));
  }

  return (
    <Layer isDynamicHeight open={open} onClose={onClose}>
      <ScrollView alwaysBounceVertical={false}>
        <LayerHeader headline={t('delivery-options-filter.layer.headline')} />
        <View style={styles.body}>
          <Heading style={styles.question}>{t('delivery-options-filter.layer.sub-headline')}</Heading>
          {!bannerDisabled && <StoreSelectionBanner store={store} />}
          {availableDeliveryOptions.map(option => (
            <DeliveryOption
              key={option}
              optionKey={option}
              onChange={() => chooseToOpenStoreFinderAndHandleActionIfStoreIsSelected(option, pick)}
              {...{ selectedOption, options }}
            />
          ))}
        </View>
      </ScrollView>
      <Button
        accessibilityLabel={buttonText}
        disabled={isButtonDisabled || isLoading}
        onPress={() => chooseToOpenStoreFinderAndHandleActionIfStoreIsSelected(selectedOption, onApply)}
        style={styles.button}
      >
        {isLoading ? <Spinner /> : buttonText}
      </Button>
    </Layer>
  );
}

const { m, s, xs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  body: { paddingHorizontal: m.value },
  question: { marginTop: xs.value, marginBottom: s.value, fontFamily: theme.typography.fontFamily.normal },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: s.value,
    minHeight: 60,
    paddingHorizontal: s.value,
    paddingVertical: xs.value,
    borderRadius: theme.radius.s.value,
    backgroundColor: theme.palette.backgroundInfo.hex,
  },
  button: { margin: m.value },
});
