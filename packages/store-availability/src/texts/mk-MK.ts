/*
 * Builds the Macedonian texts by laying a handful of changes over the required texts from de-DE.
 */
import { mergeTexts } from './compose';
import { type AvailabilityTexts, requiredTexts, type TextChanges } from './de-DE';

/**
 * Shared by the basic and summary hints, so both read alike.
 */
const onlineAvailability = { codes: { PURCHASABLE: 'Достапно online' } };

/** Three texts speak Macedonian, all others German. */
const changes: TextChanges = {
  availabilitySummary: { description: { title: 'Експресно преземање во qv дрогерија' } },
  basic: { hints: { onlineAvailability } },
  summary: { hints: { onlineAvailability } },
};

export const mkMK: AvailabilityTexts = mergeTexts(requiredTexts, changes);
