import { deepEqual } from '@qv/core';
import { Text } from '@qv/design-system';
import { formatSecondaryCurrency } from '../prices/format-price';
import type { CartEntry } from '../service/records';
import { useCartSelector } from '../store/provider';

/** The tile puts this into a text of its own, where only a line break makes a second line. */
export function LinePrice({ entry: { formattedTotalprice, totalprice = Number.NaN } }: { entry: CartEntry }) {
  const secondaryCurrency = useCartSelector(({ cart }) => cart.secondaryCurrency, deepEqual);
  return (
    <Text size="xl" weight="bold" color="color2" textAlign="left">
      {formattedTotalprice}
      {secondaryCurrency && `\n${formatSecondaryCurrency(secondaryCurrency, totalprice)}`}
    </Text>
  );
}
