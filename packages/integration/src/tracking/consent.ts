import { Usercentrics } from '@qv/core';

/** Whether the customer agreed to a service. Fails when the consent platform does: then nothing may be sent. */
export async function isConsentGivenFor(templateId: string | undefined): Promise<boolean> {
  const consents = await Usercentrics.getDpsStatus();
  return templateId !== undefined && Object.hasOwn(consents ?? {}, templateId) && consents[templateId] === true;
}
