/*
 * Shows the hints for one place of the cart as a column of warning banners. The choice, the order
 * and the removal of duplicates happen in getHints; here the result is only drawn, with the hint's
 * id as its key.
 */
import { deepEqual } from '@qv/core';
import { Banner, Text, theme } from '@qv/design-system';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CartErrorItem, CartHintLocation } from '../service/records';
import { useCartSelector } from '../store/provider';
import { MarkedText } from '../texts/marked-text';
import { getHints, type Hint } from './hints';

const CartHint = ({ hint: { errorKey, i18nKey, values } }: { hint: Hint }) => (
  <Banner kind="warning" testID={`hint-${errorKey}`}>
    <Text accessibilityRole="alert" accessibilityLiveRegion="polite">
      <MarkedText size="m" i18nKey={i18nKey} values={values} />
    </Text>
  </Banner>
);

interface CartHintContainerProps {
  location: CartHintLocation;
  /** Shown after the cart's own. */
  hints?: readonly CartErrorItem[];
  style?: StyleProp<ViewStyle>;
}

/** The problems that the service wants shown in one place of the cart. */
export function CartHintContainer({ location, hints: further, style }: CartHintContainerProps) {
  // getHints builds a new array on each call, so without deepEqual every change in the store would
  // draw the banners again.
  const hints = useCartSelector(state => getHints(state, location, further), deepEqual);
  // Without hints not even the empty container is drawn, so its style takes no room.
  if (hints.length === 0) return null;
  return (
    <View testID="cart-hint-container" style={[styles.hints, style]}>
      {hints.map(hint => (
        <CartHint key={hint.id} hint={hint} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ hints: { gap: theme.dimension.spacing.spacingNext.xs.value } });
