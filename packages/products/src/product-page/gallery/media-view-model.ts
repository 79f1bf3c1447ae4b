/*
 * Turns a product into what the gallery draws: one list of images and videos, whose items carry
 * their own tracking callbacks, and the texts for sharing. The callbacks close over the item's
 * position and the gtin, so the views can report without knowing either.
 */
import type { DetailPageProduct, ProductImage } from '../../data/detail-page-product';
import { withNonBreakingSpace } from '../../texts/non-breaking-space';
import { getTranslation } from '../../texts/translations';
import { trackEvent } from '../../tracking/track-event';

interface ImageMedia extends ProductImage {
  type: 'image';
  trackSeen: () => void;
  trackZoom: () => void;
}
interface VideoMedia {
  type: 'youtube';
  iframeSrc: string;
  trackSeen: () => void;
}
export type MediaItem = ImageMedia | VideoMedia;

export interface ShareViewModel {
  label: string;
  title: string;
  message: string;
}

export interface MediaViewModel {
  /** Images before videos: an image has the same index in the gallery and in the zoom. */
  medias: MediaItem[];
  share?: ShareViewModel;
}

/**
 * TypeScript infers a type guard here, which narrows the item in `filter` and in conditions. A
 * declared `boolean` would lose that.
 */
export const byImageMedia = (item: MediaItem) => item.type === 'image';

/**
 * Without a path there is nothing to link to, and the gallery then leaves out its share button.
 */
function getShareViewModel(headline: string, path: string | undefined): ShareViewModel | undefined {
  if (!path) return undefined;
  const title = withNonBreakingSpace(headline);
  return {
    label: getTranslation('details.share.label'),
    title,
    message: getTranslation('details.share.message', { name: title, path }),
  };
}

export function getMediaViewModel({ images = [], videos = [], gtin, title, self }: DetailPageProduct): MediaViewModel {
  const trackPage = (index: number) => trackEvent('productdetail_multiple_image', index + 1, gtin);
  const toImage = (image: ProductImage, index: number): ImageMedia => ({
    ...image,
    type: 'image',
    trackSeen: () => trackPage(index),
    trackZoom: () => trackEvent('productdetail_zoom_open', index + 1, gtin),
  });
  const toVideo = ({ iframeSrc }: { iframeSrc: string }, index: number): VideoMedia => ({
    iframeSrc,
    type: 'youtube',
    // Videos count on after the images: with three images the first video has index 3 and is
    // reported as page 4.
    trackSeen() {
      trackEvent('productdetail_youtube_video');
      trackPage(images.length + index);
    },
  });
  return {
    medias: [...images.map(toImage), ...videos.map(toVideo)],
    share: getShareViewModel(title?.headline ?? '', self),
  };
}
