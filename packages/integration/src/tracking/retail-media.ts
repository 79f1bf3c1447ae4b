import { getTrackingPartnerConfig } from './partner-config';
import { PartnerWithConsent } from './tracking-partner';

const isEnabledInCountry = () => getTrackingPartnerConfig()?.trackingPartners.retailMedia.enabled ?? false;

/** The base of partners that hear of sponsored products; it sends nothing itself. */
export class RetailMedia extends PartnerWithConsent {
  name = 'retail-media';
  ucTemplateId = '9pG-0WZtbH9GkC';
  enabled = isEnabledInCountry();

  /** A partner is made before the host has told the locale, so `enabled` only speaks for Germany. */
  override async shouldTrack() {
    return this.enabled && isEnabledInCountry() && this.isConsentGiven();
  }
}
