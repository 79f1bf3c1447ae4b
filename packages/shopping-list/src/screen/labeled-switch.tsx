import { Switch, Text, theme } from '@qv/design-system';
import { Platform, StyleSheet, View } from 'react-native';

interface LabeledSwitchProps {
  isSelected: boolean;
  onToggle: () => void;
  /** One text for each line. */
  labelText: readonly string[];
}

export const LabeledSwitch = ({ isSelected, onToggle, labelText }: LabeledSwitchProps) => (
  <View style={[styles.row, Platform.OS === 'android' && styles.belowBar]}>
    {/* The switch says these words itself. */}
    <View aria-hidden style={styles.lines}>
      {labelText.map(line => (
        <Text key={line} accessible={false} weight="medium" marginRight="s">
          {line}
        </Text>
      ))}
    </View>
    <Switch isSelected={isSelected} onChange={onToggle} accessibilityLabel={labelText.join(' ')} />
  </View>
);

const { xs, screenHorizontal } = theme.dimension.spacing;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: xs.value,
    // With their indent, the lines begin where the count below them does.
    paddingLeft: screenHorizontal.value - xs.value,
    paddingRight: screenHorizontal.value,
  },
  belowBar: { marginTop: xs.value },
  lines: { flex: 1, marginLeft: xs.value },
});
