import { create } from 'zustand';
import type { QvCoupon } from '../coupon/coupon';
import type { CouponTileData } from './tile-data';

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

interface Offer {
  coupon: QvCoupon;
  tile: CouponTileData;
}

const offers = new Map<string, (Offer | undefined)[]>();

/** What a grid offers in its places for coupons. Whoever fills them writes it here. */
export function getOffers(queryKey: string) {
  const ofGrid = offers.get(queryKey) ?? [];
  offers.set(queryKey, ofGrid);
  return ofGrid;
}

export function removeCouponCodesByQueryKey(queryKey: string) {
  offers.delete(queryKey);
  const couponCodesPerQueryAndPage = new Map(useSearchCouponStore.getState().couponCodesPerQueryAndPage);
  if (couponCodesPerQueryAndPage.delete(queryKey)) useSearchCouponStore.setState({ couponCodesPerQueryAndPage });
}

interface SearchResult {
  additionalData?: { couponCodes?: unknown };
  pagination: { currentPage: number };
}

/** The grid repeats an answer at every change of its search: only other codes on the first page are a new search. */
export function storeCouponCodes({ queryKey, searchResult }: { queryKey: string; searchResult?: SearchResult }) {
  if (!searchResult) return;
  const named = searchResult.additionalData?.couponCodes;
  const codes: string[] = Array.isArray(named) ? named : [];
  const page = searchResult.pagination.currentPage;
  const known = getCouponCodesFromSearchForQuery({ queryKey }).get(page) ?? [];
  if (page === 0 && known.join() !== codes.join()) offers.delete(queryKey);
  if (codes.length > 0)
    useSearchCouponStore
      .getState()
      .setCouponCodesPerQueryAndPage({ queryKey, page, couponCodesPerQueryAndPage: codes });
  else if (page === 0) removeCouponCodesByQueryKey(queryKey);
}
