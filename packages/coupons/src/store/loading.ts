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
  getCouponData,
  loadLocalCoupons,
  MINUTE,
  rememberActivations,
  rememberOutdatings,
  useCouponStore,
} from './coupon-store';

/** Either a list or a failure. Nothing at all when nobody is logged in, or the customer has left. */
export interface CouponLoadResult {
  coupons?: Coupon[];
  paybackError?: string | null;
  error?: unknown;
}

export const isLoggedIn = () => getLoginState();
export const hasNetworkConnection = () => isOnline();

/** Whoever calls while a load runs gets that load, but not one for a former customer or country, which finds nothing. */
function shared(load: (stillTheirs: () => boolean) => Promise<CouponLoadResult>) {
  let running: { result: Promise<CouponLoadResult>; stillTheirs: () => boolean; since: number } | undefined;
  return () => {
    if (running?.stillTheirs() && isStillAwaited(running.since)) return running.result;
    const stillTheirs = rememberSession();
    const result: Promise<CouponLoadResult> = load(stillTheirs)
      .then(loaded => (stillTheirs() ? loaded : {}))
      .finally(() => {
        if (running?.result === result) running = undefined;
      });
    running = { result, stillTheirs, since: Date.now() };
    return result;
  };
}

async function askService(): Promise<CouponLoadResult> {
  const withLaterActivations = rememberActivations();
  try {
    const url = `${UrlProvider.readUrl(COUPON_CENTER_URL_KEY)}/v3/coupons`;
    const response = await fetch(url, { authorizationMode: AuthorizationMode.conditional });
    const { coupons, paybackError } = mapCouponList(await response.json());
    return { coupons: withLaterActivations(coupons), paybackError };
  } catch (error) {
    // It is asked again until it answers: one line tells of that.
    if (!getCouponData().error) logger.error('Error fetching coupons from zrt-couponcenter', 'couponcenter', { error });
    return { error: error || new Error('No reason given') };
  }
}

async function loadCouponsFromBackendInternal(stillTheirs: () => boolean): Promise<CouponLoadResult> {
  if (!(await isLoggedIn()) || !stillTheirs()) return {};
  const isOutdated = rememberOutdatings();
  const result = await askService();
  return isOutdated() && stillTheirs() ? loadCouponsFromBackendInternal(stillTheirs) : result;
}

const loadCouponsFromBackend = shared(loadCouponsFromBackendInternal);

/** Asks the service, whatever the cache holds, and keeps what it answers. Never fails. */
export async function refreshCoupons(beforeShowing?: () => void): Promise<CouponLoadResult> {
  const result = await loadCouponsFromBackend();
  const { coupons, paybackError, error } = result;
  if (coupons) {
    beforeShowing?.();
    await useCouponStore.getState().setCoupons(coupons, paybackError);
  } else if (error) {
    useCouponStore.setState(({ couponData }) => ({ couponData: { ...couponData, error, failedAt: Date.now() } }));
  }
  return result;
}

/** For an hour after the load, or a minute, unless a coupon has ended since. */
function cacheIsValid({ coupons, lastUpdated, isPreliminary }: CouponData) {
  const loadedAt = Date.parse(lastUpdated ?? '');
  const hasEndedSince = ({ validity }: Coupon) => {
    const end = Date.parse(validity.validUntil);
    return loadedAt < end && end <= Date.now();
  };
  return isYoungerThan(isPreliminary ? MINUTE : 60 * MINUTE, loadedAt) && !coupons.some(hasEndedSince);
}

async function loadCouponsInternal(stillTheirs: () => boolean): Promise<CouponLoadResult> {
  const local = await loadLocalCoupons();
  if (!stillTheirs()) return {};
  return cacheIsValid(local) ? { coupons: local.coupons } : refreshCoupons();
}

/** Fills the store from the device, or from the service when that holds nothing that still counts. Never fails. */
export const loadCoupons = shared(loadCouponsInternal);

/** The customer's coupons for code that draws nothing; none when nobody is logged in or the service fails. */
export const getCouponsNoRender = async () => (await loadCoupons()).coupons ?? [];
