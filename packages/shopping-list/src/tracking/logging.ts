/*
 * Sets the team and cost details for the shopping list's error contexts and logger.
 */
import { createLogger, type ErrorContext, getGlobalConfig } from '@qv/core';
import { useCallback, useState } from 'react';

const TEAM = 'nubo';
const COST_CENTER = 1023313345;
const FIRST_SHIFT_WOB = 1_000_000;

const errorContext = { team: TEAM, service: 'shoppinglist-app', 'qv-costcenter': COST_CENTER };
export const shoppingListErrorContext: ErrorContext = { ...errorContext, scope: 'shoppingList' };
export const checkableListErrorContext: ErrorContext = { ...errorContext, scope: 'checkableList' };

/**
 * The initializer runs on the first render, so a component keeps one logger and callbacks
 * depending on it stay stable.
 */
export const useNuboLogger = () => useState(() => createLogger(TEAM, String(COST_CENTER)))[0];

/** Tells the team where short article numbers are still about. */
export function useShiftWobLogger(wob: number) {
  const logger = useNuboLogger();
  const { locale } = getGlobalConfig();
  return useCallback(() => {
    // Runs when the callback is called, not on render: 999999 is logged, 1000000 is not.
    if (wob < FIRST_SHIFT_WOB) logger.info('Received NON-SHIFT WOB', 'shoppinglist-button', { wob, locale });
  }, [wob, locale, logger]);
}
