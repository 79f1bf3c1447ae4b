import { Debounce, ErrorMessage, TemporaryOverlayStyle } from '@qv/core';
import { useEffect, useState } from 'react';
import { t } from '../texts/translations';
import type { PurchaseHistoryErrorKind } from './use-purchase-history';

const QUIET_MILLIS = 500;

const showMessage = () =>
  ErrorMessage.displayTemporary('PurchaseHistory', t('listOverview.errorText'), TemporaryOverlayStyle.Default);

/** Says that the receipts or the orders are missing: once for pages that come in quick succession. */
export function useMissingSourceMessage(error: PurchaseHistoryErrorKind, loading: boolean) {
  const [debounce] = useState(() => new Debounce());
  useEffect(() => {
    if (!loading && (error === 'eBon' || error === 'orderHistory')) debounce.exec(showMessage, QUIET_MILLIS);
  }, [debounce, error, loading]);
  // The message is about this list, not about the screen or the login hint that follows it.
  useEffect(() => () => clearTimeout(debounce.timeout), [debounce]);
}
