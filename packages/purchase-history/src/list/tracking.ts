/*
 * Reports reloads and further pages of the purchase list as user events.
 */
import { trackUserEvent } from '@qv/core';

export const trackReload = () => trackUserEvent('purchases_reload');
export const trackLoadMore = (numberOfLoadedItems: number) =>
  trackUserEvent('purchases_load_more', { numberOfLoadedItems });
