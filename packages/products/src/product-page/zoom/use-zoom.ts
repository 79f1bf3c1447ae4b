/*
 * Connects touches to animated values for a row of zoomable pages. The pan responder turns touches
 * into points around the viewer's middle, the gestures turn those into scenes, and the scenes set
 * or animate the values. Gestures, responder and values are created once and outlive renders, so
 * they read the current size and callbacks through a getter. React state holds only the page
 * index.
 */
import { useLatest, useReducedMotion } from '@qv/design-system';
import { useLayoutEffect, useState } from 'react';
import { Animated, Easing, type GestureResponderEvent, PanResponder } from 'react-native';
import { type Point, type Size, WHOLE } from './geometry';
import { createGestures, type Scene, type Viewer } from './gestures';

export interface ZoomOptions {
  count: number;
  size: Size;
  /** The picture to begin with. */
  currentIndex: number;
  onChange?: (index: number) => void;
  onClose: () => void;
}

function createPage(place: number) {
  // A plain variable, as a loaded size needs no redraw: it is read when a gesture works out its
  // leeway.
  let pictureSize: Size | undefined;
  return {
    place,
    scale: new Animated.Value(1),
    x: new Animated.Value(0),
    y: new Animated.Value(0),
    getPictureSize: () => pictureSize,
    setPictureSize(size?: Size) {
      // A size without width or height is dropped, because the leeway divides by both.
      if (size?.width && size.height) pictureSize = size;
    },
  };
}

function createResponder(gestures: ReturnType<typeof createGestures>, getSize: () => Size) {
  // The viewer's middle in page coordinates, set on grant before the first hold uses it. A touch
  // at pageX 150 and locationX 150 in a viewer 400 wide gives 200, so that finger lies at -50.
  let centre: Point = { x: 0, y: 0 };
  const fingersOf = ({ nativeEvent }: GestureResponderEvent) =>
    nativeEvent.touches.map(({ pageX, pageY }) => ({ x: pageX - centre.x, y: pageY - centre.y }));
  // Runs for each finger that comes or goes, with those still on the glass. After the last one the
  // list is empty and hold returns early, so release still finds the final movement.
  const hold = (event: GestureResponderEvent) => gestures.hold(fingersOf(event), event.nativeEvent.timestamp);
  return PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    // To React the layer lies inside the page's scroll view, which asks for the fingers when the gallery follows.
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant({ nativeEvent: { pageX, pageY, locationX, locationY } }) {
      // Android tells the place within a view reliably for the first finger only.
      centre = { x: pageX - locationX + getSize().width / 2, y: pageY - locationY + getSize().height / 2 };
    },
    onPanResponderStart: hold,
    onPanResponderEnd: hold,
    onPanResponderMove: event => gestures.move(fingersOf(event), event.nativeEvent.timestamp),
    onPanResponderRelease: event => gestures.release(event.nativeEvent.timestamp),
    onPanResponderTerminate: gestures.reset,
  });
}

/** Moves the pages and their pictures with the fingers. Only a turned page has the viewer drawn again. */
export function useZoom({ count, size, currentIndex, onChange, onClose }: ZoomOptions) {
  const [index, setIndex] = useState(currentIndex);
  const [translateX] = useState(() => new Animated.Value(-currentIndex * size.width));
  // The count is read on the first render only; later changes add no pages.
  const [pages] = useState(() => Array.from({ length: count }, (_, place) => createPage(place)));
  const duration = useReducedMotion() ? 0 : 200;

  // Covers the scene's page and its direct neighbours, which are reset to whole, so a page left
  // while zoomed doesn't stay so. With index 1, width 400 and a shift of -60 the row stands at
  // -460.
  const getTargets = (scene: Scene): (readonly [Animated.Value, number])[] => [
    [translateX, scene.shift - scene.index * size.width],
    ...pages.slice(Math.max(0, scene.index - 1), scene.index + 2).flatMap(page => {
      const zoom = page.place === scene.index ? scene : WHOLE;
      return (['scale', 'x', 'y'] as const).map(name => [page[name], zoom[name]] as const);
    }),
  ];
  const viewer: Viewer = {
    count: pages.length,
    size,
    getPictureSize: place => pages[place]?.getPictureSize(),
    follow(scene) {
      for (const [value, target] of getTargets(scene)) value.setValue(target);
    },
    settle(scene) {
      for (const [value, toValue] of getTargets(scene))
        Animated.timing(value, { toValue, duration, easing: Easing.out(Easing.cubic), useNativeDriver: true }).start();
      // Most gestures end on the same page, and so does the reset on mount; neither may redraw or
      // report a change.
      if (scene.index === index) return;
      setIndex(scene.index);
      onChange?.(scene.index);
    },
    close: onClose,
  };

  const latest = useLatest(viewer);
  const [gestures] = useState(() => createGestures(currentIndex, () => latest.current));
  const [{ panHandlers }] = useState(() => createResponder(gestures, () => latest.current.size));
  // biome-ignore lint/correctness/useExhaustiveDependencies: on a turned phone the pages lie elsewhere
  useLayoutEffect(gestures.reset, [size.width, size.height]);

  return { index, pages, translateX, panHandlers, turnPage: gestures.turnPage };
}
