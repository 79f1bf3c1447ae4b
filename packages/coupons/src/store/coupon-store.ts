import { createWriteQueue, rememberCustomer, Storage } from '@qv/core';
import { create } from 'zustand';
import type { Coupon } from '../coupon/coupon';
import { logger } from '../logging/logger';

const DEVICE_KEY = 'coupons';

export interface CouponData {
  coupons: Coupon[];
  /** The device has nothing more to tell. */
  loadedFromStorage: boolean;
  loaded: boolean;
  /** When the list was written, in ISO 8601; null for an empty list. */
  lastUpdated?: string | null;
}

interface CouponStore {
  couponData: CouponData;
  /** Writes to the device, then to memory; never fails. What `activatedMeanwhile` names stays activated. */
  setCoupons: (coupons: Coupon[] | null | undefined, activatedMeanwhile?: () => number[]) => Promise<void>;
  setActivating: (couponId: number, isActivating: boolean) => void;
  /** Notes an activation that the service has confirmed. */
  activateCoupon: (couponId: number) => Promise<void>;
}

// Reading, writing and clearing take turns, so that the last thing asked for is what stays.
const queue = createWriteQueue();
const activatingIds = new Set<number>();
let activatedIds: number[] = [];
let deletions = 0;

/** Tells later whether the coupons are still those of the customer for whom some work began. */
export function rememberOwner() {
  const [isSameCustomer, deletionsBefore] = [rememberCustomer(), deletions];
  return () => isSameCustomer() && deletions === deletionsBefore;
}

/** Tells later which coupons have been activated since: an answer that was asked for now may not know of them. */
export function rememberActivations() {
  const known = activatedIds.length;
  return () => activatedIds.slice(known);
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

function show(coupons: Coupon[], lastUpdated: CouponData['lastUpdated']) {
  useCouponStore.setState({
    couponData: { coupons: withRunningMarks(coupons), lastUpdated, loaded: true, loadedFromStorage: true },
  });
}

async function writeToDevice(coupons: Coupon[]) {
  const lastUpdated = coupons.length > 0 ? new Date().toISOString() : null;
  try {
    await Storage.storeJSONOnDisk(DEVICE_KEY, { coupons, lastUpdated });
    return { lastUpdated, isWritten: true };
  } catch (error) {
    logger.error('Error while storing coupons on customers device', 'couponcenter', { error });
    return { lastUpdated, isWritten: false };
  }
}

function inTurn(work: (stillTheirs: () => boolean) => Promise<void>) {
  const stillTheirs = rememberOwner();
  return queue.run(() => (stillTheirs() ? work(stillTheirs) : undefined));
}

/** The customer's coupons, mirrored on the device. */
export const useCouponStore = create<CouponStore>((set, get) => ({
  couponData: { coupons: [], loadedFromStorage: false, loaded: false },

  async setCoupons(list, activatedMeanwhile) {
    if (!list) return;
    await inTurn(async stillTheirs => {
      const coupons = withRunningMarks(withActivated(list, activatedMeanwhile?.() ?? []));
      const { lastUpdated, isWritten } = await writeToDevice(coupons);
      if (isWritten && stillTheirs()) show(coupons, lastUpdated);
    });
  },

  setActivating(couponId, isActivating) {
    if (isActivating) activatingIds.add(couponId);
    else activatingIds.delete(couponId);
    const { couponData } = get();
    set({ couponData: { ...couponData, coupons: withRunningMarks(couponData.coupons) } });
  },

  activateCoupon(couponId) {
    activatedIds.push(couponId);
    return inTurn(async stillTheirs => {
      const coupons = withActivated(get().couponData.coupons, [couponId]);
      const { lastUpdated } = await writeToDevice(coupons);
      if (!stillTheirs()) return;
      // The coupon counts at the till, whatever the device says.
      activatingIds.delete(couponId);
      show(coupons, lastUpdated);
    });
  },
}));

export const getCouponData = () => useCouponStore.getState().couponData;

export const subscribeCouponStore = ({ callback }: { callback: () => void }) => useCouponStore.subscribe(callback);

/** What the store holds, after it has taken in the device copy if it still had to. */
export async function loadLocalCoupons(): Promise<CouponData> {
  if (getCouponData().loadedFromStorage) return getCouponData();
  await inTurn(async stillTheirs => {
    try {
      const { coupons, lastUpdated } = await Storage.readJSONFromDisk<CouponData>(DEVICE_KEY);
      if (stillTheirs() && !getCouponData().loadedFromStorage) show(coupons, lastUpdated);
    } catch (error) {
      logger.error('Error reading coupons from customers storage', 'couponcenter', { error });
    }
  });
  return getCouponData();
}

/** Empties the store and the device. Loads and activations that are under way come to nothing. */
export function deleteCoupons() {
  deletions += 1;
  activatingIds.clear();
  activatedIds = [];
  useCouponStore.setState({ couponData: { coupons: [], loadedFromStorage: true, loaded: false } });
  queue
    .run(() => Storage.clearFromDisk(DEVICE_KEY))
    .catch(error => logger.error('Error deleting coupons from customers storage', 'couponcenter', { error }));
}
