/*
 * Lays out the card in which a product is bought: the price with its notes, the price promise, the
 * action area and further information, with a footer below. It owns the layout and the A/B test of
 * the footer, while the action, the information and the part at the top right come in as finished
 * nodes. The group of the test decides both the content of the footer and the padding that
 * replaces it. A caller who needs the place of the action area gets a ref to it after each layout.
 */
import { TrackingApi } from '@qv/core';
import { NarrowColumn, theme } from '@qv/design-system';
import { type ReactNode, type RefObject, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContentModule } from '../../categories/content-module';
import { PriceInfoView } from '../../prices/price-info-view';
import type { DetailPriceModel } from '../../prices/price-models';
import { PriceView } from '../../prices/price-view';
import { BUY_BOX_FOOTER_TEST, useABTest } from '../ab-tests';
import { PriceNotIncreasedInfoView } from './price-not-increased-info-view';

interface BuyBoxViewProps {
  /**
   * Its infos are taken out before the rest goes to PriceView, so the notes stand once, below the
   * whole row, and not in the narrow price column.
   */
  price: DetailPriceModel;
  /**
   * Shares a wrapping row with the price and moves below it when the two don't fit.
   */
  topRight: ReactNode;
  action: ReactNode;
  info: ReactNode;
  /**
   * Used just when the price has priceNotIncreasedSince.
   */
  handlePriceNotIncreasedLink?: () => void;
  /**
   * Gets the ref and not a position: the receiver has to measure the view itself.
   */
  measureBuyBoxActionPosition?: (action: RefObject<View | null>) => void;
}

/** What one sign of the price takes: beside a long price the quantity moves down, so that the price stays whole. */
const SIGN_WIDTH = 16;

/** The price with its notes, and what the cart and availability lend for buying. */
export function BuyBoxView({
  price: { infos, priceNotIncreasedSince, ...price },
  topRight,
  action,
  info,
  handlePriceNotIncreasedLink,
  measureBuyBoxActionPosition,
}: BuyBoxViewProps) {
  // The view behind it is set to collapsable={false}, as Android may otherwise drop a pure layout
  // view, and nothing would be left to measure.
  const actionArea = useRef<View>(null);
  const group = useABTest(BUY_BOX_FOOTER_TEST);
  // The group is "default" until it is known, so a later change to the real group is reported as
  // well.
  useEffect(() => TrackingApi.trackAbTestParticipation(BUY_BOX_FOOTER_TEST, group), [group]);

  // The least width of the price grows with its text: "12,95 €" has 7 signs and claims 7 * 16 =
  // 112.
  return (
    <View
      testID="buy-box"
      style={[styles.card, group === 'b' && styles.withoutFooter]}
      onLayout={() => measureBuyBoxActionPosition?.(actionArea)}
    >
      <View style={styles.column}>
        <View style={styles.prices}>
          <View style={styles.row}>
            <View style={[styles.price, { minWidth: price.price.current.length * SIGN_WIDTH }]}>
              <NarrowColumn>
                <PriceView {...price} size="l" view="detail" />
              </NarrowColumn>
            </View>
            {topRight}
          </View>
          <PriceInfoView infos={infos} />
        </View>
        {priceNotIncreasedSince && (
          <PriceNotIncreasedInfoView
            {...priceNotIncreasedSince}
            handlePriceNotIncreasedLink={handlePriceNotIncreasedLink}
          />
        )}
        <View ref={actionArea} nativeID="buyBoxAction" collapsable={false}>
          {action}
        </View>
        {info}
      </View>
      {group !== 'b' && (
        <View style={styles.footer}>
          <ContentModule identifier={group === 'c' ? 'confidenceBuildingMeasuresC' : 'confidenceBuildingMeasures'} />
        </View>
      )}
    </View>
  );
}

const { palette, radius, shadow } = theme;
const { m, s, xs, xxs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  card: {
    ...shadow,
    gap: m.value,
    marginHorizontal: theme.dimension.spacing.screenHorizontal.value,
    borderWidth: 1,
    borderColor: palette.color9.hex,
    borderRadius: radius.m.value,
    backgroundColor: palette.background.hex,
  },
  withoutFooter: { paddingBottom: xs.value },
  column: { gap: s.value, paddingTop: s.value, paddingHorizontal: s.value },
  prices: { gap: xxs.value },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: xs.value },
  price: { flex: 1 },
  footer: {
    paddingHorizontal: s.value,
    paddingVertical: xs.value,
    borderBottomLeftRadius: radius.m.value,
    borderBottomRightRadius: radius.m.value,
    backgroundColor: palette.backgroundAlternative.hex,
  },
});
