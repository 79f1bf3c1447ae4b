import { useReducedMotion } from '@qv/design-system';
import { type ReactNode, useLayoutEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

export const foldingCurve = Easing.out(Easing.quad);

interface FoldProps {
  isOpen: boolean;
  /** When it is open. */
  height: number;
  /** Milliseconds; without it the content is there at once. */
  openingTime?: number;
  closingTime: number;
  children: ReactNode;
}

/** A box that opens and closes in place; closed, it holds nothing, also for screen readers. */
export function Fold({ isOpen, height, openingTime = 0, closingTime, children }: FoldProps) {
  const isStill = useReducedMotion();
  const [share] = useState(() => new Animated.Value(Number(isOpen)));
  const [isFilled, setIsFilled] = useState(isOpen);
  if (isOpen && !isFilled) setIsFilled(true);

  // All folds of a list start together, before anybody sees the change.
  useLayoutEffect(() => {
    const duration = isStill ? 0 : isOpen ? openingTime : closingTime;
    const motion = Animated.timing(share, {
      toValue: Number(isOpen),
      duration,
      easing: foldingCurve,
      useNativeDriver: false,
    });
    motion.start(({ finished }) => {
      if (finished && !isOpen) setIsFilled(false);
    });
    return () => motion.stop();
  }, [share, isOpen, openingTime, closingTime, isStill]);

  if (!isFilled) return null;
  const look =
    isOpen && openingTime === 0
      ? { height }
      : {
          height: Animated.multiply(share, height),
          // The content goes first and comes last, so that nobody reads squeezed lines.
          opacity: share.interpolate({ inputRange: [0.7, 1], outputRange: [0, 1], extrapolate: 'clamp' }),
        };
  return <Animated.View style={[{ overflow: 'hidden' }, look]}>{children}</Animated.View>;
}
