/*
 * Checks that the locale of the host decides both the word for a store and the name of the loyalty
 * programme. The texts are registered once, and each row then starts a host with its own locale.
 */
import { startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { t as ebonText, initializeEbonTexts } from './ebon/translations';
import { initializePurchaseHistoryTexts, t } from './translations';

startCore();
initializePurchaseHistoryTexts();
initializeEbonTexts();

test.each([
  ['de-AT', 'Einkauf in der Filiale', 'Erhaltene PAYBACK Punkte'],
  ['mk-MK', 'Einkauf im Markt', 'Erhaltene PAYBACK Punkte'],
  ['sr-Latn-RS', 'Kupovina u prodavnici', 'Ostvareni PAYBACK bodovi'],
  ['bs-BA', 'Kupovina u prodavnici', 'Ostvareni aurelle bodovi'],
] as const)('%s names the store and the loyalty programme of its shop', (locale, inStore, points) => {
  // Comes after the registration, so the lookups below must follow the locale of the moment.
  startHost({ locale });
  expect([t('surveyLinkScreen.inStore'), ebonText('ebon.paybackPoints')]).toEqual([inStore, points]);
});
