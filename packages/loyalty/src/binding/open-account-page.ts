import { createRepeatCheck, RaZavoDuridid } from '@qv/core';
import { t } from '../texts/translations';

const isRepeat = createRepeatCheck(300);

/** Opens a loyalty page of the customer's account, on which the binding may change. */
export function openAccountPage(url: string, reloadAccountBinding: () => void) {
  if (!isRepeat(url)) RaZavoDuridid.openAuthenticated(url, t('app.webViewTitle'), reloadAccountBinding);
}
