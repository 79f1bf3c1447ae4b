import { getGlobalConfig } from '@qv/core';

/** Writes numbers as the customer's country does, also after a change of the country. */
export class LocalizedNumberFormat {
  readonly #options: Intl.NumberFormatOptions;
  #locale?: string;
  #format?: Intl.NumberFormat;

  constructor(options: Intl.NumberFormatOptions) {
    this.#options = options;
  }

  format(value: number): string {
    const { localeLanguage, localeCountry } = getGlobalConfig();
    const locale = `${localeLanguage}-${localeCountry}`;
    // Making a format takes far longer than using it.
    if (!this.#format || locale !== this.#locale) this.#format = new Intl.NumberFormat(locale, this.#options);
    this.#locale = locale;
    return this.#format.format(value);
  }
}

const quantities = new LocalizedNumberFormat({ minimumFractionDigits: 0, maximumFractionDigits: 10 });
export const formatQuantity = (quantity: number) => quantities.format(quantity);
