/*
 * Opens the categories screen from code or from a link, with the category to unfold among the
 * launch parameters.
 */
import { EventTracker, LauncherParams, Navigator, throttle } from '@qv/core';
import { getTranslation } from '../texts/translations';

export const CATEGORIES_SCREEN_APP_KEY = 'CategoriesScreen';
/**
 * The slash is optional and the rest is captured: `/Haare` yields `Haare`, the bare link an empty
 * name.
 */
export const CATEGORIES_OVERVIEW_LINK_PATTERN = 'qvLink://categoriesoverview(?:/?(.*))';

const openCategories = (initialCategory?: string) =>
  Navigator.navigateTo(
    CATEGORIES_SCREEN_APP_KEY,
    new LauncherParams(getTranslation('categories.pageTitle'), { initialCategory }),
  );

/** Opens the categories, with one of them unfolded if it is named. */
export const navigateToCategoriesScreen = (initialCategory?: string) => throttle(() => openCategories(initialCategory));

export const trackAndNavigateToCategoriesScreen = (_link: string, [, initialCategory]: readonly string[]) =>
  throttle(() => {
    // Tracking sits inside the throttle, so a dropped tap isn't counted either.
    EventTracker.trackUserAction(
      'startpage_navigate_to',
      undefined,
      undefined,
      JSON.stringify({ target: CATEGORIES_SCREEN_APP_KEY }),
    );
    openCategories(initialCategory);
  });
