/*
 * Turns a product tile's data into the values and press handlers a tile is drawn from. The
 * exported builder describes the tile first, then wraps the press in a hook, so it follows React's
 * rule of running in the same order at each drawing. The description yields two things: the view
 * model, and the embedding props that go both to what other features draw and to the caller's own
 * press handler. Presses on variants take a separate path, with a repeat check that lives at
 * module level and not in the hook.
 */
import { createRepeatCheck, throttle } from '@qv/core';
import {
  getTileEmbedding,
  type TileContext,
  type TileEmbeddingProps,
  type TilePlacement,
  type TrackingProduct,
} from '@qv/integration';
import { createElement, Fragment, type ReactNode } from 'react';
import type { ColorVariant, Eyecatcher, InfoHint, ProductTile, TileProduct, TileVariants } from '../data/tile-product';
import { withErrorBoundary } from '../embeddings/error-boundary';
import type { EnergyEfficiency } from '../energy-label/energy-efficiency';
import { navigateToProductDetailPage } from '../navigation/product-detail-page';
import { useDeduplicatedNavigation } from '../navigation/use-deduplicated-navigation';
import type { TilePriceModel } from '../prices/price-models';
import { withNonBreakingSpace } from '../texts/non-breaking-space';
import { getTranslation } from '../texts/translations';
import { trackEvent } from '../tracking/track-event';

export interface TileVariantsViewModel {
  showMore: TileVariants['showMore'] & { onPress: () => void };
  tileColors?: (ColorVariant & { onPress: () => void })[];
}

/** What every kind of product tile is drawn from. */
export interface ProductTileViewModel {
  gtin: number;
  imageUrls?: string[];
  preheadline?: string;
  tileHeadline?: string;
  subheadline?: string;
  // What other features draw on the tile, by its place.
  rating: ReactNode[];
  bottom: ReactNode[];
  callToAction: ReactNode[];
  topRight: ReactNode[];
  coupon: ReactNode[];
  accessibilityLabel: string;
  accessibilityHint: string;
  price: TilePriceModel;
  tileVariantsViewModel?: TileVariantsViewModel;
  eyecatchersViewModel?: Eyecatcher[];
  infoHintViewModel?: InfoHint;
  onPress: () => void;
  energyEfficiency?: EnergyEfficiency;
}

export interface TileOptions {
  /** Called before the tile opens the product. */
  onPress?: (product: TileEmbeddingProps) => void;
  /** Stands before what other features draw in the corner. */
  topRight?: ReactNode;
  context?: TileContext;
  /**
   * Fills in keys the tile itself doesn't set. Where both have a key, such as brand or sku, the
   * value from getTrackingProduct wins, even if it is undefined.
   */
  trackingProduct?: TrackingProduct;
}

/**
 * Of three eyecatchers the first two are kept, in the order they came; fewer pass unchanged.
 */
const mostEyecatchers = 2;

/** The product of a tile as tracking sees it. */
export const getTrackingProduct = ({ product, price }: ProductTile) => ({
  productId: String(product.gtin),
  sku: String(product.wob),
  unitPrice: price.tracking.price,
  brand: product.trackingData?.brand || '',
  name: product.title.tileHeadline,
  categories: product.trackingData?.categories,
  currency: price.tracking.currency,
});

/**
 * One check for the variant presses of all tiles, because it is created once with the module.
 * Created inside getTileVariantsViewModel, it would be new at each drawing and forget the press
 * before.
 */
const isRepeat = createRepeatCheck(300);

/** The colours of a product and the way to its further variants. */
export function getTileVariantsViewModel({ gtin, variants }: TileProduct): TileVariantsViewModel | undefined {
  // A product without variants gets no view model, so the tile has neither colours nor a way to
  // more.
  if (!variants) return undefined;
  const open = (variant: number) => {
    // Must stand before tracking: a repeated press then neither counts as a click nor navigates.
    if (isRepeat()) return;
    trackEvent('Variant_Kachel_Klick');
    throttle(() => navigateToProductDetailPage({ gtin: variant }));
  };
  // "Show more" opens the tile's own gtin, a colour opens the gtin of that colour. Without
  // tileColors the key is left out entirely.
  return {
    showMore: { ...variants.showMore, onPress: () => open(gtin) },
    ...(variants.tileColors && {
      tileColors: variants.tileColors.map(color => ({ ...color, onPress: () => open(color.gtin) })),
    }),
  };
}

/**
 * The wrapper is made once per place with the product, then applied to what is registered there; a
 * place with nothing registered gives an empty list.
 */
const draw = (placement: TilePlacement, product: TileEmbeddingProps) =>
  getTileEmbedding(placement).map(withErrorBoundary(product));

function describe({ product, price }: ProductTile, { topRight, context, trackingProduct }: TileOptions) {
  const { wob, gtin, title, images, rating, eyecatchers, infoHint, energyEfficiency } = product;
  const { preheadline, subheadline } = title;
  // A missing headline becomes an empty string here, so the label and the navigation below have
  // text to work with.
  const tileHeadline = withNonBreakingSpace(title.tileHeadline ?? '');
  // Shared by the places on the tile and by the caller's onPress, so both see the same product.
  // The rating place gets a copy with the rating's own values laid over it.
  const embedded: TileEmbeddingProps = {
    wob,
    gtin,
    context,
    trackingProduct: { ...trackingProduct, ...getTrackingProduct({ product, price }) },
  };
  // Read aloud as headline, brand, price, joined by commas. The brand comes from the preheadline
  // and drops out without one, leaving two parts.
  const label = [
    tileHeadline,
    ...(preheadline ? [getTranslation('brand.a11y.label', { brand: preheadline })] : []),
    getTranslation('price.a11y.price', { price: price.price.current }),
  ];
  return {
    embedded,
    viewModel: {
      gtin,
      imageUrls: images?.map(({ tileSrc }) => tileSrc),
      preheadline,
      tileHeadline,
      subheadline,
      rating: draw('rating', { ...embedded, ...rating }),
      bottom: draw('bottom', embedded),
      callToAction: draw('callToAction', embedded),
      topRight: [
        ...(topRight ? [createElement(Fragment, { key: 'caller' }, topRight)] : []),
        ...draw('topRight', embedded),
      ],
      coupon: draw('coupon', embedded),
      accessibilityLabel: label.join(', '),
      accessibilityHint: getTranslation('tile.a11y.hint'),
      price,
      tileVariantsViewModel: getTileVariantsViewModel(product),
      eyecatchersViewModel: eyecatchers?.slice(0, mostEyecatchers),
      infoHintViewModel: infoHint,
      energyEfficiency,
    },
  };
}

/**
 * Prepares a tile for drawing. It keeps state for the press, so call it in every drawing, before any early return:
 * without a tile there is no view model.
 */
export function getProductTileViewModel(options: TileOptions & { tile: ProductTile }): ProductTileViewModel;
export function getProductTileViewModel(
  options: TileOptions & { tile: ProductTile | null | undefined },
): ProductTileViewModel | undefined;
export function getProductTileViewModel({
  tile,
  ...options
}: TileOptions & { tile: ProductTile | null | undefined }): ProductTileViewModel | undefined {
  // Worked out before the hook and without an early return, so that the hook below runs with or
  // without a tile.
  const description = tile ? describe(tile, options) : undefined;
  // biome-ignore lint/correctness/useHookAtTopLevel: a hook in all but its name
  const onPress = useDeduplicatedNavigation(() => {
    if (!tile || !description) return;
    // The caller hears of the press before navigation starts, with the same props the embeddings
    // were drawn with.
    options.onPress?.(description.embedded);
    navigateToProductDetailPage({ gtin: tile.product.gtin }, description.viewModel.tileHeadline);
  });
  // The press is added last because it depends on the hook; without a tile the whole result is
  // undefined.
  return description && { ...description.viewModel, onPress };
}
