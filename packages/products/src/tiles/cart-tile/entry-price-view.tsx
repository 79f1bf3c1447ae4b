/*
 * Draws the small prices of a cart line: the price, an exchange price below it if there is one,
 * then the price notes. Both prices get the same prefix and asterisks.
 */
import { Text } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { PriceInfoView } from '../../prices/price-info-view';
import type { PriceLine, TilePriceModel } from '../../prices/price-models';
import { unbroken } from '../../prices/price-view';

interface EntryPriceLineProps extends Pick<TilePriceModel, 'asterisks'> {
  line: PriceLine;
  prefix?: string;
}

/**
 * Missing parts are dropped before the join, so no stray spaces remain: without a prefix, "5 €"
 * and "*" give "5 € *". A previous price follows behind a bar, struck through.
 */
const EntryPriceLine = ({ line: { current, previous }, prefix, asterisks }: EntryPriceLineProps) => (
  <Text size="s" weight="medium">
    {[prefix, unbroken(current), asterisks].filter(Boolean).join('\u00a0')}
    {previous && '\u00a0| '}
    {previous && (
      <Text size="s" weight="medium" textDecorationLine="line-through">
        {unbroken(previous)}
      </Text>
    )}
  </Text>
);

/** The price of one piece, small: what a line of the cart costs stands at its end. */
export const EntryPriceView = ({
  price,
  exchangePrice,
  infos,
  ...line
}: Omit<TilePriceModel, 'prefix' | 'tracking'> & { prefix?: string }) => (
  <View style={styles.prices}>
    <EntryPriceLine {...line} line={price} />
    {exchangePrice && <EntryPriceLine {...line} line={exchangePrice} />}
    <PriceInfoView infos={infos} />
  </View>
);

const styles = StyleSheet.create({ prices: { gap: 2 } });
