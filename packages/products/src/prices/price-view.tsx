import { StyleSheet, View } from 'react-native';
import { Text, theme } from '@qv/design-system';
import { PriceInfoView } from './price-info-view';
import type { PriceLine as PriceLineModel, TilePriceModel } from './price-models';
import { hasSelloutNewLine } from './sellout-line';

const fontSizes = { m: theme.typography.fontSize.l.value, l: 25 };
export type PriceSize = keyof typeof fontSizes;

/** Keeps a price from being broken before its currency. */
export const unbroken = (price = '') => price.replace(/\s/g, '\u00a0');

interface PriceLineProps {
  line: PriceLineModel;
  asterisks?: string;
  size?: PriceSize;
  /** Between the current and the former price. */
  separator?: string;
  alignment?: 'left' | 'right';
}

/** The current price, and the former one struck through. A line that is too narrow breaks between them. */
export function PriceLine({ line: { current, previous }, asterisks, size = 'm', separator = '\u00a0| ', alignment = 'left' }: PriceLineProps) {
  const look = { fontSize: fontSizes[size], weight: 'medium' } as const;
  return (
    <Text {...look} textAlign={alignment}>
      <Text {...look} color={previous ? 'color8' : 'color2'}>{unbroken(current)}</Text>
      {asterisks && <Text size="s" color="color2">{`\u00a0${asterisks}`}</Text>}
      {previous && separator}
      {previous && <Text {...look} textDecorationLine="line-through">{unbroken(previous)}</Text>}
    </Text>
  );
}

interface PriceViewProps extends Pick<TilePriceModel, 'price' | 'exchangePrice' | 'asterisks' | 'infos'> {
  size?: PriceSize;
  /** Where the price stands: "list", "tile" or "detail". */
  view?: string;
}

export function PriceView({ price, exchangePrice, asterisks, infos, size, view }: PriceViewProps) {
  const line = { asterisks, size, separator: hasSelloutNewLine(view) ? '\u00a0|\n' : undefined, alignment: view === 'list' ? 'right' : undefined } as const;
  return (
    <View style={styles.price}>
      <PriceLine {...line} line={price} />
      {exchangePrice && <PriceLine {...line} line={exchangePrice} />}
      <PriceInfoView infos={infos} />
    </View>
  );
}

const styles = StyleSheet.create({ price: { justifyContent: 'center' } });
