/*
 * Shows the products of a receipt under a heading whose info button explains why some may be
 * missing. The receipt's lines are reduced to article numbers, which the tiles and both cart
 * buttons share.
 */
import { useToggleState } from '@qv/core';
import { InfoStrokeIcon, Pressable, Text, Tooltip, theme, VIEW_PADDING } from '@qv/design-system';
import { AddAllProductsToCartButton, PurchaseHistoryTileList } from '@qv/order-history';
import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EBon } from '../receipt/ebon';
import { t } from '../texts/ebon/translations';
import { Spacer } from './spacer';

function ProductsHeader() {
  const header = useRef<View>(null);
  const [isExplained, showTooltip, hideTooltip] = useToggleState();
  // Where the header ends in the window, which is where the tooltip is placed: a top of 200 and a
  // height of 48 give 248.
  const [lowerEdge, setLowerEdge] = useState(0);
  // The position comes in a callback, so `lowerEdge` changes a little after the call.
  const measure = () => header.current?.measureInWindow((_left, top, _width, height) => setLowerEdge(top + height));

  function explain() {
    // Scrolling moves the header without laying it out again.
    measure();
    showTooltip();
  }
  const heading = t('ebon.products.header');
  return (
    <View ref={header} onLayout={measure} style={styles.header}>
      <Text weight="bold" flexShrink={1} accessibilityRole="header">
        {heading}
      </Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={heading}
        disableRipple
        onPress={explain}
        style={styles.info}
      >
        <InfoStrokeIcon size={20} />
      </Pressable>
      <Tooltip open={isExplained} closeLayer={hideTooltip} verticalPosition={lowerEdge}>
        <Text>{t('ebon.products.text')}</Text>
      </Tooltip>
    </View>
  );
}

/**
 * Lines without a usable number are left out: null turns into 0 and a missing `wob` into NaN. The
 * list is kept until `bonItems` changes, so the components below get the same array on each
 * drawing.
 */
export function ProductInfoView({ eBon: { bonItems } }: { eBon: EBon }) {
  // Not every line of a receipt names an article.
  const wobs = useMemo(() => bonItems.map(({ wob }) => Number(wob)).filter(Boolean), [bonItems]);
  return (
    <>
      <ProductsHeader />
      <Spacer />
      <AddAllProductsToCartButton wobs={wobs} />
      <PurchaseHistoryTileList wobs={wobs} />
      <Spacer />
      <AddAllProductsToCartButton wobs={wobs} />
    </>
  );
}

const { s, spacingNext } = theme.dimension.spacing;
/**
 * The padding of `info` widens the area that can be pressed, and the equal negative margin keeps
 * the header from growing with it.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacingNext.xs.value,
    paddingHorizontal: VIEW_PADDING,
    paddingVertical: s.value,
    backgroundColor: theme.palette.color9.hex,
  },
  info: { padding: s.value, margin: -s.value },
});
