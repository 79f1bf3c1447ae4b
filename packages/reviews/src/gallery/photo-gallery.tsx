import { Screen } from '@qv/core';
import { theme } from '@qv/design-system';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Wob } from '../review/review';
import { ErrorLoadingScreen } from './error-loading-screen';
import { LoadedGallery } from './loaded-gallery';
import { PhotoGallerySkeleton } from './photo-gallery-skeleton';
import { usePhotoGalleryData } from './use-photo-gallery-data';

interface PhotoGalleryProps {
  wob?: Wob;
  /** The review to start at. */
  sliderPosition?: number;
}

/** The photos that customers took of an article, each with its review. */
export function PhotoGallery({ wob = '', sliderPosition }: PhotoGalleryProps) {
  // A link can carry anything.
  const position = Math.max(0, Math.trunc(Number(sliderPosition)) || 0);
  return (
    <View style={styles.ground}>
      <Screen>
        <View style={styles.page}>
          <Content wob={wob} position={position} />
        </View>
      </Screen>
    </View>
  );
}

function Content({ wob, position }: { wob: Wob; position: number }) {
  const {
    reviewDetailData: reviews,
    photoGalleryData,
    error,
    isLoading,
    hasMore,
    size,
    setSize,
  } = usePhotoGalleryData(wob);
  const loadMore = () => setSize(size + 1);

  const isStartLoaded = position < reviews.length;
  const isStartAhead = !isStartLoaded && hasMore;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page that falls short asks for one more
  useEffect(() => {
    if (isStartAhead && !error) loadMore();
  }, [isStartAhead, reviews.length]);

  if (error && (reviews.length === 0 || isStartAhead)) return <ErrorLoadingScreen wob={wob} error={error} />;
  if (isLoading || reviews.length === 0 || isStartAhead) return <PhotoGallerySkeleton />;
  return (
    <LoadedGallery {...{ wob, reviews, loadMore }} photos={photoGalleryData} position={isStartLoaded ? position : 0} />
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: theme.palette.background.hex },
  // The thumbnails leave through its lower edge.
  page: { flex: 1, overflow: 'hidden' },
});
