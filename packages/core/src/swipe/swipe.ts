import { clamp } from '@qv/design-system';
import { Animated, Easing, PanResponder } from 'react-native';

// How far a finger must go before the row stays where it was pulled to.
const threshold = 40;

interface SwipeOptions {
  width: number;
  isMotionReduced: () => boolean;
  onChange: (isOpen: boolean) => void;
  onPull: (isPulled: boolean) => void;
}

/** Lets a row be pulled to the left until something as wide as `width` shows at its right end, and back. */
export function createSwipe({ width, isMotionReduced, onChange, onPull }: SwipeOptions) {
  const offset = new Animated.Value(0);
  let isOpen = false;
  const restingPlace = () => (isOpen ? -width : 0);

  const settle = (toOpen: boolean) => {
    const hasChanged = toOpen !== isOpen;
    isOpen = toOpen;
    Animated.timing(offset, {
      toValue: restingPlace(),
      duration: isMotionReduced() ? 0 : 150,
      easing: Easing.out(Easing.ease),
      useNativeDriver: true,
    }).start();
    onPull(false);
    if (hasChanged) onChange(isOpen);
  };

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 8 && Math.abs(dx) > 2 * Math.abs(dy),
    onPanResponderGrant: () => onPull(true),
    onPanResponderTerminationRequest: () => false,
    onPanResponderMove: (_, { dx }) => offset.setValue(clamp(restingPlace() + dx, -width, 0)),
    onPanResponderRelease: (_, { dx }) => settle(isOpen ? dx < threshold : dx <= -threshold),
    onPanResponderTerminate: () => settle(isOpen),
  });
  return { offset, panHandlers, close: () => settle(false) };
}
