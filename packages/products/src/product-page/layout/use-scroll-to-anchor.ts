import type { ScrollAnchor } from '@qv/integration';
import { createRef, type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { Platform, type ScrollView, type View } from 'react-native';

/** How far down the window a view stands; fails for one that isn't on the page. */
const measure = (view?: RefObject<View | null>) =>
  new Promise<number>((resolve, reject) => {
    if (view?.current) view.current.measureInWindow((_x, y) => resolve(y));
    else reject(new Error('The view is not mounted.'));
  });

/** Scrolls to the places of the page, and to `anchor` once the page is drawn. The "top" lies at `maxHeight`. */
export function useScrollToAnchor(anchor: ScrollAnchor | undefined, maxHeight: number) {
  const scrollView = useRef<ScrollView>(null);
  const [targets] = useState(() => ({ top: createRef<View>(), coupon: createRef<View>(), review: createRef<View>() }));

  const scrollToAnchor = useCallback(
    (name: ScrollAnchor) => {
      const platformOffset = Platform.OS === 'android' ? 100 : 0;
      Promise.all([measure(targets.top), measure(targets[name])]).then(
        ([top, target]) =>
          scrollView.current?.scrollTo({ y: target + maxHeight - top - platformOffset, animated: true }),
        () => {},
      );
    },
    [targets, maxHeight],
  );

  useEffect(() => {
    if (!anchor) return;
    const frame = requestAnimationFrame(() => scrollToAnchor(anchor));
    return () => cancelAnimationFrame(frame);
  }, [anchor, scrollToAnchor]);

  return { scrollView, targets, scrollToAnchor };
}
