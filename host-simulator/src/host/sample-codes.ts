import { couponQrCodes } from '../backend/coupons/scans';
import { fruitlessCodes } from '../backend/products/examples';
import { assortment, packshotUrl } from '../pictures';

export interface SampleCode {
  name: string;
  /** What the scanner reads. */
  code: string;
  picture?: string;
}

const barcodeOf = (wob: number): SampleCode[] =>
  assortment
    .filter(article => article.wob === wob)
    .map(article => ({ name: article.name, code: String(article.gtin), picture: packshotUrl(article) }));

/** What the scanner offers to scan. */
export const sampleCodes: SampleCode[] = [
  ...[649007, 285641, 1545732, 1218164].flatMap(barcodeOf),
  ...fruitlessCodes,
  ...couponQrCodes,
];

export const isCouponCode = (code: string) => code.includes('NEVO-');

/** The screen that a scan opens, with its title and launch text. */
export const launchOfScan = (code: string): [key: string, title: string, payload: string] =>
  isCouponCode(code)
    ? ['ScannedCouponScreen', 'Coupon', JSON.stringify({ scannerInput: code })]
    : ['ProductDetailLauncher', '', JSON.stringify({ product: { barcode: code } })];
