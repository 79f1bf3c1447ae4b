/*
 * Hands user and system events to the core, with an article's optional gtin in the third argument.
 */
import { trackSystemEvent, trackUserEvent } from '@qv/core';

type Gtin = number | string;

export const trackUserAction = (type: string, payload: object, gtin?: Gtin) => trackUserEvent(type, payload, { gtin });

export const trackSystemAction = (type: string, payload: object, gtin?: Gtin) =>
  trackSystemEvent(type, payload, { gtin });
