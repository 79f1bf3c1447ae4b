import { createRepeatCheck, trackUserEvent } from '@qv/core';

const isRepeat = createRepeatCheck(300);

/** What a press leads to opens once, however quickly it is repeated, and is counted once. */
const trackPress = (type: string) => () => {
  if (!isRepeat(type)) trackUserEvent(type);
};

export const trackAccountBinding = trackPress('payback_account_binding');
export const trackAccountBindingExpired = trackPress('payback_account_binding_expired');
export const trackCardHelp = trackPress('payback_card_help');
export const trackPaybackAccountUnbinding = trackPress('payback_account_unbinding');
export const trackPaybackData = trackPress('payback_link_data');
export const trackPaybackEWE = trackPress('payback_link_ewe');
export const trackPaybackPoints = trackPress('payback_link_points');
export const trackPointsHelp = trackPress('payback_points_help');
export const trackRegistration = trackPress('payback_registration');
export const trackServiceAgreementEWE = trackPress('payback_service_ewe');
export const trackThirdPartyEWE = trackPress('payback_third_party_ewe');

/** Takes the consent that the customer asks for, not the one that holds. */
export const trackPaybackConsent = (thirdPartyEweAgreedTo: boolean) =>
  trackUserEvent('payback_consent', { thirdPartyEweAgreedTo });
