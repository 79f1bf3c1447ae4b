import { EventTracker, type SystemAction } from './event-tracker';

export interface TrackEventOptions {
  /** Sent as text; an empty one and 0 are none. */
  gtin?: number | string | null;
  useForPersonalization?: boolean;
}

function track(send: (action: SystemAction) => void, type: string, payload: unknown, options: TrackEventOptions = {}) {
  try {
    const { gtin, useForPersonalization } = options;
    send({ type, gtin: gtin ? String(gtin) : null, keyword: JSON.stringify(payload), useForPersonalization });
  } catch {
    // Tracking never stops the shop.
  }
}

/** Tells the host's analytics what a customer did. The payload, if any, travels as JSON in the keyword. Never throws. */
export const trackUserEvent = (type: string, payload?: unknown, options?: TrackEventOptions) =>
  track(EventTracker.trackUserActionWith, type, payload, options);

/** As `trackUserEvent`, for what the app did by itself. */
export const trackSystemEvent = (type: string, payload?: unknown, options?: TrackEventOptions) =>
  track(EventTracker.trackSystemActionWith, type, payload, options);
