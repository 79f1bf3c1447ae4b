import { bg, bs, cs, de, hr, hu, it, mk, pl, ro, sk, sl, sr } from 'make-plural/cardinals';

class PluralRules {
  readonly #language: string;
  constructor(locale: string | string[] = 'de') {
    this.#language = String(locale).slice(0, 2);
  }

  // The table stands here, not above: the phone reads the rules only when a text is first counted.
  select(count: number) {
    const rules: Record<string, (count: number) => string> = { bg, bs, cs, de, hr, hu, it, mk, pl, ro, sk, sl, sr };
    return rules[this.#language]?.(count) ?? 'other';
  }

  resolvedOptions() {
    const counts = [0.5, ...Array.from({ length: 101 }, (_, count) => count)];
    return { locale: this.#language, pluralCategories: [...new Set(counts.map(count => this.select(count)))] };
  }
}

/** The phone's script engine formats numbers and dates but knows no plural rules. */
export function initIntlPolyfill() {
  if (typeof Intl.PluralRules === 'undefined') Object.assign(Intl, { PluralRules });
}
