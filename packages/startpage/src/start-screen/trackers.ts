import { AECPerformanceTracker, DEFAULT_DEBOUNCE_TIME, startpageFullyDrawn } from '@qv/core';
import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

/** From the start of the app until its first page stands. */
export const OverallPerformanceTracker = new AECPerformanceTracker('overall', 'ColdStart');
export const StartScreenPerformanceTracker = new AECPerformanceTracker('overall', 'StartScreen');

function useStartedTracker(type: string, name: string) {
  return useState(() => new AECPerformanceTracker(type, name, true))[0];
}

/** Times a module from its first drawing to the frame that shows it. */
export function useModuleTimes(name: string) {
  const timeToRender = useStartedTracker('timeToRender', name);
  const initialRender = useStartedTracker('initialRender', name);
  useEffect(() => {
    const frame = requestAnimationFrame(() => {
      timeToRender.finishTracking();
      initialRender.finishTracking();
    });
    return () => cancelAnimationFrame(frame);
  }, [timeToRender, initialRender]);
}

/** Times the page until nothing of it changes any more, and then tells the host; the answer goes to the page's view. */
export function usePageTimes(items: readonly unknown[]) {
  const page = useRef<View>(null);
  const timeToRender = useStartedTracker('timeToRender', 'StartPage');
  const initialRender = useStartedTracker('initialRender', 'StartPage');
  useEffect(() => {
    const frame = requestAnimationFrame(() => timeToRender.finishTracking());
    return () => cancelAnimationFrame(frame);
  }, [timeToRender]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the items is measured anew
  useEffect(() => {
    page.current?.measure(() => {
      for (const tracker of [initialRender, OverallPerformanceTracker, StartScreenPerformanceTracker])
        tracker.finishTracking(DEFAULT_DEBOUNCE_TIME);
      startpageFullyDrawn(DEFAULT_DEBOUNCE_TIME);
    });
  }, [items, initialRender]);
  return page;
}
