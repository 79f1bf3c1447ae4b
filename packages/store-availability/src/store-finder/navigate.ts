import { StoreFinder } from '@qv/core';

/** `callback` is called when the store finder closes. */
export const navigateToStorefinder = (callback?: () => void) => StoreFinder.openStoreFinder(() => callback?.());
