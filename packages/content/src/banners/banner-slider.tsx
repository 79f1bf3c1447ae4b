/*
 * Feeds banners into the general slider and reports its scrolling to the listener registry, if a
 * context provides one.
 */
import { ScrollListenerRegistryContext } from '@qv/core';
import { useContext } from 'react';
import type { ContentModuleNode } from '../service/records';
import { byContentId, Slider, type SliderData, type SliderItemProps } from '../sliders/slider';
import { Banner, type BannerData, CARDLOOK } from './banner';

/**
 * Overrides the view type in a copy, so the content data stays untouched. Presses are tracked as
 * "BannerSlider", and the remaining props pass through as the banner's place.
 */
function BannerSliderItem({ item, ...place }: SliderItemProps<BannerData>) {
  return (
    <Banner {...place} item={{ ...item, data: { ...item.data, viewtype: CARDLOOK } }} contentType="BannerSlider" />
  );
}

/** Banners side by side, always as cards. */
export function BannerSlider({ item }: { item: ContentModuleNode<SliderData<BannerData>> }) {
  return (
    <Slider
      data={item.data}
      ItemRenderComponent={BannerSliderItem}
      keyExtractor={byContentId}
      onScroll={useContext(ScrollListenerRegistryContext)?.notifyScrollListeners}
    />
  );
}
