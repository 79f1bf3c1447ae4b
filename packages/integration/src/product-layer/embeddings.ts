import type { ReactNode } from 'react';
import { byOrder } from '../by-order';
import { createSlot } from '../slot';
import type { TrackingProduct } from './tracking-product';

/** What the screen that opened a product told about it, for the features that draw something beside it. */
export interface TileContext {
  containerSource?: string;
  [field: string]: unknown;
}

/** The product of a tile, as embeddings and press callbacks get it. */
export interface TileEmbeddingProps {
  wob: number;
  gtin: number;
  context?: TileContext;
  trackingProduct?: TrackingProduct;
  ratingValue?: number;
  ratingCount?: number;
}

/** The product of the detail page, as embeddings get it. */
export interface DetailEmbeddingProps {
  wob: number;
  gtin: number;
  brandName?: string;
  details?: { brandImageUrlTemplate?: string };
  trackingProduct?: TrackingProduct;
  ratingValue?: number;
  ratingCount?: number;
  context?: TileContext;
}

export type TilePlacement = 'rating' | 'bottom' | 'callToAction' | 'topRight' | 'coupon';
export type DetailPlacement =
  | 'buyBoxAction'
  | 'buyBoxInfo'
  | 'buyBoxTopRight'
  | 'imageTopRight'
  | 'brand'
  | 'bottom'
  | 'rating'
  | 'review'
  | 'coupon';

/** Something that one feature draws beside the products of another. */
export interface ProductEmbedding<Props, Placement extends string, Further extends unknown[] = []> {
  /** Unique within the placement. */
  key: string;
  placement: Placement;
  order?: number;
  getEmbedding: (product: Props, ...further: Further) => ReactNode;
}
export type TileEmbedding = ProductEmbedding<TileEmbeddingProps, TilePlacement>;
export type DetailEmbedding = ProductEmbedding<DetailEmbeddingProps, DetailPlacement>;
export type ScrollableDetailEmbedding = ProductEmbedding<
  DetailEmbeddingProps,
  DetailPlacement,
  [scrollToPlacementSection: () => void]
>;

interface Placed {
  placement: string;
  order?: number;
}

function createPlacements<Embedding extends Placed>() {
  const placements = new Map<string, readonly Embedding[]>();
  const get = (placement: Embedding['placement']): readonly Embedding[] => placements.get(placement) ?? [];
  return {
    register: (embedding: Embedding) => {
      placements.set(embedding.placement, [...get(embedding.placement), embedding].sort(byOrder));
    },
    get,
    reset: () => placements.clear(),
  };
}

export const {
  register: registerTileEmbedding,
  get: getTileEmbedding,
  reset: resetTileEmbeddings,
} = createPlacements<TileEmbedding>();
export const {
  register: registerDetailEmbedding,
  get: getDetailEmbedding,
  reset: resetDetailEmbeddings,
} = createPlacements<DetailEmbedding>();
export const {
  register: registerScrollableDetailEmbedding,
  get: getScrollableDetailEmbedding,
  reset: resetScrollableDetailEmbeddings,
} = createPlacements<ScrollableDetailEmbedding>();

/** Draws something for a whole list of products. */
export interface ListEmbedding {
  key: string;
  getEmbedding: (wobs: readonly number[]) => ReactNode;
}
export const { register: registerListEmbedding, get: getListEmbedding } = createSlot<ListEmbedding>();
