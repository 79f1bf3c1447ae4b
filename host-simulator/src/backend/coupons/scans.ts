/*
 * Decides what a scanned coupon code brings. A code either grants offers, whose outcome depends on
 * what the customer holds, or has one fixed answer for everybody. Granting itself is left to the
 * function the caller passes in, so nothing is stored here.
 */
import { inLocalMoney } from '../products/prices';
import { refuse } from '../routes';
import { offers, type QvOffer } from './offers';
import { toScanRecord } from './records';

/**
 * When both are given, grants wins and the answer is never read.
 */
interface QrCode {
  name: string;
  /** Once for each customer. */
  grants?: QvOffer[];
  /** Whatever the customer holds. */
  answer?: unknown;
}

/** The printed codes by their id: one for each thing that can come of a scan. */
const qrCodes: Record<string, QrCode> = {
  12345: { name: 'Ein Coupon', grants: [offers.handCream] },
  23456: { name: 'Zwei Coupons', grants: [offers.babyBath, offers.deodorant] },
  34567: { name: 'Ein Coupon ohne Vorschau', answer: [{ status: 'SUCCESS', couponStammdaten: null }] },
  45678: { name: 'Ein Coupon, den Du schon hast', answer: [{ status: 'ALREADY_CREATED', couponStammdaten: null }] },
  56789: { name: 'Ein Coupon, dessen Aktion vorbei ist' },
  67890: { name: 'Ein Coupon, dessen Dienst gestört ist', answer: refuse(503) },
};

/**
 * The printed code is the id behind a prefix, such as NEVO-12345, while the lookup of a scan
 * expects the bare id.
 */
export const couponQrCodes = Object.entries(qrCodes).map(([id, { name }]) => ({ name, code: `NEVO-${id}` }));

export function answerScan(scanId: string, locale: string, grant: (offer: QvOffer) => boolean) {
  // An unknown id and a known code with neither grants nor answer both end up with the FAILED
  // default.
  const { grants, answer = [{ status: 'FAILED', couponStammdaten: null }] } = qrCodes[scanId] ?? {};
  if (!grants) return answer;
  // Calls grant once for each offer, so a code for two coupons can report one as new and the other
  // as held already.
  return grants.map(offer =>
    grant(offer)
      ? { status: 'SUCCESS', couponStammdaten: inLocalMoney(toScanRecord(offer), locale) }
      : { status: 'ALREADY_CREATED', couponStammdaten: null },
  );
}
