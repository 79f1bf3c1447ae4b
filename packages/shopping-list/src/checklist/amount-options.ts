import type { SelectOption } from '@qv/design-system';

/** Both ends are included. */
const range = (from: number, to: number) => Array.from({ length: Math.abs(to - from) + 1 }, (_, index) => from + index);

const toOption = (amount: number): SelectOption => ({ value: String(amount), label: String(amount) });

const amounts = [...range(0, 20), 30, 40, 50];
const options = amounts.map(toOption);

/** The service may hold any amount, and the dropdown shows only what is among its options. */
export const getAmountOptions = (held: number) =>
  amounts.includes(held) ? options : [...amounts, held].sort((a, b) => a - b).map(toOption);
