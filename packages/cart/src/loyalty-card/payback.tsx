/*
 * Puts together the loyalty block of the cart: headline with help, logo, hints, card and points.
 * It reads the country from the global configuration and the loading flag from the store, and
 * hands the parts of the cart down to its children. A valid card leads to the connected view,
 * anything else to the input field.
 */
import { getGlobalConfig } from '@qv/core';
import { InfoStrokeIcon, Pressable, Text, theme } from '@qv/design-system';
import { CONTENT_IDENTIFIERS, openContentPage } from '@qv/integration';
import { StyleSheet, View } from 'react-native';
import { CartHintContainer } from '../hints/cart-hints';
import type { ServerCart } from '../service/records';
import { useCartSelector } from '../store/provider';
import { box } from '../summary/box';
import { t } from '../texts/translations';
import { trackOpenPaybackLayer } from '../tracking/track';
import { PaybackCollapsible } from './payback-collapsible';
import { PaybackConnectedCard } from './payback-connected-card';
import { PaybackInput } from './payback-input';
import { PaybackPointsSummary } from './payback-points-summary';
import { getLogo, isPaybackCountryExcluded } from './programmes';

/**
 * The opening is tracked first, then the content page is shown.
 */
function openHelp() {
  trackOpenPaybackLayer();
  openContentPage(CONTENT_IDENTIFIERS.payback);
}

/** The loyalty card of the cart: PAYBACK or aurelle, as the country has it. */
export function Payback({ cart }: { cart: ServerCart }) {
  const isLoading = useCartSelector(state => state['cart/loading'].entryListLoading);
  const { localeCountry } = getGlobalConfig();
  // This return comes after useCartSelector, so that the number of hooks stays the same whichever
  // country is set.
  if (isPaybackCountryExcluded(localeCountry)) return null;

  const Logo = getLogo(localeCountry);
  // The card counts as connected only with both a cardId and valid set. The points summary below
  // gets it in either case and checks valid itself: without a valid card it tells of the points
  // that are missed.
  const loyaltyCard = cart.customerInfo?.loyaltyCard;
  return (
    <View style={[box.frame, styles.block]}>
      <View style={styles.head}>
        <View style={styles.headline}>
          <Text weight="bold" color="headline" accessibilityRole="header" maxWidth={200} flexShrink={1}>
            {t('cart.payback.headline')}
          </Text>
          <Pressable accessibilityRole="button" accessibilityLabel="showPaybackHelp" hitSlop={15} onPress={openHelp}>
            <InfoStrokeIcon width={15} height={15} color={theme.palette.text.hex} />
          </Pressable>
        </View>
        {Logo && <Logo width={70} height={30} />}
      </View>
      <CartHintContainer location="PAYBACK" />
      {loyaltyCard?.cardId && loyaltyCard.valid ? (
        <>
          <PaybackConnectedCard loyaltyCard={loyaltyCard} isLoading={isLoading} />
          <PaybackCollapsible cart={cart} isLoading={isLoading} />
        </>
      ) : (
        <PaybackInput isLoading={isLoading} />
      )}
      <PaybackPointsSummary loyaltyCard={loyaltyCard} {...cart.totals?.scores} />
    </View>
  );
}

const { s, xs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  block: { padding: s.value, gap: s.value },
  head: { flexDirection: 'row', alignItems: 'center', gap: s.value },
  headline: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: xs.value, minHeight: 30 },
});
