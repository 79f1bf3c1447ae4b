import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useReducedMotion } from '../accessibility/settings';

const DURATION = 200;
/** The window itself slides in first. */
const BACKDROP_DELAY = 400;

interface LayerMotion {
  open: boolean;
  onClose: () => void;
  isDynamicHeight: boolean;
}

/**
 * `close` fades the layer out and then reports the closing. So does an `open` that turns false without it:
 * each closing is reported once, whoever began it.
 */
export function useLayerMotion({ open, onClose, isDynamicHeight }: LayerMotion) {
  const reducedMotion = useReducedMotion();
  const [backdrop] = useState(() => new Animated.Value(0));
  const [slide] = useState(() => new Animated.Value(0));
  const state = useRef<'closed' | 'open' | 'closing'>('closed');

  const run = (value: Animated.Value, toValue: number, delay = 0) =>
    Animated.timing(value, {
      toValue,
      useNativeDriver: true,
      easing: Easing.out(Easing.quad),
      ...(reducedMotion ? { duration: 0 } : { duration: DURATION, delay }),
    });

  const fadeOut = () => {
    state.current = 'closing';
    run(backdrop, 0).start(() => {
      // Opened again, or taken away, before the fade had ended.
      if (state.current !== 'closing') return;
      state.current = 'closed';
      latest.current.onClose();
    });
  };

  const latest = useRef({ onClose, fadeOut, fadeIn: () => {} });
  useEffect(() => {
    latest.current = {
      onClose,
      fadeOut,
      fadeIn: () => {
        state.current = 'open';
        // Goes native now: if the layer is closed during the delay, there is no view left to do it with, and that throws.
        Animated.timing(backdrop, { toValue: 0, duration: 0, useNativeDriver: true }).start();
        run(backdrop, 1, BACKDROP_DELAY).start();
        if (isDynamicHeight) run(slide, 1).start();
      },
    };
  });

  useEffect(() => {
    if (open) latest.current.fadeIn();
    else if (state.current === 'open') latest.current.fadeOut();
  }, [open]);
  useEffect(
    () => () => {
      state.current = 'closed';
    },
    [],
  );

  const close = () => {
    // On iOS the sheet is still there while its window slides out.
    if (!open || state.current === 'closing') return;
    if (isDynamicHeight) run(slide, 0).start();
    fadeOut();
  };
  return { backdrop, slide, close, reducedMotion };
}
