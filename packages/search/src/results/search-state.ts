import type { Facet } from '../filters/facet';
import type { HeaderConfig, QueryData } from '../query/query-data';
import type { ProductSearchResult, SearchLoadError, SearchPagination } from './search-result';

/** What the filter screen knows of a selection before it is applied. A failure takes facets and pagination away. */
interface FilterState {
  facets?: readonly Facet[];
  pagination?: SearchPagination;
  isLoading: boolean;
  error?: SearchLoadError;
}

export interface SearchRequest {
  queryData: QueryData;
  headerConfig?: HeaderConfig;
  shouldSetLoadingState?: boolean;
  /** Whether the products follow those that are shown. */
  concatProducts?: boolean;
}

export interface CountRequest {
  queryData: QueryData;
  /** What failed is counted again without a loading mark. */
  isQuiet?: boolean;
}

interface QueryChange {
  updatedQueryData: QueryData;
  /** Search tags for this one request. */
  tags?: readonly string[];
  shouldSetLoadingState?: boolean;
}

/** The state of one grid or slider. */
export interface ProductSearchStore {
  initialQueryData: QueryData;
  queryData: QueryData;
  headerConfig: HeaderConfig;
  /** Absent until the first search has stored one. */
  productSearchResponse?: {
    data?: ProductSearchResult;
    /** When the oldest page of `data` came; 0 when all is to be asked for again. */
    loadedAt?: number;
    error?: SearchLoadError;
    /** What `error` has taken the place of. Open filters stay above it, and the customer's next search begins with it. */
    former?: ProductSearchResult;
    isLoading: boolean;
  };
  filterState: FilterState;
  updateQueryData: (queryData: QueryData) => void;
  search: (request: SearchRequest) => void;
  /**
   * Asks again for all pages, and replaces them at once; until then, and if that fails, what is shown stays. Joins a load
   * that is under way, and ends with it.
   */
  refresh: () => unknown;
  /** Whether an answer is awaited, also of a search that has set no loading mark. */
  isSearching: () => boolean;
  /** Ends with the request. */
  loadFilterData: (request: CountRequest) => unknown;
  /** Searches anew, from the first page. */
  applyQueryData: (change: QueryChange) => void;
  loadMore: (pagination: SearchPagination) => void;
}
