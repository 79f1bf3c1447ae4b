/*
 * Reports how a scan ended, as one page name with a varying status.
 */
import { useEffect, useEffectEvent } from 'react';
import { trackPageMetaInfo } from '../tracking/track';

export type PageStatus = 'success' | 'not_logged_in' | 'already_created' | 'failed';

export interface ScanViewProps {
  scannerInput?: string;
}

export const trackQrCodeScanPageMetaInfo = (scannerInput: string | undefined, status: PageStatus) =>
  trackPageMetaInfo('qrcode_scan', scannerInput, null, status);

/** Records the page once, when its view appears. */
export function usePageRecord(scannerInput: string | undefined, status: PageStatus) {
  // Reads the input and status of the latest render, while the empty dependency list ties the
  // effect to the mount.
  const record = useEffectEvent(() => trackQrCodeScanPageMetaInfo(scannerInput, status));
  useEffect(() => {
    record();
  }, []);
}
