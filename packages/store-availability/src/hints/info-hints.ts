/*
 * Pairs each express service with its content page and builds the texts for the info button. The
 * builders are functions so that the texts are translated when a hint is built, not once when the
 * module loads.
 */
import { CONTENT_IDENTIFIERS as containers } from '@qv/integration';
import { getTranslation } from '../texts/translations';

export const CONTENT_IDENTIFIERS = {
  // The name misleads, but this container does explain the pickup.
  expressPickup: containers.expressDelivery,
  expressDelivery: containers.expresslieferung,
} as const;

/**
 * The result has the shape of infoHint in the hint model.
 */
export const buildPickupInfoHint = () => ({
  contentID: CONTENT_IDENTIFIERS.expressPickup,
  title: getTranslation('availabilitySummary.description.title'),
  iconLabelText: getTranslation('availabilitySummary.description.infoButtonTitle'),
});

export const buildDeliveryInfoHint = () => ({
  contentID: CONTENT_IDENTIFIERS.expressDelivery,
  title: getTranslation('summary.aggregateCheck.expressDelivery.descriptionLayer.title'),
  iconLabelText: getTranslation('summary.aggregateCheck.expressDelivery.descriptionLayer.linkTitle'),
});
