import { getTrackingPartnerConfig } from './partner-config';
import { PartnerWithConsent } from './tracking-partner';

/** The base of partners that hear of sponsored products; it sends nothing itself. */
export class RetailMedia extends PartnerWithConsent {
  name = 'retail-media';
  ucTemplateId = '9pG-0WZtbH9GkC';
  enabled = getTrackingPartnerConfig()?.trackingPartners.retailMedia.enabled ?? false;
}
