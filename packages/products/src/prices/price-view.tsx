import { Text, theme, useFontScale } from '@qv/design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PriceInfoView } from './price-info-view';
import type { PriceLine as PriceLineModel, TilePriceModel } from './price-models';
import { hasSelloutNewLine } from './sellout-line';

const fontSizes = { m: theme.typography.fontSize.l.value, l: 25 };
export type PriceSize = keyof typeof fontSizes;

/** Keeps a price from being broken before its currency. */
export const unbroken = (price = '') => price.replace(/\s/g, '\u00a0');

interface SideBySideProps {
  current: ReactNode;
  previous: ReactNode;
  fontSize: number;
}

/** Two prices and a stroke between them. Without room for both the former one moves down, and its stroke out of sight. */
function SideBySide({ current, previous, fontSize }: SideBySideProps) {
  const width = fontSize * 0.75 * useFontScale();
  return (
    <View style={styles.clipped}>
      <View style={[styles.row, styles.wrapping, { marginLeft: -width }]}>
        <View style={{ marginLeft: width }}>{current}</View>
        <View style={styles.row}>
          <Text accessible={false} fontSize={fontSize} width={width} textAlign="center">
            |
          </Text>
          {previous}
        </View>
      </View>
    </View>
  );
}

interface PriceLineProps {
  line: PriceLineModel;
  asterisks?: string;
  size?: PriceSize;
  /** The former price always stands below the current one. */
  isStacked?: boolean;
}

/** The current price, and the former one struck through. */
export function PriceLine({ line: { current, previous }, asterisks, size = 'm', isStacked }: PriceLineProps) {
  const look = { fontSize: fontSizes[size], weight: 'medium' } as const;
  const currentPrice = (
    <Text {...look} color={previous ? 'color8' : 'color2'}>
      {unbroken(current)}
      {asterisks && <Text size="s" color="color2">{`\u00a0${asterisks}`}</Text>}
    </Text>
  );
  if (!previous) return currentPrice;
  const previousPrice = (
    <Text {...look} textDecorationLine="line-through">
      {unbroken(previous)}
    </Text>
  );
  return isStacked ? (
    <>
      {currentPrice}
      {previousPrice}
    </>
  ) : (
    <SideBySide current={currentPrice} previous={previousPrice} fontSize={look.fontSize} />
  );
}

interface PriceViewProps extends Pick<TilePriceModel, 'price' | 'exchangePrice' | 'asterisks' | 'infos'> {
  size?: PriceSize;
  /** Where the price stands: "list", "tile" or "detail". */
  view?: string;
}

/** In a list the name of the product stands beside its price, and needs the room. */
const hasRoomForBoth = ({ current, previous = '' }: PriceLineModel, fontScale: number) =>
  (current.length + previous.length) * fontScale < 14;

export function PriceView({ price, exchangePrice, asterisks, infos, size, view }: PriceViewProps) {
  const fontScale = useFontScale();
  const line = {
    asterisks,
    size,
    isStacked: hasSelloutNewLine(view) || (view === 'list' && !hasRoomForBoth(price, fontScale)),
  };
  return (
    <View style={[styles.price, view === 'list' && styles.atEnd]}>
      <PriceLine {...line} line={price} />
      {exchangePrice && <PriceLine {...line} line={exchangePrice} />}
      <PriceInfoView infos={infos} />
    </View>
  );
}

const styles = StyleSheet.create({
  price: { justifyContent: 'center', alignItems: 'flex-start' },
  atEnd: { alignItems: 'flex-end' },
  clipped: { overflow: 'hidden' },
  row: { flexDirection: 'row' },
  wrapping: { flexWrap: 'wrap' },
});
