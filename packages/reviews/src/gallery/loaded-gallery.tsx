/*
 * Keeps a large photo slider, a thumbnail bar and the review of the current photo in step. Both
 * sliders work on one flat list of photos, and `findPhoto` turns an index in it into a review and
 * a place within that review. A move of the photo slider comes in through `onIndexChange`, which
 * tells analytics and then changes the review and the dots. A pressed thumbnail goes through
 * `requestedOffset`, and `activeGallery` records which slider leads.
 */
import { useCallback, useState } from 'react';
import { Animated } from 'react-native';
import type { GalleryPhoto, ReviewData, Wob } from '../review/review';
import { ReviewDisplay } from '../review/review-display';
import { PHOTO_SHARE } from '../review/room';
import { useGlide } from '../review/use-glide';
import { createNavigationReport } from './navigation-report';
import { PhotoArea } from './photo-area';
import { renderPhotoIndicators } from './photo-indicators';
import { countPhotos, countPhotosToEnd, findPhoto } from './photo-positions';
import { type ActiveGallery, type GalleryId, NO_SLIDER, PHOTO_SLIDER } from './synced-gallery';
import { ThumbnailBar } from './thumbnail-bar';

const BAR_HIDES_BEYOND = 20;
const OUT_OF_VIEW = 100;

interface LoadedGalleryProps {
  wob: Wob;
  reviews: readonly ReviewData[];
  photos: readonly GalleryPhoto[];
  /** The review to start at. */
  position: number;
  loadMore: () => void;
}

/** From back to front: the review, the thumbnails, the photos. */
export function LoadedGallery({ wob, reviews, photos, position, loadMore }: LoadedGalleryProps) {
  // Turns a review's position into a photo's index: with 2, 3 and 1 photos, position 2 starts at
  // photo 2 + 3 = 5. The limits keep it within the list, and at 0 when there are no photos.
  const startPhoto = Math.max(0, Math.min(countPhotos(reviews.slice(0, position)), photos.length - 1));
  const [shown, setShown] = useState(() => findPhoto(reviews, startPhoto, 0));
  const [activeGallery, setActiveGallery] = useState<ActiveGallery>(NO_SLIDER);
  const [requestedOffset, setRequestedOffset] = useState(0);
  // Keeps the first height that isn't 0. The area's height follows `photoFlex`, so later layouts
  // must not change it.
  const [photoAreaHeight, setPhotoAreaHeight] = useState(0);
  // Made once, because it holds the running pause and whether the start was reached. A new one for
  // each drawing would forget both.
  const [reportMove] = useState(() => createNavigationReport(wob, startPhoto));
  const [{ photoFlex, barShift, offsetPercent }] = useState(() => ({
    photoFlex: new Animated.Value(PHOTO_SHARE.usual),
    barShift: new Animated.Value(0),
    offsetPercent: new Animated.Value(0),
  }));

  const shiftBar = useGlide(barShift, 40, true);
  const onReviewScroll = useCallback((y: number) => shiftBar(y > BAR_HIDES_BEYOND ? OUT_OF_VIEW : 0), [shiftBar]);

  function onIndexChange(photoIndex: number) {
    const place = findPhoto(reviews, photoIndex, shown.reviewIndex);
    // A place without a review is neither told nor shown, so the last good one stays.
    const review = reviews[place.reviewIndex];
    if (!review) return;
    reportMove({
      review,
      photoIndexSlider: photoIndex,
      photoIndexReview: place.photoIndexInReview,
      isLastPhoto: photoIndex === photos.length - 1,
      src: activeGallery === PHOTO_SLIDER ? 'photoSlider' : 'thumbnailSlider',
    });
    setShown(place);
  }

  function onSetActiveGallery(galleryId: GalleryId) {
    setActiveGallery(galleryId);
    // Once the customer has swiped on, the thumbnail that was pressed last must work again.
    setRequestedOffset(0);
  }

  // Both sliders get the same values, including the one `offsetPercent` that they share.
  const pair = {
    data: photos,
    initialScrollIndex: startPhoto,
    numberOfPhotosToEnd: countPhotosToEnd(reviews, position),
    activeGallery,
    offsetPercent,
    onSetActiveGallery,
  };
  const review = reviews[shown.reviewIndex];

  return (
    <>
      {review && (
        <ReviewDisplay
          wob={wob}
          reviewData={review}
          photoFlex={photoFlex}
          galleryViewHeight={photoAreaHeight}
          onScroll={onReviewScroll}
        />
      )}
      <ThumbnailBar
        {...pair}
        shift={barShift}
        xPosition={requestedOffset}
        onRequestOffset={setRequestedOffset}
        endIsReached={loadMore}
      />
      <PhotoArea
        {...pair}
        share={photoFlex}
        onHeight={height => setPhotoAreaHeight(first => first || height)}
        onIndexChange={onIndexChange}
      >
        {renderPhotoIndicators(reviews, shown.reviewIndex, shown.photoIndexInReview)}
      </PhotoArea>
    </>
  );
}
