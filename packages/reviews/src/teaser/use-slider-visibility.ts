import { useVisible } from '@qv/core';
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import type { View } from 'react-native';
import { trackReviewTeaserSeen } from '../tracking/review-tracking';
import type { ReviewTeaserPhoto, ReviewTeaserReview } from './teaser-data';
import { cutReviewText } from './truncate';

type Item = ReviewTeaserPhoto | ReviewTeaserReview;

const getIsTruncated = (item: Item) =>
  'reviewText' in item && item.module === 'reviews' ? cutReviewText(item.reviewText).isTruncated : undefined;

/**
 * Reports a slide each time it comes into view. A slider calls its slides visible also while it stands below the
 * screen: these are reported when it has come up. `ref` and `onLayout` belong on the view around the slider.
 */
export function useSliderVisibility(items: readonly Item[], module: 'gallery' | 'reviews', wob: number) {
  const ref = useRef<View>(null);
  const [isOnScreen, onLayout] = useVisible(ref, false, 0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other items begin unseen
  const visibleIndexes = useMemo(() => new Set<number>(), [items]);

  function report(index: number) {
    const item = items[index];
    if (item) trackReviewTeaserSeen(wob, module, { index, reviewId: item.reviewId, isTruncated: getIsTruncated(item) });
  }

  const reportVisibleSlides = useEffectEvent(() => visibleIndexes.forEach(report));
  useEffect(() => {
    if (isOnScreen) reportVisibleSlides();
  }, [isOnScreen]);

  function onItemVisibilityChange(index: number, isVisible: boolean) {
    if (isVisible && isOnScreen && !visibleIndexes.has(index)) report(index);
    if (isVisible) visibleIndexes.add(index);
    else visibleIndexes.delete(index);
  }

  return { ref, onLayout, onItemVisibilityChange };
}
