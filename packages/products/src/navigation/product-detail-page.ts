import { LauncherParams, Navigator } from '@qv/core';
import type { ScrollAnchor } from '@qv/integration';

export const PRODUCT_DETAIL_PAGE_KEY = 'ProductDetailLauncher';
export const PRODUCT_DETAILPAGE_LINK_PATTERN = 'qvLink://productdetailpage/(wob|gtin)/(\\d*)';

/** Names the product by one of its numbers. */
export interface DetailPageTarget {
  wob?: number | string;
  gtin?: number | string;
  /** Scanned by the customer. */
  barcode?: number | string;
  /** Given by the host; looked up like a barcode. */
  id?: number | string;
  scrollAnchor?: ScrollAnchor;
}

export function navigateToProductDetailPage({ wob, barcode, gtin, scrollAnchor }: DetailPageTarget, title = '') {
  Navigator.navigateTo(
    PRODUCT_DETAIL_PAGE_KEY,
    new LauncherParams(title, { product: { wob, barcode, gtin, scrollAnchor } }),
  );
}

export function navigateToDetailPage(_link: string, [, kind, number]: readonly string[]) {
  if (kind === 'wob' || kind === 'gtin') navigateToProductDetailPage({ [kind]: number });
}
