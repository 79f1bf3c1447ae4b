import * as cardinals from 'make-plural/cardinals';
import * as categories from 'make-plural/pluralCategories';

const choose = cardinals as Record<string, (count: number) => string>;
const categoriesOf = categories as unknown as Record<string, { cardinal: string[] }>;

class PluralRules {
  readonly #language: string;
  constructor(locale: string | string[] = 'en') { this.#language = String(locale).slice(0, 2); }
  select(count: number) { return choose[this.#language]?.(count) ?? 'other'; }
  resolvedOptions() { return { locale: this.#language, pluralCategories: categoriesOf[this.#language]?.cardinal ?? ['other'] }; }
}

/** The phone's script engine formats numbers and dates but knows no plural rules. */
export function initIntlPolyfill() {
  if (typeof Intl.PluralRules === 'undefined') Object.assign(Intl, { PluralRules });
}
