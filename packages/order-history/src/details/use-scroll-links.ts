import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { trackOrderAction } from '../order/track';

/** The links that move within the order. A target must stand directly in the scroll view: a layout is relative to its parent. */
export function useScrollLinks() {
  const scrollView = useRef<ScrollView>(null);
  const positions = useRef(new Map<string, number>());
  const scrollTo = (y: number) => scrollView.current?.scrollTo({ x: 0, y, animated: true });

  const link = (action: string) => ({
    onTargetLayout: ({ nativeEvent }: LayoutChangeEvent) => void positions.current.set(action, nativeEvent.layout.y),
    follow() {
      trackOrderAction(action);
      const y = positions.current.get(action);
      if (y !== undefined) scrollTo(y);
    },
  });

  return {
    scrollView,
    scrollToTop: () => scrollTo(0),
    moreDetails: link('order_more_details'),
    notAvailable: link('order_not_available_link'),
  };
}
