/*
 * Lays out the teaser's photos, as a slider when they do not fit side by side and as a plain row
 * when they do. Both forms draw the same ImageView and report photos as seen, but the slider does
 * so slide by slide and the row all at once.
 */
import { useSeen } from '@qv/core';
import { Slider } from '@qv/design-system';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { trackReviewTeaserSeen } from '../tracking/review-tracking';
import { ImageView } from './image-view';
import { PHOTO_HEIGHT, sliderInset, sliderOutset } from './layout';
import type { ReviewTeaserPhoto } from './teaser-data';
import { useSliderVisibility } from './use-slider-visibility';

const PHOTOS_PER_VIEW = 2.5;

interface PhotoAreaProps {
  photos: readonly ReviewTeaserPhoto[];
  wob: number;
  group: string;
}

/**
 * Two photos make a row, three a slider.
 */
export const PhotoArea = (props: PhotoAreaProps) =>
  props.photos.length > PHOTOS_PER_VIEW ? <PhotoSlider {...props} /> : <PhotoRow {...props} />;

function PhotoSlider({ photos, wob, group }: PhotoAreaProps) {
  // The callback belongs to the slider, the remaining props to the view around it: a slide counts
  // as seen only while the slider itself is on screen.
  const { onItemVisibilityChange, ...watched } = useSliderVisibility(photos, 'gallery', wob);
  return (
    <View {...watched} style={sliderOutset}>
      <Slider
        testID="teaser-photos"
        items={photos}
        slidesPerView={PHOTOS_PER_VIEW}
        keyExtractor={getKey}
        renderItem={(photo, index) => <ImageView {...photo} {...{ wob, group, index }} />}
        onItemVisibilityChange={onItemVisibilityChange}
        styles={{ innerContainerStyle: sliderInset }}
      />
    </View>
  );
}

function PhotoRow({ photos, wob, group }: PhotoAreaProps) {
  // As wide as a slide would be: a window of 400 gives 160.
  const width = useWindowDimensions().width / PHOTOS_PER_VIEW;
  // No photo in a row can be scrolled away sideways, so seeing the row means seeing each of them.
  const seen = useSeen(0, () => {
    for (const [index, { reviewId }] of photos.entries()) trackReviewTeaserSeen(wob, 'gallery', { index, reviewId });
  });
  return (
    <View {...seen} style={[styles.row, photos.length === 1 && styles.half]}>
      {photos.map((photo, index) => (
        <View key={getKey(photo, index)} style={{ width }}>
          <ImageView {...photo} {...{ wob, group, index }} />
        </View>
      ))}
    </View>
  );
}

// Two photos can belong to one review.
const getKey = ({ reviewId }: ReviewTeaserPhoto, index: number) => `${reviewId} ${index}`;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 1, height: PHOTO_HEIGHT },
  half: { width: '50%' },
});
