/*
 * Turns a product from the search, whose fields lie flat side by side, into the nested model that
 * tiles show. `mapServiceProductToTileViewModel` hands the product to one helper for each larger
 * part of the tile. Every picture address passes through `getUrl`, which puts in the size, and a
 * picture that ends up without an address is left out instead of being shown broken. Texts and the
 * country come from the running configuration, so the same product can map differently under
 * another locale.
 */
import {
  applyCloudinaryTransformations,
  getGlobalConfig,
  type ImageDerivative,
  PRODUCT_IMAGE_DERIVATIVE_M,
  PRODUCT_IMAGE_DERIVATIVE_XL,
  SEAL_IMAGE_DERIVATIVE,
} from '@qv/core';
import type { EnergyEfficiency } from '../energy-label/energy-efficiency';
import { getPriceValue } from '../prices/map-prices';
import type { ServiceProductPrice } from '../prices/price-models';
import { getTranslation } from '../texts/translations';
import type { SearchProduct } from './search-product';
import { buildShortTitle } from './short-title';
import type { Eyecatcher, InfoHint, TileProduct } from './tile-product';
import { getTileVariants } from './variant-colors';

/**
 * Holds for eyecatchers and for hazard icons separately, and counts only those that have an
 * address.
 */
const mostBadges = 3;
const SEAL_LARGE_IMAGE_DERIVATIVE: ImageDerivative = { width: 480 };

const getUrl = (template: string | undefined, derivative: ImageDerivative) =>
  applyCloudinaryTransformations(template, derivative)[0];

/**
 * Stays undefined for a product without eyecatchers. The cut comes after `flatMap`, so a badge
 * without a picture doesn't use up one of the three places.
 */
const getEyecatchers = ({ eyecatchers }: SearchProduct) =>
  eyecatchers
    ?.flatMap(({ imageUrlTemplate, altText, viewType }): Eyecatcher[] => {
      const src = getUrl(imageUrlTemplate, SEAL_IMAGE_DERIVATIVE);
      const zoomSrc = viewType === 'MOUSEOVER' ? getUrl(imageUrlTemplate, SEAL_LARGE_IMAGE_DERIVATIVE) : undefined;
      return src ? [{ src, alt: altText, zoomSrc }] : [];
    })
    .slice(0, mostBadges);

const getImages = ({ imageUrlTemplates, name, brandName }: SearchProduct, derivative: ImageDerivative) =>
  imageUrlTemplates?.flatMap(template => {
    const tileSrc = getUrl(template, derivative);
    // Joins only what is there, so a product without a brand gets its name alone, with no space at
    // the end.
    return tileSrc ? [{ tileSrc, alt: [name, brandName].filter(Boolean).join(' ') }] : [];
  });

const getHeadline = ({
  brandName,
  name,
  netQuantityContent,
  contentUnit,
  depositType,
  subheadlineFragments,
}: SearchProduct) => ({
  preheadline: brandName,
  tileHeadline: buildShortTitle(name, netQuantityContent, contentUnit, depositType),
  subheadline: subheadlineFragments?.join(', '),
});

function getInfoHints({ generalIndicationLabel, hazardSymbols }: SearchProduct): InfoHint | undefined {
  // The label decides about the whole hint: without it, hazard symbols are not shown either.
  if (!generalIndicationLabel) return undefined;
  const text = getTranslation('tile.infohint');
  if (!hazardSymbols?.length) return { text };
  const icons = hazardSymbols.flatMap(({ imageUrlTemplate, altText, id }) => {
    const src = getUrl(imageUrlTemplate, SEAL_IMAGE_DERIVATIVE);
    // The symbol's id stands in for a missing text, and an empty text for a missing id, so `alt`
    // is always a string.
    return src ? [{ src, alt: altText ?? id ?? '' }] : [];
  });
  return { text, icons: icons.slice(0, mostBadges) };
}

/**
 * Only the fields listed here reach the tile; a new price field has to be added. `satisfies` lets
 * the compiler refuse a name that the price model doesn't have. `price` is absent because it is
 * converted on its own.
 */
const priceFields = [
  'basePriceLocalized',
  'selloutBasePriceLocalized',
  'basePriceQuantity',
  'basePriceRelNetQuantity',
  'basePriceUnit',
  'netBasePriceLocalized',
  'exchangeBasePriceLocalized',
  'priceLocalized',
  'notDiscountAllowed',
  'notScoreAllowed',
  'notDeliverableToStore',
  'isSellout',
  'selloutPriceLocalized',
  'selloutFrom',
  'selloutUntil',
  'depositType',
  'depositAmountLocalized',
  'exchangePriceLocalized',
  'exchangeSelloutPriceLocalized',
  'netPriceLocalized',
  'netSelloutPriceLocalized',
  'priceCurrencyIso',
] as const satisfies readonly (keyof ServiceProductPrice)[];

/**
 * A listed field that the product lacks is still present as a key, with the value undefined.
 */
const getTilePrice = (product: SearchProduct): ServiceProductPrice => ({
  ...Object.fromEntries(priceFields.map(field => [field, product[field]])),
  price: getPriceValue(product.price),
});

const energyFields = [
  'efficiencyClass',
  'hex',
  'rangeFrom',
  'rangeTo',
  'infoChartDocumentUrl',
  'dataSheetTitle',
  'dataSheetDocumentUrl',
] as const satisfies readonly (keyof EnergyEfficiency)[];

/**
 * Narrows the type, so it has to test every field of the label. Only undefined and null count as
 * missing; an empty text passes.
 */
const isWholeLabel = (energy: SearchProduct['energyEfficiency']): energy is EnergyEfficiency =>
  energyFields.every(field => energy?.[field] !== undefined && energy[field] !== null);

const getDeviceHint = ({ details }: SearchProduct) =>
  details?.isReturnableElectricalDevice && getGlobalConfig().localeCountry === 'DE'
    ? { identifier: 'disposalOldDevices', title: getTranslation('tile.returnableElectricalDevice.title') }
    : undefined;

/** Makes a found product one that every tile can show. */
export function mapServiceProductToTileViewModel(product: SearchProduct, hasLargeImages = false): TileProduct {
  const { wob, gtin, ratingValue, ratingCount, relativeProductUrl, brandName, categoryNames, energyEfficiency } =
    product;
  // Missing ratings become 0, so a tile can't tell an unrated product from one rated 0. An
  // incomplete energy label is dropped as a whole.
  return {
    wob,
    gtin,
    rating: { ratingValue: ratingValue ?? 0, ratingCount: ratingCount ?? 0 },
    variants: getTileVariants(product),
    eyecatchers: getEyecatchers(product),
    images: getImages(product, hasLargeImages ? PRODUCT_IMAGE_DERIVATIVE_XL : PRODUCT_IMAGE_DERIVATIVE_M),
    title: getHeadline(product),
    self: relativeProductUrl,
    infoHint: getInfoHints(product),
    price: getTilePrice(product),
    trackingData: { brand: brandName, categories: categoryNames },
    energyEfficiency: isWholeLabel(energyEfficiency) ? energyEfficiency : undefined,
    electricalDeviceHint: getDeviceHint(product),
  };
}
