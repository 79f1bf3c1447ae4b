import { trackUserEvent } from '@qv/core';

export const trackAccountBinding = () => trackUserEvent('payback_account_binding');
export const trackAccountBindingExpired = () => trackUserEvent('payback_account_binding_expired');
export const trackCardHelp = () => trackUserEvent('payback_card_help');
export const trackPaybackAccountUnbinding = () => trackUserEvent('payback_account_unbinding');
export const trackPaybackData = () => trackUserEvent('payback_link_data');
export const trackPaybackEWE = () => trackUserEvent('payback_link_ewe');
export const trackPaybackPoints = () => trackUserEvent('payback_link_points');
export const trackPointsHelp = () => trackUserEvent('payback_points_help');
export const trackRegistration = () => trackUserEvent('payback_registration');
export const trackServiceAgreementEWE = () => trackUserEvent('payback_service_ewe');
export const trackThirdPartyEWE = () => trackUserEvent('payback_third_party_ewe');

/** Takes the consent that the customer asks for, not the one that holds. */
export const trackPaybackConsent = (thirdPartyEweAgreedTo: boolean) =>
  trackUserEvent('payback_consent', { thirdPartyEweAgreedTo });
