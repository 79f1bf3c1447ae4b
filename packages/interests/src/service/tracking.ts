/*
 * Reports what the customer does under fixed event names.
 */
import { trackUserEvent } from '@qv/core';
import type { InterestKey } from './interests';

/**
 * Called once for each type when the module loads; the function it returns sends the chosen keys
 * along as interestNames.
 */
const trackChoice = (type: string) => (interestNames: readonly InterestKey[]) =>
  trackUserEvent(type, { interestNames });

export const trackSelectionChanged = trackChoice('interests_selection_changed');
export const trackSubmit = trackChoice('interests_submit');
export const trackDoNotShowAgainClick = () => trackUserEvent('interests_dont_show_click');
export const trackSeenMoreThanTenDaysAgo = () => trackUserEvent('interests_seen_10days_ago');
export const trackDataUsage = () => trackUserEvent('interessen_dataUsage');
