import { rememberCustomer } from '@qv/core';
import { Dropdown } from '@qv/design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ListedItem } from '../service/records';
import { getAmountOptions } from './amount-options';
import { displayConfirmation } from './display-confirmation';
import { useAmount } from './use-amount';

function confirmRemoval() {
  const stillTheirs = rememberCustomer();
  return displayConfirmation({
    title: 'Möchtest Du das Produkt von der Liste löschen?',
    acceptButton: { text: 'Produkt löschen', style: 'destructive', isPreferred: true },
    rejectButton: { text: 'Abbrechen' },
  }).then(stillTheirs, () => false);
}

/** Shows a choice while it is on its way, and from then on what the list holds. */
export function AmountDropdown({ item }: { item: ListedItem }) {
  const { isLoading, changeAmount, deleteAmount } = useAmount(item);
  const [chosen, setChosen] = useState<number>();

  async function choose(amount: number) {
    if (amount === item.amount) return;
    setChosen(amount);
    if (amount > 0) await changeAmount(amount);
    else if (await confirmRemoval()) await deleteAmount();
    setChosen(undefined);
  }

  return (
    // A touch on the disabled dropdown would reach the row, and tick it with the old amount.
    <View onStartShouldSetResponder={() => true} style={styles.place}>
      <Dropdown
        accessibilityLabel={`${item.amount} Mal in deiner Einkaufsliste`}
        options={getAmountOptions(item.amount)}
        value={String(chosen ?? item.amount)}
        disabled={isLoading}
        onChange={value => void choose(Number(value))}
        additionalContainerStyle={styles.container}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { alignSelf: 'flex-start' }, container: { minWidth: 75 } });
