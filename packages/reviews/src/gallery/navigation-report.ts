/*
 * Waits until the customer has stayed on a photo for 500 ms, then tells analytics about that move
 * alone. The returned function keeps its pause and its armed state between calls, so one gallery
 * must use the same function throughout.
 */
import { Debounce } from '@qv/core';
import type { ReviewData, Wob } from '../review/review';
import { type GallerySlider, trackReviewGalleryInteraction } from '../tracking/review-tracking';

interface Move {
  review: ReviewData;
  photoIndexSlider: number;
  photoIndexReview: number;
  isLastPhoto: boolean;
  src: GallerySlider;
}

/** Tells analytics where a series of moves ended. The gallery's own way to `startPhoto` isn't told. */
export function createNavigationReport(wob: Wob, startPhoto: number) {
  const pause = new Debounce();
  let isArmed = false;

  function send({ review, photoIndexSlider, photoIndexReview, isLastPhoto, src }: Move) {
    const track = (action: 'navigation' | 'lastImageSeen') =>
      trackReviewGalleryInteraction(action, wob, review.reviewId, src, {
        photoIndexSlider,
        photoIndexReview,
        isIncentivized: review.isIncentivized,
        hasSecondaryRatings: review.modules.some(module => module.secondaryRatingsModule),
        timestamp: Date.now(),
      });
    track('navigation');
    // The last photo gives two events, the navigation first.
    if (isLastPhoto) track('lastImageSeen');
  }

  return (move: Move) => {
    // Checked before arming, so arriving at the start is silent too: with `startPhoto` 5, moves to
    // 0 and 5 aren't told, a following one to 3 is.
    if (isArmed) pause.exec(() => send(move), 500);
    if (move.photoIndexSlider === startPhoto) isArmed = true;
  };
}
