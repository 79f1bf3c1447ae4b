import { View } from 'react-native';
import type { TilePriceModel } from '../../prices/price-models';
import { PriceLine, type PriceSize } from '../../prices/price-view';

/** The former price stands below the current one in every country: the tile has no room beside it. */
export const AlternativesPriceView = ({
  price,
  asterisks,
  size,
}: Pick<TilePriceModel, 'price' | 'asterisks'> & { size?: PriceSize }) => (
  <View style={atEnd}>
    <PriceLine isStacked line={price} asterisks={asterisks} size={size} />
  </View>
);

const atEnd = { alignItems: 'flex-end' } as const;
