/*
 * Shared by the error boundaries of the rating and review sections.
 */
import type { ErrorContext } from '@qv/core';

export const errorContext: ErrorContext = { 'qv-costcenter': 1023313307, scope: 'review-module', team: 'brissel' };
