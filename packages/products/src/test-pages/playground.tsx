/*
 * Shows a word that turns evenly while it is squeezed and stretched, both driven by useLoop.
 */
import { Text } from '@qv/design-system';
import { Animated, Easing } from 'react-native';
import { ColorWheel, useLoop } from './color-wheel';

function PlaygroundPlaceholder() {
  const turn = useLoop(360, Easing.linear).interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] });
  const beat = useLoop(100);
  // Both scales are 3 at 0 and at 100, so the loop starts again without a jump; at 50 the word is
  // 2 high and 6 wide.
  const scaleY = beat.interpolate({ inputRange: [0, 50, 100], outputRange: [3, 2, 3] });
  const scaleX = beat.interpolate({ inputRange: [0, 50, 100], outputRange: [3, 6, 3] });
  return (
    <ColorWheel>
      <Animated.View style={{ transform: [{ rotate: turn }, { scaleY }, { scaleX }] }}>
        <Text>Playground</Text>
      </Animated.View>
    </ColorWheel>
  );
}

/** A page for trying something out: put it in the placeholder's place. */
export const Playground = () => <PlaygroundPlaceholder />;
