import { getGlobalConfig, once, subscribeGlobalConfig } from '@qv/core';
import { lookUpHeaderGroups } from './service/ab-test-header';
import { registerReviewsAddress } from './service/address';

/** Ratings on product pages and tiles, and "ReviewImageGallery". */
export const startReviews = once(() => {
  registerReviewsAddress(getGlobalConfig());
  subscribeGlobalConfig(registerReviewsAddress);
  lookUpHeaderGroups();
});
