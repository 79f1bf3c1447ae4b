/*
 * Shows a folding row with the cart's extra points as its sum and one line for each coupon that
 * brings points. All values come from the cart that is passed in; nothing is fetched or dispatched
 * here. The row appears only with a valid card, at least one such coupon and a special score other
 * than 0.
 */
import { Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { NO_AMOUNT } from '../prices/format-price';
import type { ServerCart } from '../service/records';
import { box } from '../summary/box';
import { FoldingRow } from '../summary/folding-row';
import { t } from '../texts/translations';

const inPoints = (amount: number | string) => `${amount} ${t('cart.payback.unitPoint')}`;
const look = { size: 's', weight: 'bold', color: 'headline' } as const;

/** The extra points of the cart, and the coupons that bring them. */
export function PaybackCollapsible({ cart, isLoading = false }: { cart: ServerCart; isLoading?: boolean }) {
  const coupons = cart.coupons?.filter(({ promotionType }) => promotionType === 'PUNKTE') ?? [];
  const specialScore = cart.totals?.scores?.specialScore;
  if (coupons.length === 0 || !cart.customerInfo?.loyaltyCard?.valid || !specialScore) return null;

  // Until the cart is calculated, each coupon shows the placeholder. After that a value of 50
  // reads as 50 with the unit, and a missing value or 0 leaves the column empty.
  const pointsOf = (value?: number) => {
    if (cart.calculationState !== 'CALCULATED') return NO_AMOUNT;
    return value ? inPoints(value) : '';
  };
  return (
    <FoldingRow
      {...look}
      title={t('cart.payback.discount.title')}
      sum={<Text {...look}>{inPoints(isLoading ? NO_AMOUNT : specialScore)}</Text>}
      style={styles.lines}
    >
      {coupons.map(({ name, value }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: coupons have no id, and two can share a name
        <View key={index} style={box.row}>
          <Text size="s" style={box.label}>
            {name}
          </Text>
          <Text size="s">{pointsOf(value)}</Text>
        </View>
      ))}
    </FoldingRow>
  );
}

const styles = StyleSheet.create({
  lines: {
    paddingVertical: theme.dimension.spacing.spacingNext.xxs.value,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme.palette.border.hex,
  },
});
