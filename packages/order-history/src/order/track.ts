import { TrackingApi } from '@qv/core';
import { runQuietly } from '@qv/integration';

/** Tells the host's analytics what the customer did. Never fails. */
export function trackOrderAction(type: string, keyword?: string) {
  runQuietly(() => TrackingApi.trackUserAction({ type, keyword }));
}
