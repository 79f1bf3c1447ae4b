import type { ServiceProductPrice } from '@qv/products';
import type { Article } from '../../pictures';
import { isExample } from './examples';

interface Currency {
  locale: string;
  currency: string;
  /** For one euro. */
  rate: number;
  /** The smallest difference between two prices. */
  step: number;
}

const euro = (locale: string): Currency => ({ locale, currency: 'EUR', rate: 1, step: 0.05 });

// Not every browser writes Bosnian and Macedonian numbers; Serbian ones look the same.
const currencies: Record<string, Currency> = {
  AT: euro('de-AT'),
  BA: { locale: 'sr-Latn-BA', currency: 'BAM', rate: 1.95583, step: 0.05 },
  BG: euro('bg-BG'),
  CZ: { locale: 'cs-CZ', currency: 'CZK', rate: 24.9, step: 0.1 },
  DE: euro('de-DE'),
  HR: euro('hr-HR'),
  HU: { locale: 'hu-HU', currency: 'HUF', rate: 398, step: 1 },
  IT: euro('it-IT'),
  MK: { locale: 'sr-MK', currency: 'MKD', rate: 61.5, step: 1 },
  PL: { locale: 'pl-PL', currency: 'PLN', rate: 4.29, step: 0.01 },
  RO: { locale: 'ro-RO', currency: 'RON', rate: 5.05, step: 0.05 },
  RS: { locale: 'sr-Latn-RS', currency: 'RSD', rate: 117, step: 1 },
  SI: euro('sl-SI'),
  SK: euro('sk-SK'),
};
/** Countries that changed their money show the former currency beside the new one. */
const secondCurrencies: Record<string, Currency> = {
  BG: { locale: 'bg-BG', currency: 'BGN', rate: 1.95583, step: 0.01 },
};

const DE = euro('de-DE');
const currencyOf = (country: string) => currencies[country] ?? DE;

const convert = (cents: number, { rate, step }: Currency) => Math.round(((cents / 100) * rate) / step) * step;
const format = (amount: number, { locale, currency, step }: Currency) =>
  new Intl.NumberFormat(locale, {
    style: 'currency',
    currency,
    minimumFractionDigits: step < 1 ? 2 : 0,
    maximumFractionDigits: step < 1 ? 2 : 0,
  }).format(amount);

/** "1,3 kg" in its two parts. */
export function readAmount({ amount }: Pick<Article, 'amount'>) {
  const [quantity = '', ...unit] = amount.split(' ');
  return { quantity: Number(quantity.replace(',', '.')), unit: unit.join(' ') };
}

const referenceQuantities: Record<string, number> = { ml: 100, g: 100 };

function getDay(locale: string, daysFromNow: number) {
  return new Date(Date.now() + daysFromNow * 86_400_000).toLocaleDateString(locale, {
    day: '2-digit',
    month: '2-digit',
    year: 'numeric',
  });
}

/** The price record of an article, in the money and the notation of a country. */
export function getServicePrice(article: Article, country: string): ServiceProductPrice {
  const currency = currencyOf(country);
  const second = secondCurrencies[country];
  const { quantity, unit } = readAmount(article);
  const reference = referenceQuantities[unit] ?? 1;
  const isSellout = isExample('reduced', article.wob);
  const former = isSellout ? Math.round(article.price * 1.25) : undefined;
  const show = (cents: number | undefined, money: Currency | undefined) =>
    cents && money ? format(convert(cents, money), money) : undefined;
  // Compared prices are as exact as the money allows, not rounded to what looks good on a shelf.
  const showBase = (cents: number | undefined, money: Currency | undefined) =>
    cents && money ? format((convert(cents, money) / quantity) * reference, money) : undefined;
  return {
    price: convert(article.price, currency).toFixed(2),
    priceCurrencyIso: currency.currency,
    priceLocalized: isExample('withoutPrice', article.wob) ? undefined : show(article.price, currency),
    exchangePriceLocalized: show(article.price, second),
    basePriceQuantity: reference,
    basePriceRelNetQuantity: quantity,
    basePriceUnit: unit,
    basePriceLocalized: showBase(article.price, currency),
    exchangeBasePriceLocalized: showBase(article.price, second),
    isSellout,
    selloutPriceLocalized: show(former, currency),
    exchangeSelloutPriceLocalized: show(former, second),
    selloutBasePriceLocalized: showBase(former, currency),
    ...(isSellout && { selloutFrom: getDay(currency.locale, -7), selloutUntil: getDay(currency.locale, 14) }),
    depositType: '00',
    ...(isExample('withDeposit', article.wob) && { depositType: 'Einweg', depositAmountLocalized: show(25, currency) }),
    notDeliverableToStore: unit === 'Rollen' || (unit === 'l' && quantity > 5),
    notDiscountAllowed: article.categories.includes('Babynahrung'),
    notScoreAllowed: article.categories.includes('Babynahrung'),
    virtualScore: Math.floor(article.price / 200),
    virtualScoreFactor: 2,
    isNew: isExample('new', article.wob),
    priceNotIncreasedSince: article.brand.startsWith('qv') ? getDay(currency.locale, -400) : undefined,
  };
}

/** How a country counts and writes money. Amounts are hundredths of its currency, so that sums are exact. */
export function getMoney(country: string) {
  const currency = currencyOf(country);
  return {
    code: currency.currency,
    second: secondCurrencies[country],
    fromEuroCents: (cents: number) => Math.round(convert(cents, currency) * 100),
    format: (hundredths: number) => format(hundredths / 100, currency),
  };
}

/** Sample texts are written with euros: this gives them the money of the country. */
export function inLocalMoney<Data extends object>(data: Data, locale: string): Data {
  const money = getMoney(locale.slice(-2));
  const rewrite = (_: string, amount: string) =>
    money.code === 'EUR'
      ? `${amount}\u00a0€`
      : money.format(money.fromEuroCents(Number(amount.replace(',', '.')) * 100));
  return JSON.parse(JSON.stringify(data).replace(/(\d+(?:,\d\d)?) €/g, rewrite));
}
