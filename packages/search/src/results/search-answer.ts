/*
 * Turns answers of the search service into the records that the store keeps, and failures into its
 * error record. A full search goes through getResponseData, which needs a product list. A filter
 * count goes through getFilterResponseData alone, which reads just facets and pagination.
 */
import { getFailureCode, mayHeal } from '@qv/core';
import { createTrackingProduct, TILE_TYPE_PRODUCT, type TrackableProduct } from '@qv/integration';
import { type FacetAnswer, mapFacets } from '../filters/read-facets';
import type { QueryData } from '../query/query-data';
import type {
  DeliveryOptionsResult,
  FoundProduct,
  ProductSearchResult,
  SearchLoadError,
  SearchPagination,
} from './search-result';

/** As the service sends it. */
export interface ProductSearchAnswer {
  products?: readonly Partial<TrackableProduct>[];
  currentPage?: number;
  pageSize?: number;
  totalPages?: number;
  count?: number;
  facets?: readonly FacetAnswer[];
  /**
   * Like modifiedQuery and relatedTags this is unknown, so mapRemarks has to check its shape
   * before use.
   */
  userData?: unknown;
  modifiedQuery?: unknown;
  relatedTags?: unknown;
  storeAvailabilityFilterFallbackStatus?: string;
  deliveryOptions?: Partial<DeliveryOptionsResult>;
  additionalData?: Record<string, unknown>;
  queryID?: string;
  abTestId?: number | string;
  abTestVariantID?: number;
}

/**
 * Numbers that the service leaves out become 0, so readers of the pagination need no checks of
 * their own.
 */
const mapPagination = ({
  currentPage = 0,
  pageSize = 0,
  totalPages = 0,
  count = 0,
}: ProductSearchAnswer): SearchPagination => ({
  defaultCurrentPage: 0,
  currentPage,
  pageSize,
  totalPages,
  totalResults: count,
});

function mapProducts({ products }: ProductSearchAnswer, { currentPage, pageSize }: SearchPagination): FoundProduct[] {
  // An empty list is a valid result. A missing one fails the load, so it ends as an error and not
  // as a search without results.
  if (!Array.isArray(products)) throw new Error('The search answered without products.');
  return products.flatMap((product: TrackableProduct, index) => {
    // Its tile would lead nowhere.
    if (!product.gtin) return [];
    // On page 2 with 24 per page, the first product gets 2 * 24 + 0 + 1 = 49. The index is that of
    // the answer, so a dropped product leaves a gap and those behind it keep their positions.
    const originalPosition = currentPage * pageSize + index + 1;
    return {
      ...product,
      metadata: { type: TILE_TYPE_PRODUCT, id: String(product.gtin), originalPosition },
      trackingProduct: createTrackingProduct(product),
    };
  });
}

const isText = (value: unknown) => typeof value === 'string';
/**
 * Entries that are not texts are dropped one by one; a value that is no list gives undefined.
 */
const toTexts = (values: unknown) => (Array.isArray(values) ? values.filter(isText) : undefined);

/** What is said beside the products. If it can't be read, it costs only itself. */
const mapRemarks = ({ userData, modifiedQuery, relatedTags }: ProductSearchAnswer) => ({
  userData: toTexts(userData),
  modifiedQuery: isText(modifiedQuery) ? modifiedQuery : undefined,
  relatedTags: toTexts(relatedTags),
});

export const getFilterResponseData = (answer: ProductSearchAnswer) => ({
  facets: mapFacets(answer.facets),
  pagination: mapPagination(answer),
});

export function getResponseData(
  queryData: QueryData,
  answer: ProductSearchAnswer,
  isPersonal: boolean,
): ProductSearchResult {
  const { facets, pagination } = getFilterResponseData(answer);
  const { deliveryOptions, additionalData } = answer;
  // Spreading false adds nothing, so a result that is not personal lacks the remarks altogether.
  // Delivery options without their list of options are left out whole.
  return {
    queryData,
    products: mapProducts(answer, pagination),
    pagination,
    facets,
    count: pagination.totalResults,
    filterFallbackStatus: answer.storeAvailabilityFilterFallbackStatus,
    deliveryOptions: deliveryOptions?.options && { ...deliveryOptions, options: deliveryOptions.options },
    additionalData,
    ...(isPersonal && mapRemarks(answer)),
  };
}

/** Whether asking again can help. */
export const mayHealSearch = (error?: SearchLoadError) => error !== undefined && mayHeal({ code: error.status });

/**
 * Anything can be thrown in JavaScript: a bare string becomes the message itself, and null or
 * undefined leave the message undefined.
 */
export const toSearchLoadError = (failure: unknown): SearchLoadError => ({
  status: getFailureCode(failure),
  message: typeof failure === 'string' ? failure : (failure as Partial<Error> | null | undefined)?.message,
});
