/*
 * Draws the search's store filter in one of three forms: nothing where the features are disabled,
 * a banner when there is a fallback status, and otherwise a switch with its sentence. The hooks
 * supply the state, the text keys and the handlers. Banner and switch share a statement that sets
 * the store link inside the translated sentence.
 */
import { Banner, Switch, Text, theme } from '@qv/design-system';
import type { StoreAvailabilityFilterProps } from '@qv/integration';
import { StyleSheet, View } from 'react-native';
import { LinkToMap } from '../maps/link-to-map';
import { getTranslation, Morvanien } from '../texts/translations';
import {
  type FallbackProps,
  useStoreAvailabilityFilter,
  useStoreAvailabilityFilterFallback,
} from './use-store-availability-filter';
import { getFallbackKey } from './wording';

interface StatementProps {
  i18nKey: string;
  values: { storeAddress: string };
  handlePress: () => void;
}

function Statement({ i18nKey, values, handlePress }: StatementProps) {
  const link = <LinkToMap handlePress={handlePress} size="m" weight="medium" />;
  return (
    <Text flexShrink={1} weight="medium">
      <Morvanien components={[link]} i18nKey={i18nKey} values={values} />
    </Text>
  );
}

/**
 * The hook stands before the early return because hooks must run at every drawing; without a
 * status it tracks nothing.
 */
export function StoreAvailabilityFilterFallback(props: FallbackProps) {
  const { translation } = useStoreAvailabilityFilterFallback(props);
  if (!props.filterFallbackStatus) return null;
  return (
    <Banner kind="neutral">
      <Statement
        i18nKey={getFallbackKey(props.filterFallbackStatus, translation.values.storeAddress)}
        {...translation}
      />
    </Banner>
  );
}

/** The switch that limits a search to the customer's store, or the banner that tells why it couldn't be. */
export function StoreAvailabilityFilter(props: StoreAvailabilityFilterProps) {
  const { storeAddress, selectedStore, storeSwitch, translation, storeAvailabilityFeaturesDisabled } =
    useStoreAvailabilityFilter(props);
  const { filterFallbackStatus } = props;
  if (storeAvailabilityFeaturesDisabled) return null;
  if (filterFallbackStatus)
    return (
      <StoreAvailabilityFilterFallback filterFallbackStatus={filterFallbackStatus} selectedStore={selectedStore} />
    );

  // The mark-up shows where the link goes and would be read aloud in a label: "<0>ändern</0>"
  // becomes "ändern". Index 0 is enough, as the statement has a single component.
  const label = getTranslation(translation.i18nKey, { storeAddress }).replace(/<\/?0>/g, '');
  return (
    <View style={styles.row}>
      <Switch {...storeSwitch} accessibilityLabel={label} />
      <Statement {...translation} values={{ storeAddress }} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.dimension.spacing.spacingNext.xs.value },
});
