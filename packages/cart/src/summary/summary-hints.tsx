/*
 * Shows up to two hint rows for the cart, one on free delivery and one on gift cards. Each hint
 * component decides for itself whether it applies and otherwise returns null, so the container may
 * stay empty. Both hand an icon and a text to SummaryHint, which holds the row layout. The styles
 * stand last, which works because they are read at render time, after the module has loaded.
 */
import { getGlobalConfig } from '@qv/core';
import { GiftCardIcon, Text, TruckIcon, theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatPrice } from '../prices/format-price';
import { useDeliveryCostGroup } from '../prices/totals';
import { useCartSelector } from '../store/provider';
import { MarkedText } from '../texts/marked-text';
import { t } from '../texts/translations';

/**
 * Matched exactly against localeCountry. A country that is absent, such as BG or BA, gets no hint
 * even though its text file has a giftCardHint.
 */
export const countriesWithGiftCard = ['DE', 'AT', 'CZ', 'SI', 'SK', 'HR', 'HU', 'IT', 'RO'];

const SummaryHint = ({ Icon, text }: { Icon: ReactNode; text: ReactNode }) => (
  <View style={styles.hint}>
    {Icon}
    <Text size="s" flex={1}>
      {text}
    </Text>
  </View>
);

function DeliveryCostHint() {
  // Both hooks run before the early return, since React needs the same hook order on each render.
  const group = useDeliveryCostGroup();
  const { calculationState, freeShippingThreshold, cartValue = 0, currencyCode } = useCartSelector(({ cart }) => cart);
  // Before the first load the threshold is 0, which would promise free delivery for anything.
  if (group !== 'c' || calculationState === 'INITIAL' || freeShippingThreshold === undefined) return null;
  // With a threshold of 50 and a cartValue of 38, 12 is left to spend. Exactly 50 gives 0 and
  // counts as reached; 60 gives -10, which stays out of sight where the reached wording has no
  // placeholder.
  const difference = freeShippingThreshold - cartValue;
  const isReached = difference <= 0;
  return (
    <SummaryHint
      Icon={<TruckIcon color={theme.palette[isReached ? 'success' : 'headline'].hex} />}
      text={
        <MarkedText
          i18nKey={isReached ? 'cart.shipping.freeDeliveryHintReached' : 'cart.shipping.freeDeliveryHintNotReached'}
          values={{ differenceFormatted: formatPrice(difference, currencyCode) }}
        />
      }
    />
  );
}

function GiftCardHint() {
  if (!countriesWithGiftCard.includes(getGlobalConfig().localeCountry)) return null;
  return <SummaryHint Icon={<GiftCardIcon />} text={t('cart.giftCardHint')} />;
}

export const SummaryHintContainer = () => (
  <View style={styles.hints}>
    <DeliveryCostHint />
    <GiftCardHint />
  </View>
);

const { s, xs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  // Each hint brings its own room, so that none is left where there is no hint.
  hints: { backgroundColor: theme.palette.background.hex },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: xs.value,
    paddingHorizontal: s.value,
    paddingVertical: xs.value,
  },
});
