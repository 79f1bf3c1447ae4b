import { useLatest } from '@qv/design-system';
import { type RefObject, useCallback, useRef } from 'react';
import { Dimensions, type View } from 'react-native';

/** What the host's bars may cover at the lower edge of the window. */
const COVERED_HEIGHT = 120;

/** `onScroll` calls `onSeen` whenever it finds the whole view in sight: the caller remembers what it has reported. */
export function useOnSeen(view: RefObject<View | null>, onSeen: () => void) {
  const refWasSeen = useRef(false);
  const latestOnSeen = useLatest(onSeen);
  const onScroll = useCallback(() => {
    view.current?.measureInWindow((_left, top, _width, height) => {
      if (!(top > 0 && top < Dimensions.get('window').height - height - COVERED_HEIGHT)) return;
      refWasSeen.current = true;
      latestOnSeen.current();
    });
  }, [view, latestOnSeen]);
  return { onScroll, refWasSeen };
}
