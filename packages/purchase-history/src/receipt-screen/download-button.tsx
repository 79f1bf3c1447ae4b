/*
 * Offers the receipt as a PDF, which the host's viewer opens, and reports each press that starts a
 * download.
 */
import { ErrorMessage, trackUserEvent } from '@qv/core';
import { Button } from '@qv/design-system';
import { useTenantContext } from '@qv/order-history';
import { useState } from 'react';
import { downloadEBon, type EBon } from '../receipt/ebon';
import { t } from '../texts/ebon/translations';

const trackFileDownload = (followUpOrder: boolean) =>
  trackUserEvent(
    'ebons_download_file',
    { type: followUpOrder ? 'FOLLOW_UP_ORDER' : 'STANDARD' },
    { useForPersonalization: true },
  );

/**
 * One document at a time: the button is disabled until the viewer has taken the file or refused
 * it.
 */
export function DownloadButton({ eBon }: { eBon: EBon }) {
  const { backendUrl } = useTenantContext();
  const [isDownloading, setDownloading] = useState(false);

  async function download() {
    setDownloading(true);
    // Reported before the outcome is known, so an attempt that fails counts as well.
    trackFileDownload(eBon.followUpOrder);
    try {
      await downloadEBon(backendUrl, eBon);
    } catch {
      ErrorMessage.displayTemporary('EbonDetails', t('error.download.text'));
    } finally {
      // Runs after a failure too; otherwise the button would stay disabled and nobody could try
      // again.
      setDownloading(false);
    }
  }
  const label = t('ebon.download');
  return (
    <Button
      kind="secondary"
      accessibilityLabel={label}
      disabled={isDownloading}
      onPress={download}
      testID="ebons-item-download-button"
    >
      {label}
    </Button>
  );
}
