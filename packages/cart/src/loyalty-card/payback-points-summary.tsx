import { Text } from '@qv/design-system';
import type { CartLoyaltyCard, CartTotals } from '../service/records';
import { MarkedText } from '../texts/marked-text';
import { type CartTextKey, t } from '../texts/translations';

type Points = NonNullable<CartTotals['scores']> & { loyaltyCard?: CartLoyaltyCard };

/** The pieces of the sentence, each with the number that chooses its plural form. */
function getSentence(points: Points): [CartTextKey, number][] {
  const { loyaltyCard, normalScore = 0, specialScore = 0, sumScore = 0, virtualScore = 0 } = points;
  if (!loyaltyCard?.valid) return [['cart.payback.missedpoints', virtualScore]];
  if (!specialScore) return [['cart.payback.points.preview.standard', sumScore]];
  return [
    ['cart.payback.points.preview.basis.extraOne', sumScore],
    ['cart.payback.points.preview.basis.extraTwo', normalScore],
    ['cart.payback.points.preview.basis.extraThree', specialScore],
  ];
}

/** How many points the cart earns, or would earn with a card. */
export function PaybackPointsSummary(points: Points) {
  const values = {
    points: points.sumScore ?? 0,
    basisPoints: points.normalScore ?? 0,
    extraPoints: points.specialScore ?? 0,
    unit: t('cart.payback.points.preview.unit'),
  };
  return (
    <Text size="s">
      {getSentence(points).map(([key, count]) => (
        <MarkedText key={key} i18nKey={key} values={{ ...values, count }} />
      ))}
    </Text>
  );
}
