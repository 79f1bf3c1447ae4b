import {
  createDeviceCopy,
  getGlobalConfig,
  isYoungerThan,
  rememberSession,
  subscribeGlobalConfig,
  subscribeSession,
} from '@qv/core';
import { create } from 'zustand';
import type { Coupon } from '../coupon/coupon';
import { logger } from '../logging/logger';

export const MINUTE = 60_000;

interface CouponList {
  coupons: Coupon[];
  /** When the list was loaded, in ISO 8601; null for one that is known to be out of date. */
  lastUpdated?: string | null;
  /** The service may soon have more: the list counts for a minute, and not for the next start of the app. */
  isPreliminary?: boolean;
  /** Why the loyalty card's coupons are missing, if they are. */
  paybackError?: string | null;
  /** Why and when the last load failed, until one succeeds. */
  error?: unknown;
  failedAt?: number;
}

interface StoredCoupons extends Pick<CouponList, 'coupons' | 'lastUpdated'> {
  /** Another country's coupons don't count here. */
  country: string;
}

export interface CouponData extends CouponList {
  /** The device has nothing more to tell. */
  loadedFromStorage: boolean;
  loaded: boolean;
}

interface CouponStore {
  couponData: CouponData;
  /** Ends when the device has the list too; never fails. */
  setCoupons: (coupons: Coupon[] | null | undefined, paybackError?: string | null) => Promise<void>;
  setActivating: (couponId: number, isActivating: boolean) => void;
  /** Notes an activation that the service has confirmed. */
  activateCoupon: (couponId: number) => Promise<void>;
}

const device = createDeviceCopy<StoredCoupons>('coupons');
const activatingIds = new Set<number>();
const activatedIds: number[] = [];
let outdatedAt: number | undefined;

/** Tells later whether there are other coupons by now than the service can have known of. */
export function rememberOutdatings() {
  const before = outdatedAt;
  return () => outdatedAt !== before;
}

export const isBeingActivated = (couponId: number) => activatingIds.has(couponId);

/** Only the coupons whose activation runs now carry the mark. A coupon that needs no change stays the same record. */
const withRunningMarks = (coupons: Coupon[]) =>
  coupons.map(coupon => {
    const { isActivating = false, ...activation } = coupon.activation;
    if (isActivating === activatingIds.has(coupon.couponId)) return coupon;
    return { ...coupon, activation: isActivating ? activation : { ...activation, isActivating: true } } as Coupon;
  });

const withActivated = (coupons: Coupon[], couponIds: number[]) =>
  coupons.map(coupon => {
    if (!couponIds.includes(coupon.couponId)) return coupon;
    const { isActivating: _, ...activation } = coupon.activation;
    return { ...coupon, activation: { ...activation, activated: true } } as Coupon;
  });

/** What is asked for now may not know of later activations: the result adds them to the answer. */
export function rememberActivations() {
  const known = activatedIds.length;
  return (answer: Coupon[]) => withActivated(answer, activatedIds.slice(known));
}

function show(list: CouponList) {
  for (const { couponId, activation } of list.coupons) if (activation.activated) activatingIds.delete(couponId);
  useCouponStore.setState({
    couponData: { ...list, coupons: withRunningMarks(list.coupons), loaded: true, loadedFromStorage: true },
  });
}

const showNone = ({ loadedFromStorage }: Pick<CouponData, 'loadedFromStorage'>) =>
  useCouponStore.setState({ couponData: { coupons: [], loadedFromStorage, loaded: false } });

/** What the customer sees doesn't wait for the device, nor suffer from a full one. */
async function hold(list: CouponList) {
  show(list);
  const { coupons, isPreliminary } = getCouponData();
  const lastUpdated = isPreliminary ? null : list.lastUpdated;
  try {
    await device.open().write({ coupons, lastUpdated, country: getGlobalConfig().localeCountry });
  } catch (error) {
    logger.error('Error while storing coupons on customers device', 'couponcenter', { error });
  }
}

/** The customer's coupons, mirrored on the device. */
export const useCouponStore = create<CouponStore>((set, get) => ({
  couponData: { coupons: [], loadedFromStorage: false, loaded: false },

  async setCoupons(coupons, paybackError) {
    if (!coupons) return;
    // What has just changed may take the service a moment.
    const isPreliminary = coupons.length === 0 || Boolean(paybackError) || isYoungerThan(MINUTE, outdatedAt);
    await hold({ coupons, lastUpdated: new Date().toISOString(), isPreliminary, paybackError });
  },

  setActivating(couponId, isActivating) {
    if (isActivating) activatingIds.add(couponId);
    else activatingIds.delete(couponId);
    const { couponData } = get();
    set({ couponData: { ...couponData, coupons: withRunningMarks(couponData.coupons) } });
  },

  activateCoupon(couponId) {
    activatedIds.push(couponId);
    const held = getCouponData();
    return hold({ ...held, coupons: withActivated(held.coupons, [couponId]) });
  },
}));

export const getCouponData = (): CouponData => useCouponStore.getState().couponData;

export const subscribeCouponStore = ({ callback }: { callback: () => void }) => useCouponStore.subscribe(callback);

/** Until the host has told the locale, every phone reads as a German one. */
async function waitForLocale() {
  let endSubscription: (() => void) | undefined;
  await new Promise<void>(resolve => {
    endSubscription = subscribeGlobalConfig(() => resolve());
  });
  endSubscription?.();
}

/** What the store holds, after it has taken in the device copy if it still had to. */
export async function loadLocalCoupons(): Promise<CouponData> {
  if (getCouponData().loadedFromStorage) return getCouponData();
  await waitForLocale();
  const stillTheirs = rememberSession();
  const stored = (await device.open().read()) as StoredCoupons | undefined;
  if (stillTheirs() && !getCouponData().loadedFromStorage) {
    if (stored?.country === getGlobalConfig().localeCountry)
      show({ coupons: stored.coupons, lastUpdated: stored.lastUpdated });
    else showNone({ loadedFromStorage: true });
  }
  return getCouponData();
}

/** The customer has got other coupons: the held ones go on being shown until the next view asks for the new ones. */
export async function outdateCoupons() {
  outdatedAt = Date.now();
  const held = await loadLocalCoupons();
  if (held.loaded) await hold({ ...held, lastUpdated: null });
}

/** The coupons go with their customer, and stay behind in their country. */
export function startCouponStore() {
  device.clearWhenCustomerChanges();
  subscribeSession(change => {
    activatingIds.clear();
    showNone({ loadedFromStorage: change !== 'country' });
  });
}
