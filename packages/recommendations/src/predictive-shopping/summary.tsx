/*
 * Shows how many products are predicted, with one button that puts them all into the cart. The
 * same memoized view is used at the end of the list and in a copy pinned to the bottom edge, which
 * slides with an animated value owned by the caller. The tracking contexts of the products travel
 * with the button, so that each one can be matched again to the product the cart has found.
 */
import { AddMultipleToCartComponent } from '@qv/cart';
import { Text, theme } from '@qv/design-system';
import type { FoundProduct } from '@qv/integration';
import { memo, type Ref, useLayoutEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { createComparator } from '../recommendation/create-comparator';
import type { RecommendationItem } from '../recommendation/recommendation';
import { toTileContext, trackUserAction } from '../recommendation/tracking';
import { t } from '../texts/translations';

interface SummaryProps {
  products: readonly RecommendationItem[];
}
interface SummaryViewProps extends SummaryProps {
  onAddAllToCartPress: () => void;
}

/**
 * The number is kept beside each context because the found products are matched by it. Both sides
 * are compared as text, so "1322022" finds 1322022; a product without an entry gets an undefined
 * context.
 */
const getAddAllContext = (products: readonly RecommendationItem[]) => ({
  position: 'predictive-shopping-summary',
  predictiveShoppingContextEntries: products.map(product => ({ wob: product.wob, context: toTileContext(product) })),
});

/** The cart reports each product with the context that its own tile would have handed on. */
const attachContexts = (
  found: FoundProduct[],
  { predictiveShoppingContextEntries }: ReturnType<typeof getAddAllContext>,
) =>
  found.map(product => ({
    ...product,
    context: predictiveShoppingContextEntries.find(({ wob }) => String(wob) === String(product.wob))?.context,
  }));

/**
 * Compared by article numbers alone: a new array with the same articles is not drawn again, and
 * neither is a new press handler, so callers should pass one that does not change.
 */
export const PredictiveShoppingSummaryView = memo(
  function PredictiveShoppingSummaryView({ products, onAddAllToCartPress }: SummaryViewProps) {
    if (products.length === 0) return null;
    return (
      <View style={styles.summary}>
        <Text size="l" weight="bold" color="color2" textAlign="right">
          {t('recoApp.predictiveShopping.summary.products', { count: products.length })}
        </Text>
        <AddMultipleToCartComponent
          wobs={products.map(({ wob }) => wob)}
          context={getAddAllContext(products)}
          contextExtractor={attachContexts}
          onPress={onAddAllToCartPress}
        />
      </View>
    );
  },
  createComparator<SummaryViewProps>(({ products }) => products.map(({ wob }) => wob)),
);

const trackAddAll = () => trackUserAction('addMultiple2cart:recommendations');

/**
 * The ref sits on the outer box, whose measured position decides whether the pinned copy has to
 * show.
 */
export const UnderListSummary = ({ products, ref }: SummaryProps & { ref?: Ref<View> }) => (
  <View ref={ref} style={[styles.ground, styles.underList]}>
    <PredictiveShoppingSummaryView products={products} onAddAllToCartPress={trackAddAll} />
  </View>
);

/** Sticks to the bottom edge while `showValue` is 1. */
export function AnimatedSummary({ products, showValue }: SummaryProps & { showValue: Animated.Value }) {
  // 0 puts it 999 below its place, 1 exactly in place, and 0.5 would be 499.5 down. The mapping is
  // made once, so the caller has to keep handing in the same value.
  const [translateY] = useState(() => showValue.interpolate({ inputRange: [0, 1], outputRange: [999, 0] }));
  // A screen reader would find it also where it is out of sight.
  const [isShown, setIsShown] = useState(false);
  // A layout effect attaches the listener before ordinary effects run, so a change made by one of
  // them is heard.
  useLayoutEffect(() => {
    const listener = showValue.addListener(({ value }) => setIsShown(value > 0));
    return () => showValue.removeListener(listener);
  }, [showValue]);

  // Placed after the hooks, so the listener keeps following the value while there are no products.
  if (products.length === 0) return null;
  return (
    <Animated.View aria-hidden={!isShown} style={[styles.ground, styles.pinned, { transform: [{ translateY }] }]}>
      <PredictiveShoppingSummaryView products={products} onAddAllToCartPress={trackAddAll} />
    </Animated.View>
  );
}

const { boxPadding, spacingNext } = theme.dimension.spacing;
const styles = StyleSheet.create({
  summary: { padding: boxPadding.value, gap: spacingNext.xs.value },
  ground: { borderTopWidth: 1, borderColor: theme.palette.color4.hex, backgroundColor: theme.palette.color5.hex },
  underList: { borderBottomWidth: 1 },
  pinned: { position: 'absolute', left: 0, right: 0, bottom: 0, elevation: 4 },
});
