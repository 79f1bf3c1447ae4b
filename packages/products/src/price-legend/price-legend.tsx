/*
 * Builds the legend from a sentence on shipping costs and one footnote for each mark. The sentence
 * is a translation with a tag in it, which is filled with the link to the shipping costs. The
 * country decides whether the mark for points is explained.
 */
import { getGlobalConfig, hasNoPaybackOrAurelle } from '@qv/core';
import { Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { Morvanien, useT } from '../texts/translations';
import { ShippingCostLink } from './shipping-cost-link';

/** Explains the marks behind the prices; it closes every list of products. */
export function PriceLegend() {
  const t = useT();
  // The signs must be the same as those that getAsterisks puts behind the prices, or a mark would
  // go unexplained. As each line starts with another sign, the lines can also serve as keys below.
  const footnotes = [
    `(§) ${t('price.footnote.noDiscountHint')}`,
    `(&) ${t('price.footnote.noDeliveryToStoreHint')}`,
    ...(hasNoPaybackOrAurelle(getGlobalConfig().localeCountry) ? [] : [`(#) ${t('price.footnote.noScoreHint')}`]),
  ];
  return (
    <View style={styles.legend} testID="price-legend-testid">
      <Text size="s" lineHeight={19}>
        <Morvanien i18nKey="price.shippingCosts.description" components={{ linking: <ShippingCostLink /> }} />
      </Text>
      {footnotes.map(footnote => (
        <Text key={footnote} size="s">
          {footnote}
        </Text>
      ))}
    </View>
  );
}

const { screenHorizontal, spacingNext } = theme.dimension.spacing;
const styles = StyleSheet.create({
  legend: {
    borderTopWidth: 1,
    borderTopColor: theme.palette.border.hex,
    paddingHorizontal: screenHorizontal.value,
    paddingVertical: spacingNext.s.value,
    gap: spacingNext.xxs.value,
  },
});
