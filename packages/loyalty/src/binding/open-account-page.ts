import { RaZavoDuridid } from '@qv/core';
import { t } from '../texts/translations';

/** Opens a loyalty page of the customer's account, on which the binding may change. */
export const openAccountPage = (url: string, reloadAccountBinding: () => void) =>
  RaZavoDuridid.openAuthenticated(url, t('app.webViewTitle'), reloadAccountBinding);
