import { Pressable, RadioButton, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '../texts/results/translations';
import { type DeliveryOptionKey, DeliveryOptions, getPredictionNotAvailableStatus } from './options';

interface DeliveryOptionProps {
  optionKey: DeliveryOptionKey;
  selectedOption: DeliveryOptionKey;
  /** Those in which the query has results. */
  options: readonly string[];
  onChange: (option: DeliveryOptionKey) => void;
}

export function DeliveryOption({ optionKey, selectedOption, options, onChange }: DeliveryOptionProps) {
  const { Icon } = DeliveryOptions[optionKey];
  const status = getPredictionNotAvailableStatus(options, optionKey);
  const disabled = Boolean(status);
  const color = disabled ? 'inactive' : 'headline';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ disabled, selected: optionKey === selectedOption }}
      disabled={disabled}
      onPress={() => onChange(optionKey)}
      style={styles.row}
    >
      <Icon size={35} style={disabled && styles.faded} />
      <View style={styles.words}>
        <Text color={color}>{t(`delivery-options-filter.layer.description.${optionKey}`)}</Text>
        {status && (
          <Text size="s" color={color}>
            {t(`delivery-options-filter.not-available-status.${status}`)}
          </Text>
        )}
      </View>
      <RadioButton value={optionKey} selectedValue={selectedOption} disabled={disabled} />
    </Pressable>
  );
}

const { s, xs, xxs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: s.value,
    minHeight: 60,
    paddingHorizontal: s.value,
    paddingVertical: xs.value,
    borderBottomWidth: 1,
    borderBottomColor: theme.palette.border.hex,
  },
  faded: { opacity: 0.75 },
  words: { flex: 1, gap: xxs.value },
});
