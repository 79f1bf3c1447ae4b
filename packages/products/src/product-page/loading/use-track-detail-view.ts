/*
 * Reports product views to both tracking interfaces. The effect sends the first report once the
 * product has arrived and stores it in a ref, which the lifecycle callback repeats on later calls.
 */
import { EventTracker, TrackingApi, useLifecycle } from '@qv/core';
import type { TrackingProduct } from '@qv/integration';
import { useEffect, useRef } from 'react';
import type { DetailPageTarget } from '../../navigation/product-detail-page';

type Barcode = DetailPageTarget['barcode'];

function trackProductView(product: TrackingProduct, barcode: Barcode) {
  EventTracker.trackPageMetaInfo('product_details', product.productId, null, null);
  TrackingApi.trackProductView(product);
  if (barcode !== undefined) EventTracker.trackPageMetaInfo('product_scanning', product.productId, null, '200');
}

/** Reports the product once it is shown, and the same again whenever the customer comes back to the screen. */
export function useTrackDetailView(product: TrackingProduct | undefined, barcode: Barcode) {
  const report = useRef<() => void>(undefined);
  const hasBeenShown = useRef(false);

  // The first call only sets the flag, since the effect takes care of the first report.
  useLifecycle(() => {
    if (hasBeenShown.current) report.current?.();
    hasBeenShown.current = true;
  });
  useEffect(() => {
    // A stored report blocks another one, so a product reloaded with a new price isn't counted as
    // a new view.
    if (!product || report.current) return;
    report.current = () => trackProductView(product, barcode);
    report.current();
  }, [product, barcode]);
}
