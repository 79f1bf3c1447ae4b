// Beside the core's shared cache, because the coupons have a store that outlives a restart: shared here is what runs.
import {
  AuthorizationMode,
  fetch,
  getLoginState,
  isOnline,
  isStillAwaited,
  isYoungerThan,
  rememberSession,
  UrlProvider,
} from '@qv/core';
import type { Coupon } from '../coupon/coupon';
import { logger } from '../logging/logger';
import { mapCouponList } from '../service/mapping';
import { COUPON_CENTER_URL_KEY } from '../service/url-keys';
import {
  type CouponData,
  loadLocalCoupons,
  rememberActivations,
  rememberOutdatings,
  useCouponStore,
} from './coupon-store';

const CACHE_LIFETIME_MS = 3_600_000;

export interface CouponLoadResult {
  /** Null when the service failed. */
  coupons: Coupon[] | null;
  /** Absent when the list came from the cache. */
  paybackError?: string | null;
  error?: unknown;
  loggedIn?: boolean;
}

export const isLoggedIn = () => getLoginState();
export const hasNetworkConnection = () => isOnline();

const nobodysCoupons = (): CouponLoadResult => ({ coupons: [], paybackError: null, error: null, loggedIn: false });

/** Whoever calls while a load runs gets that load, but not one for a former customer or country, which finds nothing. */
function shared(load: (stillTheirs: () => boolean) => Promise<CouponLoadResult>) {
  let running: { result: Promise<CouponLoadResult>; stillTheirs: () => boolean; since: number } | undefined;
  return () => {
    if (running?.stillTheirs() && isStillAwaited(running.since)) return running.result;
    const stillTheirs = rememberSession();
    const result: Promise<CouponLoadResult> = load(stillTheirs)
      .then(loaded => (stillTheirs() ? loaded : nobodysCoupons()))
      .finally(() => {
        if (running?.result === result) running = undefined;
      });
    running = { result, stillTheirs, since: Date.now() };
    return result;
  };
}

/** Always asks anew, and for whoever is logged in. Never fails. */
export async function askService(): Promise<CouponLoadResult> {
  const withLaterActivations = rememberActivations();
  try {
    const url = `${UrlProvider.readUrl(COUPON_CENTER_URL_KEY)}/v3/coupons`;
    const response = await fetch(url, { authorizationMode: AuthorizationMode.conditional });
    const { coupons, paybackError } = mapCouponList(await response.json());
    return { coupons: withLaterActivations(coupons), paybackError, error: null, loggedIn: true };
  } catch (error) {
    logger.error('Error fetching coupons from zrt-couponcenter', 'couponcenter', { error });
    return { coupons: null, paybackError: null, error: error || new Error('No reason given'), loggedIn: true };
  }
}

async function loadCouponsFromBackendInternal(stillTheirs: () => boolean): Promise<CouponLoadResult> {
  if (!(await isLoggedIn()) || !stillTheirs()) return nobodysCoupons();
  const isOutdated = rememberOutdatings();
  const result = await askService();
  return isOutdated() && stillTheirs() ? loadCouponsFromBackendInternal(stillTheirs) : result;
}

/** Asks the service, whatever the cache holds, and stores nothing. Never fails. */
export const loadCouponsFromBackend = shared(loadCouponsFromBackendInternal);

/** For an hour after the load, unless a coupon has ended since. */
function cacheIsValid({ coupons, lastUpdated }: CouponData) {
  const loadedAt = Date.parse(lastUpdated ?? '');
  const hasEndedSince = ({ validity }: Coupon) => {
    const end = Date.parse(validity.validUntil);
    return loadedAt < end && end <= Date.now();
  };
  return coupons.length > 0 && isYoungerThan(CACHE_LIFETIME_MS, loadedAt) && !coupons.some(hasEndedSince);
}

async function loadCouponsInternal(stillTheirs: () => boolean): Promise<CouponLoadResult> {
  const local = await loadLocalCoupons();
  if (!stillTheirs()) return nobodysCoupons();
  if (cacheIsValid(local)) return { coupons: local.coupons };
  const result = await loadCouponsFromBackend();
  if (result.loggedIn && stillTheirs()) await useCouponStore.getState().setCoupons(result.coupons);
  return result;
}

/** Fills the store from the cache, or from the service when the cache is empty or an hour old. Never fails. */
export const loadCoupons = shared(loadCouponsInternal);

/** The customer's coupons for code that draws nothing; none when nobody is logged in or the service fails. */
export const getCouponsNoRender = async () => (await loadCoupons()).coupons ?? [];
