/*
 * Draws one page of the photo slider, with the whole photo fitted into it. The photo at the start
 * also tells analytics the time at which it loaded and its index.
 */
import { Pressable, theme } from '@qv/design-system';
import { memo } from 'react';
import { Image, StyleSheet } from 'react-native';
import { t } from '../texts/translations';
import { trackReviewGalleryPerformance } from '../tracking/review-tracking';

interface SimplePhotoViewProps {
  src: string;
  width: number;
  index: number;
  /** The photo that the gallery opens with: analytics hears when it has loaded. */
  firstImageIndex: number;
}

/**
 * All props are strings or numbers, so `memo` can skip the drawing when the list draws again with
 * equal values. An object or function made anew each time would undo that.
 */
export const SimplePhotoView = memo(function SimplePhotoView({
  src,
  width,
  index,
  firstImageIndex,
}: SimplePhotoViewProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('reviewTeaser.photoSlider.a11y')}
      disableRipple
      style={[styles.box, { width }]}
    >
      <Image
        source={{ uri: src }}
        resizeMode="contain"
        resizeMethod="resize"
        onLoad={index === firstImageIndex ? () => trackReviewGalleryPerformance(Date.now(), index) : undefined}
        style={styles.photo}
      />
    </Pressable>
  );
});

/**
 * The photo fills what the padding leaves of the box.
 */
const styles = StyleSheet.create({
  box: { height: '100%', padding: theme.dimension.spacing.spacingNext.m.value, paddingTop: 0 },
  photo: { width: '100%', height: '100%' },
});
