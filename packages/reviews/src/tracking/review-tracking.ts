/*
 * Turns what customers see and do with ratings and reviews into named analytics events. Most go
 * through one helper that releases them for personalization; the gallery's performance and error
 * events bypass it. Mostly the functions only report, but one of them also navigates.
 */
import { trackUserEvent } from '@qv/core';
import { openRatingsPage } from '../review/ratings-page';
import type { Wob } from '../review/review';

type TeaserPart = 'webviewTeaser' | 'summary' | 'gallery' | 'reviews' | 'cta';
export type GalleryAction = 'navigation' | 'lastImageSeen' | 'detailOpen' | 'detailClose';
export type GallerySlider = 'photoSlider' | 'thumbnailSlider';
export type HelpfulType = 'helpful' | 'notHelpful' | 'report' | 'reportSubmit';

/**
 * Use this for events about the customer's interest; purely technical ones call `trackUserEvent`
 * directly and so go without the personalization flag.
 */
const trackPersonally = (type: string, payload?: object) =>
  trackUserEvent(type, payload, { useForPersonalization: true });

export const trackRatingShown = (
  productId: Wob,
  averageRatingFeed: number,
  ratingCountFeed: number,
  previewPhotos?: number,
) => trackPersonally('bazaarvoiceRating', { productId, averageRatingFeed, ratingCountFeed, previewPhotos });

/**
 * Shared by the web teaser, which passes no metadata, and the sliders, which pass index, review
 * and whether the text was cut.
 */
export const trackReviewTeaserSeen = (wob: Wob, module: TeaserPart, metadata?: object) =>
  trackPersonally('ReviewTeaserSeen', { module, wob, metadata, timestamp: Date.now() });

export const trackWebViewTeaserClicked = () => trackPersonally('WebViewTeaser_clicked', { time: Date.now() });

/** Also opens the article's ratings page. */
export function trackReviewTeaserInteraction(wob: Wob, module: 'summary' | 'cta') {
  // The event goes out before the page opens. Callers must not open the page themselves, or it
  // would be opened twice.
  trackPersonally('ReviewTeaserInteraction', { wob, module });
  openRatingsPage(wob);
}

/**
 * One press sends two events: the first tells which slide was pressed, the second carries no
 * payload.
 */
export function trackReviewTeaserItemPress(wob: Wob, module: 'gallery' | 'reviews', index: number, reviewId: string) {
  trackPersonally('ReviewTeaserInteraction', { module, index, wob, reviewId, time: Date.now() });
  trackPersonally('product_ratings');
}

export const trackReviewDetailModuleSeen = (module: string, wob: Wob, reviewId: string, metadata: object) =>
  trackPersonally('ReviewDetailModuleSeen', { module, wob, reviewId, metadata });

export const trackReviewGalleryInteraction = (
  action: GalleryAction,
  wob: Wob,
  reviewId: string,
  src?: GallerySlider,
  metadata?: object,
) => trackPersonally('ReviewGalleryInteraction', { action, wob, reviewId, src, metadata });

export const trackReviewGalleryPerformance = (tsFirstImage: number, imageIndex: number) =>
  trackUserEvent('ReviewGalleryPerformance', { tsFirstImage, imageIndex });

export const trackReviewGalleryError = (error: unknown, wob: Wob) =>
  trackUserEvent('ReviewGalleryError', { error, wob, timestamp: Date.now() });

/**
 * `extra` is spread last, so a field in it that is named like one of the others replaces that
 * value.
 */
export const trackReviewFeedbackSubmission = (
  source: string,
  helpfulType: HelpfulType,
  reviewId: string,
  wob: Wob,
  extra?: object,
) => trackPersonally('ReviewFeedbackSubmitted', { source, helpfulType, reviewId, wob, ...extra });
