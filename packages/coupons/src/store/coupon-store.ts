import {
  createDeviceCopy,
  createWriteQueue,
  getGlobalConfig,
  rememberSession,
  subscribeGlobalConfig,
  subscribeSession,
} from '@qv/core';
import { create } from 'zustand';
import type { Coupon } from '../coupon/coupon';
import { logger } from '../logging/logger';

interface CouponList {
  coupons: Coupon[];
  /** When the list was loaded, in ISO 8601; null for an empty list, and for one that is known to be out of date. */
  lastUpdated?: string | null;
}

interface StoredCoupons extends CouponList {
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
  /** Writes to the device, then to memory; never fails. */
  setCoupons: (coupons: Coupon[] | null | undefined) => Promise<void>;
  setActivating: (couponId: number, isActivating: boolean) => void;
  /** Notes an activation that the service has confirmed. */
  activateCoupon: (couponId: number) => Promise<void>;
}

const device = createDeviceCopy<StoredCoupons>('coupons');
// Reading and writing take turns, so that the last thing asked for is what stays.
const queue = createWriteQueue();
const activatingIds = new Set<number>();
const activatedIds: number[] = [];
let outdatings = 0;

/** Tells later whether there are other coupons by now than the service can have known of. */
export function rememberOutdatings() {
  const before = outdatings;
  return () => outdatings > before;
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

function show({ coupons, lastUpdated }: CouponList) {
  for (const { couponId, activation } of coupons) if (activation.activated) activatingIds.delete(couponId);
  useCouponStore.setState({
    couponData: { coupons: withRunningMarks(coupons), lastUpdated, loaded: true, loadedFromStorage: true },
  });
}

const showNone = ({ loadedFromStorage }: Pick<CouponData, 'loadedFromStorage'>) =>
  useCouponStore.setState({ couponData: { coupons: [], loadedFromStorage, loaded: false } });

async function writeToDevice(list: CouponList) {
  try {
    await device.open().write({ ...list, country: getGlobalConfig().localeCountry });
    return true;
  } catch (error) {
    logger.error('Error while storing coupons on customers device', 'couponcenter', { error });
    return false;
  }
}

function inTurn(work: (stillTheirs: () => boolean) => Promise<void>) {
  const stillTheirs = rememberSession();
  return queue.run(() => (stillTheirs() ? work(stillTheirs) : undefined));
}

/** Notes what has happened to the held list: that is so, whatever the device says. */
const changeHeld = (toChanged: (list: CouponList) => CouponList) =>
  inTurn(async stillTheirs => {
    const { coupons, lastUpdated } = getCouponData();
    const list = toChanged({ coupons, lastUpdated });
    await writeToDevice(list);
    if (stillTheirs()) show(list);
  });

/** The customer's coupons, mirrored on the device. */
export const useCouponStore = create<CouponStore>((set, get) => ({
  couponData: { coupons: [], loadedFromStorage: false, loaded: false },

  async setCoupons(list) {
    if (!list) return;
    await inTurn(async stillTheirs => {
      const coupons = withRunningMarks(list);
      const loaded = { coupons, lastUpdated: coupons.length > 0 ? new Date().toISOString() : null };
      if ((await writeToDevice(loaded)) && stillTheirs()) show(loaded);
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
    return changeHeld(({ coupons, ...list }) => ({ ...list, coupons: withActivated(coupons, [couponId]) }));
  },
}));

export const getCouponData = () => useCouponStore.getState().couponData;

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
  await inTurn(async stillTheirs => {
    const stored = (await device.open().read()) as StoredCoupons | undefined;
    if (!stillTheirs() || getCouponData().loadedFromStorage) return;
    if (stored?.country === getGlobalConfig().localeCountry) show(stored);
    else showNone({ loadedFromStorage: true });
  });
  return getCouponData();
}

/** The customer has got other coupons: the held ones go on being shown until the next view asks for the new ones. */
export async function outdateCoupons() {
  outdatings += 1;
  const { loaded } = await loadLocalCoupons();
  if (loaded) await changeHeld(list => ({ ...list, lastUpdated: null }));
}

/** The coupons go with their customer, and stay behind in their country. */
export function startCouponStore() {
  device.clearWhenCustomerChanges();
  subscribeSession(change => {
    activatingIds.clear();
    showNone({ loadedFromStorage: change !== 'country' });
  });
}
