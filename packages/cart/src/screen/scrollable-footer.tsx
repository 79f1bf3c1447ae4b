/*
 * Draws what follows the cart lines, from the summary down to the price legend. The cart comes in
 * as a prop that memo compares by reference, whereas the recommendations read their wobs from the
 * store. The slider and the legend are lent by the integration package, and their places stay
 * empty when there is none.
 */
import { deepEqual, SafePart } from '@qv/core';
import { theme } from '@qv/design-system';
import { getCartRecosSlider, getPriceLegend } from '@qv/integration';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Payback } from '../loyalty-card/payback';
import { PaymentTypes } from '../payment-brands/payment-types';
import type { ServerCart } from '../service/records';
import { useCartSelector } from '../store/provider';
import { CartSummary } from '../summary/cart-summary';
import { getCartItems } from './cart-items';

function Recommendations() {
  // The mapping builds a new array at each run, so without the deep comparison unrelated store
  // changes would redraw the slider. Joined, as in "1,2", the wobs also serve as the retry key.
  const wobs = useCartSelector(({ cart }) => getCartItems(cart).map(({ wob }) => wob), deepEqual);
  const Slider = getCartRecosSlider();
  return (
    <View style={styles.recommendations}>
      <SafePart retryOn={wobs.join()}>{Slider && <Slider wobs={wobs} />}</SafePart>
    </View>
  );
}

/** What stands below the lines. The list draws anew at every swipe and availability answer, which change nothing here. */
export const ScrollableFooter = memo(function ScrollableFooter({ cart }: { cart: ServerCart }) {
  const PriceLegend = getPriceLegend();
  if (!cart.entries?.length) return null;
  return (
    <View style={styles.footer}>
      <CartSummary />
      <Payback cart={cart} />
      <Recommendations />
      <PaymentTypes />
      <SafePart>{PriceLegend && <PriceLegend />}</SafePart>
    </View>
  );
});

const styles = StyleSheet.create({
  footer: { borderTopWidth: 1, borderTopColor: theme.palette.border.hex },
  recommendations: { marginVertical: theme.dimension.spacing.spacingNext.m.value / 2 },
});
