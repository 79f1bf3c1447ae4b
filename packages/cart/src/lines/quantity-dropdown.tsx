import { Dropdown } from '@qv/design-system';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { CartEntry } from '../service/records';
import { t } from '../texts/translations';
import { initSelection } from './quantity-options';

interface QuantityDropdownProps {
  entry: CartEntry;
  quantitySelection?: readonly number[];
  disabled: boolean;
  /** Settles when the service has taken or refused the quantity. */
  onChange: (quantity: number) => Promise<unknown>;
}

/** Shows a choice while it is on its way, and from then on what the cart holds. */
export function QuantityDropdown({ entry, quantitySelection, disabled, onChange }: QuantityDropdownProps) {
  const [chosen, setChosen] = useState<string>();
  const held = String(entry.quantity);
  const choose = async (value: string) => {
    if (value === held) return;
    setChosen(value);
    await onChange(Number(value));
    setChosen(undefined);
  };
  return (
    <Dropdown
      accessibilityLabel={t('cart.quantity')}
      options={initSelection(entry, quantitySelection)}
      value={chosen ?? held}
      disabled={disabled}
      onChange={choose}
      additionalContainerStyle={styles.container}
    />
  );
}

const styles = StyleSheet.create({ container: { minWidth: 75 } });
