/*
 * Names the sort orders, pairs each with a comparator and keeps the chosen one in state, starting
 * from DEFAULT.
 */
import { useState } from 'react';
import { sortByLatest, sortByRank, sortByValidUntil } from '../../coupon/sort-orders';
import { doAnimation } from '../../store/animation';

/** In the order of the menu. */
export const CouponSortOrder = { DEFAULT: 'DEFAULT', LATEST: 'LATEST', EXPIRING: 'EXPIRING' } as const;
export type CouponSortOrder = keyof typeof CouponSortOrder;

const comparators = { DEFAULT: sortByRank, LATEST: sortByLatest, EXPIRING: sortByValidUntil };

/**
 * The fallback to rank matters only for a value that got past the type checker, as each order has
 * its comparator.
 */
export const byMethodOf = (sort: CouponSortOrder) => comparators[sort] ?? sortByRank;

/** The choice lasts as long as the screen. */
export function useSortOrder() {
  const [sort, setSort] = useState<CouponSortOrder>(CouponSortOrder.DEFAULT);
  function setSortType(chosen: CouponSortOrder) {
    doAnimation();
    setSort(chosen);
  }
  return { sort, setSortType };
}
