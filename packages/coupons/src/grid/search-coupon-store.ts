import { create } from 'zustand';

type CodesByPage = Map<number, readonly string[]>;

interface PageCodes {
  queryKey: string;
  /** From 0. */
  page: number;
  couponCodesPerQueryAndPage: readonly string[];
}

interface SearchCouponStore {
  couponCodesPerQueryAndPage: Map<string, CodesByPage>;
  /** Tells no subscriber: the grid that has got the page is about to draw, and reads the store then. */
  setCouponCodesPerQueryAndPage: (page: PageCodes) => void;
}

/** The coupon codes that the search has named with each page of each open grid. */
export const useSearchCouponStore = create<SearchCouponStore>((_, get) => ({
  couponCodesPerQueryAndPage: new Map(),
  setCouponCodesPerQueryAndPage({ queryKey, page, couponCodesPerQueryAndPage: codes }) {
    get().couponCodesPerQueryAndPage.set(queryKey, getCouponCodesFromSearchForQuery({ queryKey }).set(page, codes));
  },
}));

export const getCouponCodesFromSearchForQuery = ({ queryKey }: { queryKey: string }): CodesByPage =>
  useSearchCouponStore.getState().couponCodesPerQueryAndPage.get(queryKey) ?? new Map();

export function removeCouponCodesByQueryKey(queryKey: string) {
  const couponCodesPerQueryAndPage = new Map(useSearchCouponStore.getState().couponCodesPerQueryAndPage);
  if (couponCodesPerQueryAndPage.delete(queryKey)) useSearchCouponStore.setState({ couponCodesPerQueryAndPage });
}

interface SearchResult {
  additionalData?: { couponCodes?: unknown };
  pagination: { currentPage: number };
}

/** A first page without codes is a new search to which no coupon fits. */
export function storeCouponCodes({ queryKey, searchResult }: { queryKey: string; searchResult?: SearchResult }) {
  if (!searchResult) return;
  const codes = searchResult.additionalData?.couponCodes;
  const page = searchResult.pagination.currentPage;
  const { setCouponCodesPerQueryAndPage } = useSearchCouponStore.getState();
  if (Array.isArray(codes) && codes.length > 0)
    setCouponCodesPerQueryAndPage({ queryKey, page, couponCodesPerQueryAndPage: codes });
  else if (page === 0) removeCouponCodesByQueryKey(queryKey);
}
