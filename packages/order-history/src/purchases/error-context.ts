import type { ErrorContext } from '@qv/core';

/** Each screen puts in a `service` of its own. */
export const errorBoundariesContext = {
  scope: 'purchasehistory',
  team: 'nubo',
  service: 'purchasehistory',
  'qv-costcenter': 1023313345,
} as const satisfies ErrorContext;
