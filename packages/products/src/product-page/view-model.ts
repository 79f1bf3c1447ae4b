/*
 * Turns the loaded product and its price into one object that the product page can draw from.
 * Embeddings from other features are looked up by placement and all receive the same product data.
 * Media and variants are left to their own view models, and the remaining fields are passed on or
 * slightly reshaped.
 */
import {
  CONTENT_IDENTIFIERS,
  type DetailEmbeddingProps,
  type DetailPlacement,
  getDetailEmbedding,
  openContentPage,
  type TrackingProduct,
} from '@qv/integration';
import { withErrorBoundary } from '../embeddings/error-boundary';
import { withNonBreakingSpace } from '../texts/non-breaking-space';
import { getTranslation } from '../texts/translations';
import { trackOpening } from './descriptions/sections';
import { getMediaViewModel } from './gallery/media-view-model';
import type { DetailPageModel } from './loading/use-product-detail-page';
import { getVariantsViewModel } from './variants/variants-view-model';

/**
 * Both numbers become strings, a missing brand becomes "unknown", and amount and currency come
 * from the tracking part of the price, not from the one that is displayed.
 */
const createTrackingProduct = ({ product, price }: DetailPageModel): TrackingProduct => ({
  productId: String(product.gtin),
  sku: String(product.wob),
  brand: product.title?.brand ?? 'unknown',
  name: withNonBreakingSpace(product.title?.headline),
  categories: product.breadcrumbs,
  unitPrice: price.tracking.price,
  currency: price.tracking.currency,
  metadata: { source: 'product-detail-page' },
});

function handlePriceNotIncreasedLink() {
  openContentPage(CONTENT_IDENTIFIERS.fennlo, getTranslation('price.priceNotIncreased.info'));
}

/**
 * Follows from the function's result, so a field added there is known to the views without a
 * second declaration.
 */
export type DetailPageViewModel = ReturnType<typeof getDetailPageViewModel>;

/** Everything that the page shows of a product, with what other features lend to each of its places. */
export function getDetailPageViewModel(model: DetailPageModel | undefined) {
  // Stops before anything is read, so the code below can rely on both product and price.
  if (!model) throw new Error('product data missing');
  const { product, price } = model;
  // A product may lack a title; the empty object then leaves all three undefined instead of
  // failing.
  const { brand, subheadline, brandImage } = product.title ?? {};
  const headline = withNonBreakingSpace(product.title?.headline ?? '');
  const trackingProduct = createTrackingProduct(model);
  const apiProduct: DetailEmbeddingProps = {
    wob: product.wob,
    gtin: product.gtin,
    brandName: brand,
    details: { brandImageUrlTemplate: brandImage },
    trackingProduct,
    ratingCount: product.rating?.ratingCount,
    ratingValue: product.rating?.ratingValue,
  };
  // Each embedding is wrapped separately, so each has an error boundary of its own.
  const lentTo = (placement: DetailPlacement) => getDetailEmbedding(placement).map(withErrorBoundary(apiProduct));
  // Kept in a variable because it is needed twice: with one embedding or more the headline leaves
  // out its own brand, with none it shows it. The accessibility texts name the brand in both
  // cases.
  const brandEmbedding = lentTo('brand');

  return {
    apiProduct,
    trackingProduct,
    a11y: { headline, brandName: brand ?? '', price: price.price.current },
    headline: {
      brand: brandEmbedding.length === 0 ? brand : undefined,
      headline,
      subHeadline: subheadline,
    },
    brandEmbedding,
    rating: lentTo('rating'),
    review: lentTo('review'),
    coupon: lentTo('coupon'),
    bottomEmbeddings: lentTo('bottom'),
    topRight: lentTo('imageTopRight'),
    buyBoxViewModel: {
      price,
      handlePriceNotIncreasedLink,
      topRight: lentTo('buyBoxTopRight'),
      action: lentTo('buyBoxAction'),
      info: lentTo('buyBoxInfo'),
    },
    payback: price.paybackInfo,
    showFennlo: Boolean(price.priceNotIncreasedSince),
    descriptionGroup: product.descriptionGroups?.map(group => ({
      ...group,
      onPress: trackOpening('productDetailCollapsibleOpen'),
    })),
    seals: product.seals,
    keyFeatures: product.keyFeatures,
    notification: product.notification,
    energyEfficiency: product.energyEfficiency,
    eyecatchersViewModel: product.eyecatchers,
    imagesViewModel: getMediaViewModel(product),
    variants: getVariantsViewModel(product),
  };
}
