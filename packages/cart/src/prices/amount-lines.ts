import { lacksCalculation } from '../store/order-of-answers';
import type { CartState } from '../store/state';
import { formatSecondaryCurrency, NO_AMOUNT } from './format-price';

export interface Amount {
  value?: number;
  formatted?: string;
}

/** An amount as the cart shows it: one line for each of its currencies, and no figure while prices are worked out. */
export function getAmountLines(cart: CartState, { value, formatted = '' }: Amount, sign = ''): string[] {
  const { secondaryCurrency } = cart;
  const isUnknown = lacksCalculation(cart);
  const lines = [formatted];
  if (secondaryCurrency) lines.push(value === undefined ? '' : formatSecondaryCurrency(secondaryCurrency, value));
  return lines.map(line => (isUnknown || line === NO_AMOUNT ? NO_AMOUNT : sign + line));
}
