/*
 * Draws one teaser photo as a button and decides by group where a press leads. The parent supplies
 * the photo's place in the list, which goes into the tracking and, for the gallery, into the start
 * position.
 */
import { LauncherParams, Navigator } from '@qv/core';
import { Pressable, theme } from '@qv/design-system';
import { memo } from 'react';
import { Image, StyleSheet } from 'react-native';
import { routeToRealReview } from '../review/ratings-page';
import { t } from '../texts/translations';
import { trackReviewTeaserItemPress } from '../tracking/review-tracking';
import { ITEM_GAP, PHOTO_HEIGHT } from './layout';
import type { ReviewTeaserPhoto } from './teaser-data';

interface ImageViewProps extends ReviewTeaserPhoto {
  wob: number;
  /** "b" leads to the photo's review on the web, "c" to the gallery. */
  group: string;
  index?: number;
}

export const ImageView = memo(function ImageView({
  src,
  reviewId,
  furtherFields,
  wob,
  group,
  index = 0,
}: ImageViewProps) {
  function open() {
    // Reported for every group, and before the app leaves the screen. A group other than "b" or
    // "c" gets the report and no navigation.
    trackReviewTeaserItemPress(wob, 'gallery', index, reviewId);
    if (group === 'b') routeToRealReview(reviewId, wob);
    if (group === 'c') {
      // The service's own index is dropped, since the place in the list is what counts: a third
      // photo sent with index 9 opens the gallery at sliderPosition 2.
      const { group: _group, index: _index, ...handedOn } = furtherFields;
      const payload = { ...handedOn, wob, sliderPosition: index };
      Navigator.navigateTo('ReviewImageGallery', new LauncherParams('Bildergalerie', payload));
    }
  }

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('reviewTeaser.photoSlider.a11y')}
      android_ripple={{ foreground: true }}
      borderRadius={theme.radius.l.value}
      throttleDuration={300}
      onPress={open}
      style={styles.frame}
    >
      {!!src && <Image source={{ uri: src }} resizeMode="cover" resizeMethod="resize" style={styles.photo} />}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  frame: { height: PHOTO_HEIGHT, marginEnd: ITEM_GAP, backgroundColor: theme.palette.color9.hex },
  photo: { width: '100%', height: '100%' },
});
