/*
 * Checks the coupon texts through `t`, as the app reads them, once the core has started and the
 * texts are registered. Each case then starts the host in its own locale before it looks anything
 * up.
 */
import { startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { initializeCouponTexts, t } from './translations';

startCore();
initializeCouponTexts();

// The Macedonian locale gets the German text, and `sr-Latn-RS` finds Serbian despite its script
// part. The Austrian and Serbian texts leave out the code that is passed to them.
test.each([
  ['de-DE', 'Dein Coupon konnte nicht aktiviert werden. (Code 51-43)'],
  ['mk-MK', 'Dein Coupon konnte nicht aktiviert werden. (Code 51-43)'],
  ['de-AT', 'Ihr Coupon konnte nicht aktiviert werden.'],
  ['sr-Latn-RS', 'Aktiviranje Vašeg kupona nije uspelo.'],
] as const)('%s reports a failed activation as "%s"', (locale, message) => {
  startHost({ locale });
  expect(t('user-messages.activation-failed', { errorCode: '51-43' })).toBe(message);
});

test.each([
  'bg-BG',
  'bs-BA',
  'cs-CZ',
  'de-AT',
  'de-DE',
  'hr-HR',
  'hu-HU',
  'it-IT',
  'pl-PL',
  'ro-RO',
  'sk-SK',
  'sl-SI',
  'sr-RS',
] as const)('in %s a scan points to the coupon center by the title that it has', locale => {
  startHost({ locale });
  for (const outcome of ['success', 'successPlural', 'alreadyCreated'] as const) {
    // Splitting at any style of quotation mark puts the first quoted phrase at index 1: `u odeljku
    // „Kuponi“.` yields `Kuponi`. A text that quoted something else before the title would fail.
    const [, quoted] = t(`qrCodeScan.subMessages.${outcome}`).split(/["„“”»«]/);
    expect(quoted).toBe(t('couponcenter.title'));
  }
});
