/*
 * Keeps the one availability answer that the list and the checkout footer share. The list reports
 * it through callbacks, and both get the new state as props on the next render.
 */
import { theme } from '@qv/design-system';
import { type CartAvailabilityState, getStoreAvailabilitySummaryProvider } from '@qv/integration';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddToCartContextProvider } from '../add-to-cart/add-to-cart-context';
import { CartFooter } from '../checkout/cart-footer';
import { CartFlatList } from './cart-flat-list';

export function CartView({ isLoading = false }: { isLoading?: boolean }) {
  // Undefined until a first answer, which differs from a refusal: the list is marked unavailable
  // only for an explicit false, while the footer gets the undefined itself. A failure sets just
  // the flag and keeps the former quantity selections.
  const [availability, setAvailability] = useState<CartAvailabilityState>();
  const provider = getStoreAvailabilitySummaryProvider();
  return (
    <AddToCartContextProvider triggerCalculate>
      <View style={styles.view}>
        <CartFlatList
          isLoading={isLoading}
          isUnavailable={availability?.isAggregateCheckOk === false}
          Summary={provider?.Summary}
          AvailabilityHints={provider?.AvailabilityHints}
          onAvailabilityStateChange={setAvailability}
          onAvailabilityFailure={() => setAvailability(former => ({ ...former, isAggregateCheckOk: false }))}
          quantitySelectionsByWob={availability?.quantitySelectionsByWob}
        />
        <CartFooter isAvailabilityAggregateCheckOk={availability?.isAggregateCheckOk} />
      </View>
    </AddToCartContextProvider>
  );
}

const styles = StyleSheet.create({ view: { flex: 1, backgroundColor: theme.palette.background.hex } });
