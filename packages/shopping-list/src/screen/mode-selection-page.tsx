/*
 * Lets one group of an A/B test switch between the saved list and the checklist; the others see
 * the saved list without a switch. The choice is state of this component, so it is off again after
 * each new mount.
 */
import { useAbTest } from '@qv/core';
import { ItemSeparator } from '@qv/design-system';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckableListPage } from '../checklist/checkable-list-page';
import { ShoppingListPage } from '../saved-list/shopping-list-page';
import { trackStoreMode } from '../tracking/events';
import { LabeledSwitch } from './labeled-switch';

const STORE_MODE_TEST = 'NUBO-10759';
const switchLabel = ['Du bist im qv-Markt?', 'Aktiviere hier Deine Einkaufsliste'];

function useIsStoreModeOffered() {
  const { group, loading, error, trackAbTestParticipation, trackAbTestExclusion } = useAbTest(STORE_MODE_TEST);
  // Nothing is reported before the test has loaded. After that an error counts as exclusion and
  // any group as participation, also one without the switch.
  useEffect(() => {
    if (loading) return;
    if (error) trackAbTestExclusion();
    else trackAbTestParticipation();
  }, [loading, error, trackAbTestParticipation, trackAbTestExclusion]);
  return group === 'b' && !error;
}

/** The first tab: the saved list, or the checklist for the store. */
export function ModeSelectionPage() {
  // Checked again where the page is chosen, so a customer who loses the offer with the switch on
  // gets the saved list back.
  const isOffered = useIsStoreModeOffered();
  const [isStoreMode, setIsStoreMode] = useState(false);
  const toggle = () => {
    setIsStoreMode(!isStoreMode);
    // `isStoreMode` still has its old value here, so it is negated once more.
    trackStoreMode(!isStoreMode);
  };
  return (
    <View style={styles.fill}>
      {isOffered && <LabeledSwitch isSelected={isStoreMode} onToggle={toggle} labelText={switchLabel} />}
      <ItemSeparator />
      <View style={styles.fill}>{isOffered && isStoreMode ? <CheckableListPage /> : <ShoppingListPage />}</View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
