/*
 * Collects the lines of text that go with a price, in a fixed order: deposit, base price, then
 * what the country asks for when the price is reduced. Each rule returns a falsy value if it has
 * nothing to say, and the tile's list filters those out. The detail page takes the tile's list and
 * adds limited stock and taxes. The country is read on each call, so a change of locale takes
 * effect with the next one.
 */
import { getGlobalConfig } from '@qv/core';
import { formatQuantity } from '../texts/localized-number-format';
import { getTranslation } from '../texts/translations';
import { hasDeposit } from './deposit';
import type { ServiceProductPrice } from './price-models';

type InfoLine = (product: ServiceProductPrice, isBusiness: boolean) => string | false | undefined;

/**
 * Type and amount must both be there; a type that means no deposit suppresses the line even if an
 * amount was sent.
 */
const getDeposit: InfoLine = product =>
  hasDeposit(product) &&
  product.depositAmountLocalized &&
  getTranslation('price.infos.deposit', { depositAmount: product.depositAmountLocalized });

/** What the pack holds, and the price of a quantity that can be compared with other packs; a second line in the second currency. */
function getBasePrice(product: ServiceProductPrice, isBusiness: boolean): string[] {
  const { basePriceQuantity, basePriceRelNetQuantity, basePriceUnit, exchangeBasePriceLocalized } = product;
  const price = (isBusiness && product.netBasePriceLocalized) || product.basePriceLocalized;
  // A quantity of 0 counts as missing too, and half a comparison is of no use, so the line is
  // dropped altogether.
  if (!basePriceQuantity || !basePriceRelNetQuantity || !basePriceUnit || !price) return [];
  const isPoland = getGlobalConfig().localeCountry === 'PL';
  // Poland gets the reference quantity as a whole number without separators, 1000 rather than a
  // grouped form. The pack's own quantity goes through the usual format there too.
  const values = {
    quantity: formatQuantity(basePriceRelNetQuantity),
    unit: basePriceUnit,
    baseQuantity: isPoland ? Math.round(basePriceQuantity).toFixed() : formatQuantity(basePriceQuantity),
  };
  const selloutPrice = isBusiness ? undefined : product.selloutBasePriceLocalized;
  // The former price picks the wording: with it the sentence holds both prices, the former within
  // a lineThrough tag.
  const line = getTranslation(selloutPrice ? 'price.basePrice.sellout' : 'price.basePrice.default', {
    ...values,
    price,
    selloutPrice,
  });
  // The second currency repeats the quantities with its own price and never shows a former one.
  if (isBusiness || !exchangeBasePriceLocalized) return [line];
  return [line, getTranslation('price.basePrice.default', { ...values, price: exchangeBasePriceLocalized })];
}

/**
 * Reads '8,00 €' as 8. Only a decimal comma is understood, and the amount must come before the
 * first blank; anything else becomes NaN, a missing price 0.
 */
const readAmount = (price = '') => Number(price.split(/\s/)[0]?.replace(',', '.'));

function calculateDiscount({ priceLocalized, selloutPriceLocalized }: ServiceProductPrice): string | undefined {
  // 8,00 after 10,00 gives (0.8 - 1) * -100, which toFixed rounds to '20'. Unreadable amounts and
  // a division by zero are not finite and yield no discount.
  const discount = (readAmount(priceLocalized) / readAmount(selloutPriceLocalized) - 1) * -100;
  return Number.isFinite(discount) ? discount.toFixed() : undefined;
}

function getSconto(product: ServiceProductPrice) {
  const discount = product.priceLocalized && product.selloutPriceLocalized && calculateDiscount(product);
  return discount && getTranslation('price.infos.sconto', { discount });
}

const getSelloutInfo: InfoLine = ({ selloutPriceLocalized, netSelloutPriceLocalized }, isBusiness) => {
  // Business customers get the net amount or no line at all; there is no falling back to the gross
  // one.
  const lowestPrice = isBusiness ? netSelloutPriceLocalized : selloutPriceLocalized;
  return lowestPrice && `${getTranslation('price.infos.sellout')} ${lowestPrice}`;
};

const getSelloutFrom: InfoLine = ({ selloutFrom }) =>
  selloutFrom && `${getTranslation('price.infos.selloutValidity')} ${selloutFrom}`;

/** A year of the next century, or none at all, means that nobody has set an end. */
const hasOpenEnd = (selloutUntil: string) => Number(/\d{4}/.exec(selloutUntil)?.[0] ?? 9999) > 2100;

const getSelloutFromTo: InfoLine = ({ selloutFrom, selloutUntil }) => {
  // Both dates are required, even though an open end is not shown: '31.12.2999' leaves just the
  // start, a missing end leaves nothing.
  if (!selloutFrom || !selloutUntil) return undefined;
  const validity = `${getTranslation('price.infos.selloutValidity')} ${selloutFrom}`;
  return hasOpenEnd(selloutUntil) ? validity : `${validity} - ${selloutUntil}`;
};

/** What each country's law wants to be said of a reduced price. */
const selloutInfos: Record<string, InfoLine> = {
  BG: getSelloutFromTo,
  IT: getSconto,
  PL: getSelloutInfo,
  RS: getSelloutFrom,
};
const countriesWithLimitedStock = ['BG', 'RS'];

export function getTileInfos(product: ServiceProductPrice, isBusiness: boolean): string[] {
  // Countries without an entry say nothing more about a reduction.
  const getSellout = product.isSellout ? selloutInfos[getGlobalConfig().localeCountry] : undefined;
  return [
    getDeposit(product, isBusiness),
    ...getBasePrice(product, isBusiness),
    getSellout?.(product, isBusiness),
  ].filter(line => line) as string[];
}

export function getDetailInfos(product: ServiceProductPrice, isBusiness: boolean): string[] {
  const isLimited = product.isSellout && countriesWithLimitedStock.includes(getGlobalConfig().localeCountry);
  // The tax line comes last and is never left out, so this list is never empty.
  return [
    ...getTileInfos(product, isBusiness),
    ...(isLimited ? [getTranslation('price.infos.whileStocksLast')] : []),
    getTranslation(isBusiness ? 'price.infos.tax.b2b' : 'price.infos.tax.default'),
  ];
}
