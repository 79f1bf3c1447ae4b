/*
 * Gives the package one logger, marked with its team and cost center.
 */
import { createLogger } from '@qv/core';

export const TEAM = 'customer-coupon-center';
export const COST_CENTER = 1023313337;

export const logger = createLogger(TEAM, String(COST_CENTER));
