import type { ExpressPickupTier } from '../store-finder/store-orders';

/** The fitting tier with the largest `minCount`, of equals the later; the last tier when none fits. */
export function calculateTimeLevel(tiers: readonly ExpressPickupTier[] | undefined, count: number) {
  if (!tiers?.length) return undefined;
  return tiers.reduce((candidate, next) => {
    if (candidate.minCount === undefined) return candidate;
    if (count < candidate.minCount) return next;
    const fitsBetter = next.minCount !== undefined && next.minCount >= candidate.minCount && next.minCount <= count;
    return fitsBetter ? next : candidate;
  });
}
