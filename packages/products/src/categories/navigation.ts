import { EventTracker, LauncherParams, Navigator, throttle } from '@qv/core';
import { getTranslation } from '../texts/translations';

export const CATEGORIES_SCREEN_APP_KEY = 'CategoriesScreen';
export const CATEGORIES_OVERVIEW_LINK_PATTERN = 'qvLink://categoriesoverview(?:/?(.*))';

/** Opens the categories, with one of them unfolded if it is named. */
export function navigateToCategoriesScreen(initialCategory?: string) {
  const title = getTranslation('categories.pageTitle');
  throttle(() => Navigator.navigateTo(CATEGORIES_SCREEN_APP_KEY, new LauncherParams(title, { initialCategory })));
}

export function trackAndNavigateToCategoriesScreen(_link: string, [, initialCategory]: readonly string[]) {
  EventTracker.trackUserAction(
    'startpage_navigate_to',
    undefined,
    undefined,
    JSON.stringify({ target: CATEGORIES_SCREEN_APP_KEY }),
  );
  navigateToCategoriesScreen(initialCategory);
}
