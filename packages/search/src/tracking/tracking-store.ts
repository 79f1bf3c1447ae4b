import type { SearchType, TrackingProduct } from '@qv/integration';
import { create } from 'zustand';
import type { QueryValue } from '../query/query-data';

/** What the last answer of the search service said of itself. */
export interface SearchTrackingMetadata {
  queryID?: string;
  query?: string;
  /** Such as "de_product_relevance". */
  index?: string;
  'allCategories.id'?: QueryValue;
  searchType?: SearchType;
  /** Made on the phone for static searches, whose answers may have no `queryID`. */
  searchQueryID?: string;
}

type Tile = NonNullable<TrackingProduct['metadata']>;

interface ProductSearchTracking {
  /** The tile that was pressed last, under its article number. */
  products?: ReadonlyMap<string, Tile>;
  metadata?: SearchTrackingMetadata;
  addTrackingProduct: (sku: string, tile: Tile) => void;
  clearTrackingProducts: () => void;
  /** Replaces the whole record. */
  updateMetadata: (search: Omit<SearchTrackingMetadata, 'allCategories.id'> & { allCategoriesId?: QueryValue }) => void;
  clearMetadata: () => void;
}

/** One for all grids and sliders: a purchase counts for the search that was answered last. */
export const useProductSearchTrackingStore = create<ProductSearchTracking>(set => ({
  metadata: {},
  addTrackingProduct: (sku, tile) => set(({ products }) => ({ products: new Map(products).set(sku, tile) })),
  clearTrackingProducts: () => set({ products: undefined }),
  updateMetadata: ({ queryID, query, index, allCategoriesId, searchType, searchQueryID }) =>
    set({ metadata: { queryID, query, index, 'allCategories.id': allCategoriesId, searchType, searchQueryID } }),
  clearMetadata: () => set({ metadata: undefined }),
}));

export const forgetLastSearch = () =>
  useProductSearchTrackingStore.setState({ products: undefined, metadata: undefined });

/** Remembers a pressed tile, so that a purchase on the product's page is reported with the tile's type. */
export function dispatchTrackingProduct(product?: TrackingProduct) {
  if (!product) return;
  const { clearTrackingProducts, addTrackingProduct } = useProductSearchTrackingStore.getState();
  clearTrackingProducts();
  if (product.metadata?.gridPosition) addTrackingProduct(String(product.sku), { ...product.metadata });
}
