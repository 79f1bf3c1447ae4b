import { useSharedPages } from '@qv/core';
import { useLatest } from '@qv/design-system';
import { useEffect, useMemo, useState } from 'react';
import type { Wob } from '../review/review';
import { fetchGalleryPage } from '../service/requests';

/** An article's reviews with photos, page by page; the first page without reviews is the last. */
export function usePhotoGalleryData(wob: Wob) {
  const shared = useSharedPages(['review gallery', String(wob)], page => fetchGalleryPage(wob, page), {
    isLastPage: page => page.reviews.length === 0,
    sameForEveryCustomer: true,
  });
  const { data: pages, error, isLoading, hasMore, loadMore } = shared;
  // Follows what has arrived, so that asking for `size + 1` twice is one request.
  const size = pages?.length ?? 1;
  const [wantedSize, setSize] = useState(1);

  // A wish that comes while the list is loading waits for its turn.
  const isNextPageDue = wantedSize > size && hasMore && !error && !shared.isFetching;
  useEffect(() => {
    if (isNextPageDue) void loadMore();
  });

  const reviewDetailData = useMemo(() => pages?.flatMap(page => page.reviews) ?? [], [pages]);
  const photoGalleryData = useMemo(() => pages?.flatMap(page => page.gallerySlider) ?? [], [pages]);
  const reviewDetailDataRef = useLatest(reviewDetailData);
  return { reviewDetailData, photoGalleryData, reviewDetailDataRef, error, isLoading, hasMore, size, setSize };
}
