/*
 * Draws items as a horizontal row of equally wide slides and keeps track of which one is current.
 * The width, given or measured, goes through `slideLayout`; the stride it yields drives the cell
 * layout, the snapping, the offset of a requested slide and the way back from an offset to an
 * index. Scroll events alone move the current index, while a new `slideIndex` merely starts a
 * scroll.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
  type ViewToken,
} from 'react-native';
import { useReducedMotion } from '../accessibility/settings';
import { clamp } from '../clamp';
import { SettlingCell } from '../list/settling-cell';
import { useLatest } from '../use-latest';
import { IsInsideSliderContext } from './inside-slider';
import { slideLayout } from './slide-layout';

export interface SliderProps<Item> {
  items: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  /**
   * By default the key is the position, so an item that moves doesn't take its cell along.
   */
  keyExtractor?: (item: Item, index: number) => string;
  /** A fraction shows a part of the next slide. */
  slidesPerView?: number;
  /** A swipe stops at whole pages. */
  pagingEnabled?: boolean;
  /** Measured when left out. */
  width?: number;
  /** The row's inset and its gap make room between the slides. */
  styles?: { innerContainerStyle?: StyleProp<ViewStyle> };
  /**
   * A slide counts as visible from half of its width.
   */
  onItemVisibilityChange?: (index: number, isVisible: boolean) => void;
  /**
   * Called on a change only, so the slide shown at first isn't reported.
   */
  onSlideIndexChange?: (index: number) => void;
  /** The slide to show, for a caller that holds it. */
  slideIndex?: number;
  /**
   * Gets each scroll event, before the current slide is worked out from it.
   */
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  testID?: string;
  accessibilityLabel?: string;
}

export function Slider<Item>({
  items,
  renderItem,
  keyExtractor = (_, index) => String(index),
  slidesPerView = 1,
  pagingEnabled = false,
  width,
  styles,
  onItemVisibilityChange,
  onSlideIndexChange,
  slideIndex,
  onScroll,
  testID,
  accessibilityLabel,
}: SliderProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  const window = useWindowDimensions();
  // Unset until the first layout; the window's width stands in until then.
  const [measuredWidth, setMeasuredWidth] = useState<number>();
  const isMotionReduced = useReducedMotion();
  // The gaps are taken out of the row's style because each slide but the last carries the gap as
  // its right margin. Left in the container's style as well, they would be added twice and the
  // slides would drift from their computed offsets.
  const { gap: _gap, columnGap: _columnGap, ...row } = StyleSheet.flatten(styles?.innerContainerStyle) ?? {};
  const slide = slideLayout(width ?? measuredWidth ?? window.width, slidesPerView, {
    gap: _gap,
    columnGap: _columnGap,
    ...row,
  });
  const lastIndex = items.length - 1;

  // A ref, so that passing from slide to slide doesn't render the slider again by itself.
  const currentIndex = useRef(slideIndex ?? 0);
  // Frozen at the first render: later values of `slideIndex` reach the list through the effect
  // below.
  const [firstIndex] = useState(currentIndex.current);
  // A caller that hands back the index it was just told finds it equal to the current one, so its
  // answer starts no second scroll. The offset leaves out the row's inset, so a slide comes to
  // rest with that inset still in front of it.
  useEffect(() => {
    if (slideIndex === undefined || slideIndex === currentIndex.current) return;
    list.current?.scrollToOffset({ offset: slideIndex * slide.stride, animated: !isMotionReduced });
  }, [slideIndex, slide.stride, isMotionReduced]);

  const scroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    onScroll?.(event);
    // The nearest slide wins: with a stride of 300, an offset of 149 is slide 0 and 150 is slide
    // 1. Clamping covers the bounce beyond either end.
    const index = clamp(Math.round(event.nativeEvent.contentOffset.x / slide.stride), 0, lastIndex);
    // Without items `lastIndex` is -1, and a negative index must not reach the caller.
    if (index === currentIndex.current || index < 0) return;
    currentIndex.current = index;
    onSlideIndexChange?.(index);
  };

  const reportVisibility = useLatest(({ index, isViewable }: ViewToken) => {
    // A slide that was taken away has no index among the items any more.
    if (index !== null && index <= lastIndex) onItemVisibilityChange?.(index, isViewable);
  });
  // Created once, as a FlatList doesn't accept another `onViewableItemsChanged` after mounting.
  // The handler therefore goes through the ref instead of closing over the props of the first
  // render.
  const [viewability] = useState(() => ({
    viewabilityConfig: { itemVisiblePercentThreshold: 50 },
    onViewableItemsChanged({ changed, viewableItems }: { changed: ViewToken[]; viewableItems: ViewToken[] }) {
      // A slide that was replaced leaves under its old index, where its successor is in view by now.
      const wasReplaced = (slide: ViewToken) =>
        !slide.isViewable && viewableItems.some(({ index }) => index === slide.index);
      for (const token of changed) if (!wasReplaced(token)) reportVisibility.current(token);
    },
  }));

  // Offsets follow from the stride, so the list can open at a slide it hasn't measured. At a width
  // of 146, a gap of 5 and an inset of 15, slide 2 starts at 15 + 2 * 151 = 317. Paging moves by
  // whole slides: 2.5 per view snap at every 302, and less than one per view still snaps by one.
  return (
    <IsInsideSliderContext value>
      <FlatList
        ref={list}
        horizontal
        scrollsToTop={false}
        role="group"
        showsHorizontalScrollIndicator={false}
        data={items}
        keyExtractor={keyExtractor}
        CellRendererComponent={SettlingCell}
        renderItem={({ item, index }) => (
          <View style={{ width: slide.width, marginRight: index < lastIndex ? slide.gap : 0 }}>
            {renderItem(item, index)}
          </View>
        )}
        getItemLayout={(_, index) => ({ index, length: slide.stride, offset: slide.start + index * slide.stride })}
        initialScrollIndex={firstIndex || undefined}
        initialNumToRender={Math.ceil(slidesPerView) + 2}
        windowSize={5}
        {...(pagingEnabled && {
          pagingEnabled,
          snapToInterval: slide.stride * Math.max(1, Math.floor(slidesPerView)),
          disableIntervalMomentum: true,
          decelerationRate: 'fast',
        })}
        {...viewability}
        scrollEventThrottle={16}
        onScroll={scroll}
        onLayout={width === undefined ? event => setMeasuredWidth(event.nativeEvent.layout.width) : undefined}
        contentContainerStyle={row}
        style={{ flexGrow: 0, width }}
        {...{ accessibilityLabel, testID }}
      />
    </IsInsideSliderContext>
  );
}
