/*
 * Turns the sample shoppers into lists of past purchases. An index, 0 for the newest, drives it
 * all: it picks a written sample or makes an everyday one, counts the id down and sets the day and
 * time of the visit. Nothing is random, so only the current date moves the visits.
 */
import type { EBon } from '@qv/purchase-history';
import { priceOf, toServiceTime } from '../orders/orders';
import { getMoney } from '../products/prices';
import { perShopper } from '../services';
import { type SampleReceipt, type SampleShopper, sampleShoppers } from './examples';

const DAY = 86_400_000;
// With the seven orders, they fill two pages and begin a third.
const RECEIPTS = 38;

export interface Receipt extends EBon {
  placedAt: string;
}

/**
 * The list is doubled so that a choice may run past its end: with 11 usual articles, index 7
 * starts at 21 % 11 = 10 and takes 1 + 21 % 5 = 2, the last article and then the first.
 */
const makeEverydayReceipt = ({ usual }: SampleShopper, index: number): SampleReceipt => ({
  wobs: [...usual, ...usual].slice((index * 3) % usual.length).slice(0, 1 + ((index * 3) % 5)),
  discount: index % 3 === 0 ? 50 + (index % 4) * 25 : undefined,
});

function getAmounts({ wobs, discount }: SampleReceipt, country: string) {
  const { code, second, fromEuroCents } = getMoney(country);
  const saved = discount && fromEuroCents(discount);
  // Still in hundredths of the country's money; the division by 100 comes last, after the second
  // currency is worked out and rounded.
  const total = wobs.reduce((sum, wob) => sum + fromEuroCents(priceOf(wob)), 0) - (saved ?? 0);
  return {
    currency: code,
    totalAmount: total / 100,
    discount: saved && saved / 100,
    ...(second && {
      secondaryCurrency: second.currency,
      exchangeRate: second.rate,
      totalAmountSecondaryCurrency: Math.round(total * second.rate) / 100,
      discountSecondaryCurrency: saved && Math.round(saved * second.rate) / 100,
    }),
  };
}

/** While the stores are open, and at another minute each time. */
function getTimeOfVisit({ daysBetweenVisits }: SampleShopper, index: number) {
  const day = toServiceTime(Date.now() - (1 + index * daysBetweenVisits) * DAY).slice(0, 10);
  // The remainder stays below ten hours, so visits fall between 09:00 and 19:00 at +01:00. Index 0
  // gives 18,479 seconds, which is 14:07:59.
  return toServiceTime(Date.parse(`${day}T09:00:00+01:00`) + ((18_479 + index * 7919) % 36_000) * 1000);
}

function toReceipt(shopper: SampleShopper, index: number, country: string): Receipt {
  const sample = shopper.latest[index] ?? makeEverydayReceipt(shopper, index);
  const placedAt = getTimeOfVisit(shopper, index);
  const { street, zip, city } = sample.abroad?.address ?? shopper.store;
  return {
    id: String(shopper.newestId - index),
    placedAt,
    date: placedAt.slice(0, 10),
    time: placedAt.slice(11, 19),
    followUpOrder: sample.isRegisteredLate ?? false,
    ...getAmounts(sample, sample.abroad?.country ?? country),
    totalPaybackPoints: sample.points,
    hasDownloadableReceipt: !sample.isBare,
    address: sample.isBare ? undefined : { street, zip, city },
    bonItems: sample.wobs.map(wob => ({ wob })),
  };
}

/** The receipts of a shopper, the newest first. */
export const createReceipts = () =>
  perShopper(({ customerId = '', locale }): Receipt[] => {
    const shopper = sampleShoppers[customerId];
    return shopper ? Array.from({ length: RECEIPTS }, (_, index) => toReceipt(shopper, index, locale.slice(-2))) : [];
  });
