import { TrackingApi } from '@qv/core';
import type { InterestKey } from './interests';

const trackChoice = (type: string) => (interestNames: readonly InterestKey[]) =>
  TrackingApi.trackUserAction({ type, keyword: JSON.stringify({ interestNames }) });

export const trackSelectionChanged = trackChoice('interests_selection_changed');
export const trackSubmit = trackChoice('interests_submit');
export const trackDoNotShowAgainClick = () => TrackingApi.trackUserAction({ type: 'interests_dont_show_click' });
export const trackSeenMoreThanTenDaysAgo = () => TrackingApi.trackUserAction({ type: 'interests_seen_10days_ago' });
export const trackDataUsage = () => TrackingApi.trackUserAction({ type: 'interessen_dataUsage' });
