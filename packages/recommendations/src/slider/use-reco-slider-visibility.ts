import { useVisible } from '@qv/core';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import type { View } from 'react-native';
import type { RecommendationItem } from '../recommendation/recommendation';
import { trackRecommendationSeen } from '../recommendation/tracking';

/** Reports an article as seen whenever its tile is in view within a slider that is more than half on screen. */
export function useRecoSliderVisibility(products: readonly RecommendationItem[] | undefined) {
  const ref = useRef<View>(null);
  const [isOnScreen, measure] = useVisible(ref, false, 0.5);
  // They outlast a new list: the slider says nothing about the tiles that stay in view.
  const [placesInView] = useState(() => new Set<number>());

  const isDrawn = Boolean(products?.length);
  useEffect(() => {
    if (isDrawn) return;
    placesInView.clear();
    measure();
  }, [isDrawn, placesInView, measure]);

  const reportTilesInView = useEffectEvent(() => {
    for (const product of products?.filter((_, index) => placesInView.has(index)) ?? [])
      trackRecommendationSeen(product);
  });
  useEffect(() => {
    if (isOnScreen) reportTilesInView();
  }, [isOnScreen]);

  return useMemo(() => {
    function onItemVisibilityChange(index: number, isVisible: boolean) {
      const product = products?.[index];
      if (isOnScreen && isVisible && product) trackRecommendationSeen(product);
      if (isVisible) placesInView.add(index);
      else placesInView.delete(index);
    }
    return { wrapperProps: { ref, onLayout: measure }, productSliderProps: { onItemVisibilityChange } };
  }, [products, isOnScreen, measure, placesInView]);
}
