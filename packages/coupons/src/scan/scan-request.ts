import { fetch, UrlProvider, withoutNulls } from '@qv/core';
import type { RedemptionChannel } from '../coupon/coupon';
import { COUPON_CENTER_URL_KEY } from '../service/url-keys';

/** What the service tells about a coupon that is on its way to the customer. */
export interface ScannedCouponStammdaten {
  /** "LUMENO" for the family programme. */
  programType?: string;
  imageUrl?: string;
  headline?: string;
  legalLabel?: string;
  discountValue?: string;
  redemptionChannel?: RedemptionChannel;
}

export interface QrScanResult {
  status?: string;
  couponStammdaten?: ScannedCouponStammdaten;
}

export type ScannedCouponStatus = 'PENDING' | 'SUCCESS' | 'ALREADY_CREATED' | 'FAILED' | 'REQUEST_FAILED';

export const getScanId = (scannerInput?: string) => scannerInput?.split('NEVO-')[1];

function toPathSegment(scanId = '') {
  // Anybody can print a code, and encoding leaves dots alone: they would lead the customer's token to another path.
  if (['', '.', '..'].includes(scanId)) throw new Error('The scanned code has no usable id.');
  return encodeURIComponent(scanId);
}

const NOT_THROUGH: QrScanResult[] = [{ status: 'REQUEST_FAILED' }];

/** Fails for an unusable id or answer; a request that didn't get through is a result like the others. */
export async function sendNevoEvent(scanId?: string): Promise<QrScanResult[]> {
  const url = `${UrlProvider.readUrl(COUPON_CENTER_URL_KEY)}/v1/qr_scan/${toPathSegment(scanId)}`;
  const response = await fetch(url, { method: 'post' }).catch(() => undefined);
  if (!response) return NOT_THROUGH;

  const answer = await (response.ok ? response.json() : response.json().catch(() => undefined));
  if (Array.isArray(answer)) return withoutNulls(answer) as QrScanResult[];
  if (!response.ok) return NOT_THROUGH;
  throw new Error('The answer to a scan is no list.');
}

const BY_PRECEDENCE = ['SUCCESS', 'ALREADY_CREATED', 'REQUEST_FAILED'] as const;

export const determineOverallStatus = (results: QrScanResult[]): ScannedCouponStatus =>
  BY_PRECEDENCE.find(status => results.some(result => result.status === status)) ?? 'FAILED';

export const extractCouponStammdaten = (results: QrScanResult[]): ScannedCouponStammdaten[] =>
  results.flatMap(({ status, couponStammdaten }) => (status === 'SUCCESS' && couponStammdaten) || []);
