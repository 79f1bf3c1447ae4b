import { useState } from 'react';
import { Animated, type View } from 'react-native';

interface Span {
  top: number;
  bottom: number;
}

/** The copy stays until the view has wholly come in at the bottom, so that one takes the other's very place. */
const needsCopy = (view: Span, frame: Span) => view.bottom > frame.bottom + 1 || view.bottom <= frame.top;

const measureSpan = (view: View, done: (span: Span) => void) =>
  view.measureInWindow((_x, top, _width, height) => done({ top, bottom: top + height }));

function createStickyView() {
  const isVisibleAnimValue = new Animated.Value(0);
  const frameRef: { current: View | null } = { current: null };
  const measuredViewRef: { current: View | null } = { current: null };
  let isShown = false;

  // On the phone every new value is a drawing, also an equal one, and this runs at every step of a scroll.
  function show(shall: boolean) {
    if (shall === isShown) return;
    isShown = shall;
    isVisibleAnimValue.setValue(shall ? 1 : 0);
  }

  function measure() {
    const [frame, view] = [frameRef.current, measuredViewRef.current];
    if (!frame || !view) return show(false);
    measureSpan(frame, frameSpan => measureSpan(view, viewSpan => show(needsCopy(viewSpan, frameSpan))));
  }

  const listProps = { onScroll: measure, onLayout: measure, onContentSizeChange: measure };
  return { isVisibleAnimValue, frameRef, measuredViewRef, listProps };
}

/**
 * For a view in a list whose copy sticks to the bottom edge: the value is 1 while the view itself is out of sight.
 * `frameRef` belongs on a view that is as large as the list.
 */
export const useStickyView = () => useState(createStickyView)[0];
