import type { ComponentType } from 'react';
import type { ComposingModuleConfig } from '../composing/modules';
import type { TrackingProduct } from '../product-layer/tracking-product';
import { createSlot } from '../slot';

export const SearchType = Object.freeze({
  editorial: 'editorial-search',
  search: 'search',
  couponProducts: 'coupon-products',
} as const);
export type SearchType = (typeof SearchType)[keyof typeof SearchType];

export const GridType = Object.freeze({ SEARCH: 'search', CATEGORY: 'category', BRAND: 'brand' } as const);
export type GridType = (typeof GridType)[keyof typeof GridType];

/** The type of the ordinary products of a result. */
export const TILE_TYPE_PRODUCT = 'productSearch';

export interface TileMetadata {
  type: string;
  id: string;
  /** From 1, in the result before other features mixed their tiles in. */
  originalPosition?: number;
  /** From 1, in the grid as the customer sees it; the grid sets it. */
  gridPosition?: number;
  adID?: string;
  query?: string;
  'allCategories.id'?: string;
}

/** What a feature mixes into a grid; further fields reach its own tile view unchanged. */
export interface MixedInTile {
  metadata: TileMetadata;
  gtin?: number | string;
  trackingProduct?: TrackingProduct;
}

export interface TileViewProps<Tile extends MixedInTile = MixedInTile> {
  tileData: Tile;
  /** To be called when the tile is pressed, so that a later purchase is reported with the tile's position. */
  dispatchTrackingProduct: (trackingProduct: TrackingProduct) => void;
}

export interface TilesRequest {
  queryKey: string;
  query?: string;
  /** A list stays one in a grid's first request; later requests join it with commas. */
  allCategoriesId?: string | readonly string[];
  sort?: string;
  gridType: GridType;
  /** From 0. */
  currentPage?: number;
  /** Whether the grid begins anew, with another filter or order. */
  reset?: boolean;
}

export interface PlacementRequest {
  /** Slot i stands for position i + 1 of the whole grid. */
  tilesData: readonly (MixedInTile | undefined)[];
  currentPage: number;
  pageSize: number;
  isAnyFilterSelected: boolean;
  /** When there are none, any tile takes the place of the hint that nothing was found. */
  hasProducts: boolean;
  gridType: GridType;
  queryKey: string;
}

export interface SeenTile<Tile extends MixedInTile = MixedInTile> {
  tileData: Tile;
  /** What the grid tracks of its search, with the position of the tile. */
  metadata: Record<string, unknown> & { gridPosition: number };
}

/**
 * A feature that mixes its own tiles into result grids. `queryKey` names one grid throughout, also when
 * the customer or the country changes: what the feature has loaded for the former ones, it has to drop itself.
 */
export interface TileProvider {
  type: string;
  /** Search results alone when absent. */
  gridTypes?: readonly GridType[];
  // biome-ignore lint/suspicious/noExplicitAny: a provider gets its own tiles back
  tileView?: ComponentType<TileViewProps<any>>;
  loadTilesData: (request: TilesRequest) => unknown;
  /** Puts the provider's tiles into a copy of the slots. Grids call it in a loop whenever they draw: it must not use hooks. */
  useMixin?: (request: PlacementRequest) => readonly (MixedInTile | undefined)[];
  /** `callback` draws the grid again; the answer ends the subscription. */
  subscribe: (subscription: { queryKey: string; callback: () => void }) => (() => void) | undefined;
  // biome-ignore lint/suspicious/noExplicitAny: a provider gets its own tiles back
  trackSeen?: (seen: SeenTile<any>) => void;
  // biome-ignore lint/suspicious/noExplicitAny: the result is between the search and the provider that reads it
  onSearchResultChanged?: (change: { queryKey: string; searchResult: any }) => void;
  onProductSearchGridDidAppear?: () => void;
  onUnmountProductSearchGrid?: (queryKey: string) => void;
}

let providers: TileProvider[] = [];

/** Providers mix in the order of their registration. */
export function registerTileProvider(provider: TileProvider) {
  providers = [...providers, provider.gridTypes ? provider : { ...provider, gridTypes: [GridType.SEARCH] }];
}

export const getTileProviders = (): readonly TileProvider[] => providers;
export const getTileProvidersFor = (gridType: GridType | undefined): readonly TileProvider[] =>
  gridType ? providers.filter(({ gridTypes }) => gridTypes?.includes(gridType)) : [];
export const getTileViewByType = (type: string): TileProvider['tileView'] =>
  providers.find(provider => provider.type === type)?.tileView;
export function resetTileProviders() {
  providers = [];
}

export interface ProductSearchGridProps {
  query?: string;
  modules?: readonly ComposingModuleConfig[];
  /** Whether the grid asks the guided search for its modules itself. */
  reloadModules?: boolean;
  queryParams?: Record<string, unknown>;
  searchType?: SearchType;
  tags?: readonly string[];
  cached?: boolean;
  onNoResults?: () => void;
}
export const {
  register: registerProductSearchGrid,
  get: getProductSearchGrid,
  reset: resetProductSearchGrid,
} = createSlot<ComponentType<ProductSearchGridProps>>();

/** The result grid draws the filter for availability itself; filters of other features have no place in it. */
export function registerProductSearchFilter(_filter: unknown) {}
