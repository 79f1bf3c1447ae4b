/*
 * Sets up the logger and the error context that mark this package's reports as customer messaging.
 */
import { createLogger, type ErrorContext } from '@qv/core';

export const logger = createLogger('customer-messaging', '1023313333');
export const errorContext: ErrorContext = {
  scope: 'customer-messaging',
  team: 'customer-messaging',
  'qv-costcenter': 1023313333,
};
