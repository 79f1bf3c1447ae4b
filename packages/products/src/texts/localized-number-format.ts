import { formatNumber, type NumberFormatOptions } from '@qv/core';

/** Writes numbers as the customer's country does, also after a change of the country. */
export class LocalizedNumberFormat {
  readonly #options: NumberFormatOptions;

  constructor(options: NumberFormatOptions) {
    this.#options = options;
  }

  format(value: number): string {
    return formatNumber(value, this.#options);
  }
}

const quantities = new LocalizedNumberFormat({ minimumFractionDigits: 0, maximumFractionDigits: 10 });
export const formatQuantity = (quantity: number) => quantities.format(quantity);
