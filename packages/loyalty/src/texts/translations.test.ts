/*
 * Checks the heading of the binding page for several locales. The core and the texts are set up
 * once for the file, while each row starts a host with its own locale.
 */
import { startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { initializeLoyaltyTexts, t } from './translations';

startCore();
initializeLoyaltyTexts();

test.each([
  ['de-AT', 'Mein qv Konto mit PAYBACK verknüpfen'],
  ['sr-Latn-RS', 'Povežite qv nalog sa programom qv aurelle'],
  ['mk-MK', 'Mein qv-Konto mit PAYBACK verknüpfen'],
  ['it-IT', ' '],
] as const)('%s heads the binding page with "%s"', (locale, heading) => {
  startHost({ locale });
  expect(t('app.bindingPage.heading')).toBe(heading);
});
