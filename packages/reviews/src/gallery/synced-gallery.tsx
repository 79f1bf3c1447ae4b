import { clamp, useLatest } from '@qv/design-system';
import { useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import {
  Animated,
  type FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

export const NO_SLIDER = 0;
export const PHOTO_SLIDER = 1;
export const THUMBNAIL_BAR = 2;
export type GalleryId = typeof PHOTO_SLIDER | typeof THUMBNAIL_BAR;
export type ActiveGallery = GalleryId | typeof NO_SLIDER;

/** Phones scroll in whole pixels, and a follower magnifies what its leader is off: so much of an item isn't "visible". */
const SLIVER = 0.05;
const FEW_PHOTOS_LEFT = 4;

/** What both sliders of a pair are given. */
export interface SliderPair<Item> {
  data: readonly Item[];
  /** Without it nothing is drawn. */
  initialScrollIndex?: number;
  /** How many items are left to the end of the first page. */
  numberOfPhotosToEnd?: number;
  activeGallery: ActiveGallery;
  /** How far the active slider is scrolled, from 0 to 1. */
  offsetPercent: Animated.Value;
  onSetActiveGallery: (galleryId: GalleryId) => void;
}

interface SyncedGalleryProps<Item> extends SliderPair<Item>, Omit<FlatListProps<Item>, keyof SliderPair<Item>> {
  galleryId: GalleryId;
  itemWidth: number;
  endIsReached?: () => void;
  onIndexChange?: (firstVisible: number) => void;
  /** An offset to scroll to; 0 asks for nothing. */
  xPosition?: number;
  /** Follows the slider's offset. The phone sets it by itself, so that no scroll event touches the views that hang on it. */
  scrollX?: Animated.Value;
}

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const keyByPosition = (_: unknown, index: number) => String(index);

/** One of two sliders with the same items: the one that was touched last leads, the other follows. */
export function SyncedGallery<Item>({
  galleryId,
  data,
  itemWidth,
  initialScrollIndex,
  numberOfPhotosToEnd,
  endIsReached,
  onIndexChange,
  xPosition = 0,
  scrollX,
  onScroll,
  activeGallery,
  offsetPercent,
  onSetActiveGallery,
  ...listProps
}: SyncedGalleryProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  const [isLaidOut, setLaidOut] = useState(false);
  const isActive = activeGallery === galleryId;
  const isThumbnailBar = galleryId === THUMBNAIL_BAR;
  const maxOffset = (data.length - 1) * itemWidth;
  const latest = useLatest({ itemWidth, maxOffset, endIsReached });
  const lastOffset = useRef<number>(undefined);
  const scrollTo = useCallback(
    (offset: number, animated: boolean) => list.current?.scrollToOffset({ offset, animated }),
    [],
  );

  // Listens before the other slider's effects run, whichever of the two comes first.
  useLayoutEffect(() => {
    if (isActive || maxOffset <= 0) return;
    const listener = offsetPercent.addListener(({ value }) => scrollTo(value * maxOffset, false));
    return () => offsetPercent.removeListener(listener);
  }, [isActive, maxOffset, offsetPercent, scrollTo]);

  useEffect(() => {
    if (!isThumbnailBar || !isLaidOut || initialScrollIndex === undefined) return;
    const timer = setTimeout(() => scrollTo(initialScrollIndex * latest.current.itemWidth, false), 50);
    return () => clearTimeout(timer);
  }, [isThumbnailBar, isLaidOut, initialScrollIndex, latest, scrollTo]);

  useEffect(() => {
    if (!isLaidOut || xPosition === 0) return;
    scrollTo(xPosition, true);
    // A screen reader scrolls an item into view without taking the lead; then no scroll event is left to follow.
    const isThere = lastOffset.current !== undefined && Math.abs(lastOffset.current - xPosition) < 1;
    if (isThere && latest.current.maxOffset > 0) offsetPercent.setValue(xPosition / latest.current.maxOffset);
  }, [isLaidOut, xPosition, offsetPercent, latest, scrollTo]);

  useEffect(() => {
    const areFewLeft = numberOfPhotosToEnd !== undefined && numberOfPhotosToEnd < FEW_PHOTOS_LEFT;
    if (isThumbnailBar && areFewLeft) latest.current.endIsReached?.();
  }, [isThumbnailBar, numberOfPhotosToEnd, latest]);

  const reportedIndex = useRef<number>(undefined);
  const reportIndex = (index: number) => {
    if (data.length === 0 || index === reportedIndex.current) return;
    reportedIndex.current = index;
    onIndexChange?.(index);
  };

  const followScroll = useLatest((event: ScrollEvent) => {
    const offset = event.nativeEvent.contentOffset[listProps.horizontal === false ? 'y' : 'x'];
    lastOffset.current = offset;
    if (maxOffset > 0) {
      if (isActive) offsetPercent.setValue(offset / maxOffset);
      reportIndex(Math.floor(clamp(offset, 0, maxOffset) / itemWidth + SLIVER));
    }
    onScroll?.(event);
  });
  const handleScroll = useMemo(() => {
    const listener = (event: ScrollEvent) => followScroll.current(event);
    if (!scrollX) return listener;
    return Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], { useNativeDriver: true, listener });
  }, [scrollX, followScroll]);

  if (initialScrollIndex === undefined) return null;

  const showStart = () => {
    setLaidOut(true);
    if (reportedIndex.current === undefined) reportIndex(initialScrollIndex);
    // A later layout must not take the customer back from where they have scrolled to.
    if (!isThumbnailBar || activeGallery !== NO_SLIDER) return;
    setTimeout(() => scrollTo(initialScrollIndex * itemWidth - 2, true), 0);
  };

  const takeLead = () => onSetActiveGallery(galleryId);
  // The animated list's own type takes no generic items.
  const List = Animated.FlatList as unknown as typeof FlatList;

  return (
    <List
      ref={list}
      horizontal
      scrollsToTop={false}
      data={data}
      keyExtractor={keyByPosition}
      getItemLayout={(_, index) => ({ length: itemWidth, offset: itemWidth * index, index })}
      initialScrollIndex={initialScrollIndex}
      initialNumToRender={10}
      windowSize={10}
      maxToRenderPerBatch={5}
      scrollEventThrottle={16}
      onLayout={showStart}
      onScroll={handleScroll}
      onTouchStart={takeLead}
      // Android keeps to itself the touch that catches a gliding list.
      onScrollBeginDrag={takeLead}
      onEndReached={endIsReached && (() => endIsReached())}
      onEndReachedThreshold={0.5}
      {...listProps}
    />
  );
}
