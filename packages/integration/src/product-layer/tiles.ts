/*
 * Declares what callers may pass to the tiles, images, sliders and price legend of the product
 * feature, and one slot for each of these components. The owner registers a component, and other
 * features fetch it with the matching getter and draw it with the props declared here. A getter
 * gives undefined until something is registered, so readers have to cope with a missing component.
 * Fetch it while drawing rather than when a module loads, or a later registration goes unnoticed.
 */
import type { ComponentType, ReactNode } from 'react';
import type { ImageProps } from 'react-native';
import { createSlot } from '../slot';
import type { TileContext, TileEmbeddingProps } from './embeddings';
import type { TrackingProduct } from './tracking-product';

// The tile kinds that the product feature lends to the others. Each loads its product by the article number.

interface TileProps {
  wob: number;
  context?: TileContext;
}
/**
 * The callback comes in addition to opening the product and can't replace it; it gets the
 * product's record, not just its number.
 */
interface PressableTileProps extends TileProps {
  /** Called before the tile opens the product. */
  onPress?: (product: TileEmbeddingProps) => void;
}

/**
 * These three share one shape but have separate slots below, so registering one kind of tile
 * doesn't supply the others.
 */
export type RecommendationTileProps = PressableTileProps;
export type AlternativesTileProps = PressableTileProps;
export type MyProductsTileProps = PressableTileProps;
export interface PredictiveShoppingTileProps extends PressableTileProps {
  top?: ReactNode;
  topRight?: ReactNode;
}
export type ShoppingListTileProps = TileProps;
/**
 * Built on `TileProps`, because this `onPress` differs from the pressable tiles' in both ways: it
 * gets no product, and it takes the place of the navigation.
 */
export interface ShoppingListCheckableTileProps extends TileProps {
  /** Called in place of opening the product. */
  onPress?: () => void;
  bottom?: ReactNode;
}
/**
 * Takes neither a context nor a press callback; callers can only fill the two areas with their own
 * content.
 */
export interface OrderComplaintTileProps {
  wob: number;
  center?: ReactNode;
  bottom?: ReactNode;
}
export interface PurchaseHistoryTileProps extends TileProps {
  /** Shown when the shop no longer has the product. */
  notFoundBottom?: ReactNode;
}
export interface PurchaseHistoryAlternativesTileProps {
  wob: number;
}
export interface RetailMediaTileProps extends PressableTileProps {
  trackingProduct?: TrackingProduct;
  imageBottomLeft?: ReactNode;
}
/**
 * The one tile here that gets a whole product record instead of an article number.
 */
export interface SearchTileProps {
  /** A product of a search result. */
  // biome-ignore lint/suspicious/noExplicitAny: the record is between the search and the product feature
  product: any;
  onPress?: (product: TileEmbeddingProps) => void;
  trackingProduct?: TrackingProduct;
  context?: TileContext;
  hasShadow?: boolean;
}
export interface CartTileProps {
  wob: number;
  topRight?: ReactNode;
  center?: ReactNode;
  bottomLeft?: ReactNode;
  bottomRight?: ReactNode;
}
/**
 * The picture is chosen by article number, so `source` and `src` are taken out of the props and
 * passing either is a type error. The other image props, such as `style` or `resizeMode`, stay
 * available.
 */
export interface ProductImageProps extends Omit<ImageProps, 'source' | 'src'> {
  wob: number;
}
export interface ProductSliderProps {
  /**
   * Typed as unknown, so the compiler doesn't check what callers put into the list; the registered
   * slider and its callers have to agree on the shape.
   */
  products: readonly unknown[];
  headline?: string;
  hasShadow?: boolean;
  onIndexChange?: (index: number) => void;
  onItemVisibilityChange?: (index: number, isVisible: boolean) => void;
}

/**
 * `register` and `get` close over their own slot and don't use `this`, so they keep working when
 * taken out of the object and renamed. The same holds for the slots below.
 */
export const { register: registerRecommendationTile, get: getRecommendationTile } =
  createSlot<ComponentType<RecommendationTileProps>>();
export const { register: registerAlternativesTile, get: getAlternativesTile } =
  createSlot<ComponentType<AlternativesTileProps>>();
export const { register: registerPredictiveShoppingTile, get: getPredictiveShoppingTile } =
  createSlot<ComponentType<PredictiveShoppingTileProps>>();
export const { register: registerMyProductsTile, get: getMyProductsTile } =
  createSlot<ComponentType<MyProductsTileProps>>();
export const { register: registerShoppingListTile, get: getShoppingListTile } =
  createSlot<ComponentType<ShoppingListTileProps>>();
export const { register: registerShoppingListCheckableTile, get: getShoppingListCheckableTile } =
  createSlot<ComponentType<ShoppingListCheckableTileProps>>();
export const { register: registerOrderComplaintTile, get: getOrderComplaintTile } =
  createSlot<ComponentType<OrderComplaintTileProps>>();
export const { register: registerPurchaseHistoryTile, get: getPurchaseHistoryTile } =
  createSlot<ComponentType<PurchaseHistoryTileProps>>();
export const { register: registerPurchaseHistoryAlternativesTile, get: getPurchaseHistoryAlternativesTile } =
  createSlot<ComponentType<PurchaseHistoryAlternativesTileProps>>();
export const { register: registerRetailMediaTile, get: getRetailMediaTile } =
  createSlot<ComponentType<RetailMediaTileProps>>();
export const { register: registerSearchTile, get: getSearchTile } = createSlot<ComponentType<SearchTileProps>>();
export const { register: registerCartTile, get: getCartTile } = createSlot<ComponentType<CartTileProps>>();
export const { register: registerImage, get: getImage } = createSlot<ComponentType<ProductImageProps>>();
/**
 * Also exports `reset`, which empties the slot, so that the getter gives undefined again; the
 * price legend does the same, the tiles above don't.
 */
export const {
  register: registerProductSlider,
  get: getProductSlider,
  reset: resetProductSlider,
} = createSlot<ComponentType<ProductSliderProps>>();
/** Explains the prices below a list of products. */
export const {
  register: registerPriceLegend,
  get: getPriceLegend,
  reset: resetPriceLegend,
} = createSlot<ComponentType>();
