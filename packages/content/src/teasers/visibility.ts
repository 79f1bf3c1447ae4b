import { ScrollListenerRegistryContext } from '@qv/core';
import { type RefObject, useCallback, useContext, useEffect, useEffectEvent, useId, useRef, useState } from 'react';
import { Dimensions, type View } from 'react-native';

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

/** Whether more than a share of a view is on screen, measured at every layout and now and then while the screen scrolls; with `once`, until it was seen. */
export function useVisible(
  view: RefObject<View | null>,
  once: boolean,
  threshold: number,
): [isVisible: boolean, measure: () => void] {
  const registry = useContext(ScrollListenerRegistryContext);
  const id = useId();
  const [isVisible, setIsVisible] = useState(false);
  const wasSeen = useRef(false);

  const measure = useCallback(() => {
    if (!view.current) return setIsVisible(false);
    view.current.measureInWindow((x, y, width, height) =>
      setIsVisible(visibleShare({ x, y, width, height }, Dimensions.get('window')) > threshold),
    );
  }, [view, threshold]);

  useEffect(() => {
    wasSeen.current ||= isVisible;
    if (!registry || (once && wasSeen.current)) return;
    registry.registerScrollListener({ id, onScroll: measure });
    return () => registry.deregisterScrollListener(id);
  }, [registry, id, measure, once, isVisible]);

  return [isVisible, measure];
}

/** Reports once that a customer has seen more than a share of a view; the result belongs on that view. */
export function useSeen(threshold: number, onSeen?: () => void) {
  const ref = useRef<View>(null);
  const [isVisible, onLayout] = useVisible(ref, true, threshold);
  const report = useEffectEvent(() => onSeen?.());
  useEffect(() => {
    if (isVisible) report();
  }, [isVisible]);
  return { ref, onLayout };
}
