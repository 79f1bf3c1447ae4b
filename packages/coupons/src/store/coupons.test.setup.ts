import { startCore } from '@qv/core';
import { passTime, type SimulatedHost, startHost } from '@qv/host-simulator/testing';
import { initCouponModule } from '../start';
import { getCouponData } from './coupon-store';

export const LIST = 'GET /coupons/v3/coupons';
export const ACTIVATION = 'POST /coupons/v3/coupons/:couponId/activation';

/** Some of Anna's, by their ids. */
export const [HAIR_CARE, NAPPIES, HAIR_POINTS, PRIZE_DRAW] = [7101, 7102, 880201, 880205];

export function startCouponTests() {
  startCore();
  initCouponModule();
}

/** A phone on which the load of the login has ended, and nothing has been heard of the app since. */
export async function startSettledHost(surroundings: Parameters<typeof startHost>[0]) {
  const host = startHost(surroundings);
  await passTime(10);
  host.forget();
  return host;
}

export const getActivation = (couponId: number) =>
  getCouponData().coupons.find(coupon => coupon.couponId === couponId)?.activation;

export const getMessages = (host: SimulatedHost) => host.messages.map(({ text }) => text);

export const getUserActions = (host: SimulatedHost, type: string) =>
  host
    .calls('EventTracker', 'trackUserAction')
    .filter(([tracked]) => tracked === type)
    .map(([, , , keyword]) => JSON.parse(keyword as string));
