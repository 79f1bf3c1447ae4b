import { getGlobalConfig, once, registerComponent, subscribeGlobalConfig } from '@qv/core';
import { PhotoGallery } from './gallery/photo-gallery';
import { lookUpHeaderGroups } from './service/ab-test-header';
import { registerReviewsAddress } from './service/address';

/** Ratings on product pages and tiles, and "ReviewImageGallery". */
export const startReviews = once(() => {
  registerReviewsAddress(getGlobalConfig());
  subscribeGlobalConfig(registerReviewsAddress);
  registerComponent('ReviewImageGallery', props => <PhotoGallery {...props} />);
  lookUpHeaderGroups();
});
