/*
 * Puts the loyalty icon beside a text that takes the rest of the row; the text arrives as a prop
 * and is rendered with a bold Text on offer under the key "bold".
 */
import { PaybackBrandIcon, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { Morvanien } from '../../texts/translations';

const { s, xl, xs } = theme.dimension.spacing.spacingNext;

/** The loyalty points that the product earns. */
export const PaybackScoreInfoView = ({ paybackScoreInfo }: { paybackScoreInfo: string }) => (
  <View style={styles.row}>
    <PaybackBrandIcon width={xl.value} height={xl.value} />
    <Text flex={1}>
      <Morvanien defaults={paybackScoreInfo} components={{ bold: <Text weight="bold" /> }} />
    </Text>
  </View>
);

/**
 * The row brings the horizontal padding of the screen itself, so a parent that pads as well would
 * indent it twice.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: xs.value,
    marginTop: s.value,
    paddingHorizontal: theme.dimension.spacing.screenHorizontal.value,
  },
});
