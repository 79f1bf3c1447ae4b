/*
 * Shows the total at the foot of the cart, with a line beneath it that says what the amount
 * includes and links to the delivery cost. The delivery cost group decides both the total and the
 * wording, so the two can't contradict each other.
 */
import { NarrowColumn, Text, theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AmountColumn } from '../prices/amount-column';
import { leavesDeliveryCostOut, useDeliveryCostGroup, useTotalFormatted } from '../prices/totals';
import { useCartSelector } from '../store/provider';
import { DeliveryCostLink } from '../summary/delivery-cost';
import { MarkedText } from '../texts/marked-text';
import { t } from '../texts/translations';

/**
 * Picks one of four texts and one of two links. A group that leaves the delivery cost out, with a
 * deposit, gives `cart.total.b.descriptionWithDeposit` and the link
 * `cart.total.b.deliveryCostHint`. `as const` keeps the keys narrow enough to be checked as
 * translation keys.
 */
function describeTotal(group: string, hasDeposit: boolean) {
  const description = hasDeposit ? 'descriptionWithDeposit' : 'description';
  return leavesDeliveryCostOut(group)
    ? ({ text: `cart.total.b.${description}`, link: 'cart.total.b.deliveryCostHint' } as const)
    : ({ text: `cart.total.a.${description}`, link: 'cart.shipping.cost' } as const);
}

const SummaryRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>
    <NarrowColumn>{children}</NarrowColumn>
  </View>
);

export function AmountToPay() {
  const group = useDeliveryCostGroup();
  const { total, formattedTotal } = useTotalFormatted(group);
  // Before there are totals, the deposit counts as 0 and the text without it is used.
  const hasDeposit = useCartSelector(({ cart }) => (cart.totals?.depositTotal ?? 0) > 0);
  const { text, link } = describeTotal(group, hasDeposit);
  return (
    <SummaryRow>
      <View style={styles.label}>
        <Text size="l" weight="bold" color="headline">
          {t('cart.total.price')}
        </Text>
        <Text size="s">
          <MarkedText i18nKey={text} mark={<DeliveryCostLink size="s" i18nKey={link} />} />
        </Text>
      </View>
      <AmountColumn
        size="xl"
        weight="bold"
        color="headline"
        testID="totalPrice-value"
        value={total}
        formatted={formattedTotal}
      />
    </SummaryRow>
  );
}

const { s } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: s.value, marginBottom: s.value },
  label: { flex: 1 },
});
