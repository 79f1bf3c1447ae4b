/*
 * Loads a product with its price and shares the result between preloading and the page. One number
 * is picked from the target; it decides both the cache key and the endpoint. The fetcher either
 * returns a model, returns nothing, or throws, and the hook turns this into loading, error and
 * data for the view.
 */
import { getGlobalConfig, HttpError, mayHeal, preloadShared, useShared } from '@qv/core';
import type { DetailPageProduct } from '../../data/detail-page-product';
import { pdsClient } from '../../data/product-data-client';
import type { DetailPageTarget } from '../../navigation/product-detail-page';
import { mapServiceProductToDetailPriceModel } from '../../prices/map-prices';
import type { DetailPriceModel } from '../../prices/price-models';

export interface DetailPageModel {
  product: DetailPageProduct;
  price: DetailPriceModel;
}

// A login on the way to the cart keeps the page.
const sharing = { sameForEveryCustomer: true };

/** Of several numbers, the first of these counts. */
const kinds = ['barcode', 'id', 'wob', 'gtin'] as const;

function identify(target: DetailPageTarget) {
  // For a target with wob 7 and id 0815 this picks the id, as it stands earlier in the list. A
  // target without any number becomes a gtin with an empty number.
  const kind = kinds.find(name => target[name] !== undefined) ?? 'gtin';
  return { kind, number: target[kind] ?? '' };
}

function getCacheKey(target: DetailPageTarget) {
  const { kind, number } = identify(target);
  // The number is taken as written: 7 and '7' share an entry, while '0815' and 815 don't.
  return `${kind}-${number}`;
}

function loadProduct(target: DetailPageTarget) {
  const { kind, number } = identify(target);
  const country = getGlobalConfig().localeCountry;
  if (kind === 'wob') return pdsClient.getDetailPageByWob(country, number);
  if (kind === 'gtin') return pdsClient.getDetailPageByGtin(country, number);
  // Both barcode and id end here. The conversion drops leading zeros, so '04001' is requested as
  // 4001.
  return pdsClient.getDetailPageByBarcode(country, Number(number));
}

/** Nothing for a product that the shop doesn't have, or has no price for. */
async function fetcherProductDetailPage(target: DetailPageTarget): Promise<DetailPageModel | undefined> {
  const { data: product, error, response } = await loadProduct(target);
  const failure = response.ok ? undefined : new HttpError(response.status, error);
  // Only a failure that may heal is thrown and reaches the page as an error. Any other answer goes
  // on, and without a product and a price it yields undefined.
  if (mayHeal(failure)) throw failure;
  const price = product?.price && mapServiceProductToDetailPriceModel(product.price);
  return product && price ? { product, price } : undefined;
}

/**
 * Key and sharing options must match those of the hook below, or the page would not find the
 * preloaded entry.
 */
export const preloadProductDetailPage = (target: DetailPageTarget) =>
  preloadShared(getCacheKey(target), () => fetcherProductDetailPage(target), sharing);

export function useProductDetailPage(target: DetailPageTarget) {
  const entry = useShared(getCacheKey(target), () => fetcherProductDetailPage(target), {
    ...sharing,
    reloadOnReturn: true,
  });
  // Loading is shown only while there is no data, so a reload leaves the former product on the
  // screen.
  return {
    model: entry.data,
    showLoading: !entry.data && entry.isFetching,
    error: entry.error,
    mutate: entry.reload,
    // Reading it has the screen drawn again for every request.
    get isValidating() {
      return entry.isFetching;
    },
  };
}
