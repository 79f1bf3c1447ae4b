/*
 * Connects the package to the app: it registers the service address, the gallery screen and the
 * embeddings that product pages and tiles ask for. What depends on the country hangs on config
 * subscriptions, the rest is registered straight away. The whole start runs once, however often it
 * is called.
 */
import { getGlobalConfig, once, registerComponent, subscribeGlobalConfig } from '@qv/core';
import { registerDetailEmbedding, registerScrollableDetailEmbedding, registerTileEmbedding } from '@qv/integration';
import { PhotoGallery } from './gallery/photo-gallery';
import { showsReviews } from './product-page/country';
import { RatingSection } from './product-page/rating-section';
import { ReviewSection } from './product-page/review-section';
import { lookUpHeaderGroups } from './service/ab-test-header';
import { registerReviewsAddress } from './service/address';
import { ProductRatingTile } from './stars/product-rating-tile';
import { initializeReviewTexts } from './texts/translations';

// The registry would keep a second registration beside the first.
const lendReviewSection = once(() =>
  registerDetailEmbedding({
    key: 'reviewSection',
    placement: 'review',
    getEmbedding: product => <ReviewSection {...product} />,
  }),
);

/** Ratings on product pages and tiles, and "ReviewImageGallery". */
export const startReviews = once(() => {
  // Sets the address from the present config, so that it can be read before a host has reported;
  // the subscription then follows each change.
  registerReviewsAddress(getGlobalConfig());
  subscribeGlobalConfig(registerReviewsAddress);
  registerComponent('ReviewImageGallery', props => <PhotoGallery {...props} />);
  lookUpHeaderGroups();

  registerScrollableDetailEmbedding({
    key: 'ratingSection',
    placement: 'rating',
    getEmbedding: (product, scrollToPlacementSection) => (
      <RatingSection {...product} scrollToPlacementSection={scrollToPlacementSection} />
    ),
  });
  // Nothing takes the section back when a later config fails the check.
  subscribeGlobalConfig(config => {
    if (showsReviews(config)) lendReviewSection();
  });
  registerTileEmbedding({
    key: 'rating',
    order: 1,
    placement: 'rating',
    // The tile's other fields stop here.
    getEmbedding: ({ ratingValue, ratingCount }) => (
      <ProductRatingTile ratingValue={ratingValue} ratingCount={ratingCount} />
    ),
  });
  initializeReviewTexts();
});
