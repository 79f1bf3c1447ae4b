/*
 * Tells the customer that nothing can be complained about here and leads to the shop's contact
 * page, which opens externally. Showing the view and opening the page are tracked separately.
 */
import { RaZavoDuridid } from '@qv/core';
import { EmptyView, ErrorCodeTypes } from '@qv/design-system';
import { useEffect } from 'react';
import { useLoadedShopUrl } from '../service/address';
import { t } from '../texts/translations';
import { trackNavigateToContactForm, trackOpenNotComplainableView } from './tracking';

export function NotComplainableView() {
  const shopUrl = useLoadedShopUrl();
  useEffect(trackOpenNotComplainableView, []);

  function openContactPage() {
    // Until the shop address is there, a press neither opens nor tracks anything.
    if (!shopUrl) return;
    RaZavoDuridid.openExternally(`${shopUrl}/contact`);
    trackNavigateToContactForm();
  }

  const label = t('order.complaint.contactSupportLink');
  return (
    <EmptyView
      errorCode={ErrorCodeTypes.CONTACT_CUSTOMER_SERVICE}
      headline={t('order.complaint.notComplainable.generalTitle')}
      text={t('order.complaint.notComplainable.generalHint')}
      buttonText={label}
      buttona11yLabel={label}
      onPress={openContactPage}
    />
  );
}
