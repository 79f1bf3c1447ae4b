/*
 * Turns the results of the availability check into the models behind the cart's banners for online
 * orders, express delivery and express pickup. Each builder combines the check's code with the
 * state of its own way of delivery, and picks a text key under its own prefix. Delivery and pickup
 * yield undefined when they are not offered. A banner counts as purchasable only with the final
 * code OK.
 */
import { formatWeekdayAndDate } from '@qv/core';
import type { CartItem, CheckAvailabilityFeatureResult } from '@qv/integration';
import { type AvailabilityHintModel, type HintCode, toKey } from '../hints/hint';
import { buildDeliveryInfoHint, buildPickupInfoHint } from '../hints/info-hints';
import { offersDelivery, offersPickup } from '../hints/offers';
import { findOnlineDetail } from '../hints/online-details';
import { findStoreDetail } from '../hints/store-details';
import type {
  ExpressDeliveryStatus,
  OnlineDeliveryTimeBounds,
  PickupStoreState,
  PickupStoreStatus,
  PickupTime,
  StoreAddress,
} from '../inputs/inputs';
import type { CheckSummary, OvzCheckSummary } from '../service/records';

const ONLINE = 'summary.aggregateCheck.onlineAvailability.banner';
const DELIVERY = 'summary.aggregateCheck.expressDelivery.banner';
const PICKUP = 'summary.aggregateCheck.storeAvailability.banner';

export function buildOnlineSummaryHint(
  summary?: OvzCheckSummary,
  bounds?: OnlineDeliveryTimeBounds,
): AvailabilityHintModel {
  // A missing summary becomes an error banner rather than no banner, so the online way is always
  // represented.
  if (!summary) return { code: 'ERROR', hintText: toKey(ONLINE, 'ERROR'), isPurchasable: false };
  const code = summary.status?.code;
  const hintText = toKey(ONLINE, findOnlineDetail(summary.status?.details));
  return { code, hintText, values: bounds, isPurchasable: code === 'OK' };
}

export function buildDeliverySummaryHint(
  summary: CheckSummary | undefined,
  deliveryStatus: ExpressDeliveryStatus | undefined,
  flags: CheckAvailabilityFeatureResult = {},
): AvailabilityHintModel | undefined {
  // Also narrows deliveryStatus, which is read below without a check for undefined.
  if (!offersDelivery(deliveryStatus, flags)) return undefined;
  if (!summary) return { code: 'ERROR', hintText: toKey(DELIVERY, 'ERROR'), isPurchasable: false };
  // An error of the delivery service outweighs the stock check: with status ERROR and a summary of
  // OK the code is ERROR, and isPurchasable becomes false.
  const code = deliveryStatus.status === 'ERROR' ? 'ERROR' : summary.status?.code;
  return {
    code,
    hintText: getHintText(deliveryStatus, summary),
    values: getValues(deliveryStatus),
    subText: getSubText(deliveryStatus, summary),
    infoHint: buildDeliveryInfoHint(),
    isPurchasable: code === 'OK',
  };
}

/**
 * Follows the same precedence as the code: the delivery service's own message first, then the
 * title for a good check, else the detail found in the summary.
 */
export function getHintText({ status, message }: ExpressDeliveryStatus, summary: CheckSummary) {
  if (status === 'ERROR') return toKey(DELIVERY, message);
  return toKey(DELIVERY, summary.status?.code === 'OK' ? 'TITLE' : findStoreDetail(summary.status?.details));
}

export function getSubText({ status, message, messageParam, timeslot }: ExpressDeliveryStatus, summary: CheckSummary) {
  // The time slot is named only when both the delivery service and the stock check say OK, so no
  // time is promised for a cart that can't be delivered.
  if (status === 'OK' && summary.status?.code === 'OK' && timeslot?.date) return toKey(DELIVERY, timeslot.date);
  if (message === 'MAXIMUM_ARTICLE_COUNT_EXCEEDED' && messageParam) return toKey(DELIVERY, 'MAXIMUM_ARTICLE_COUNT');
  return undefined;
}

export function getValues({ message, messageParam, timeslot }: ExpressDeliveryStatus) {
  // Comes before the slot, since this message needs a number for its text: a messageParam of '10'
  // becomes the count 10.
  if (message === 'MAXIMUM_ARTICLE_COUNT_EXCEEDED') return { count: Number(messageParam) };
  if (!timeslot) return undefined;
  const { dateParam, from, to } = timeslot;
  // Date and time are joined because a string with a time is parsed as local time, whereas a bare
  // date would be read as UTC and could fall on the day before. For example, 2024-05-06 and 08:00
  // give 2024-05-06T08:00.
  const date = dateParam && from && formatWeekdayAndDate(new Date(`${dateParam}T${from}`));
  return date ? { date, from, to } : { from, to };
}

/** Why a store packs no order, whatever the cart holds. */
const obstacles: Record<Exclude<PickupStoreStatus, 'IS_ALLOWED'>, { code: HintCode; name: string }> = {
  NO_STORE_SELECTED: { code: 'EMPTY', name: 'NO_STORE_SELECTED' },
  STORE_CLOSED_4EVER: { code: 'ERROR', name: 'STORE_CLOSED_4EVER' },
  CONSTANTLY_NOT_ALLOWED: { code: 'ERROR', name: 'EXPRESS_PICKUP_NOT_ALLOWED' },
  EMERGENCY_OFF: { code: 'ERROR', name: 'EXPRESS_PICKUP_TEMPORARILY_NOT_ALLOWED' },
};

function findObstacle(status: PickupStoreStatus, pickupTime?: PickupTime) {
  if (status !== 'IS_ALLOWED') return obstacles[status];
  // A store that allows pickup but has no pickup time is treated like one that is temporarily
  // switched off.
  return pickupTime ? undefined : obstacles.EMERGENCY_OFF;
}

/**
 * An obstacle of the store wins over the result for the items: IS_ALLOWED with code OK but without
 * a pickupTime still gives ERROR.
 */
export const getPickupBannerCode = (status: PickupStoreStatus, code?: HintCode, pickupTime?: PickupTime) =>
  findObstacle(status, pickupTime)?.code ?? code;

/**
 * Uses the same obstacle as the code, so text and code can't contradict each other. Without an
 * obstacle or a detail the text falls back to ERROR.
 */
export const getPickupBannerText = (detail: string | undefined, status: PickupStoreStatus, pickupTime?: PickupTime) =>
  toKey(PICKUP, findObstacle(status, pickupTime)?.name ?? detail ?? 'ERROR');

export function buildPickupSummaryHint(
  summary: CheckSummary | undefined,
  pickupState: PickupStoreState,
  flags: CheckAvailabilityFeatureResult,
  items: readonly CartItem[],
): AvailabilityHintModel | undefined {
  if (!offersPickup(flags)) return undefined;
  const { status, address, pickupTime } = pickupState;
  const code = getPickupBannerCode(status, summary?.status?.code, pickupTime);
  // values stays undefined without a pickup time, and the address is left out when no store is
  // selected.
  return {
    code,
    hintText: getPickupBannerText(findStoreDetail(summary?.status?.details), status, pickupTime),
    values: pickupTime && { pickupDate: pickupTime.date, pickupTime: pickupTime.time },
    subText: status === 'NO_STORE_SELECTED' ? undefined : buildAddress(address),
    infoHint: buildPickupInfoHint(),
    items,
    isPurchasable: code === 'OK',
  };
}

/**
 * Drops undefined and empty parts first, so no separator is left dangling.
 */
const join = (separator: string, ...parts: (string | undefined)[]) => parts.filter(Boolean).join(separator);

/**
 * Kaiserstraße 41 without an addition, in Karlsruhe, gives 'Kaiserstraße 41, Karlsruhe'; an
 * undefined address gives an empty string.
 */
export const buildAddress = (address: StoreAddress | undefined) =>
  join(', ', join(' / ', address?.street, address?.streetAdditional), address?.city);
