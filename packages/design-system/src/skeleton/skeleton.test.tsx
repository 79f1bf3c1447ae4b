/*
 * Checks the sizes of text skeletons and how far the pulse fades, with and without reduced motion.
 * The sizes are read from the rendered styles, the pulse from the opacity after a set time on a
 * fake clock.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Animated, StyleSheet, View } from 'react-native';
import { PulseAnimation } from './pulse-animation';
import { TextSkeleton, type TextSkeletonProps } from './text-skeleton';

/**
 * Taken before a test spies on `Animated.timing`; the mock calls this one, as it would otherwise
 * call itself without end.
 */
const { timing } = Animated;
const styles = () => screen.toJSON().children.map(({ props }: View) => StyleSheet.flatten(props.style));

// In the last row a width of 0 falls back to 80%, while a height of 0 stays.
test.each<[TextSkeletonProps, object]>([
  [{}, { width: '80%', height: 13, borderRadius: 6, marginBottom: 8 }],
  [
    { fontSize: 'xl', spaceBetween: 's' },
    { height: 18, marginBottom: 12 },
  ],
  [
    { height: 0, width: 0 },
    { width: '80%', height: 0 },
  ],
])('stands in for two lines of text: %p', (props, look) => {
  render(
    <View>
      <TextSkeleton numberOfLines={2} {...props} />
    </View>,
  );
  expect(styles()).toEqual([expect.objectContaining(look), expect.objectContaining(look)]);
});

test.each([
  [false, 0.4],
  [true, 1],
])('with less motion %s, the pulse goes down to %d', async (isReduced, opacity) => {
  jest.useFakeTimers();
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(isReduced);
  // The native driver doesn't run in tests.
  jest
    .spyOn(Animated, 'timing')
    .mockImplementation((value, config) => timing(value, { ...config, useNativeDriver: false }));
  render(
    <PulseAnimation>
      <View testID="inside" />
    </PulseAnimation>,
  );
  // Lets the answer about reduced motion arrive before the clock moves on.
  await act(async () => {});
  // 800 ms is one way of the pulse, so the opacity is at its lowest here.
  act(() => jest.advanceTimersByTime(800));
  expect(StyleSheet.flatten(screen.toJSON().props.style).opacity).toBeCloseTo(opacity, 1);
});
