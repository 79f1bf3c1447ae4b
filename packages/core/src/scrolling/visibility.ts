import { type RefObject, useCallback, useContext, useEffect, useEffectEvent, useId, useRef, useState } from 'react';
import { Dimensions, type View } from 'react-native';
import { DEFAULT_THROTTLE_MS, ScrollListenerRegistryContext } from './scroll-listeners';

interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The share of an area that lies inside the window. */
export function visibleShare({ x, y, width, height }: Area, window: Pick<Area, 'width' | 'height'>) {
  const visibleWidth = Math.max(0, Math.min(x + width, window.width) - Math.max(x, 0));
  const visibleHeight = Math.max(0, Math.min(y + height, window.height) - Math.max(y, 0));
  return width * height > 0 ? (visibleWidth * visibleHeight) / (width * height) : 0;
}

/**
 * Whether more than a share of a view is on screen; a `threshold` of 0 means any of it. Put `measure` on the view's
 * `onLayout`. It is also measured now and then while the screen scrolls, and after it has come to rest, if the screen
 * provides a `ScrollListenerRegistryContext`. With `once`, scrolling is followed only until the view was seen.
 */
export function useVisible(
  view: RefObject<View | null>,
  once: boolean,
  threshold: number,
): [isVisible: boolean, measure: () => void] {
  const registry = useContext(ScrollListenerRegistryContext);
  const id = useId();
  const [isVisible, setIsVisible] = useState(false);
  const [wasSeen, setWasSeen] = useState(false);
  const followsScrolling = !(once && wasSeen);

  const measure = useCallback(() => {
    if (!view.current) return setIsVisible(false);
    view.current.measureInWindow((x, y, width, height) => {
      const isInView = visibleShare({ x, y, width, height }, Dimensions.get('window')) > threshold;
      setIsVisible(isInView);
      if (isInView) setWasSeen(true);
    });
  }, [view, threshold]);

  useEffect(() => {
    if (!registry || !followsScrolling) return;
    let lastLook: ReturnType<typeof setTimeout> | undefined;
    const onScroll = () => {
      measure();
      // The registry keeps quiet for a while now, and a short scroll ends within that time.
      clearTimeout(lastLook);
      lastLook = setTimeout(measure, registry.throttleMs ?? DEFAULT_THROTTLE_MS);
    };
    registry.registerScrollListener({ id, onScroll });
    return () => {
      clearTimeout(lastLook);
      registry.deregisterScrollListener(id);
    };
  }, [registry, id, measure, followsScrolling]);

  return [isVisible, measure];
}

/**
 * Calls back when more than a share of a view comes on screen; without `once`, also whenever it is scrolled back.
 * The result belongs on that view: `<View {...useSeen(0.5, trackSeen)}>`.
 */
export function useSeen(threshold: number, onSeen?: () => void, { once = true } = {}) {
  const ref = useRef<View>(null);
  const [isVisible, onLayout] = useVisible(ref, once, threshold);
  const hasReported = useRef(false);
  const report = useEffectEvent(() => {
    // A new layout measures again, also after the scrolling is no longer followed.
    if (once && hasReported.current) return;
    hasReported.current = true;
    onSeen?.();
  });
  useEffect(() => {
    if (isVisible) report();
  }, [isVisible]);
  return { ref, onLayout };
}
