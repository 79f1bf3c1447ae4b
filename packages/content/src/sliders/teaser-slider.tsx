/*
 * Feeds teasers and videos to Slider and connects its sideways scrolling with the listeners that
 * measure visibility.
 */
import { ScrollListenerRegistryContext } from '@qv/core';
import { useContext } from 'react';
import type { ContentModuleNode } from '../service/records';
import { Teaser, type TeaserData } from '../teasers/teaser';
import { byContentId, Slider, type SliderData, type SliderItemProps } from './slider';

const TYPES: readonly string[] = ['QVTeaser', 'QVYouTubeVideo'];

/**
 * An item of another type draws nothing but still counts in index, so the positions reported for
 * later items stay as they are in the data.
 */
function TeaserSliderItem(slide: SliderItemProps<TeaserData>) {
  return TYPES.includes(slide.item.type) ? <Teaser {...slide} contentType="TeaserSlider" /> : null;
}

/** Teasers and videos side by side, which count as seen when they are swiped into view. */
export function TeaserSlider({ item }: { item: ContentModuleNode<SliderData<TeaserData>> }) {
  // Without a registry in the context onScroll is undefined.
  return (
    <Slider
      data={item.data}
      ItemRenderComponent={TeaserSliderItem}
      keyExtractor={byContentId}
      onScroll={useContext(ScrollListenerRegistryContext)?.notifyScrollListeners}
    />
  );
}
