import type { TileMetadata, TrackingProduct } from '@qv/integration';
import type { Facet } from '../filters/facet';
import type { QueryData } from '../query/query-data';

/** A product as the service found it. Its other fields are kept for the lent tile, which draws them. */
export interface FoundProduct {
  gtin: number | string;
  metadata: TileMetadata;
  trackingProduct: TrackingProduct;
  [field: string]: unknown;
}

export interface SearchPagination {
  defaultCurrentPage: number;
  /** From 0. */
  currentPage: number;
  pageSize: number;
  totalPages: number;
  totalResults: number;
}

export interface DeliveryOptionsResult {
  /** The ways of delivery in which the query has results. */
  options: readonly string[];
  fallbackStatus?: string;
}

export interface ProductSearchResult {
  /** What was searched for. The grid's own query runs ahead of it until the next answer. */
  queryData: QueryData;
  products: readonly FoundProduct[];
  pagination: SearchPagination;
  facets: readonly Facet[];
  count: number;
  /** Keys of texts that tell how the service has corrected the query. */
  userData?: readonly string[];
  /** The query that was answered, with the dropped words between "em" tags. */
  modifiedQuery?: string;
  relatedTags?: readonly string[];
  filterFallbackStatus?: string;
  deliveryOptions?: DeliveryOptionsResult;
  /** For the features that mix their tiles in. */
  additionalData?: Readonly<Record<string, unknown>>;
}

export interface SearchLoadError {
  status?: string;
  message?: string;
}

export interface SortOption {
  key: string;
  name: string;
}
