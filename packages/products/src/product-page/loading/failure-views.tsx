/*
 * Shows what the customer sees when a product can't be displayed, and reports it. A failed scan
 * gets a text of its own for each known status, a plain 400 or 404 counts as no product, and the
 * rest becomes a general error with a retry button. Scans and other failures go to different
 * tracking calls.
 */
import { Error as AppError, EventTracker, HintScreenImage, HintScreenView, statusCodeToErrorCause } from '@qv/core';
import { memo, useEffect } from 'react';
import type { DetailPageTarget } from '../../navigation/product-detail-page';
import { useT } from '../../texts/translations';

const ERROR_GROUP = '84';

/** The code is unknown, the product isn't ours, or only the stores have it. */
const scanStatuses = ['400', '404', '482'] as const;

export function NoProductFound() {
  const t = useT();
  return (
    <HintScreenView
      image={HintScreenImage.noSearchResults}
      title={t('details.error.notfound.title')}
      descriptionText={t('details.error.notfound.message')}
    />
  );
}

interface ErrorViewProps {
  statusCode?: string;
  reload: () => void;
  barcode?: DetailPageTarget['barcode'];
}

// Every drawing is reported, so one that changes nothing is spared.
export const ErrorView = memo(function ErrorView({ statusCode, reload, barcode }: ErrorViewProps) {
  const t = useT();
  // Stays undefined without a barcode, so a 482 for a product opened by its wob ends in the
  // general error. The search also narrows the string to the literals that the translation keys
  // are built from.
  const scanStatus = barcode === undefined ? undefined : scanStatuses.find(status => status === statusCode);
  const cause = statusCodeToErrorCause(statusCode);
  // Without a dependency list this runs after every drawing. The memo holds only while the props
  // stay equal, so a new reload function on each drawing of the parent would report the same
  // failure again.
  useEffect(() => {
    if (scanStatus) EventTracker.trackPageMetaInfo('product_scanning', String(barcode), null, scanStatus);
    else EventTracker.trackAlertView(ERROR_GROUP, cause);
  });

  if (scanStatus)
    return (
      <HintScreenView
        image={scanStatus === '482' ? HintScreenImage.emptyCart : HintScreenImage.noSearchResults}
        title={t(`details.error.scanning.${scanStatus}.title`)}
        descriptionText={t(`details.error.scanning.${scanStatus}.message`)}
      />
    );
  if (statusCode === '400' || statusCode === '404') return <NoProductFound />;
  return (
    <HintScreenView
      image={HintScreenImage.error}
      title={t('error.general')}
      descriptionText={new AppError(ERROR_GROUP, cause).localizedMessage()}
      buttonText={t('error.retry')}
      onButtonClick={reload}
    />
  );
});
