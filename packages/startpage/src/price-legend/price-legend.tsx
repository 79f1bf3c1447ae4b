import { theme } from '@qv/design-system';
import { getPriceLegend, useFootnotes } from '@qv/integration';
import { StyleSheet, View } from 'react-native';

/** What the marks beside prices mean, below everything else. */
export function PriceLegendComponent() {
  const hasFootnotes = useFootnotes().length > 0;
  const PriceLegend = getPriceLegend();
  // The footnotes above bring their own room.
  return PriceLegend ? (
    <View style={!hasFootnotes && styles.belowModules}>
      <PriceLegend />
    </View>
  ) : null;
}

const styles = StyleSheet.create({ belowModules: { marginTop: theme.dimension.spacing.betweenModules.value } });
