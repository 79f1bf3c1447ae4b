/*
 * Shows the card that is connected to the cart, with its number masked, and offers to remove it.
 * Removal is dispatched as a thunk, and the view changes only when the cart passed in does.
 */
import { Pressable, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import type { CartLoyaltyCard } from '../service/records';
import { useCartDispatch } from '../store/provider';
import { removeLoyaltyCardThunk } from '../store/thunks';
import { t } from '../texts/translations';

/**
 * Replaces each digit that has four more digits right after it, so the last four stay readable:
 * 1234567890 becomes ******7890. String() also lets a number through that arrives in place of a
 * text.
 */
const maskCardNumber = (cardId = '') => String(cardId).replace(/\d(?=\d{4})/g, '*');

/**
 * A linked card gets no button for removal. For other cards the button is blocked while the cart
 * loads.
 */
export function PaybackConnectedCard({ loyaltyCard, isLoading }: { loyaltyCard: CartLoyaltyCard; isLoading: boolean }) {
  const dispatch = useCartDispatch();
  return (
    <View style={styles.row}>
      <View style={styles.card}>
        <Text size="s" flexShrink={1}>
          {t('cart.payback.infotext.validCard')}
        </Text>
        <Text size="s" weight="bold">
          {maskCardNumber(loyaltyCard.cardId)}
        </Text>
      </View>
      {!loyaltyCard.linked && (
        <Pressable
          accessibilityRole="button"
          disabled={isLoading}
          onPress={() => dispatch(removeLoyaltyCardThunk())}
          style={styles.remove}
        >
          <Text size="s" textAlign="right" textDecorationLine="underline">
            {t('cart.payback.remove')}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

const { xs, xxs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: xs.value },
  card: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: xxs.value },
  remove: { minWidth: '25%', minHeight: 44, justifyContent: 'center' },
});
