/*
 * Stands in for the gallery when its reviews can't be shown. The texts are the same whatever
 * `error` holds; the error itself goes only to analytics, after the first drawing, so an error
 * that changes later isn't told.
 */
import { EmptyView, ErrorCodeTypes } from '@qv/design-system';
import { useEffect } from 'react';
import type { Wob } from '../review/review';
import { trackReviewGalleryError } from '../tracking/review-tracking';

export function ErrorLoadingScreen({ wob, error }: { wob: Wob; error: unknown }) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once, when the view appears
  useEffect(() => {
    trackReviewGalleryError(error, wob);
  }, []);
  return (
    <EmptyView
      errorCode={ErrorCodeTypes.NO_CONNECTION}
      headline="Hoppla! Ein Problem ist aufgetreten."
      text="Keine Sorge, wir arbeiten daran. Versuch es später noch einmal!"
    />
  );
}
