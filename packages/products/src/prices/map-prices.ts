/*
 * Turns the price record of a service into what a tile or a detail page shows. Both mappers first
 * turn away records without a usable price, then share the prices, marks and tracking values, and
 * take their text lines from the price infos. The detail page adds points, the date since which
 * the price hasn't risen, and data for search engines. For business customers net prices come
 * first, and second currency and marks fall away.
 */
import { getGlobalConfig } from '@qv/core';
import { getTranslation } from '../texts/translations';
import { getDetailInfos, getTileInfos } from './price-infos';
import type { DetailPriceModel, PriceLine, ServiceProductPrice, TilePriceModel } from './price-models';

type ValidPrice = ServiceProductPrice & { priceLocalized: string; price: NonNullable<ServiceProductPrice['price']> };

/**
 * Both are needed, the text to show and the value to count. An empty string or 0 fails, but an
 * object passes whatever its value is.
 */
const isServiceProductWithValidPrice = (product: ServiceProductPrice): product is ValidPrice =>
  Boolean(product.priceLocalized && product.price);

/**
 * null is an object to typeof as well, hence the optional access: it gives undefined.
 */
export const getPriceValue = (price: ServiceProductPrice['price']) =>
  typeof price === 'object' ? price?.value : price;

/**
 * Without a net price, business customers see the ordinary one.
 */
const getPrice = (
  { priceLocalized, netPriceLocalized, selloutPriceLocalized }: ValidPrice,
  isBusiness: boolean,
): PriceLine => ({ current: (isBusiness && netPriceLocalized) || priceLocalized, previous: selloutPriceLocalized });

/**
 * A former price alone is not enough: without a current one there is no second line of prices.
 */
const getExchangePrice = ({
  exchangePriceLocalized,
  exchangeSelloutPriceLocalized,
}: ServiceProductPrice): PriceLine | undefined =>
  exchangePriceLocalized ? { current: exchangePriceLocalized, previous: exchangeSelloutPriceLocalized } : undefined;

/**
 * The order is fixed: a product with all three restrictions gets '(&)(§)(#)'. With none, the empty
 * string becomes undefined, so that no marks are passed on.
 */
const getAsterisks = ({ notDeliverableToStore, notDiscountAllowed, notScoreAllowed }: ServiceProductPrice) =>
  `${notDeliverableToStore ? '(&)' : ''}${notDiscountAllowed ? '(§)' : ''}${notScoreAllowed ? '(#)' : ''}` || undefined;

const getCurrency = ({ priceCurrencyIso }: ServiceProductPrice) => priceCurrencyIso || 'unknown';

const getShownPrices = (product: ValidPrice, isBusiness: boolean) => ({
  price: getPrice(product, isBusiness),
  // Business customers see net prices in the country's own currency, and none of the programmes for consumers.
  exchangePrice: isBusiness ? undefined : getExchangePrice(product),
  asterisks: isBusiness ? undefined : getAsterisks(product),
  tracking: { price: Number(getPriceValue(product.price)), currency: getCurrency(product) },
});

function getPriceNotIncreasedSince({ isNew, priceNotIncreasedSince }: ServiceProductPrice) {
  if (isNew || !priceNotIncreasedSince) return undefined;
  // The text ends with a blank because the date is kept apart from it.
  return {
    title: getTranslation('price.priceNotIncreased.info'),
    date: priceNotIncreasedSince,
    text: `${getTranslation('price.priceNotIncreased.since')} `,
  };
}

const countriesWithPoints = ['DE', 'PL'];

function getPaybackInfo({ notScoreAllowed, virtualScore, virtualScoreFactor }: ServiceProductPrice) {
  if (!countriesWithPoints.includes(getGlobalConfig().localeCountry)) return undefined;
  // The refusal comes before the score: a product that earns nothing may still carry one. A score
  // of 0 does get its sentence, since only the type is checked.
  if (notScoreAllowed) return getTranslation('price.payback.noscore');
  return typeof virtualScore === 'number'
    ? getTranslation('price.payback.score', { count: virtualScore, virtualScoreFactor })
    : undefined;
}

/** What a tile says of the price; nothing for a product without a valid one. */
export function mapServiceProductToTilePriceModel(
  product: ServiceProductPrice,
  isBusiness = false,
): TilePriceModel | undefined {
  if (!isServiceProductWithValidPrice(product)) return undefined;
  // A tile without lines gets undefined, whereas the detail page always has at least its tax line.
  const infos = getTileInfos(product, isBusiness);
  return {
    prefix: getTranslation('price.label'),
    ...getShownPrices(product, isBusiness),
    infos: infos.length > 0 ? infos : undefined,
  };
}

/** What the detail page says of the price; nothing for a product without a valid one. */
export function mapServiceProductToDetailPriceModel(
  product: ServiceProductPrice,
  isBusiness = false,
): DetailPriceModel | undefined {
  // The check also narrows the type, which lets the shared part below rely on a price. Search
  // engines get that price as it was sent, tracking gets it as a number.
  if (!isServiceProductWithValidPrice(product)) return undefined;
  return {
    ...getShownPrices(product, isBusiness),
    infos: getDetailInfos(product, isBusiness),
    priceNotIncreasedSince: getPriceNotIncreasedSince(product),
    paybackInfo: getPaybackInfo(product),
    seo: { price: product.price, currency: getCurrency(product) },
  };
}
